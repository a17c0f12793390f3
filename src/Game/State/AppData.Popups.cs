namespace main;

// Short notices at the bottom of the main screen.
partial class AppData
{
    public Vector<object[]> popupMessages_ = new();

    public void AddPopupMessage(int id, string args) { }
    public void AddPopupMessage(int id, string args, int wait) { }
    public void AddPopupMessage(int id, string msg, int wait, int time) { }
    public void AddPopuupMessageLvUp(int id, string args, int[][] param, int charaDataId, int monsterLv) { }
    public void AddPopuupMessageBossExist(int id, string args, int dataId) { }
    public bool Cheack_existPopup(int id) => false;
    public void Update_popupMessage() { }

    /// <param name="bottom">Top of the bottom bar, in logical pixels.</param>
    public void Draw_popupMessage(Graphics g, int bottom) { }
    public void Draw_helpMessage(Graphics g, int popupId, string text, int y, object[] objs) { }
}
