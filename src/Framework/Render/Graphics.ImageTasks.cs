/*
 * Replays what an offscreen picture has recorded, at the place where the picture itself is drawn.
 * DrawImageTasks registers the touch areas first, then draws texts and balloons inside a clip,
 * each moved from source to target coordinates. The finally block sets back font, colour and clip,
 * even after an exception.
 */
using System.Numerics;

namespace vanto.nexa.ui;

partial class Graphics
{
    static readonly Font taskFont = new();

    /// <summary>Lays the texts, balloons and touch areas of an offscreen picture over it.</summary>
    public void DrawImageTasks(Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        for (var i = 0; i < image.touchTasksNum_; i++)
            RegistTouchTask(image.touchTasks_[i], dx - sx, dy - sy);
        if ((image.textRenderTasksNum_ | image.balloonRenderTasksNum_) == 0)
            return;

        // The smaller ratio counts: 100 x 100 units drawn at 200 x 100 give a scale of 1.
        var scale = Math.Min(width / swidth, height / sheight);
        ClipRect(dx, dy, width, height, true);
        PushFont();
        var color = color_;
        Font.PushLocalizeSetting(false);
        try
        {
            for (var i = 0; i < image.textRenderTasksNum_; i++)
            {
                var task = image.textRenderTasks_[i];
                taskFont.Copy(task.Font);
                // The 0.01 keeps a product such as 19.9999 from being cut to 19.
                taskFont.SetHeight((int)(scale * task.Font.usedSize_ + 0.01f));
                SetFont(taskFont);
                SetColor(task.Color);
                DrawString(task.Text, dx + scale * (task.X - sx), dy + scale * (task.Y - sy), task.Anchor);
            }
            for (var i = 0; i < image.balloonRenderTasksNum_ && image.IsRenderBalloon; i++)
            {
                var task = image.balloonRenderTasks_[i];
                var placement = task.Offscreen?.dynamicTransform_ ?? Matrix4x4.Identity;
                // A Matrix4x4 is a value, so turning its vertical move round leaves the
                // offscreen's own matrix alone.
                placement.M42 = -placement.M42;
                var ownScale = task.Balloon.Scale;
                task.Balloon.Scale = ownScale * scale;
                task.Balloon.Draw(this, dx + scale * (task.X - sx), dy + scale * (task.Y - sy), placement);
                task.Balloon.Scale = ownScale;
            }
        }
        finally
        {
            Font.PopLocalizeSetting();
            SetColor(color);
            PopFont();
            PopClip();
        }
    }

    static void RegistTouchTask(Image.TouchTask task, float x, float y)
    {
        if (task.Surface.ExistTouchComponent(task.Component))
            return;
        // The shift goes into a new component, and the recorded one keeps its place for later
        // draws.
        var component = new TouchComponent(task.Component);
        component.x += (int)x;
        component.y += (int)y;
        task.Surface.AddTouchComponent(component);
    }
}
