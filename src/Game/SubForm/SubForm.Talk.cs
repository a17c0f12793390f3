namespace form;

partial class SubForm
{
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
        return new SubForm(TYPE_TALK)
        {
            humanCharaType_ = charaType,
            humanCharaIndex_ = charaIndex,
            spProcType_ = spProcType != -1 ? spProcType : JInteger.ParseInt(cells[AppData.TALK_INDEX_SPPROCTYPE]),
            nextIndex_ = JInteger.ParseInt(cells[AppData.TALK_INDEX_NEXT]),
            textAry_ = cells[(AppData.TALK_INDEX_NEXT + 1)..],
            talkArg_ = arg,
        };
    }

    public static SubForm MakeNews(int id, string arg)
    {
        var hub = AppData.GetInstance();
        return new SubForm(TYPE_NEWS)
        {
            name_ = hub.newsTitles_[id],
            text_ = StringUtil.Replace(hub.newsTexts_[id], arg ?? hub.save_.strs[AppData.SAVES_NAME]),
        };
    }

    public static SubForm MakeEvent(string message, string args) => new(TYPE_EVENT_MESSAGE) { text_ = StringUtil.Replace(message, args) };
}
