namespace vanto.nexa.ui;

// Texts, balloons and touch areas of a picture that was drawn offscreen. They are laid over it when it comes to the
// screen: texts stay sharp, and touches find their areas.
partial class Image
{
    public sealed class TextRenderTask
    {
        public string Text;
        public float X, Y;
        public int Anchor, Color;
        public readonly Font Font = new();
    }

    public sealed class BalloonRenderTask
    {
        public readonly Balloon Balloon = new("", 0);
        public float X, Y;
        public Offscreen Offscreen;
    }

    public sealed class TouchTask
    {
        public readonly SurfaceBase Surface;
        public readonly TouchComponent Component;

        /// <param name="component">Its place, in units of the surface, becomes pixels of the picture.</param>
        public TouchTask(SurfaceBase surface, TouchComponent component)
        {
            (Surface, Component) = (surface, component);
            int ToPixels(int units) => (int)(units * surface.scaleRatio_ / 100 + 0.01f);
            (component.x, component.y) = (ToPixels(component.x), ToPixels(component.y));
            (component.width, component.height) = (ToPixels(component.width), ToPixels(component.height));
        }
    }

    public TextRenderTask[] textRenderTasks_ = [];
    public BalloonRenderTask[] balloonRenderTasks_ = [];
    public TouchTask[] touchTasks_ = [];
    public int textRenderTasksNum_, balloonRenderTasksNum_, touchTasksNum_;

    /// <summary>The picture comes without them: its owner draws them himself, over something else.</summary>
    public bool AreTasksApart { get; set; }

    /// <summary>Off: the balloons are left out.</summary>
    public bool IsRenderBalloon { get; set; } = true;

    /// <param name="font">Is copied.</param>
    public void AddTextRenderTask(string text, float x, float y, int anchor, int color, Font font)
    {
        // Pictures that change in every frame leave the same texts each time: the tasks of the last one serve again.
        if (textRenderTasksNum_ == textRenderTasks_.Length || textRenderTasks_[textRenderTasksNum_] is not { } task)
            Add(ref textRenderTasks_, ref textRenderTasksNum_, task = new TextRenderTask());
        else
            textRenderTasksNum_++;
        (task.Text, task.X, task.Y, task.Anchor, task.Color) = (text, x, y, anchor, color);
        task.Font.Copy(font);
    }

    /// <param name="balloon">Is copied. The task's copy may be changed.</param>
    public BalloonRenderTask AddBalloonRenderTask(Balloon balloon, float x, float y, Offscreen offscreen)
    {
        if (balloonRenderTasksNum_ == balloonRenderTasks_.Length || balloonRenderTasks_[balloonRenderTasksNum_] is not { } task)
            Add(ref balloonRenderTasks_, ref balloonRenderTasksNum_, task = new BalloonRenderTask());
        else
            balloonRenderTasksNum_++;
        task.Balloon.Init(balloon);
        (task.X, task.Y, task.Offscreen) = (x, y, offscreen);
        return task;
    }

    public void AddTouchTask(SurfaceBase surface, TouchComponent component) =>
        Add(ref touchTasks_, ref touchTasksNum_, new TouchTask(surface, component));

    /// <summary>Whoever added a task holds its component. The picture lets go of it.</summary>
    void ReleaseTouchTasks()
    {
        for (var i = 0; i < touchTasksNum_; i++)
            LetGo(touchTasks_[i].Component);
        touchTasksNum_ = 0;
    }

    internal static void LetGo(TouchComponent component)
    {
        component.hasCount--;
        if (component.option != null)
            component.option.hasCount--;
    }

    static void Add<T>(ref T[] tasks, ref int count, T task)
    {
        if (count == tasks.Length)
            Array.Resize(ref tasks, Math.Max(4, count * 2));
        tasks[count++] = task;
    }
}
