namespace form;

/// <summary>The main screen: the map and the running world.</summary>
public partial class GameForm() : MyFormBase(AppData.FORMID_GAME)
{
    /// <summary>The map's place in the game view, in logical pixels.</summary>
    public static int VIEW_X, VIEW_Y, VIEW_W = 240, VIEW_H = 240;

    /// <summary>Size of the visible map in map pixels, which follows the zoom.</summary>
    public static int GAME_VIEW_W = 240, GAME_VIEW_H = 240;

    public const int STATE_MAIN = 0;
    public const int STATE_BUILD = 1;

    /// <summary>The camera follows a guest.</summary>
    public const int STATE_CHASE = 4;

    /// <summary>New land is cleared.</summary>
    public const int STATE_EXTEND = 8;

    public int state_;

    public void ChangeState(int state) => state_ = state;

    public static bool IsTopFormMain() => FormManagerBase.GetInstance().GetTopForm() is GameForm;

    /// <summary>Zoom of the map in percent.</summary>
    public int scale_ = 100;

    /// <param name="level">2: the map's still layer too.</param>
    public void Set_allDraw(int level) { }

    /// <summary>How far the coming competition is prepared.</summary>
    public void Draw_questSlideWindow(Graphics g, int ox, int oy) { }
}
