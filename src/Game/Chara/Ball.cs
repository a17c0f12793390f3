namespace game;

/// <summary>
/// A golf ball: of a guest on a hole, or on the driving range of the club house. Beside this file: .Shot starts it, .Move is what
/// it does in a tick, .Draw, .Save.
/// </summary>
public partial class Ball
{
    // Numbers that saves hold.
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_GAMEFLAG = 1;

    /// <summary>Nothing uses it.</summary>
    public const int PARAMI_DIRECT = 2;

    /// <summary>Ticks that the last shot takes to its landing point.</summary>
    public const int PARAMI_SHOT_MOVETIME = 3;
    public const int PARAMI_SHOT_PATTERN = 4;
    public const int PARAMI_SHOT_CLUBHOUSE_DIRECT = 5;

    /// <summary>Nothing uses it.</summary>
    public const int PARAMI_SHOT_CLUBHOUSE_LIMIT = 6;

    /// <summary>Steps since the shot.</summary>
    public const int PARAMI_MOVE_CNT = 7;

    /// <summary>Yards that show over the ball, and the ticks for which they still do.</summary>
    public const int PARAMI_CARRY_VALUE = 8;
    public const int PARAMI_CARRY_DRAWCNT = 9;

    /// <summary>On the range: where the ball flies, and the tile behind which its net hangs.</summary>
    public const int PARAMI_CLUBHOUSE_SHOTDIRECT = 10;
    public const int PARAMI_CLUBHOUSE_SHOTADDRESS_X = 11;
    public const int PARAMI_CLUBHOUSE_SHOTADDRESS_Y = 12;
    public const int PARAMI_MAX = 13;

    /// <summary>Of the speed of a shot, the part that it still has when it lands.</summary>
    public const int PARAMF_SHOT_FALLVRATE = 0;

    /// <summary>How high the ball rises; each bounce lowers it.</summary>
    public const int PARAMF_SHOT_MOVEHEIGHT = 1;
    public const int PARAMF_SHOT_VY = 2;
    public const int PARAMF_SHOT_AY = 3;
    public const int PARAMF_SHOTPAT_SPEED = 4;

    /// <summary>The hole of the range.</summary>
    public const int PARAMF_CLUBHOUSE_GOALPOS_X = 5;
    public const int PARAMF_CLUBHOUSE_GOALPOS_Z = 6;
    public const int PARAMF_MAX = 7;

    /// <summary>Out of play.</summary>
    public const int GAMEFLAG_NOTDRAW = 1;
    public const int GAMEFLAG_IN_CUP = 2;

    /// <summary>Only tried out: nobody sees or hears it, and no hole takes it.</summary>
    public const int GAMEFLAG_SIMULATE = 4;
    public const int GAMEFLAG_TEESHOT = 8;
    public const int GAMEFLAG_IN_CLUBHOUSE = 16;

    public const int SHOTPATTERN_NORMAL = 0;
    public const int SHOTPATTERN_APPROACH_HIGH = 1;
    public const int SHOTPATTERN_APPROACH_ROLL = 2;

    /// <summary>The only one that rolls and does not fly.</summary>
    public const int SHOTPATTERN_PAT = 3;

    public const float GOLF_TEE_HEIGHT = 3;

    static AppData apdat_;
    static UserData udat_;

    public int[] paramI_;
    public float[] paramF_;

    /// <summary>In world units, a hundred to a tile. Speed and acceleration count by tick.</summary>
    public Vector3D pos_, v_, a_;

    /// <summary>Tile and place on the map picture at the end of the last step.</summary>
    public int[] address_, screen_pos_;

    /// <summary>Who plays it, or null.</summary>
    public Character2 chara_;

    /// <summary>Where it was before this step.</summary>
    public Vector3D oldPos_;

    public Ball() => Init();

    public void Init()
    {
        (paramI_, paramF_) = (new int[PARAMI_MAX], new float[PARAMF_MAX]);
        (pos_, v_, a_, oldPos_, shadowPos_) = (new(), new(), new(), new(), new());
        (address_, screen_pos_) = (new int[2], new int[2]);
        chara_ = null;
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() => (apdat_, udat_) = (AppData.GetInstance(), UserData.GetInstance());

    public static Ball Generate_ball()
    {
        var ball = new Ball();
        ball.Set_objId(Get_ballObjId());
        apdat_.ballList_.Add(ball);
        return ball;
    }

    /// <summary>One above the highest in use.</summary>
    public static int Get_ballObjId()
    {
        var highest = -1;
        foreach (var ball in apdat_.ballList_)
            highest = Math.Max(highest, ball.Get_objId());
        return highest + 1;
    }

    /// <summary>Null when no ball has the number.</summary>
    public static Ball Get_ball_fromObjId(int objId)
    {
        foreach (var ball in apdat_.ballList_)
        {
            if (ball.Get_objId() == objId)
                return ball;
        }
        return null;
    }

    /// <summary>Takes the ball out of the world and from whoever plays it. Null does nothing.</summary>
    public static void Delete_ball(Ball ball)
    {
        if (ball == null)
            return;
        foreach (var guest in apdat_.guestList_)
            ball.TakeFrom(guest);
        apdat_.ballList_.RemoveElement(ball);
    }

    /// <summary>As <see cref="Delete_ball(Ball)"/>, when it is known who plays it.</summary>
    public void Delete_ball(Character2 guest)
    {
        TakeFrom(guest);
        apdat_.ballList_.RemoveElement(this);
    }

    void TakeFrom(Character2 guest)
    {
        if (guest.ball_?.Get_objId() == Get_objId())
            guest.Set_ball(null);
    }

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public void Set_objId(int objId) => paramI_[PARAMI_OBJID] = objId;
    public Character2 Get_chara() => chara_;
    public void Set_chara(Character2 chara) => chara_ = chara;

    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    public int Get_shotPattern() => paramI_[PARAMI_SHOT_PATTERN];
    public void Set_shotPattern(int pattern) => paramI_[PARAMI_SHOT_PATTERN] = pattern;
    public bool Is_shotPattern(int pattern) => Get_shotPattern() == pattern;
}
