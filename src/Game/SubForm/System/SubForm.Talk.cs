namespace form;

// Somebody speaks. Letters appear one after the other; a tap shows the rest of the page, the next one turns it. An arrow blinks when all is said.
// Talks are lines of a table; placeholders in them are filled before a line is cut into its cells.
partial class SubForm
{
    public const int TYPE_TALK = 0;

    const int TalkFeet = 172;

    /// <summary>Width, height, space between lines, size of the letters.</summary>
    static readonly int[] TALKFORM_TEXTLAYOUT_DATA = [171, 64, 5, 12];

    // Kinds of speakers. The others have neither portrait nor name.
    public const int TALKTYPE_SPCHARA = 0;
    public const int TALKTYPE_CHARA = 1;
    public const int TALKTYPE_MONSTER = 2;
    public const int TALKTYPE_RIDE_CHARA = 3;
    public const int TALKTYPE_RIDE_MONSTER = 4;
    public const int TALKTYPE_LEAD_MONSTER = 5;
    public const int TALKTYPE_GUEST = 6;
    public const int TALKTYPE_CHARACTERS = 7;
    public const int TALKTYPE_GROUP = 8;

    // Poses and faces, as bits.
    public const int SPPROCTYPE_WALK = 1;
    public const int SPPROCTYPE_APPLAUSE = 2;
    public const int SPPROCTYPE_CHEER = 4;
    public const int SPPROCTYPE_CRY = 8;
    public const int SPPROCTYPE_THINK = 16;
    public const int SPPROCTYPE_GOOD = 32;
    public const int SPPROCTYPE_SPECIAL = 64;
    public const int SPPROCTYPE_CHEER2 = 128;
    public const int SPPROCTYPE_SMILE = 512;
    public const int SPPROCTYPE_FACE_TALK = 1048576;
    public const int SPPROCTYPE_FACE_SMILE = 2097152;
    public const int SPPROCTYPE_FACE_SLEEP = 4194304;
    public const int SPPROCTYPE_FACE_SLEEPMOUTH = 8388608;
    public const int SPPROCTYPE_FACE_SURPRISE = 16777216;

    /// <summary>Who speaks: a kind of character, and rows of it. -1 first = nobody chosen.</summary>
    public int humanCharaType_;
    public int[] humanCharaIndex_;

    /// <summary>Pages of a talk, and the one that shows.</summary>
    public string[] textAry_;
    public int textIdx_;

    /// <summary>Talk record that follows; -1 = none.</summary>
    public int nextIndex_ = -1;

    /// <summary>How the speaker stands.</summary>
    public int spProcType_;

    /// <summary>Texts for the placeholders of this talk and of those that follow.</summary>
    public string talkArg_;

    /// <param name="msgId">Talk record.</param>
    public static SubForm MakeTalkForm(int msgId, string arg)
    {
        var cells = StringUtil.Split(AppData.talks_[msgId], "\t");
        return MakeTalkForm(AppData.talks_[msgId], arg, JInteger.ParseInt(cells[AppData.TALK_INDEX_CHARATYPE]),
            StringUtil.SplitIntegers(cells[AppData.TALK_INDEX_DATAID], "&"), -1);
    }

    /// <param name="text">A whole talk record.</param>
    /// <param name="spProcType">-1: as the record says.</param>
    public static SubForm MakeTalkForm(string text, string arg, int charaType, int[] charaIndex, int spProcType)
    {
        var cells = StringUtil.Split(StringUtil.Replace(text, arg), "\t");
        var pages = FoldPages(cells[(AppData.TALK_INDEX_NEXT + 1)..]);
        return new SubForm(TYPE_TALK)
        {
            humanCharaType_ = charaType,
            humanCharaIndex_ = charaIndex,
            spProcType_ = spProcType != -1 ? spProcType : JInteger.ParseInt(cells[AppData.TALK_INDEX_SPPROCTYPE]),
            nextIndex_ = JInteger.ParseInt(cells[AppData.TALK_INDEX_NEXT]),
            textAry_ = pages,
            talkArg_ = arg,
            textLay_ = MakeTalkLayout(pages),
        };
    }

    /// <param name="text">Pages with tabs between them.</param>
    /// <param name="spProcType">Not used: the speaker stands.</param>
    public static SubForm MakeTalkForm2(string text, string arg, int characterType, int characterIndex, int spProcType)
    {
        var pages = FoldPages(StringUtil.Split(arg == null ? text : StringUtil.Replace(text, arg), "\t"));
        return new SubForm(TYPE_TALK)
        {
            humanCharaType_ = characterType, humanCharaIndex_ = [characterIndex], textAry_ = pages, textLay_ = MakeTalkLayout(pages),
        };
    }

    static string[] FoldPages(string[] pages) =>
        Array.ConvertAll(pages, page => Phrases.Fold(page, (float)TALKFORM_TEXTLAYOUT_DATA[0] / TALKFORM_TEXTLAYOUT_DATA[3]));

    static TextLayout MakeTalkLayout(string[] pages)
    {
        const int Speed = 2000;
        var layout = new TextLayout();
        layout.SetSize(TALKFORM_TEXTLAYOUT_DATA[0], TALKFORM_TEXTLAYOUT_DATA[1]);
        layout.SetLineSpace(TALKFORM_TEXTLAYOUT_DATA[2]);
        layout.SetFontSize(TALKFORM_TEXTLAYOUT_DATA[3]);
        layout.SetSpeed(Speed);
        layout.SetTextFormat(true);
        layout.SetColor(AppData.COLOR_BLACK);
        layout.SetText(pages is [var first, ..] ? first : "");
        return layout;
    }

    void Update_type_talk()
    {
        textLay_.Frame();
        // A page without text passes by itself.
        if (textIdx_ < textAry_.Length && textAry_[textIdx_].Length > 0)
        {
            if (!IsConfirmed())
                return;
            if (!textLay_.IsEnd())
            {
                textLay_.Flush();
                return;
            }
        }
        if (++textIdx_ < textAry_.Length)
            ShowTalkPage();
        else if (nextIndex_ == -1)
            Pop();
        else
            FollowTalk();
    }

    void ShowTalkPage()
    {
        textLay_.SetText(textAry_.Length > textIdx_ ? textAry_[textIdx_] : "");
        textLay_.Reset();
    }

    /// <summary>Records that follow others name neither speaker nor pose.</summary>
    void FollowTalk()
    {
        var record = AppData.talks_[nextIndex_];
        var cells = StringUtil.Split(talkArg_ == null ? record : StringUtil.Replace(record, talkArg_), "\t");
        (nextIndex_, textAry_, textIdx_) = (JInteger.ParseInt(cells[1]), cells[2..], 0);
        ShowTalkPage();
    }

    void Draw_type_talk(Graphics g)
    {
        apdat_.Draw_window(g, 223, 127, 0, null, AppData.DRAWWINDOWFLAG_TITLEBAR_NOTDRAW);
        apdat_.Draw_box(g, 24, 71, 217, 154, 0);
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TALK_NAME], 67, 147);
        textLay_?.Draw(g, 37, 79);
        if (textLay_?.IsEnd() == true)
            Draw_btmCursor(g, 204, 143, frame_);
        if (DrawSpeaker(g) is { } name)
            DrawString_colorAndFontSizeLimit(g, name, 96, En() ? 160 : 159, AppData.COLOR_BLACK, En() ? 10 : 12, Graphics.ANCHOR_LEFT, 106);
        AddConfirmTouch();
    }

    int SpeakerIndex => humanCharaIndex_ is [var first, ..] ? first : -1;

    /// <returns>The name on the plate, or null.</returns>
    string DrawSpeaker(Graphics g)
    {
        switch (humanCharaType_)
        {
            case TALKTYPE_SPCHARA:
                return DrawStaff(g, SpeakerIndex);
            case TALKTYPE_CHARA when SpeakerIndex >= 0:
                var guest = apdat_.characterData_[SpeakerIndex];
                DrawTalkingGuest(g, 57, guest);
                return guest.Get_name();
            case TALKTYPE_CHARACTERS:
                DrawTalkingGuests(g, udat_.Get_randomCharacterDataList(), 40, 17);
                return LT("お客さん達");
            case TALKTYPE_GROUP when SpeakerIndex >= 0:
                var group = apdat_.groupData_[SpeakerIndex];
                var members = group.Get_findCharaDataList(true);
                DrawTalkingGuests(g, members, members.Size() < 3 ? 53 : 61, -16);
                return group.name_;
            default:
                return null;
        }
    }

    string DrawStaff(Graphics g, int index)
    {
        var (id, name, y) = index switch
        {
            -1 => (WINDOWCHARAID_SECRETARY, "ｷｬﾃﾞｨ主任", TalkFeet),
            1 => (WINDOWCHARAID_PRESIDENT, "オーナー", TalkFeet),
            2 => (WINDOWCHARAID_MARROW, "ﾏﾛｳ商会", TalkFeet + 1),
            3 => (WINDOWCHARAID_ASSOCIATION, "ゴルフ場協会会長", TalkFeet + 1),
            4 => (WINDOWCHARAID_ADVERTISER, "宣伝部長", TalkFeet + 1),
            5 => (WINDOWCHARAID_ASSOCIATION2, "ゴルフ場協会副会長", TalkFeet + 1),
            _ => (-1, null, 0),
        };
        if (name == null)
            return null;
        Character2.Draw_charaShadow_insert(g, 57, y + 1, false, 0);
        Draw_windowChara(g, id, GetStaffPose(spProcType_), 1, frame_, 57, y);
        return LT(name);
    }

    /// <summary>The first of these bits that is set counts.</summary>
    static readonly (int Bit, int Pose)[] staffPoses =
    [
        (SPPROCTYPE_SMILE, WINDOWCHARA_SEB_SMILE), (SPPROCTYPE_THINK, WINDOWCHARA_SEB_THINK), (SPPROCTYPE_CHEER2, WINDOWCHARA_SEB_CHEER2),
        (SPPROCTYPE_SPECIAL, WINDOWCHARA_SEB_SPECIAL), (SPPROCTYPE_GOOD, WINDOWCHARA_SEB_GOOD), (SPPROCTYPE_CRY, WINDOWCHARA_SEB_CRY),
        (SPPROCTYPE_CHEER, WINDOWCHARA_SEB_CHEER), (SPPROCTYPE_APPLAUSE, WINDOWCHARA_SEB_APPLAUSE), (SPPROCTYPE_WALK, WINDOWCHARA_SEB_WALK),
    ];

    static int GetStaffPose(int bits)
    {
        foreach (var (bit, pose) in staffPoses)
        {
            if (BitUtil.Check(bits, bit))
                return pose;
        }
        return WINDOWCHARA_SEB_TATI;
    }

    /// <summary>Three at most, the first one in front.</summary>
    /// <param name="step">From one to the next.</param>
    void DrawTalkingGuests(Graphics g, Vector<CharacterData> guests, int x, int step)
    {
        for (var i = Math.Min(guests.Size(), 3) - 1; i >= 0; i--)
            DrawTalkingGuest(g, x + step * i, guests.Get(i));
    }

    void DrawTalkingGuest(Graphics g, int x, CharacterData guest)
    {
        var pose = BitUtil.Check(spProcType_, SPPROCTYPE_CHEER) ? Character2.SEB_H_CHEER
            : BitUtil.Check(spProcType_, SPPROCTYPE_APPLAUSE) ? Character2.SEB_H_APPLUSE
            : BitUtil.Check(spProcType_, SPPROCTYPE_WALK) ? Character2.SEB_H_WALK : Character2.SEB_H_STAND;
        // The five faces lie side by side, here and there.
        var face = spProcType_ / SPPROCTYPE_FACE_TALK % 32 * Character2.GAMEFLAG_FACE_TALK;
        Character2.Draw_charaShadow_insert(g, x, TalkFeet, false, 0);
        udat_.Push_dispHuman_charaDataId(guest.id_);
        UserData.Set_drawParam_subFormFrame(pose, guest.Get_imgInfo(), Character2.GetAnimeIndex(pose, frame_), 1, frame_, Character2.GAMEFLAG_NOTDRAW_CLUB | face);
        UserData.Draw_player_subForm(g, x, TalkFeet);
    }
}
