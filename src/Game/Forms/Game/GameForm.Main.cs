namespace form;

// The main state: what the player opens from the map.
partial class GameForm
{
    public static int Get_menuFormOffsetY() => GameView.GetInstance().GetGameHeight() / 2 - 81;

    public void Push_menuForm() => Push(new SubForm(SubForm.TYPE_MAIN_MENU, 0, Get_menuFormOffsetY()));
}
