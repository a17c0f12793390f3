namespace vanto.nexa.task;

/// <summary>
/// Cuts a task's frames into phases. In every step the task asks for its phases one after the other:
/// <c>if (t.FrameChecker.Check(10)) Rise(); if (t.FrameChecker.Check(0)) Bang();</c>
/// </summary>
public class TaskFrameChecker
{
    Task task_;
    /// <summary>Frames since the begin of the next phase.</summary>
    int frame_;

    /// <summary>The frame within the phase that was asked for last.</summary>
    public int Frame { get; private set; }
    /// <summary>Of all phases so far.</summary>
    public int Length { get; private set; }

    public void Init(Task task) => (task_, Length, frame_) = (task, 0, task.Frame);

    /// <summary>The task is in this phase. One without length is a single frame that takes no time.</summary>
    public bool Check(int length) => Next(length) && (length > 0 ? Frame < length : Frame == 0);

    /// <summary>The task is in this phase or behind it. One without length counts in its one frame only.</summary>
    public bool End(int length) => Next(length) && (length > 0 || Frame == 0);

    /// <returns>The phase has begun.</returns>
    bool Next(int length)
    {
        Frame = frame_;
        frame_ -= length;
        Length += length;
        return Frame >= 0;
    }

    /// <summary>All phases are over.</summary>
    public bool IsFinished() => task_.Frame >= Length;

    public static implicit operator int(TaskFrameChecker checker) => checker.Frame;
}
