namespace game;

partial class GameUtil
{
    /// <summary>Frames of the band that counts by itself. It starts over after a second without drawing.</summary>
    static int shineFrame_;
    static long shineLastTime_;
    static int shineLastFrame_;

    /// <summary>Draws a frame of a sprite set with a bright band that runs over it.</summary>
    /// <param name="shineScale">How broad the band is, in steps.</param>
    /// <param name="interval">Frames from one band to the next.</param>
    /// <param name="rapid">Speed; 1 crosses the picture in 20 frames.</param>
    /// <param name="shineFrame">-1: counts by itself.</param>
    /// <param name="shineLayerBits">The layers that shine.</param>
    public static void DrawShine(Graphics g, float x, float y, Seb seb, int frame, float shineScale, int interval, float rapid, int shineFrame, int shineLayerBits)
    {
        if (shineFrame == -1)
            shineFrame = CountShineFrame();
        g.BeginLocalCoordination(ref x, ref y);
        seb.DrawFrame(g, x, y, seb.img, frame, -1);
        if (shineFrame >= 0)
        {
            var step = (int)(Math.Max(seb.GetBRect(frame).Width / 20, 2) * rapid);
            var right = step * (shineFrame % interval);
            var start = right - (int)(step * shineScale);
            for (var layer = 0; layer < seb.GetLayersNum(); layer++)
            {
                if ((shineLayerBits & 1 << layer) != 0 && seb.GetSprite(frame, layer) is { } sp && sp[Seb.SP_TEX_ID] >= 0)
                    DrawBand(g, x, y, seb.GetImage(sp[Seb.SP_TEX_ID]), sp, start, right);
            }
        }
        g.EndLocalCoordination();
    }

    static int CountShineFrame()
    {
        var now = JSystem.CurrentTimeMillis();
        if (now - shineLastTime_ > 1000)
            shineFrame_ = 0;
        else if (IApplication.TotalFrames != shineLastFrame_)
            shineFrame_++;
        (shineLastTime_, shineLastFrame_) = (now, IApplication.TotalFrames);
        return shineFrame_;
    }

    /// <summary>Three strips inside one another, so that the band is brightest in its middle.</summary>
    static void DrawBand(Graphics g, float x, float y, Image img, int[] sp, int start, int right)
    {
        var left = Math.Max(start, 0);
        var width = Math.Min(right, sp[Seb.SP_W] - 1) - left + Math.Min(start, 0);
        if (width <= 0)
            return;
        DrawStrip(left, width, 64);
        DrawStrip(left + width / 8, 6 * width / 8, 64);
        DrawStrip(left + width / 4, 2 * width / 4, 128);

        void DrawStrip(int offset, int stripWidth, int light)
        {
            g.SetRenderMode(Graphics.OP_ADD, light);
            g.DrawImage(img, x + sp[Seb.SP_TRANS_X] + offset, y + sp[Seb.SP_TRANS_Y], sp[Seb.SP_U] + offset, sp[Seb.SP_V], stripWidth, sp[Seb.SP_H]);
            g.SetRenderMode();
        }
    }
}
