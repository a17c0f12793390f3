/*
 * Paints the slide messages in a column at the right edge. Draw_slideMsg walks slideMsgList_ from
 * first to last, placing each box by its age, and DrawSlideMsg fills it in. The list is only read
 * here; Update_slideMsg ages and removes the rows.
 */
namespace game;

partial class UserData
{
    public void Draw_slideMsg(Graphics g)
    {
        if (slideMsgList_.IsEmpty())
            return;
        var (view, box) = (GameView.GetInstance(), apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_SLIDEMSG]);
        var x = view.GetGameWidth() - box.width_ - view.GetBezellessSafeArea().Right;
        var y = GameForm.VIEW_Y + (Is_compeState(COMPESTATE_01_PRIPARE) ? 72 : 39);
        foreach (var message in slideMsgList_)
        {
            var age = message[1];
            DrawSlideMsg(g, x + GameUtil.RateConvert(age, 0, SlideInTime, box.width_, 0, true), y, box, message);
            // The boxes below move up while this one goes.
            y += GameUtil.RateConvert(age, SlideRestTime + 5, SlideOutTime, box.height_, 0, true);
        }
    }

    static void DrawSlideMsg(Graphics g, int x, int y, Image box, int[] message)
    {
        g.DrawImage(box, x, y);
        // Kind, age and colour come before the hole, so the figure is at 4 and the
        // first-of-its-kind mark at 5. Other kinds and shorter rows keep the bare box.
        if (message is not [SLIDEMSG_ID_COURSEBOMBI, _, _, _, var combi, var isFirst, ..])
            return;
        // A first figure leaves its name only 80, as the icon begins at x + 85.
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(apdat_.courseCombiData_[combi].name_), x + 5, y + 5, AppData.COLOR_BLACK, 10,
            Graphics.ANCHOR_LEFT, isFirst == 1 ? 80 : 124);
        if (isFirst != 1)
            return;
        SubForm.Draw_icon(g, x + 85, y + 2, SubForm.ICON_RESEARCHP, RESEARCHP_NATURE);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, CourseCombiPoints, x + 102, y + 7);
        apdat_.DrawSeb(g, x + 115, y + 4, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_GET_POINT, 0);
    }

    /// <summary>Nature points for the first figure of a kind.</summary>
    const int CourseCombiPoints = 10;
}
