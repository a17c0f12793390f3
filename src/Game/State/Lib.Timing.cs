using Logger = vanto.nexa.util.Log;

namespace ext.util;

// How many updates to leave out when the machine is too slow for all of them, and what a developer wants to measure.
partial class Lib
{
    const int SLOW_FPS = 15;

    static long nextTime_;

    /// <summary>Frames of this second, and of the last five.</summary>
    static int fpsCount_;
    static int[] fpsAve_ = new int[5];
    static int fpsAveFocus_;
    static bool frameSkip_;

    /// <summary>Updates for each frame, in turn.</summary>
    static int[] frameSkipList_ = [1];
    static int frameSkipCount_;

    static readonly List<(long Time, string Tag)> calTime_ = [];

    static AppData apdat_;

    public static void Setup(AppData apdat) => apdat_ = apdat;

    // Measured and counted by the framework's own means.
    public static void BeginSample(string name) { }
    public static void EndSample() { }
    public static void LoadCount() { }
    public static void LoadEnd() { }
    public static void process() { }
    public static int GetSoundCurrentPosition(int bgm) => -1;

    public static void InitFpsBoost() =>
        (nextTime_, fpsCount_, fpsAve_, fpsAveFocus_, frameSkip_, frameSkipCount_) = (0, 0, new int[5], 0, false, 0);

    /// <summary>Once a frame.</summary>
    /// <returns>The machine is too slow.</returns>
    public static bool CheckFpsBoost()
    {
        var now = JSystem.CurrentTimeMillis();
        if (now <= nextTime_)
        {
            fpsCount_++;
            return frameSkip_;
        }
        nextTime_ = now + 1000;
        fpsAve_[fpsAveFocus_] = fpsCount_;
        fpsAveFocus_ = (fpsAveFocus_ + 1) % fpsAve_.Length;
        fpsCount_ = 1;

        var seconds = Array.FindAll(fpsAve_, count => count > 0);
        if (seconds.Length == 0)
            return frameSkip_ = false;
        var average = (1 + seconds.Sum()) / seconds.Length;
        frameSkip_ = average < SLOW_FPS;
        frameSkipList_ = MakeSkipList(average);
        return frameSkip_;
    }

    static int[] MakeSkipList(int average)
    {
        switch (average)
        {
            case < 6: return [4];
            case < 9: return [3];
            case < 13: return [2];
            case >= 18: return [1];
        }
        var list = new int[average];
        Array.Fill(list, 1);
        Array.Fill(list, 2, 0, (20 - average) / 2);
        Shuffle(list);
        return list;
    }

    public static int GetFpsSkipNum()
    {
        frameSkipCount_ = (frameSkipCount_ + 1) % frameSkipList_.Length;
        return frameSkipList_[frameSkipCount_];
    }

    public static void StartCalTime()
    {
        calTime_.Clear();
        calTime_.Add((JSystem.CurrentTimeMillis(), ""));
    }

    /// <summary>Names what went on since the last call.</summary>
    public static void CheckCalTime(string tag)
    {
        if (!Config.DEBUG || calTime_.Count == 0)
            return;
        var now = JSystem.CurrentTimeMillis();
        calTime_[^1] = (now - calTime_[^1].Time, tag);
        calTime_.Add((now, ""));
    }

    public static void Log() => Log("");
    public static void Log(object value) => Log(value?.ToString() ?? "");
    public static void Log(long value) => Log(JLong.ToString(value));

    public static void Log(string text)
    {
        if (Config.DEBUG)
            Logger.DebugLog(text);
    }
}
