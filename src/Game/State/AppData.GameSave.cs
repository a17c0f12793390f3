namespace main;

// The whole state of one running resort.
partial class AppData
{
    /// <summary>Version of the game save. Tables ask what a loaded one holds.</summary>
    public const int SAVEDATA_VERSION = 108;

    public const int SAVEP_EVENT_NUM = 0;

    public const int SAVEI_SAVEVER = 0;
    public const int SAVEI_YEAR = 1;
    public const int SAVEI_MONTH = 2;
    public const int SAVEI_WEEK = 3;
    public const int SAVEI_TIME = 4;
    public const int SAVEI_TIME_OLD = 5;
    public const int SAVEI_GAMESEC = 6;
    public const int SAVEI_CUSTOMER_INSTORE = 7;
    public const int SAVEI_FLAG = 8;
    public const int SAVEI_RIDE_TALK_CHARA = 9;
    public const int SAVEI_MAIN_BGM_GRADE = 10;
    public const int SAVEI_REPORT = 11;
    public const int SAVEI_QUALITY = 12;
    public const int SAVEI_GAME_SPEED = 13;
    public const int SAVEI_ENDING = 14;
    public const int SAVEI_SAVEDATA_VERSION = 15;

    public const int SAVEL_MONEY = 0;
    public const int SAVEL_PR = 1;
    public const int SAVEL_VTR = 2;

    public const int SAVES_NAME = 0;

    // Sections, each a stream of its own.
    public const int SAVEB_MAP = 0;
    public const int SAVEB_ADVERTISEDATA = 1;
    public const int SAVEB_ATTRIBUTEDATA = 2;
    public const int SAVEB_CHARADATA = 3;
    public const int SAVEB_COMPEDATA = 4;
    public const int SAVEB_COURSECOMBIDATA = 5;
    public const int SAVEB_EXTENDDATA = 6;
    public const int SAVEB_GENERATIONDATA = 7;
    public const int SAVEB_GROUPDATA = 8;
    public const int SAVEB_GUESTCOMMENTDATA = 9;
    public const int SAVEB_ITEMDATA = 10;
    public const int SAVEB_RANKUPTERMDATA = 11;
    public const int SAVEB_TENANTDATA = 12;
    public const int SAVEB_TUTORIALDATA = 13;
    public const int SAVEB_ADVERTISE = 14;
    public const int SAVEB_BALL = 15;
    public const int SAVEB_CAMERA = 16;
    public const int SAVEB_CHARA_GUEST = 17;
    public const int SAVEB_CHARA_VEHICLE = 18;
    public const int SAVEB_COURSE = 19;
    public const int SAVEB_DELAY_EVENTS = 20;
    public const int SAVEB_GROUP = 21;
    public const int SAVEB_TENANT = 22;
    public const int SAVEB_USERDATA = 23;
    public const int SAVEB_SAVELAST = 24;

    /// <summary>Bytes that even a large resort seldom needs.</summary>
    const int UsualSaveSize = 512 * 1024;

    /// <summary>Bit of <see cref="SAVEI_FLAG"/>.</summary>
    public const int FLAG_REPORTER = 1;

    // Nothing inside yet: a loaded array would be cut to the length of the one it replaces.
    public static readonly Property[] defSaveP_ = [new()];
    public static readonly int[] defSaveI_ = [SAVEDATA_VERSION, 0, 3, 0, 0, 0, 0, 0, 255, -1, 0, 0, 1, 0, 0, 0];
    public static readonly long[] defSaveL_ = [10000, 0, 20];
    public static readonly string[] defSaveS_ = [""];
    public static readonly byte[][] defSaveB_ = [.. Enumerable.Repeat(Array.Empty<byte>(), SAVEB_SAVELAST + 1)];

    /// <summary>The game being played; null before one was started or loaded.</summary>
    public Property save_;

    /// <summary>How far the last save got; shown to the player when it fails.</summary>
    public int saveLine_;

    public int Get_saveDataVersion() => save_.ints[SAVEI_SAVEDATA_VERSION];
    public void Set_saveDataVersion() => save_.ints[SAVEI_SAVEDATA_VERSION] = SAVEDATA_VERSION;

    static Property MakeDefaultSave() => new(defSaveP_, defSaveI_, defSaveL_, defSaveS_, defSaveB_);

    /// <param name="isGameStart">Resets the player's state and the tables too.</param>
    /// <param name="worldMapDataId">Not used.</param>
    public void NewGame(int slot, string name, bool isGameStart, int worldMapDataId)
    {
        packed_ = null;
        if (isGameStart)
        {
            UseSlot(slot);
            save_ = MakeDefaultSave();
            save_.strs[SAVES_NAME] = name;
            eventNum_ = new int[eventData_.Length];
            serviceOfGame_ = [];
            udat_.NewGame(isGameStart);
            save_.ints[SAVEI_TIME] = 0;
            if (TitleForm.isUse_continueGameData_)
                udat_.Reflect_continueGameData(false);
        }
        delayEvents_ = new Vector<DelayEvent>();
        TenantData.Set_buildTenantDataId(-1);
        camera.Init();
        udat_.tenantList_.RemoveAllElements();
        Map.CreateMap();
        if (isGameStart)
            GolfTest.GetInstance().Start_golfGame();
        foreach (var item in itemData_ ?? [])
            item.elementList_.RemoveAllElements();
        udat_.Cal_townAttributeAll();
        udat_.Proc_townAttributeTrend(true);
        udat_.Create_clubHouse_attributeName();
        popupMessages_ = new Vector<object[]>();
        effect_ = new Vector<int[]>();
        Set_qualityDraw(DRAWQUALITY_HIGH);
        ApplyQuality();
    }

    void UseSlot(int slot)
    {
        currentSaveSlot_ = slot;
        sysSave_.ints[SYSSAVEI_CURRENT_SAVE] = slot;
        SaveSystem();
    }

    void ApplyQuality() => canvas_.SetLinearFilterEnable(Is_qualityDraw());

    public void OnSaveGame() => OnSaveGame(false);

    /// <summary>Writes the game to its slot. When it throws, the old save is still there.</summary>
    public override void OnSaveGame(bool auto)
    {
        try
        {
            _saveGame(auto);
        }
        catch (OutOfMemoryException e)
        {
            // The collector has more to give now. The same record again: an auto-save never replaces the player's own save.
            Log.Error("------ oom save ------", e);
            _saveGame(auto);
        }
    }

    void _saveGame(bool auto)
    {
        Pack();
        WritePacked(auto);
    }

    /// <summary>The game as it was packed last, without its sections; null: not yet.</summary>
    Property packed_;

    /// <summary>They keep their room, so that packing takes no memory.</summary>
    readonly ByteArrayOutputStream[] sections_ = [.. Enumerable.Range(0, SAVEB_SAVELAST).Select(_ => new ByteArrayOutputStream())];

    void Pack()
    {
        saveLine_ = 0;
        BookEffects();
        Set_saveDataVersion();
        save_.pros[SAVEP_EVENT_NUM].ints = eventNum_;
        saveLine_ = 1;
        var packed = packed_ ?? new Property(save_);
        // Half of one game and half of another would be worse than none.
        packed_ = null;
        save_.ints.CopyTo(packed.ints, 0);
        save_.lngs.CopyTo(packed.lngs, 0);
        save_.strs.CopyTo(packed.strs, 0);
        eventNum_.CopyTo(packed.pros[SAVEP_EVENT_NUM].ints, 0);
        for (var section = 0; section < SAVEB_SAVELAST; section++)
        {
            sections_[section].Reset();
            WriteSection(section, sections_[section]);
            saveLine_ = 100 + section;
        }
        packed_ = packed;
    }

    void WritePacked(bool auto)
    {
        using var os = new ByteArrayOutputStream(UsualSaveSize);
        for (var section = 0; section < SAVEB_SAVELAST; section++)
            packed_.bins[section] = sections_[section].ToByteArray();
        packed_.ToByteArray(os);
        packed_.DisposeBin();
        var (number, record) = (GetSaveRecord(currentSaveSlot_, auto), os.ToByteArray());
        WriteServiceOfGame(number, record);
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        store.WriteRecord(number, record);
        NoteRemoved(store, number, false);
        saveLine_ = 31;
        SetSummary(currentSaveSlot_, auto, packed_);
        saveLine_ = 32;
        WriteSystem();
    }

    /// <summary>Throws when the record is missing or damaged; what was built until then is worthless.</summary>
    public void LoadGame(int slot, bool auto)
    {
        NewGame(slot, frmTitle_.newGameParam_townName_, true, 0);
        UseSlot(slot);
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        var number = GetSaveRecord(slot, auto);
        var data = store.ReadRecord(number);
        if (data.Length == 0)
            throw new IllegalFileException($"Slot {slot} holds no save.");
        try
        {
            BuildGame(data);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // A later version may know better.
            store.SetAside(number);
            throw;
        }
        serviceOfGame_ = ReadServiceOfGame(number, data);
        UnpackServiceOfGame();
        PlayBgmMain();
        frmGame_.Set_allDraw(2);
        ApplyQuality();
    }

    /// <summary>Builds the resort of a save for a moment, while none is played. Throws when the save is damaged inside.</summary>
    public void TryGame(byte[] data)
    {
        try
        {
            NewGame(currentSaveSlot_, "", true, 0);
            BuildGame(data);
        }
        finally
        {
            save_ = null;
        }
    }

    void BuildGame(byte[] data)
    {
        save_ = ParseSave(data);
        SaveStream.Limit(ref save_.ints[SAVEI_YEAR], 0, short.MaxValue);
        SaveStream.Limit(ref save_.ints[SAVEI_MONTH], 0, 11);
        SaveStream.Limit(ref save_.ints[SAVEI_WEEK], 0, 3);
        SaveStream.Limit(ref save_.ints[SAVEI_TIME], 0, WEEK_VALUE - 1);
        eventNum_ = new int[eventData_.Length];
        save_.pros[SAVEP_EVENT_NUM].ints?.CopyTo(eventNum_, 0);
        for (var section = 0; section < SAVEB_SAVELAST; section++)
        {
            using var stream = new ByteArrayInputStream(save_.bins[section]);
            ReadSection(section, stream);
        }
        save_.DisposeBin();
        Deserialize_final();
        FixLoadedGame();
    }

    /// <summary>What is no saved game is an <see cref="IllegalFileException"/>.</summary>
    static Property ParseSave(byte[] data)
    {
        var save = MakeDefaultSave();
        save.Load(data);
        // Every save has a map. Other data may pass for one without any contents.
        return save.bins[SAVEB_MAP] is { Length: > 0 } ? save : throw new IllegalFileException("This is no saved game.");
    }

    /// <summary>Brings up to date what older versions saved differently, and what no save holds.</summary>
    void FixLoadedGame()
    {
        map_.Spread_town();
        map_.Proc_updateMapchip(true);
        udat_.Cal_townAttributeAll();
        map_.Set_clubHouseWallInfo();
        map_.Proc_destructNgFence();
        udat_.Remove_notUseAdvertise();
        map_.Set_courseGuide_courseObjId();
        map_.Set_clubHouseAround_routeState();
        map_.Proc_fixBridgeRoute();
        Course.Proc_checkPerValue();
        udat_.Proc_checkExtendAble();
        foreach (var guest in characterData_)
        {
            if (guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD) && guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH))
                guest.Off_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD);
        }
        CharacterData.Proc_checkRequestAddAll();
        // Its screen waited for what the player was building when he left.
        udat_.Set_fromCreateCourse(false);
        foreach (var course in courseList_)
            OpenWayToTee(course);
        udat_.Proc_comeback_numTenantNum();
    }

    void OpenWayToTee(Course course)
    {
        foreach (var step in GameUtil.DIRECT)
        {
            var tile = map_.Get_mapchip(course.paramI_[Course.PARAMI_START_ADDRESS_X] + step[0],
                course.paramI_[Course.PARAMI_START_ADDRESS_Y] + step[1]);
            if (tile != null)
                Array.Fill(tile.routeSp_, true);
        }
    }
}
