/*
 * Runs the screen that announces a prize and then hands it over. Make_getObj_event packs the
 * presentation, the prize and the giver into workI_, and small properties read them back by index.
 * Init_getObjEvent clears the counters in anime_ and builds the three text lines once, so workI_
 * has to be filled before it runs. Update_getObjEvent then walks through one of two step tables,
 * chosen by whether there is a giver, and calls GivePrize just before it pops the form.
 */
namespace form;

// A prize is handed over. The animation goes through steps, which a tap cuts short; the last one always runs in full, and the tap
// after it gives the prize and closes the screen.
partial class SubForm
{
    public const int TYPE_GETOBJ_EVENT = 36;

    // Kinds of prizes. Tables hold these numbers.
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ITEM = 0;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_TENANT = 1;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_GUEST = 2;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_EXTEND = 3;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE = 4;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_MONEY = 5;
    /// <summary>
    /// The id is in VALUE1 and the number of pieces in VALUE2; the plain item kind doesn't read the
    /// second.
    /// </summary>
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI = 6;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_PLAYER = 7;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT = 8;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT = 9;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT = 10;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_MEDAL = 11;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_WEAPON = 12;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ARMOUR = 13;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ACCESSORY = 14;
    /// <summary>
    /// Granted exactly as a TENANT prize is; the two differ in their wording.
    /// </summary>
    public const int ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY = 15;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_JOB = 16;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_JOB2 = 17;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT_MAGICKNOWLEDGE = 18;
    /// <summary>
    /// Paid out like MONEY, but without a giver the first line names the tax as the source.
    /// </summary>
    public const int ANIME_GETOBJEVENT_PRIZETYPE_MYHOMETAX = 19;
    /// <summary>
    /// The highest kind listed. GetPrizeVerb words any greater number as a tip when there is a
    /// giver, so a new kind 21 would get that text until it has an arm of its own.
    /// </summary>
    public const int ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL = 20;

    // Lengths of the steps, with somebody who hands the prize over and without.
    static readonly int[] ANIME_GETOBJEVENT_CHARAJUMP_ANIME = [4, 6, 10, 12];
    /// <summary>
    /// The second step lasts 12, the last entry of the jump table, which must stay declared above
    /// because static fields are initialised in the order they are written. Left uncut, the nine
    /// steps add up to 104 updates.
    /// </summary>
    static readonly int[] ANIME_GETOBJEVENT_TIME = [8, ANIME_GETOBJEVENT_CHARAJUMP_ANIME[^1], 8, 15, 5, 9, 8, 29, 10];
    /// <summary>
    /// Five steps, 76 updates in all. PrizeShownAlone and PrizeTextAlone are positions in this
    /// table, so they must move along when a step is inserted before them.
    /// </summary>
    static readonly int[] ANIME_GETOBJEVENT2_TIME = [8, 9, 4, 47, 8];

    /// <summary>
    /// The only value that counts as having a giver, and also what a workI_ full of zeros means.
    /// </summary>
    const int ANIME_GETOBJEVENT_TYPE_PRESENT_FROMCHARA = 0;
    const int ANIME_GETOBJEVENT_TYPE_PRESENT_NOTCHARA = 1;

    /// <summary>
    /// Indexes into workI_. The presentation goes in front of the caller's values, so values[0],
    /// the prize kind, lands in slot 1.
    /// </summary>
    const int WORKI_GETOBJEVENT_TYPE = 0;
    const int WORKI_GETOBJEVENT_PRIZE_TYPE = 1;
    const int WORKI_GETOBJEVENT_PRIZE_VALUE1 = 2;
    const int WORKI_GETOBJEVENT_PRIZE_VALUE2 = 3;
    const int WORKI_GETOBJEVENT_CHARA_TYPE = 4;
    /// <summary>
    /// Index into characterData_, read by GetGiverName only when the giver is CHARATYPE_CHARA.
    /// </summary>
    const int WORKI_GETOBJEVENT_CHARA_VALUE1 = 5;
    /// <summary>
    /// Slots 0 to 5 have names; the 0 that ends the caller's values fills slot 6.
    /// </summary>
    const int WORKI_GETOBJEVENT_MAX = 7;

    const int ANIME_GETOBJEVENT_CHARATYPE_CHARA = 0;
    const int ANIME_GETOBJEVENT_CHARATYPE_CHARACTERS = 1;
    const int ANIME_GETOBJEVENT_CHARATYPE_GUEST = 2;
    const int ANIME_GETOBJEVENT_CHARATYPE_ASSOCIATION = 3;
    const int ANIME_GETOBJEVENT_CHARATYPE_TOWNGUIDE = 4;
    const int ANIME_GETOBJEVENT_CHARATYPE_MARROW = 5;
    const int ANIME_GETOBJEVENT_CHARATYPE_BRUMBLE = 6;
    /// <summary>
    /// A guest prize from this giver is worded as a guest who now visits, not as a tip.
    /// </summary>
    const int ANIME_GETOBJEVENT_CHARATYPE_SURROUNDAREA = 8;
    const int ANIME_GETOBJEVENT_CHARATYPE_CONTEST = 9;
    const int ANIME_GETOBJEVENT_CHARATYPE_COOKTEACHER = 10;

    /// <summary>Popup of a facility that can be built now.</summary>
    const int PopupFacility = 5;

    /// <summary>Value of a special prize: the right to build holes.</summary>
    const int PRIZETYPE_SPECIAL_TYPE_COURSECREATE = 0;

    /// <summary>Said when somebody only tells of a place or a guest.</summary>
    const string Tip = "紹介してもらいました！";

    /// <summary>
    /// Slot of anime_ that goes from 0 to 1 once the effect has been started.
    /// </summary>
    const int ANIME_EFFECT1 = 4;
    // Steps of a present from somebody. Without a giver there are fewer, and the text comes earlier.
    const int PrizeHop = 1, PrizeBalloon = 3, PrizeShown = 5, PrizeText = 7, PrizeShownAlone = 1, PrizeTextAlone = 3;

    const int PrizeFloor = 120;

    /// <param name="values">Prize kind, id or amount, count, giver, character, 0.</param>
    public static SubForm Make_getObj_event(int presentation, int[] values) => new(TYPE_GETOBJ_EVENT) { workI_ = [presentation, .. values] };

    bool HasGiver => workI_[WORKI_GETOBJEVENT_TYPE] == ANIME_GETOBJEVENT_TYPE_PRESENT_FROMCHARA;
    int PrizeType => workI_[WORKI_GETOBJEVENT_PRIZE_TYPE];
    int PrizeValue => workI_[WORKI_GETOBJEVENT_PRIZE_VALUE1];
    int PrizeCount => workI_[WORKI_GETOBJEVENT_PRIZE_VALUE2];
    int PrizeGiver => workI_[WORKI_GETOBJEVENT_CHARA_TYPE];
    int[] PrizeSteps => HasGiver ? ANIME_GETOBJEVENT_TIME : ANIME_GETOBJEVENT2_TIME;
    /// <summary>
    /// True from step 5 on with a giver and from step 1 on without. It then stays true, since the
    /// step number only grows.
    /// </summary>
    bool IsPrizeShown => anime_[ANIME_STATE] >= (HasGiver ? PrizeShown : PrizeShownAlone);

    /// <summary>Updates since the last step has ended; negative before.</summary>
    int PrizeRest => anime_[ANIME_STATE] == PrizeSteps.Length - 1 ? anime_[ANIME_STATECNT] - PrizeSteps[^1] : -1;

    void Init_getObjEvent()
    {
        // A form made without values still runs: all zeros stand for item 0 from character 0.
        workI_ ??= new int[WORKI_GETOBJEVENT_MAX];
        anime_ = new int[ANIME_MAX];
        // The verb is fetched first because comparing it with Tip decides the order of the lines.
        // Tip comes only from arms that require a giver, so GetGiverName is used alone only when
        // there is one.
        var (prize, verb) = (GetPrizeLine(), GetPrizeVerb());
        // Other languages tell of a tip in another order than of a present.
        textAry_ = verb == Tip && !Language.Japanese() ? [LT(GetGiverName()), LT(verb), prize + "!"] : [LT(GetGiverLine()), prize, LT(verb)];
    }

    void Update_getObjEvent()
    {
        var (isPressed, steps) = (IsConfirmed(), PrizeSteps);
        // These are references into anime_, so assigning to them below changes the stored step and
        // counter.
        ref var state = ref anime_[ANIME_STATE];
        ref var count = ref anime_[ANIME_STATECNT];
        // The counter is 0 only in the first update of a step, so the jingle sounds once. The
        // increment stands first in the condition and so runs in every update, whatever the step.
        if (count++ == 0 && state == (HasGiver ? PrizeText : PrizeTextAlone))
            apdat_.PlayJingle(AppData.RESSOUND_SND_SE01_HAPPY_SHORT);
        // Without the slot set below, the effect would be added again in each update from this
        // step on.
        if (IsPrizeShown && anime_[ANIME_EFFECT1] == 0)
        {
            AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 120, 88, 0, 0);
            anime_[ANIME_EFFECT1] = 1;
        }
        var isLast = state == steps.Length - 1;
        // A tap lifts the counter to the step's length, so the step ends in this same update: in
        // the first step a tap at count 3 gives max(3, 8) = 8. One tap skips one step, as the next
        // starts from 0.
        if (isPressed && !isLast)
            count = Math.Max(count, steps[state]);
        // With a giver the last step lasts 10: taps at counts 1 to 9 are lost, and from 10 on the
        // next one is accepted.
        if (count < steps[state])
            return;
        // Setting the counter back to 0 prepares the first-update check above for the next step.
        // The last step keeps counting, which PrizeRest relies on.
        if (!isLast)
            (state, count) = (state + 1, 0);
        else if (isPressed)
        {
            // Happens in the same update as Pop, so the prize is given once.
            GivePrize();
            Pop();
        }
    }

    /// <summary>
    /// PrizeValue is an id for items and facilities and an amount for money and points; EXTEND and
    /// TENANTMOVE don't read it, as they only switch on a flag. A kind without a case changes
    /// nothing here.
    /// </summary>
    void GivePrize()
    {
        switch (PrizeType)
        {
            case ANIME_GETOBJEVENT_PRIZETYPE_ITEM:
                apdat_.itemData_[PrizeValue].AddItem();
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI:
                apdat_.itemData_[PrizeValue].AddItem(PrizeCount);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANT or ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY:
                apdat_.tenantData_[PrizeValue].Add_haveNum(1);
                apdat_.AddPopupMessage(PopupFacility, apdat_.tenantData_[PrizeValue].Get_name(true));
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_EXTEND:
                udat_.On_eventFlg(UserData.EVENTFLG_EXTEND);
                apdat_.frmGame_.AimAtLand();
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE:
                udat_.On_eventFlg(UserData.EVENTFLG_TENANTMOVE);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_MONEY or ANIME_GETOBJEVENT_PRIZETYPE_MYHOMETAX:
                apdat_.Add_money(PrizeValue, UserData.RECORD_ID_ELSE);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT:
                udat_.Add_researchPoint(UserData.RESEARCHP_SATISFY, PrizeValue);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT:
                udat_.Add_researchPoint(UserData.RESEARCHP_NATURE, PrizeValue);
                break;
        }
    }

    /// <summary>The player sees such a prize for the first time.</summary>
    public static bool Is_getObjEvent_new(int prizeType, int prizeValue1, int prizeValue2) => prizeType switch
    {
        ANIME_GETOBJEVENT_PRIZETYPE_ITEM or ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI => apdat_.itemData_[prizeValue1].state_ == 0,
        ANIME_GETOBJEVENT_PRIZETYPE_TENANT or ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY => apdat_.tenantData_[prizeValue1].state_ == TenantData.STATE_UNFINDED,
        ANIME_GETOBJEVENT_PRIZETYPE_GUEST or ANIME_GETOBJEVENT_PRIZETYPE_EXTEND or ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE
            or ANIME_GETOBJEVENT_PRIZETYPE_PLAYER => true,
        ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL => prizeValue1 == PRIZETYPE_SPECIAL_TYPE_COURSECREATE,
        _ => false,
    };

    /// <summary>
    /// Builds the first line. Without a giver the prize kind chooses the phrase; with one, the
    /// giver does.
    /// </summary>
    string GetGiverLine()
    {
        if (!HasGiver)
        {
            return PrizeType switch
            {
                ANIME_GETOBJEVENT_PRIZETYPE_MYHOMETAX => "ﾏｲﾎｰﾑの税金収入で",
                ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT_MAGICKNOWLEDGE => "ﾏｼﾞｯｸﾎﾟｯﾄの知識増加により",
                ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY => "新しく",
                _ => "",
            };
        }
        // The prize kind matters here only for a character, whose JOB2 prize is worded as an
        // introduction. Givers without an arm, such as SURROUNDAREA, get the general phrase for a
        // guest.
        return PrizeGiver switch
        {
            ANIME_GETOBJEVENT_CHARATYPE_CHARA => LT(PrizeType == ANIME_GETOBJEVENT_PRIZETYPE_JOB2 ? "<0>さんの紹介で" : "<0>さんから", GetGiverName()),
            ANIME_GETOBJEVENT_CHARATYPE_CHARACTERS => "お客さん達から",
            ANIME_GETOBJEVENT_CHARATYPE_ASSOCIATION or ANIME_GETOBJEVENT_CHARATYPE_TOWNGUIDE or ANIME_GETOBJEVENT_CHARATYPE_MARROW
                or ANIME_GETOBJEVENT_CHARATYPE_BRUMBLE => LT("<0>から", GetGiverName()),
            ANIME_GETOBJEVENT_CHARATYPE_GUEST or ANIME_GETOBJEVENT_CHARATYPE_CONTEST or ANIME_GETOBJEVENT_CHARATYPE_COOKTEACHER => "",
            _ => "お客さんから",
        };
    }

    /// <summary>
    /// The bare name, without a particle: GetGiverLine sets it into its phrase, while
    /// Init_getObjEvent shows it alone for a tip in other languages.
    /// </summary>
    string GetGiverName() => PrizeGiver switch
    {
        ANIME_GETOBJEVENT_CHARATYPE_CHARA => apdat_.characterData_[workI_[WORKI_GETOBJEVENT_CHARA_VALUE1]].xls_name_,
        ANIME_GETOBJEVENT_CHARATYPE_ASSOCIATION => "ゴルフ場協会会長",
        ANIME_GETOBJEVENT_CHARATYPE_TOWNGUIDE => ADVERTISE_NAME,
        ANIME_GETOBJEVENT_CHARATYPE_MARROW => "ﾏﾛｳ商会",
        ANIME_GETOBJEVENT_CHARATYPE_BRUMBLE => "ﾌﾞﾗﾝﾌﾞﾙ工務店",
        _ => "お客さん達",
    };

    /// <summary>
    /// Builds the line that names the prize and leads into GetPrizeVerb. Values for the numbered
    /// marks travel in one string split by tabs: for several items &lt;0&gt; is the colour tag,
    /// &lt;1&gt; the name and &lt;2&gt; the count.
    /// </summary>
    string GetPrizeLine()
    {
        var blue = AppData.COLOR_TAG_BLUE;
        switch (PrizeType)
        {
            case ANIME_GETOBJEVENT_PRIZETYPE_ITEM:
                return LT("<0><1></co>を", $"{blue}\t{apdat_.itemData_[PrizeValue].name_}");
            case ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI:
                return LT("<0><1></co>を<2>個", $"{blue}\t{apdat_.itemData_[PrizeValue].name_}\t{PrizeCount}");
            // The guarded case has to come before the general TENANT case. It adds the picture of
            // the building's category, which the general one leaves out.
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANT when HasGiver:
                var row = apdat_.tenantData_[PrizeValue];
                return LT("<0><1><2></co>を", $"<pic=buildTab{row.category_}>\t{blue}\t{row.Get_name(true)}").Replace("<0>", "");
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANT or ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY:
                // A bought facility takes が because its verb says that it has become possible to
                // build; a plain TENANT prize is the thing received and takes を. When Korea() is
                // true, both use the second.
                var isBought = PrizeType == ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY && !Korea();
                return $"{blue}{apdat_.tenantData_[PrizeValue].Get_name(true)}</co>{LT(isBought ? "が" : "を")}";
            case ANIME_GETOBJEVENT_PRIZETYPE_EXTEND:
                return blue + LT("<0></co>を", "敷地拡張");
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE:
                return LT("<0><1></co>を", $"{blue}\t配置替え");
            case ANIME_GETOBJEVENT_PRIZETYPE_MONEY or ANIME_GETOBJEVENT_PRIZETYPE_MYHOMETAX:
                return LT("<0><1></co>を", $"{blue}\t{AppData.CommaSeparate(PrizeValue)}G");
            case ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT or ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT:
                return LT("<0><1></co>を<2>ﾎﾟｲﾝﾄ", $"{blue}\t{UserData.RESEARCHP_NAME[PrizePointKind]}\t{PrizeValue}");
            case ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL when PrizeValue == PRIZETYPE_SPECIAL_TYPE_COURSECREATE:
                return LT("<0>ゴルフコース作成の権利</co>を", blue);
            default:
                return "";
        }
    }

    /// <summary>
    /// Anything but SATISFYPOINT counts as nature, so ask only for the two point kinds, as
    /// GetPrizeLine does.
    /// </summary>
    int PrizePointKind => PrizeType == ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT ? UserData.RESEARCHP_SATISFY : UserData.RESEARCHP_NATURE;

    /// <summary>
    /// Arms are tried from the top, so their order matters. The arm (_, true) takes every giver
    /// case still left, and those below it apply only without a giver: EXTEND is a tip with a giver
    /// and becomes "実行できるようになりました！" without one. The exceptions for GUEST and SPECIAL must
    /// therefore stay above the general arms.
    /// </summary>
    string GetPrizeVerb() => (PrizeType, HasGiver) switch
    {
        (ANIME_GETOBJEVENT_PRIZETYPE_GUEST, true) when PrizeGiver != ANIME_GETOBJEVENT_CHARATYPE_SURROUNDAREA => Tip,
        (ANIME_GETOBJEVENT_PRIZETYPE_GUEST, _) => "訪れるようになりました！",
        (ANIME_GETOBJEVENT_PRIZETYPE_JOB2, _) or (ANIME_GETOBJEVENT_PRIZETYPE_JOB, false) => "転職可能になりました！",
        (ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL, true) when PrizeValue != PRIZETYPE_SPECIAL_TYPE_COURSECREATE => "",
        (ANIME_GETOBJEVENT_PRIZETYPE_EXTEND or ANIME_GETOBJEVENT_PRIZETYPE_PLAYER or ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT
            or ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY or ANIME_GETOBJEVENT_PRIZETYPE_JOB or ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT_MAGICKNOWLEDGE
            or > ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL, true) => Tip,
        (_, true) => "いただきました！",
        (ANIME_GETOBJEVENT_PRIZETYPE_EXTEND, _) => "実行できるようになりました！",
        (ANIME_GETOBJEVENT_PRIZETYPE_PLAYER, _) => "仲間になりました！",
        (ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY, _) => "建設可能になりました！",
        (ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT or ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT_MAGICKNOWLEDGE, _) => "",
        _ => "入手しました！",
    };
}
