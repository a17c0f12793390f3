namespace form;

partial class SubForm
{
    /// <summary>Confetti falls over an area, in strips side by side whose pieces flutter.</summary>
    /// <param name="ay">Below 0 while the first pieces are on their way down: so much is still free of them.</param>
    public static void Draw_confetti(Graphics g, int ox, int oy, int clipW, int clipH, int updateCnt, int ay)
    {
        const int FrameTime = 6, FallOfUpdate = 2, ShiftOfStrip = 103;
        var seb = apdat_.resEvent_.seb[AppData.RESEVENT_SEB_CONFETTI];
        var (step, height) = (AppData.GetSebWidth(seb, 0), apdat_.resEvent_.img[AppData.RESEVENT_IMG_CONFETTI].height_);
        g.ClipRect(ox + 1, oy + 1, clipW - 2, clipH - 2 + Math.Min(ay, 0), true);
        for (var (x, strip) = (0, 0); x <= clipW; (x, strip) = (x + step, strip + 1))
        {
            // Each strip is at another height, or the same pieces would stand in rows.
            for (var y = (updateCnt * FallOfUpdate + strip * ShiftOfStrip) % height - height; y < clipH; y += height)
                apdat_.DrawSeb(g, ox + x, oy + y, apdat_.resEvent_, AppData.RESEVENT_SEB_CONFETTI, (updateCnt / FrameTime + strip) % 2);
        }
        g.PopClip();
    }
}
