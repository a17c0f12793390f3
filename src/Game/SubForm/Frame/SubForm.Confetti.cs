namespace form;

partial class SubForm
{
    /// <summary>Confetti over an area, in strips side by side that change every few updates.</summary>
    /// <param name="ay">How much lower the strips begin.</param>
    public static void Draw_confetti(Graphics g, int ox, int oy, int clipW, int clipH, int updateCnt, int ay)
    {
        const int FrameTime = 6;
        g.ClipRect(ox + 1, oy + 1, clipW - 2, clipH - 2, true);
        var step = AppData.GetSebWidth(apdat_.resEvent_.seb[AppData.RESEVENT_SEB_CONFETTI], 0);
        for (var x = 0; x <= clipW; x += step)
            apdat_.DrawSeb(g, ox + x, oy + ay, apdat_.resEvent_, AppData.RESEVENT_SEB_CONFETTI, updateCnt / FrameTime % 2);
        g.PopClip();
    }
}
