/*
 * Load, which Run calls on the loader thread, reads the tables first, then the resource packs,
 * then lets the classes set themselves up and registers the pictographs last. GetPack ties a
 * pack's id to its field in apdat_, so that packs can be fetched and replaced by id. loadCnt_ and
 * loadMax_ carry the progress. A failure while the packs load is only logged; one in another step
 * leaves Load, and Run turns it into STATE_ERROR.
 */
namespace form;

partial class BootForm
{
    /// <summary>The table pack, its files, and the resource packs.</summary>
    const int LoadSteps = 44;

    /// <summary>In the order in which they load. The size counts for pictures that are packed onto pages at the start; -1: none.</summary>
    static readonly (int Id, int AtlasSize)[] packs =
    [
        (AppData.RSRES_GOLFCOM, -1), (AppData.RSRES_COM, -1), (AppData.RSRES_COMNUMBER, -1), (AppData.RSRES_MAPCHIP, 512),
        (AppData.RSRES_EFFECT, -1), (AppData.RSRES_COM2, -1), (AppData.RSRES_EVENT, -1), (AppData.RSRES_CHARA_BODY, 512),
        (AppData.RSRES_CHARA_HAND, 512), (AppData.RSRES_CHARA_HEAD, 512), (AppData.RSRES_WEAPON, 512),
        (AppData.RSRES_WEAPON_EFFECT, -1), (AppData.RSRES_QUILLON_COM, -1), (AppData.RSRES_GATE, -1), (AppData.RSRES_RANKUP, -1),
        (AppData.RSRES_IMAGEELSE, -1), (AppData.RSRES_WEATHER, -1), (AppData.RSRES_SOUND, -1),
    ];

    /// <summary>Everything there is to load. It throws when the game can't go on without what failed.</summary>
    void Load()
    {
        (loadMax_, loadCnt_) = (LoadSteps, 0);
        // Outside the try, so a missing or broken table ends the loading. Of the 44 steps 26 are
        // counted in there, one for opening the pack and 25 for its files, which leaves 18, as
        // many as packs has entries. Whoever adds a table or a pack must raise LoadSteps too.
        LoadTables();
        try
        {
            LoadPacks();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // Whoever needs the missing pack says so.
            Log.Error("resources", e);
        }
        // Comes after the tables, which it hands to the classes, and runs even when the packs have
        // failed.
        Setting();
        TurnOffDeveloperSwitches();
        // Takes its pictures out of the packs in apdat_, so it can't come before LoadPacks.
        Set_pic();
    }

    void LoadPacks()
    {
        // Each entry becomes {id, size}. With the switch on, RSRES_MAPCHIP goes in with -1 instead
        // of 512, like the packs that have no page.
        var list = Array.ConvertAll(packs, pack => new[] { pack.Id, MyConfig.DEBUG_SYSTEM_NOTUSE_ATLAS ? -1 : pack.AtlasSize });
        // The first lambda reads the field that belongs to the id, the second assigns through the
        // returned ref and so replaces the pack in apdat_ itself.
        ThreadLoadResource.Init(list, id => GetPack(id), (id, pack) => GetPack(id) = pack);
        ThreadLoadResource.RegistLoadSound(AppData.RSRES_SOUND, LoadSounds);
        // A ref to the slot, so the assignment below changes the save itself. The old record goes
        // in and the new one comes out; if Load throws, the old one stays.
        ref var places = ref apdat_.sysSave_.bins[AppData.SYSSAVEB_IMG_ATLAS];
        places = ThreadLoadResource.Load(places, ref loadCnt_, ref loadMax_, MyConfig.LOAD_ATLAS || MyConfig.DEBUG_SYSTEM_NOTUSE_ATLAS);
        // Saved at once, because Run saves again only if the rest of Load succeeds too.
        apdat_.SaveSystem();
    }

    /// <summary>
    /// Returns the field, not a copy of its value: assigning to the result replaces the pack for
    /// whoever reads apdat_ afterwards. An id without a case throws, so a new entry in packs needs
    /// a case here.
    /// </summary>
    static ref ResourceManager GetPack(int id)
    {
        var hub = apdat_;
        switch (id)
        {
            case AppData.RSRES_GOLFCOM: return ref hub.resGolfCom_;
            case AppData.RSRES_COM: return ref hub.resCom_;
            case AppData.RSRES_COMNUMBER: return ref hub.resComNumber_;
            case AppData.RSRES_MAPCHIP: return ref hub.resMapChip_;
            case AppData.RSRES_EFFECT: return ref hub.resEffect_;
            case AppData.RSRES_COM2: return ref hub.resCom2_;
            case AppData.RSRES_EVENT: return ref hub.resEvent_;
            case AppData.RSRES_CHARA_BODY: return ref hub.resCharaBody_;
            case AppData.RSRES_CHARA_HAND: return ref hub.resCharaHand_;
            case AppData.RSRES_CHARA_HEAD: return ref hub.resCharaHead_;
            case AppData.RSRES_WEAPON: return ref hub.resWeapon_;
            case AppData.RSRES_WEAPON_EFFECT: return ref hub.resWeaponEffect_;
            case AppData.RSRES_QUILLON_COM: return ref hub.resQuillonCom_;
            case AppData.RSRES_GATE: return ref hub.resGate_;
            case AppData.RSRES_RANKUP: return ref hub.resRankUp_;
            case AppData.RSRES_IMAGEELSE: return ref hub.resImageElse_;
            case AppData.RSRES_WEATHER: return ref hub.resWeather_;
            case AppData.RSRES_SOUND: return ref hub.resSound_;
            default: throw new ArgumentException(LT("未対応のリソースID : <0>", id));
        }
    }

    /// <summary>
    /// Serves as the handler for RSRES_SOUND in LoadPacks and is called directly by
    /// Load_resource_ios. The ids in BGM and SE must exist in the pack, since they index
    /// pack.sound.
    /// </summary>
    static void LoadSounds(ResourceManager pack)
    {
        pack.Load("sound", 3);
        foreach (var id in AppData.BGM)
        {
            pack.sound[id].SetLoop(-1);
            pack.sound[id].SetSoundType(SoundPlayer.TYPE_BGM);
        }
        // Only the type is set here; the loop setting stays as the pack loaded it. An id in both
        // lists would end up as SE.
        foreach (var id in AppData.SE)
            pack.sound[id].SetSoundType(SoundPlayer.TYPE_SE);
    }

    /// <summary>What goes to players has no short cuts, whatever the developer left on.</summary>
    static void TurnOffDeveloperSwitches()
    {
        // Either flag is enough to turn the switches off; with neither, they keep what the
        // developer set.
        if (!MyConfig.DEBUG_SERVERUP_VERSION && !Config.PTW)
            return;
        MyConfig.DEBUG_SYSTEM_NOTUSE_ATLAS = MyConfig.GAME_MODEOPEN = MyConfig.GAME_START_MENUOPEN = MyConfig.TITLE_THROUGH = false;
        MyConfig.DEBUG_CHECK_BUILD = MyConfig.DEBUG_CHECK_CREATECOURSE = MyConfig.DEBUG_CHECK_LESSON = MyConfig.DEBUG_CHECK_ADVERTISE = false;
        MyConfig.DEBUG_CHECK_TENANT = MyConfig.DEBUG_CHECK_COMPE = MyConfig.DEBUG_CHECK_CHARA = MyConfig.DEBUG_CHECK_CHARA_SHOT = false;
        MyConfig.DEBUG_TEST_REQUESTLIST = MyConfig.DEBUG_CHECK_LANEWVER_SHOT = MyConfig.DEBUG_CHECK_APPEARNUM = false;
        MyConfig.DEBUG_CHECK_GOLFCOURSE = MyConfig.DEBUG_CHECK_GROUP = MyConfig.DEBUG_CHECK_BUILD_POS = false;
        // These two are no booleans, so they get fixed values instead of false.
        MyConfig.DEBUG_CHECK_LANEWVER_STAGE = -1;
        MyConfig.DEBUG_MAPFILENAME = "resort";
    }
}
