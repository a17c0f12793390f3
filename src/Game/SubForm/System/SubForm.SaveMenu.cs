namespace form;

// What to do with a save, on the title: go on with it, begin anew in its slot, or delete it. The last two ask first.
partial class SubForm
{
    public const int TYPE_SAVE_MENU = 15;

    void Init_type_saveMenu()
    {
        menus_ = [];
        AddMenu(MENU_CONTINUE, 1);
        AddMenu(MENU_NEWGAME, 1);
        AddMenu(MENU_DELETE, 1);
    }

    void Update_type_saveMenu()
    {
        if (dialog_ != null)
        {
            if (dialog_.result_ == 0)
                Pop();
            dialog_ = null;
            return;
        }
        switch (FrameMenu())
        {
            case [MENU_CONTINUE, ..]:
                Pop(0);
                break;
            case [MENU_NEWGAME, ..]:
                AskAboutSave(1, "今のセーブデータに<br>上書きされます");
                break;
            case [MENU_DELETE, ..]:
                AskAboutSave(2, "今のセーブデータは<br>消えてしまいます");
                break;
        }
    }

    /// <param name="result">What the menu answers after a yes.</param>
    void AskAboutSave(int result, string question)
    {
        result_ = result;
        Push(LT(question), LT(BUTTONSTR_HAI_IIE), 1);
    }
}
