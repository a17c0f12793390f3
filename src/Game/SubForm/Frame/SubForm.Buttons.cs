namespace form;

// Buttons, the arrows beside a window's title, scroll bars. Whatever is drawn here can be touched in the same picture.
partial class SubForm
{
    static readonly int[] EVENT_BACKMINI_CLIPDATA = [4, 4, 60, 60];
    static readonly Vector work_guestRequestList = new();

    // Arrows that turn pages. They bob, away from each other.

    /// <param name="titleStr">A long title pushes them apart.</param>
    public void Draw_titleBarArrow(Graphics g, int windowW, int windowH, string titleStr)
    {
        var spread = GetArrowSpread(g, windowW, titleStr);
        DrawArrows(g, this, 147 - spread / 2, spread - 68, 108 - windowH / 2, frame_, GameView.KEYID_LEFT, GameView.KEYID_RIGHT, 50, 45, 50, 5);
    }

    /// <summary>A window whose title has arrows, with the keys of left and right.</summary>
    void DrawTurningWindow(Graphics g, int w, int h, string title)
    {
        apdat_.Draw_window(g, w, h, 0, title, 0);
        Draw_titleBarArrow(g, w, h, title);
    }

    /// <summary>The arrows set the number of the page.</summary>
    /// <param name="pageMax">Number of pages, which follow each other in a ring; 0: no ring, -1: always page 0.</param>
    public void Draw_titleBarArrow_valuePage(Graphics g, int windowW, int windowH, int pageMax)
    {
        var (previous, next) = pageMax switch
        {
            -1 => (0, 0),
            0 => (page_ - 1, page_ + 1),
            _ => ((page_ + pageMax - 1) % pageMax, (page_ + pageMax + 1) % pageMax),
        };
        DrawArrows(g, this, 142 - windowW / 2, windowW - 58, 109 - windowH / 2, frame_,
            GameView.VALUE_PAGE | (previous & 0xFFFF), GameView.VALUE_PAGE | (next & 0xFFFF), 50, 45, 50, 5);
    }

    /// <summary>A window whose title ends with the page, when there are several. Arrows turn them in a ring.</summary>
    /// <param name="title">With a place for the page.</param>
    void DrawPagedWindow(Graphics g, int w, int h, string title, int pages)
    {
        if (pageText_.Page != page_ || pageText_.Pages != pages)
            pageText_ = (page_, pages, LT(title).Replace("<0>", pages > 1 ? $" {page_ + 1}/{pages}" : ""));
        apdat_.Draw_window(g, w, h, 0, pageText_.Text, 0);
        if (pages > 1)
            Draw_titleBarArrow_valuePage(g, w, h, pages);
    }

    (int Page, int Pages, string Text) pageText_;

    /// <summary>For windows of other forms.</summary>
    public static void Draw_titleBarArrow_static(Graphics g, int windowW, int windowH, MyFormBase myForm, int updateCnt, string titleStr)
    {
        var spread = GetArrowSpread(g, windowW, titleStr);
        DrawArrows(g, myForm, 142 - spread / 2, spread - 58, 109 - windowH / 2, updateCnt, GameView.KEYID_LEFT, GameView.KEYID_RIGHT, 20, 50, 20, 10);
    }

    static int GetArrowSpread(Graphics g, int windowW, string titleStr) =>
        string.IsNullOrEmpty(titleStr) ? windowW : AppData.Clamp(Get_strLen(g, titleStr, 12) + 50, windowW - 40, windowW - 16) + 40;

    /// <param name="distance">From the left arrow to the right one.</param>
    /// <param name="leftValue">Key or touch value.</param>
    static void DrawArrows(Graphics g, MyFormBase form, int x, int distance, int y, int cnt, int leftValue, int rightValue, int left, int top, int right, int bottom)
    {
        var bob = cnt % 16 / 8;
        form.systemButton_.Draw(g, x - bob, y, GetTouchCommand_click(leftValue, 0, 0, 1, 0, -1),
            MakeSebButton(AppData.RESGOLFCOM_SEB_ARROW, 0, left, top, right, bottom));
        form.systemButton_.Draw(g, x + distance + bob, y, GetTouchCommand_click(rightValue, 0, 0, 1, 0, -1),
            MakeSebButton(AppData.RESGOLFCOM_SEB_ARROW, 1, left, top, right, bottom));
    }

    // Buttons, in the middle above ox. A selected one has a finger.

    /// <param name="selectValue">What a touch selects.</param>
    public void Draw_systemButton1_select(Graphics g, int ox, int oy, string str, int w, int selectValue, bool isSelect) =>
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, ox - w / 2, oy, str, w, AppData.RESGOLFCOM_IMG_BUTTON01, selectValue, isSelect);

    /// <inheritdoc cref="Draw_systemButton1_select"/>
    public void Draw_systemButton1Mini_select(Graphics g, int ox, int oy, string str, int w, int selectValue, bool isSelect) =>
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON_MINI, ox - w / 2, oy, str, w, AppData.RESGOLFCOM_IMG_BUTTON08, selectValue, isSelect);

    public void Draw_systemButton1(Graphics g, int ox, int oy, string str, int w, bool isSelect) =>
        systemButton_.Draw(g, ox - w / 2, oy, GetTouchCommand_click(GameView.KEYID_0, 0, 0, 1, 0, -1),
            MakeLabelButton(SYSTEMBUTTON_BASE_BUTTON, str, w, AppData.RESGOLFCOM_IMG_BUTTON01, isSelect));

    public void Draw_systemButton_one(Graphics g, int ox, int oy, string buttonStr, int buttonW, int imgId, bool isSelect) =>
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, ox - buttonW / 2, oy, buttonStr, buttonW, imgId, 0, isSelect);

    void DrawSelectButton(Graphics g, int kind, int x, int y, string label, int w, int imgId, int value, bool isSelect) =>
        systemButton_.Draw(g, x, y, GetTouchCommand_select(GameView.VALUE_SELECT + value, 0, 0, 0, 0, -1), MakeLabelButton(kind, label, w, imgId, isSelect));

    public void Draw_systemButton(Graphics g, int ox, int oy, string buttonStr, int buttonW) =>
        Draw_systemButton(g, ox, oy, buttonStr, buttonW, AppData.RESGOLFCOM_IMG_BUTTON01);

    /// <summary>A row of buttons around ox.</summary>
    /// <param name="buttonStr">Labels with tabs between them.</param>
    public void Draw_systemButton(Graphics g, int ox, int oy, string buttonStr, int buttonW, int imgId)
    {
        var (labels, step) = (SplitLabels(buttonStr), buttonW + 12);
        var x = ox - (labels.Length * step - 12) / 2;
        for (var i = 0; i < labels.Length; i++)
            DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, x + i * step, oy, labels[i], buttonW, imgId, i, i == select_);
    }

    /// <summary>Two buttons.</summary>
    public void Draw_systemButton2(Graphics g, int ox, int oy, string str, int w)
    {
        var (labels, x) = (SplitLabels(str), ox - (2 * w + 22) / 2);
        for (var i = 0; i < 2; i++)
            DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, x + i * (2 * w - 51), oy, labels[i], w, AppData.RESGOLFCOM_IMG_BUTTON01, i, i == select_);
    }

    string splitText_;
    string[] splitLabels_;

    /// <summary>A screen draws the same labels in every picture.</summary>
    string[] SplitLabels(string text)
    {
        if (text != splitText_)
            (splitText_, splitLabels_) = (text, text.Split('\t'));
        return splitLabels_;
    }

    /// <param name="elementMax">Number of the last item.</param>
    /// <param name="drawListNum">Items in sight.</param>
    public void Draw_scrollBar(Graphics g, int ox, int oy, int barH, int elementMax, int drawListNum)
    {
        g.FillRect(ox, oy, 9, barH, trackColor);
        AppData.GetInstance().DrawVerticalScroll2(g, ox + 3, oy + 2, 4, barH - 5, scrollValue_, elementMax, drawListNum);
    }

    /// <summary>What can be done behind an entry of the menu: a number on a badge, or how many holes there are.</summary>
    public static void Draw_menuAbleValue(Graphics g, int ox, int oy, int menuId)
    {
        var hub = AppData.GetInstance();
        if (menuId == MENU_COURSE_CREATE)
        {
            // The hand points at the entry from its right end.
            DrawCourseCount(g, ox + 10, oy);
            return;
        }
        var count = menuId switch
        {
            MENU_COURSE_COMPE => CountCompe(hub.compeData_),
            MENU_ADVERTISE => UserData.GetInstance().Get_advertiseOkNum(),
            MENU_GUEST_REQUEST => CountRequests(),
            _ => 0,
        };
        if (count == 0)
            return;

        var digits = AppData.GetFig(count);
        var width = 5 * digits + (digits == 1 ? 8 : 6);
        var back = hub.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_TOURNAMENTENTRYABLE_BACK];
        hub.Draw_extendImg_yoko(g, back, ox - width - 2, oy + 20, width, back.height_, 0, 0, 4, 14, 4, 0, 6, 14, 10, 0, 4, 14);
        Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER15, count, ox - (width - width / 2) - 2, oy + 23, 2);
    }

    static void DrawCourseCount(Graphics g, int ox, int oy)
    {
        var hub = AppData.GetInstance();
        Course.Set_courseCreateInfo(out var usable, out var limit);
        g.DrawImage(hub.resGolfCom_.img[AppData.RESGOLFCOM_IMG_COURSES_BACK], ox - 1, oy + 23);
        g.DrawImage(hub.resGolfCom_.img[AppData.RESGOLFCOM_IMG_ICON_COURSE04], ox + 9, oy + 25);
        DrawString_colorAndFontSizeLimit(g, LT("ｺｰｽ数"), ox + 34, oy + 26, courseCountColor, 10, Graphics.ANCHOR_CENTER, 36);
        hub.Draw_divValue_new(g, ox + 28, oy + 38, usable, limit, AppData.RESCOMNUMBER_SEB_NUMBER03, AppData.RESCOMNUMBER_SEB_NUMBER03, 1, 2, 21);
    }

    static readonly int courseCountColor = Graphics.GetColorOfRGB(247, 255, 35);

    static int CountCompe(CompeData[] rows)
    {
        var count = 0;
        foreach (var row in rows)
            if (row.Is_compeAble())
                count++;
        return count;
    }

    static int CountRequests()
    {
        work_guestRequestList.Clear();
        Create_guestRequestList(work_guestRequestList, false, false);
        return work_guestRequestList.Size();
    }

    // No screen uses what follows.

    /// <summary>Frame, its two inner lines, and the colours from top to bottom; by pattern.</summary>
    static readonly int[][][] miniWindowColors =
    [
        [[122, 85, 12], [253, 246, 135], [241, 213, 103], [244, 255, 203], [255, 241, 113]],
        [[116, 87, 19], [224, 183, 72], [175, 129, 54], [252, 255, 232], [255, 251, 146]],
    ];

    /// <param name="colorPattern">0 or 1; others draw in the current colour, and black inside.</param>
    public void Draw_miniRectWindow(Graphics g, int ox, int oy, int w, int h, int colorPattern)
    {
        var colors = colorPattern is 0 or 1 ? miniWindowColors[colorPattern] : null;
        SetColor(0);
        g.DrawLine(ox + 1, oy, ox + w - 2, oy);
        g.DrawLine(ox + 1, oy + h - 1, ox + w - 2, oy + h - 1);
        g.DrawLine(ox, oy + 1, ox, oy + h - 2);
        g.DrawLine(ox + w - 1, oy + 1, ox + w - 1, oy + h - 2);
        SetColor(1);
        g.DrawRect(ox + 1, oy + 1, w - 3, h - 3);
        SetColor(2);
        g.DrawRect(ox + 2, oy + 2, w - 5, h - 5);
        for (var i = 0; i <= h - 7; i++)
        {
            if (colors == null)
                g.SetColor(Graphics.BLACK);
            else
                g.SetColor(Mix(0, i), Mix(1, i), Mix(2, i));
            g.DrawLine(ox + 3, oy + 3 + i, ox + w - 4, oy + 3 + i);
        }

        void SetColor(int index)
        {
            if (colors != null)
                g.SetColor(colors[index][0], colors[index][1], colors[index][2]);
        }

        int Mix(int channel, int line) => GameUtil.RateConvert(line, 0, h - 7, colors[3][channel], colors[4][channel], true);
    }

    public static void ClipRect_eventBackMini(Graphics g, int ox, int oy) =>
        g.PushClip(ox + EVENT_BACKMINI_CLIPDATA[0], oy + EVENT_BACKMINI_CLIPDATA[1], EVENT_BACKMINI_CLIPDATA[2], EVENT_BACKMINI_CLIPDATA[3]);

    public static void PopClip_eventBackMini(Graphics g) => g.PopClip();
}
