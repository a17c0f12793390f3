using System.Diagnostics;

namespace vanto.nexa.ui;

partial class ResourceManager
{
    /// <summary>Handles one number; false when there is none left.</summary>
    public delegate bool AsyncProcessMethod(int index);

    /// <summary>For how many milliseconds loading may hold up the thread that draws.</summary>
    public static long YieldTime { get; set; } = 150;

    /// <summary>
    /// Calls the method for 0, 1, 2 and so on. It runs on the thread that draws, in slices, so that frames go on meanwhile.
    /// </summary>
    /// <param name="yieldTime">Length of a slice in milliseconds.</param>
    public static void StartAsyncTask(long yieldTime, AsyncProcessMethod method)
    {
        var index = 0;
        var isFinished = false;
        while (!isFinished)
            UiThread.Run(() =>
            {
                var start = Stopwatch.GetTimestamp();
                do
                    isFinished = !method(index++);
                while (!isFinished && Stopwatch.GetElapsedTime(start).TotalMilliseconds < yieldTime);
                return null;
            });
    }
}
