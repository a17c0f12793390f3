/*
 * Lays out the pad around the view and registers its keys anew while drawing. Draw first paints
 * the bands above and below the view in pixels, then scales to pad units and hands over to
 * DrawOverlap, DrawFull or DrawPlain, as mode_ says. All three use DrawSoftKeys, and the keys go
 * through AddTouch, so what is drawn is also what can be touched. In the full and plain layouts y
 * counts from the top of the band below the view, in the overlapping one from the top of the pad.
 */
namespace surface;

// The pad's three layouts, drawn after the view. Bands in pixels, keys in pad units.
partial class GamePad
{
    /// <summary>Half the width of a key.</summary>
    const int KeyHalf = 36;

    public override void Draw(Graphics g)
    {
        // The font is kept here and given back in the finally block, together with scale, render
        // rectangle and localize setting, so that an exception leaves no pad settings behind for
        // the next drawing.
        g.GetFont(oldFont_);
        Font.PushLocalizeSetting(false);
        using var measured = new Font.MeasuredScale(scaleRatio_);
        try
        {
            g.SetRenderRect(x_, y_, width_, height_);
            g.SetFont(font_);
            var view = GameView.GetInstance();
            var below = y_ + height_ - view.y_ - view.height_;
            // Must come before the scaling: the bands are measured in pixels.
            DrawBands(g, view.y_ - y_, below);
            g.Scale(scaleRatio_);
            // From pixels to pad units: a width of 640 at a scale of 200 gives 640 * 100 / 200 =
            // 320.
            var (w, h, band) = ((int)(width_ * 100 / scaleRatio_), (int)(height_ * 100 / scaleRatio_), (int)(below * 100 / scaleRatio_));
            if (mode_ == MODE_OVERLAP)
            {
                // The lower edge stays the window's, also where that has no whole number of units.
                g.SetOrigin(0, height_ * 100 / scaleRatio_ - h);
                DrawOverlap(g, w, h);
            }
            else
            {
                // Puts y = 0 at the lower edge of the view, so the layouts need not know how high
                // the view is.
                g.SetOrigin(0, h - band);
                if (mode_ == MODE_FULL)
                    DrawFull(g, band);
                else
                    DrawPlain(g, w, band);
            }
        }
        finally
        {
            g.Scale(100);
            g.ClearRenderRect();
            g.SetFont(oldFont_);
            Font.PopLocalizeSetting();
        }
    }

    void DrawBands(Graphics g, int above, int below)
    {
        // A high band stretches the picture. A low one keeps its height and pushes it up: with 20
        // pixels it starts at -30, and only its lowest 20 show.
        if (above >= TopBandHeight)
            DrawScaledImage(g, 0, 0, width_, above, TEX_BG_HIDE2_TOP);
        else if (above >= 1)
            DrawScaledImage(g, 0, above - TopBandHeight, width_, TopBandHeight, TEX_BG_HIDE2_TOP);
        // Both pictures start a little higher than the band and overlap the view's edge. The plain
        // one is never squeezed below SIZE_PLAIN; what is too much runs out at the bottom. The
        // overlapping layout has no lower band.
        if (mode_ == MODE_FULL)
            DrawScaledImage(g, 0, height_ - below - 0.5f, width_, below, TEX_BG_SHOW);
        else if (mode_ == MODE_PLAIN && below >= 1)
            DrawScaledImage(g, 0, height_ - below - 1, width_, Math.Max(below, SIZE_PLAIN) + 1, TEX_BG_HIDE2_BOTTOM);
    }

    bool HasLeftKey => !string.IsNullOrEmpty(canvas_.GetSoftLabelL());
    bool HasRightKey => !string.IsNullOrEmpty(canvas_.GetSoftLabelR());
    bool IsSite => WEB_NAMES.Contains(canvas_.GetSoftLabelL(), StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// The site key takes the place of the left soft key and sends the same KEY_SOFT1, only under
    /// another id. Outside the overlapping layout a key without a label is still drawn, as a dead
    /// one.
    /// </summary>
    void DrawSoftKeys(Graphics g, int leftX, int rightX, int y, int noticeX, int noticeY)
    {
        if (IsSite)
        {
            AddTouch(g, leftX, y, ID_WEB, Canvas.KEY_SOFT1);
            DrawImage(g, noticeX, noticeY, Language.Japanese() ? TEX_COPYLIGHT : TEX_COPYLIGHT_EN);
        }
        else if (HasLeftKey || mode_ != MODE_OVERLAP)
            AddTouch(g, leftX, y, ID_SOFT1, Canvas.KEY_SOFT1, HasLeftKey);
        // A dead key would only cover the view.
        if (HasRightKey || mode_ != MODE_OVERLAP)
            AddTouch(g, rightX, y, ID_SOFT2, Canvas.KEY_SOFT2, HasRightKey);
        if (FormManager.GetInstance().IsSurprise)
            KeepKeysOfMap(g.GetOriginFX(), g.GetOriginFY(), leftX, rightX, y);
    }

    /// <summary>A story lies over the map, and somebody may still press what was here a moment ago.</summary>
    void KeepKeysOfMap(float originX, float originY, int leftX, int rightX, int y)
    {
        // Register makes an area without drawing anything. Unlike AddTouch it adds no origin, so
        // the origin is added here.
        if (!HasLeftKey)
            Register(originX + leftX, originY + y, ID_SOFT1, Canvas.KEY_SOFT1);
        if (!HasRightKey)
            Register(originX + rightX, originY + y, ID_SOFT2, Canvas.KEY_SOFT2);
    }

    void DrawFull(Graphics g, int band)
    {
        // The arrows and the select key are part of the background picture. These places must fit
        // it, since only the held picture is drawn over them.
        AddTouch(g, 104, 0, ID_UP, Canvas.KEY_UP);
        AddTouch(g, 106, 107, ID_DOWN, Canvas.KEY_DOWN);
        AddTouch(g, 79, 27, ID_LEFT, Canvas.KEY_LEFT);
        AddTouch(g, 186, 25, ID_RIGHT, Canvas.KEY_RIGHT);
        AddTouch(g, 121, 41, ID_SELECT, Canvas.KEY_SELECT);
        DrawSoftKeys(g, 5, 243, 7, 15, 48);
        DrawWatch(g, 320, 143);
        DrawBattery(g, 292, 142);
        AddTouch(g, 5, band - 28, ID_PAD_OFF);
        DrawVersion(g, 277, 45, false);
        if (AreDebugButtonsShown)
        {
            AddTouch(g, 5, 80, ID_DEBUG, Canvas.KEY_0);
            AddTouch(g, 243, 110, ID_SKIP, Canvas.KEY_4);
            if (!Config.PTW)
            {
                AddTouch(g, 243, 90, ID_DIALOG, Canvas.KEY_6);
                AddTouch(g, 243, 64, ID_HITTEST);
            }
        }
    }

    void DrawPlain(Graphics g, int w, int band)
    {
        var y = Config.DEBUG ? 4 : 7;
        DrawSoftKeys(g, 5, 243, y, 15, 48);
        DrawFurtherSoftKeys(g, w, y);
        // While the developers' row is hidden, an unseen strip along the lower edge is all that
        // brings it back: a click on ID_HIDE toggles hide_. AddTouchComponent is called directly
        // here, so the origin has to be added.
        if (hide_)
            AddTouchComponent(ID_HIDE, 0, (int)g.GetOriginFY() + band - 30, width_, 35, 0, null);
        else if (AreDebugButtonsShown)
            DrawDebugRow(g, w, band);
        else if (!Config.DEBUG && HasRoomForFull())
            AddTouch(g, 122, band - 28, ID_PAD_ON);
        DrawVersion(g, 277, 45, false);
    }

    /// <summary>
    /// Compares pixels: what is left under a view of 240 units against SIZE_FULL in pad units. With
    /// both scales at 200 the view takes 480 pixels, and the rest must be at least twice SIZE_FULL.
    /// </summary>
    bool HasRoomForFull() =>
        height_ - GameView.GetInstance().GetScaleRatio() * 240 / 100 >= scaleRatio_ * SIZE_FULL / 100;

    /// <summary>
    /// Two keys get places of their own. A single one goes to the middle, at 160 - 36 = 124 for a
    /// width of 320; its id finds the label by itself, but the key value must say which of the two
    /// it is.
    /// </summary>
    void DrawFurtherSoftKeys(Graphics g, int w, int y)
    {
        var (has3, has4) = (!string.IsNullOrEmpty(canvas_.GetSoftLabel(2)), !string.IsNullOrEmpty(canvas_.GetSoftLabel(3)));
        if (has3 && has4)
        {
            AddTouch(g, GetDivisionArea(5, w - 5, 0, 1, 4)[2] - KeyHalf, y, ID_SOFT3, Canvas.KEY_SOFT3);
            AddTouch(g, GetDivisionArea(5, w - 5, 0, 2, 4)[2] - KeyHalf, y, ID_SOFT4, Canvas.KEY_SOFT4);
        }
        else if (has3 || has4)
            AddTouch(g, w / 2 - KeyHalf, y, ID_SOFTM, has3 ? Canvas.KEY_SOFT3 : Canvas.KEY_SOFT4);
    }

    void DrawOverlap(Graphics g, int w, int h)
    {
        var isSmall = IsSmallSideView();
        // Frames for keys of full size only; DrawSoftLabel draws those of shrunken keys itself.
        if (!isSmall && HasLeftKey)
            DrawImage(g, 0, h - SOFT_H, TEX_SOFT1_FRAME);
        if (!isSmall && HasRightKey)
            DrawImage(g, w - 85, h - SOFT_H, TEX_SOFT2_FRAME);
        if (GetBezellessSafeArea().Bottom is var covered and >= 1 && pictures.GetImage(1) is { } band)
        {
            // The source rectangle is given for a picture of the width in IMAGE_WIDTH and must
            // grow with the loaded one: 768 instead of 512 gives 1.5, so 8 and 304 become 12 and
            // 456.
            var ratio = (float)band.GetWidth() / IMAGE_WIDTH[1];
            g.DrawScaledImage(band, 0, h - covered, w, covered, (int)(8 * ratio + 0.5f), 0, (int)(304 * ratio + 0.5f), (int)(covered * ratio + 0.5f));
        }

        var y = h - 39;
        var (noticeX, noticeY) = isSmall ? (1, y - 6) : (13, y - 20);
        DrawSoftKeys(g, 3, w - (isSmall ? 74 : 76), y, noticeX, noticeY);
        // Clock and battery lie over the view here, so they appear only where a SubForm on top
        // asks for them.
        if (FormManagerBase.GetInstance().GetTopForm() is SubForm menu && menu.IsMenuWatchDisp())
        {
            if (isSmall)
                DrawWatch(g, w + 24, y - 4);
            else
                DrawWatch(g, w + 2, y - 19);
            DrawBattery(g, w - 26, h - 59);
        }
        // A square view has no room for it.
        if (GetSideViewRatio() != SmallestRatio)
            DrawVersion(g, w - 42, h - GetSideHeightSize() - 17, true);
        if (AreDebugButtonsShown)
            AddTouch(g, w - 130, y, ID_SKIP, Canvas.KEY_4);
    }

    #region Keys for developers

    /// <summary>
    /// Must equal the number of rows in debugRow, as DrawDebugRow uses it to wrap the page.
    /// </summary>
    const int optionPageMax_ = 2;
    int optionPage_;
    bool hideDebugButton_;

    /// <summary>The row below the view: what each page offers.</summary>
    static readonly (int Id, int Key)[][] debugRow =
    [
        [(ID_DEBUG, Canvas.KEY_0), (ID_SKIP, Canvas.KEY_4), (ID_DIALOG, Canvas.KEY_6), (ID_SLOW, Canvas.KEY_ASTERISK), (ID_PAUSE, 0), (ID_HIDE, 0), (ID_OPTION, 0)],
        [(ID_HITTEST, 0), (ID_LAYOUT, 0), (ID_CAPTCHA, 0), (ID_PROFILER, 0), (ID_PAUSE, 0), (ID_HIDE, 0), (ID_OPTION, 0)],
    ];

    public int GetOptionPage() => optionPage_;
    /// <summary>
    /// The page must not be negative. DrawDebugRow wraps larger ones: 3 shows the second row.
    /// </summary>
    public void SetOptionPage(int page) => optionPage_ = page;

    /// <summary>
    /// False as well while a picture is being captured, and as long as there is no form manager.
    /// </summary>
    bool AreDebugButtonsShown => Config.DEBUG && !hideDebugButton_ && FormManagerBase.GetInstance() is { capturing_: false };

    void DrawDebugRow(Graphics g, int w, int band)
    {
        // Entries with key 0 send no key: OnTouchEvent and ClickKey act on their id alone.
        var row = debugRow[optionPage_ % optionPageMax_];
        for (var i = 0; i < row.Length; i++)
            AddTouch(g, GetDivisionArea(2, w - 2, 2, i, row.Length)[0], band - 22, row[i].Id, row[i].Key);
    }

    #endregion
}
