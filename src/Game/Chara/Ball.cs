namespace game;

/// <summary>A golf ball in play.</summary>
public partial class Ball
{
    public const int PARAMI_OBJID = 0;

    public int[] paramI_ = new int[13];

    public int Get_objId() => paramI_[PARAMI_OBJID];

    /// <summary>Null when no ball has the number.</summary>
    public static Ball Get_ball_fromObjId(int objId)
    {
        foreach (var ball in AppData.GetInstance().ballList_)
        {
            if (ball.Get_objId() == objId)
                return ball;
        }
        return null;
    }

    /// <summary>A tick of the world.</summary>
    public void Update() { }

    public void Draw_insert(Graphics g) { }

    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    public Vector3D pos_ = new();

    public static Ball Generate_ball()
    {
        var ball = new Ball();
        AppData.GetInstance().ballList_.Add(ball);
        return ball;
    }

    /// <summary>A shot straight up the map.</summary>
    public void Regist_shot_test() { }

    public static void Draw_yardNum(Graphics g, int ox, int oy, int value, int anchor, int sebId, int padding) { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
