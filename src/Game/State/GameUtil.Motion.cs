namespace game;

// Motions over whole steps: in each step the speed changes by the same amount, then the place by the speed. A motion of
// t steps has moved v + k·a in step k. Single precision, in this order: the trial shot and the real one must agree.
partial class GameUtil
{
    /// <summary>Start speed of a motion that covers the distance in t steps and then stands.</summary>
    public static float SetVStop(float dis, int t) => t == 1 ? 0 : 2 * dis / (t - 1);

    /// <summary>Change of speed for each step of such a motion.</summary>
    public static float SetAStop(float dis, int t) => t is 0 or 1 ? 0 : -2 * dis / (t * (t - 1));
    public static float SetVStop(float dis, float t) => t == 1 ? 0 : 2 * dis / (t - 1);
    public static float SetAStop(float dis, float t) => t is 0 or 1 ? 0 : -2 * dis / (t * (t - 1));

    /// <summary>Height of a hop: the full height after half the time, down again one step before the end.</summary>
    /// <param name="limitPy">Never below the ground.</param>
    public static float GetParabolaValue(float DIS, int TIME, int nowCnt, bool limitPy)
    {
        var half = TIME / 2;
        var height = SetVStop(DIS, half) * nowCnt + SetAStop(DIS, half) * nowCnt * (nowCnt + 1) * 0.5f;
        return limitPy && !(height > 0) ? 0 : height;
    }

    /// <summary>Start speed of a motion that covers the distance while its speed falls to this share of it.</summary>
    public static float SetVdecreV(float decre_rate, float DIS, int TIME) => 2 * DIS / ((decre_rate - 1) * (TIME + 1) + 2 * TIME);
    public static float SetAdecreV(float decre_rate, float DIS, int TIME) => (decre_rate - 1) * SetVdecreV(decre_rate, DIS, TIME) / TIME;

    // Of start speed, change and distance, the one that the others leave open.
    public static float SetV(float a, float DIS, int TIME) => DIS / TIME - (TIME + 1) * a * 0.5f;
    public static float GetA_fixV0DIS(float v0, float DIS, int TIME) => 2 * (DIS - TIME * v0) / (TIME * (TIME + 1));

    public static float SetVReturn(float dis, int t) => 2 * dis / (t + 2);
    public static float SetAReturn(float dis, int t) => -4 * dis / (t * (t + 2));
    public static float SetVVelocity(float dis, int t) => dis / t;
    public static float SetAVelocity(float dis, int t) => 0;
    public static float SetAMSet(float dis, int t1, int t2) => t1 * (t1 + t2) is var steps and not 0 ? dis / steps : 0;

    /// <summary>Out and back again within the time.</summary>
    public static float Convert_return(float time, int TIME, float DIS)
    {
        if (time <= 0 || TIME < time)
            return 0;
        var b = -8 * DIS / (TIME * TIME);
        return (time + 1) * time * b * 0.5f + (2 * DIS / TIME - 0.25f * b * (TIME + 2)) * time;
    }

    /// <param name="t">4096 at the end.</param>
    /// <param name="result">Null for a new one.</param>
    public static int[] Bezier(long x1, long y1, long x2, long y2, long x3, long y3, int t, int[] result)
    {
        result ??= new int[2];
        result[0] = Graph.Bezier(x1, x2, x3, t);
        result[1] = Graph.Bezier(y1, y2, y3, t);
        return result;
    }
}
