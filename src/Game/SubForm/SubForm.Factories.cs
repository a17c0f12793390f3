namespace form;

partial class SubForm
{
    /// <param name="msgId">Talk record.</param>
    public static SubForm MakeTalkForm(int msgId, string arg) => new(TYPE_TALK);
    public static SubForm MakeTalkForm(string text, string arg, int charaType, int[] charaIndex, int spProcType) =>
        new(TYPE_TALK) { humanCharaType_ = charaType, humanCharaIndex_ = charaIndex };

    /// <param name="buttons">Texts with tabs between them; empty = one to go on.</param>
    public static SubForm Make_dialog(string text, string buttons, int defaultSelect) => new(TYPE_DIALOG) { select_ = defaultSelect };
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect) => Make_dialog(text, buttons, defaultSelect);
    public static SubForm MakeNews(int id, string arg) => new(TYPE_NEWS);
    public static SubForm MakeEvent(string message, string args) => new(TYPE_EVENT_MESSAGE);
    public static SubForm MakeWait(int wait) => new(TYPE_WAIT);

    /// <param name="values">Prize kind, id or amount, count, giver, character, 0.</param>
    public static SubForm Make_getObj_event(int presentation, int[] values) => new(TYPE_GETOBJ_EVENT);
}
