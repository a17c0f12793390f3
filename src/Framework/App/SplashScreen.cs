/*
 * Shows a picture for a fixed time and then calls back. Start remembers the frame rate and sets it
 * to 60; Draw, called each frame, measures the time, paints, and at the end restores the rate and
 * invokes OnFinishedMethod. The caller has to stop drawing once IsDisposed is true, since a
 * further Draw would finish again.
 */
using R.Library;

namespace vanto.nexa.ui;

/// <summary>The maker's picture, three seconds long. The game waits behind it.</summary>
public class SplashScreen
{
    const int Duration = 3000;
    const int FadeIn = 300, FadeOut = 2000, FadeTime = 500;

    /// <summary>A picture of this size fills the window; any other one fades in and out in its middle.</summary>
    const int FullWidth = 1920, FullHeight = 1080;

    long beginTime_;
    int bkTargetFrameRate_;

    public bool IsDisposed { get; private set; }

    /// <summary>Called when the picture has gone.</summary>
    public static Action OnFinishedMethod { get; set; }

    public static SplashScreen Start()
    {
        var splash = new SplashScreen { bkTargetFrameRate_ = MainLoop.TargetFrameRate };
        MainLoop.TargetFrameRate = 60;
        return splash;
    }

    public void Draw()
    {
        var now = JSystem.CurrentTimeMillis();
        // The clock starts with the first Draw, not with Start. If the system time jumps back it
        // starts over, so the elapsed time can't be negative.
        if (beginTime_ == 0 || now < beginTime_)
            beginTime_ = now;
        var time = (int)(now - beginTime_);

        var picture = Dazorovu.img[Dazorovu.Splash.GetSprite(0, 0)[1]];
        picture.CheckUse();
        var canvas = Canvas.GetInstance();
        // Without a Graphics the frame is skipped, but the time runs on and the end is still
        // reached.
        if (canvas.BeginPaint() is { } g)
        {
            if (picture.GetWidth() == FullWidth && picture.GetHeight() == FullHeight)
                DrawFull(g, picture, canvas.GetWidth(), canvas.GetHeight());
            else
                DrawFading(g, picture, canvas.GetWidth(), canvas.GetHeight(), time);
            canvas.EndPaint();
        }
        if (time < Duration)
            return;
        // The state and the frame rate are settled before the callback, so a rate that it sets is
        // not overwritten.
        IsDisposed = true;
        MainLoop.TargetFrameRate = bkTargetFrameRate_;
        OnFinishedMethod?.Invoke();
    }

    /// <summary>Keeps the shape of the picture and stretches its edges over what is left.</summary>
    static void DrawFull(Graphics g, Image picture, int canvasWidth, int canvasHeight)
    {
        var (screenWidth, screenHeight) = (VantoPlugin.GetWidth(), VantoPlugin.GetHeight());
        // The smaller ratio keeps the whole picture visible: a canvas of 960 x 600 gives 0.5, thus
        // 960 x 540, and on a screen of that size y is 30.
        var scale = Math.Min((float)canvasWidth / FullWidth, (float)canvasHeight / FullHeight);
        var (width, height) = ((int)(scale * FullWidth), (int)(scale * FullHeight));
        var x = (screenWidth - canvasWidth) / 2 + canvasWidth / 2 - width / 2;
        var y = (screenHeight - canvasHeight) / 2 + canvasHeight / 2 - height / 2;
        // The first row is stretched over the gap and one pixel further, here 31 high for a gap of
        // 30, so that no seam shows. The other three edges do the same.
        if (y > 0)
            g.DrawScaledImage(picture, x, 0, width, y + 1, 0, 0, FullWidth, 1);
        if (y + height < screenHeight)
            g.DrawScaledImage(picture, x, y + height - 1, width, screenHeight - (y + height - 1), 0, FullHeight - 1, FullWidth, 1);
        if (x > 0)
            g.DrawScaledImage(picture, 0, y, x, height, 0, 0, 1, FullHeight);
        if (x + width < screenWidth)
            g.DrawScaledImage(picture, x + width - 1, y, screenWidth - (x + width - 1), height, FullWidth - 1, 0, 1, FullHeight);
        // Drawn last, to cover the pixel by which the edges reach into it.
        g.DrawScaledImage(picture, x, y, width, height, 0, 0, FullWidth, FullHeight);
    }

    static void DrawFading(Graphics g, Image picture, int canvasWidth, int canvasHeight, int time)
    {
        var (screenWidth, screenHeight) = (VantoPlugin.GetWidth(), VantoPlugin.GetHeight());
        // The top left pixel gives the background, so a picture with a plain border blends into
        // it.
        g.SetColor(picture.GetARGBPixel(0, 0));
        g.FillRect(0, 0, screenWidth, screenHeight);
        var width = canvasWidth / 2;
        // Half the canvas wide, height in proportion: 400 x 200 on a canvas of 960 becomes 480 x
        // 240. A width of zero would otherwise divide by zero.
        var height = picture.GetWidth() == 0 ? 0 : width * picture.GetHeight() / picture.GetWidth();
        // The fade in is set for 300 to 800 ms, the fade out for 2000 to 2500, which leaves the
        // background alone until 3000.
        var alpha = time < FadeOut ? Graph.Easing(0, 255, FadeTime, time - FadeIn, 0) : Graph.Easing(255, 0, FadeTime, time - FadeOut, 0);
        // The two weights add up to 255, so the picture gains what the background loses.
        g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
        g.DrawScaledImage(picture, (screenWidth - canvasWidth) / 2 + width - canvasWidth / 4, (screenHeight - canvasHeight) / 2 + canvasHeight / 2 - height / 2,
            width, height, 0, 0, picture.GetWidth(), picture.GetHeight());
        g.PopRenderMode();
    }
}
