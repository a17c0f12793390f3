namespace form;

// Talks, messages and newsletters as the story makes them. Their records are lines of tables; placeholders in them are filled
// before a record is cut into its cells.
partial class SubForm
{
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

    /// <summary>Title of a newsletter.</summary>
    public string name_;

    /// <summary>Pictures and texts of an event message. Only the first one shows.</summary>
    int[] eventIds_;
    string[] eventTexts_;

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

    public static SubForm MakeNews(int id, string arg)
    {
        var hub = AppData.GetInstance();
        var text = StringUtil.Replace(hub.newsTexts_[id], arg ?? hub.save_.strs[AppData.SAVES_NAME]);
        var layout = new TextLayout(false, true);
        layout.SetSize(177, Jp() ? 108 : 106);
        layout.SetLineSpace(6);
        layout.SetFontSize(NewsFontSize);
        layout.SetTextFormat(true);
        layout.SetColor(AppData.COLOR_BLACK);
        layout.SetText(text);
        layout.Flush();
        return new SubForm(TYPE_NEWS)
        {
            name_ = hub.newsTitles_[id],
            text_ = text,
            textLay_ = layout,
            pagesNum_ = Math.Max(((layout.GetHeight() + 6) / layout.GetLineStep() + NEWS_LINES - 1) / NEWS_LINES, 1),
        };
    }

    /// <param name="var_event">Messages with tabs between them, each a picture, &amp; and a text.</param>
    public static SubForm MakeEvent(string var_event, string arg)
    {
        var entries = StringUtil.Split(arg == null ? var_event : StringUtil.Replace(var_event, arg), "\t");
        var (ids, texts) = (new int[entries.Length], new string[entries.Length]);
        for (var i = 0; i < entries.Length; i++)
        {
            var cells = StringUtil.Split(entries[i], "&");
            ids[i] = JInteger.ParseInt(cells[0]);
            texts[i] = string.Join("<br>", cells[1].Split("\r\n", StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        }
        return new SubForm(TYPE_EVENT_MESSAGE) { eventIds_ = ids, eventTexts_ = texts };
    }

    /// <summary>Starts an event that is only told once in a game.</summary>
    static void TellOnce(int id, string args = null)
    {
        if (!apdat_.CheckAlreadyEvent(id))
            apdat_.ExecEvent(id, args, null);
    }
}
