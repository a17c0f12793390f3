namespace form;

/// <summary>
/// The main screen: the map and the running world. There is one, and every game that is started or loaded uses it. Time
/// passes only while it is on top and in its main state. Beside this file: .Main (what the player opens from the map),
/// .Calendar and .Month, .Chase, .Script, .Touch and .Zoom (the player's hand on the map), .Map, .Draw and .TopBar,
/// .Build with its checks, actions and preview, and .Extend.
/// </summary>
public partial class GameForm() : MyFormBase(AppData.FORMID_GAME)
{
    public const int STATE_MAIN = 0;
    public const int STATE_BUILD = 1;
    public const int STATE_USER = 2;
    public const int STATE_BACK = 3;
    public const int STATE_CHASE_CHARA = 4;
    public const int STATE_CHASE_TENANT = 5;
    public const int STATE_CHASE_ADDRESS = 6;
    public const int STATE_CAPTURE = 7;

    /// <summary>Land that the player has bought is opened.</summary>
    public const int STATE_EXTEND = 8;

    public int state_;

    /// <summary>A part of a state.</summary>
    public int step_;

    /// <summary>Steps of the game since the state began, and since its part began.</summary>
    public int stateCnt_, stepCnt_;

    public int frame_;

    public void ChangeState(int state)
    {
        state_ = state;
        stateCnt_ = step_ = stepCnt_ = 0;
    }

    public void ChangeStep(int step) => (step_, stepCnt_) = (step, 0);

    /// <summary>Nothing lies over the map.</summary>
    public static bool IsTopFormMain() => FormManagerBase.GetInstance().GetTopForm() is GameForm;

    /// <summary>How far the coming competition is prepared.</summary>
    public void Draw_questSlideWindow(Graphics g, int ox, int oy) { }
}
