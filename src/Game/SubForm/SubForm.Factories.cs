namespace form;

partial class SubForm
{
    public string text_;
    public string[] selectButtons_;

    /// <param name="buttons">Texts with tabs between them; empty = one to go on.</param>
    public static SubForm Make_dialog(string text, string buttons, int defaultSelect) => new(TYPE_DIALOG)
    {
        text_ = text,
        selectButtons_ = StringUtil.Split(buttons.Length > 0 ? buttons : LT("了解"), "\t"),
        select_ = defaultSelect,
    };

    public static SubForm MakeDialog(string text, string buttons, int defaultSelect) => Make_dialog(text, buttons, defaultSelect);

    /// <summary>A screen that only lets time pass.</summary>
    public static SubForm MakeWait(int wait) => new(TYPE_WAIT) { wait_ = wait };
    public int wait_;

    /// <param name="values">Prize kind, id or amount, count, giver, character, 0.</param>
    public static SubForm Make_getObj_event(int presentation, int[] values) => new(TYPE_GETOBJ_EVENT) { value1_ = presentation, ary1_ = values };
    public int[] ary1_;
}
