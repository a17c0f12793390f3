/*
 * Draws percentage gauges and the score badge of a hole at a place that the caller gives.
 * Draw_meter turns a meter id into a frame picture, a border and a fill height; DrawGauge then
 * paints the frame and the bar over it. Draw_courseScore stands apart and needs its own width
 * first, to shift the badge by its anchor.
 */
namespace game;

// Small gauges and badges that many screens draw.
partial class UserData
{
    public const int METERID_GAGE_REVIEW02 = 0;
    public const int METERID_GOLF_EXP = 1;
    public const int METERID_GENERATION_EXP = 2;
    public const int METERID_METER_EVENT = 3;
    public const int METERID_LESSON_ANIME = 4;

    const int ScoreHopTime = 6;

    /// <param name="meterValues">Percent, and for those that stretch perhaps a width.</param>
    public static void Draw_meter(Graphics g, int ox, int oy, int meterId, int[] meterValues)
    {
        // Without a second value the width is -1. The review and generation gauges pass -1 in any
        // case, so a width given for them has no effect.
        var (golf, width) = (apdat_.resGolfCom_, meterValues is [_, var wanted, ..] ? wanted : -1);
        switch (meterId)
        {
            case METERID_GAGE_REVIEW02:
                DrawGauge(g, ox, oy, apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_GAGE_REVIEW02], meterValues[0], -1, 1, 6);
                break;
            case METERID_GOLF_EXP:
                DrawGauge(g, ox, oy, golf.img[AppData.RESGOLFCOM_IMG_METER_GOLF_EXP], meterValues[0], width, 1, 3);
                break;
            case METERID_GENERATION_EXP:
                DrawGauge(g, ox, oy, golf.img[AppData.RESGOLFCOM_IMG_METER_GENERATION_EXP], meterValues[0], -1, 1, 6);
                break;
            case METERID_METER_EVENT:
                DrawGauge(g, ox, oy, golf.img[AppData.RESGOLFCOM_IMG_METER_EVENT], meterValues[0], width, 2, 6);
                break;
            case METERID_LESSON_ANIME:
                DrawGauge(g, ox, oy, apdat_.resEvent_.img[AppData.RESEVENT_IMG_METER_LESSON], meterValues[0], width, 2, 12);
                break;
        }
    }

    static readonly int COLOR_GAUGE = Graphics.GetColorOfRGB(255, 160, 40);

    /// <param name="width">-1: that of the frame.</param>
    /// <param name="border">Around the fill.</param>
    static void DrawGauge(Graphics g, int x, int y, Image frame, int percent, int width, int border, int fillHeight)
    {
        // Pixels at either end that keep their size while the middle stretches: a frame 40 wide
        // splits into 4, 32 and 4.
        const int Cap = 4;
        var (w, h) = (frame.width_, frame.height_);
        if (width == -1 || width == w)
            g.DrawImage(frame, x, y);
        else
            apdat_.Draw_extendImg_yoko(g, frame, x, y, width, h, 0, 0, Cap, h, Cap, 0, w - 2 * Cap, h, w - Cap, 0, Cap, h);
        // The border comes off both ends: width 60 with border 2 leaves 56, so 50 percent fills
        // 28.
        var full = (width == -1 ? w : width) - 2 * border;
        g.FillRect(x + border, y + border, GameUtil.RateConvert(percent, 0, 100, 0, full, true), fillHeight, COLOR_GAUGE);
    }

    /// <summary>A medal and the score of a hole.</summary>
    /// <param name="compeEffCnt">Ticks of its hop.</param>
    /// <param name="anchor">1 left, 2 centre, 4 right.</param>
    public void Draw_courseScore(Graphics g, int ox, int oy, int score, int compeEffCnt, int anchor)
    {
        // Where GetFig gives 2, the badge is 2 * 5 + 27 = 37 wide; a centred one starts 18 to the
        // left of ox, a right-aligned one 37. Centre is tested first and wins if both bits are
        // set.
        var width = AppData.GetFig(score) * 5 + 27;
        ox -= BitUtil.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : BitUtil.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : 0;
        apdat_.DrawSeb(g, ox, oy, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_RESULT, Get_compeScoreIconIndex(score, true));
        // Only the digits hop; the medal stays where it is.
        apdat_.Draw_score(g, ox + width, oy + 3 - (int)GameUtil.GetParabolaValue(4, ScoreHopTime, compeEffCnt, true), score,
            MyFormBase.Zh_CN() ? AppData.RESCOMNUMBER_SEB_NUMBER15_2 : AppData.RESCOMNUMBER_SEB_NUMBER15, Graphics.ANCHOR_RIGHT, 0);
    }
}
