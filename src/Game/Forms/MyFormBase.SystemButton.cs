namespace form;

// The looks that buttons have everywhere in the game. Pictures of buttons are cut into two ends and a middle that repeats.
partial class MyFormBase
{
    // Kinds, and what follows the kind in the array. A set and its picture carry the same number.

    /// <summary>1 label, 3 width, 4 picture, 5 selected (0 or 1), perhaps 8 enabled (bool).</summary>
    public const int SYSTEMBUTTON_BASE_BUTTON = 0;

    /// <inheritdoc cref="SYSTEMBUTTON_BASE_BUTTON"/>
    public const int SYSTEMBUTTON_BASE_BUTTON_MINI = 1;

    /// <summary>1 label, 3 width, 4 picture, 5 finger (0 none, 1 right, 2 left).</summary>
    public const int SYSTEMBUTTON_BASE_BUTTON_H26 = 2;

    /// <summary>2 set, 3 picture, 4 frame, perhaps 5 label, 6 its colour, 7 its width; 8 to 11 margins left, top, right, bottom.</summary>
    public const int SYSTEMBUTTON_GOLFCOM_SEB_BUTTON = 3;

    /// <inheritdoc cref="SYSTEMBUTTON_GOLFCOM_SEB_BUTTON"/>
    public const int SYSTEMBUTTON_GOLFCOM_SEB_BUTTON_MARGIN = 4;

    /// <summary>1: 1 decides, 0 rotates.</summary>
    public const int SYSTEMBUTTON_BUILD_BUTTON = 5;

    /// <summary>1 kind of the icon (char), 2 its number, 3 updates, 5 width, 6 picture, 7 selected.</summary>
    public const int SYSTEMBUTTON_SUBFORM_ICONBUTTON = 6;
    public const int SYSTEMBUTTON_GAMEFORM_TOURNAMENTBUTTON = 7;

    /// <summary>1 picture.</summary>
    public const int SYSTEMBUTTON_GAMEFORM_COMPEBUTTON = 8;

    /// <inheritdoc cref="SYSTEMBUTTON_GOLFCOM_SEB_BUTTON"/>
    public const int SYSTEMBUTTON_HAMPERCOM_SEB_BUTTON = 9;

    /// <summary>7, where there is one: 1 works.</summary>
    public const int SYSTEMBUTTON_EDIT_BUTTON = 14;

    /// <summary>5: 1 works.</summary>
    public const int SYSTEMBUTTON_EDIT_BUTTON_STR = 15;

    public const int SYSTEMBUTTON_DRAWCURSORTYPE_NONE = 0;
    public const int SYSTEMBUTTON_DRAWCURSORTYPE_LEFT = 1;
    public const int SYSTEMBUTTON_DRAWCURSORTYPE_RIGHT = 2;

    static readonly int[] tournamentIcons = [1, 4, 5, 6];
    static readonly int buildButtonColor = Graphics.GetColorOfRGB(45, 34, 31), orangeLineColor = Graphics.GetColorOfRGB(116, 52, 30);
    static readonly int blueLineColor = Graphics.GetColorOfRGB(32, 42, 88), metalLineColor = Graphics.GetColorOfRGB(51, 51, 74);

    public Button systemButton_;

    /// <summary>The area of the last button.</summary>
    public readonly int[] SetSystemButtonArea_ = new int[4];

    public void Init_systemButton()
    {
        systemButton_ = new Button(this, null);
        systemButton_.SetActive(CheckSystemButton);
        systemButton_.SetArea(GetSystemButtonArea);
        systemButton_.SetRender(DrawSystemButton);
    }

    // Arrays for the usual buttons, so that drawing them takes no memory. The next button of the same look reuses them.

    static readonly object[] labelButton = new object[6], sebButton = new object[12];
    static readonly object[] boxes = new object[512];

    static object Box(int value) => (uint)value < (uint)boxes.Length ? boxes[value] ??= value : value;

    /// <summary>What a button with a label consists of.</summary>
    protected static object[] MakeLabelButton(int kind, string label, int width, int image, bool isSelected)
    {
        (labelButton[0], labelButton[1], labelButton[3]) = (Box(kind), label, Box(width));
        (labelButton[4], labelButton[5]) = (Box(image), Box(isSelected ? 1 : 0));
        return labelButton;
    }

    /// <summary>What a button consists of that is one frame of a sprite set. Its touch area is larger by the margins.</summary>
    protected static object[] MakeSebButton(int set, int frame, int left, int top, int right, int bottom)
    {
        (sebButton[0], sebButton[2], sebButton[3], sebButton[4]) = (Box(SYSTEMBUTTON_GOLFCOM_SEB_BUTTON_MARGIN), Box(set), Box(set), Box(frame));
        (sebButton[8], sebButton[9], sebButton[10], sebButton[11]) = (Box(left), Box(top), Box(right), Box(bottom));
        return sebButton;
    }

    static readonly object[] stepButton = [SYSTEMBUTTON_SUBFORM_ICONBUTTON, '?', null, null, null, null, Box(AppData.RESGOLFCOM_IMG_BUTTON03), null];
    static readonly object[] shopButton = [SYSTEMBUTTON_SUBFORM_ICONBUTTON, '!', null, null, null, Box(136), Box(AppData.RESGOLFCOM_IMG_BUTTON03), null];

    /// <summary>What a button consists of that leads to a step of a tournament's set-up.</summary>
    protected static object[] MakeStepButton(int step, int width)
    {
        (stepButton[2], stepButton[5]) = (Box(step), Box(width));
        return stepButton;
    }

    /// <summary>What a button consists of that leads to a page of the shop.</summary>
    /// <param name="updateCnt">Moves the mark of new goods.</param>
    protected static object[] MakeShopButton(int page, int updateCnt, bool isSelected)
    {
        (shopButton[2], shopButton[3], shopButton[7]) = (Box(page), Box(updateCnt % 20), Box(isSelected ? 1 : 0));
        return shopButton;
    }

    static int GetKind(object[] objs) => objs.Length == 0 ? 0 : (int)objs[0];
    static int GetInt(object[] objs, int index) => index < objs.Length && objs[index] is int value ? value : 0;

    /// <summary>Only the buttons of the top form work.</summary>
    void CheckSystemButton(ref bool active, ref bool light, object[] objs)
    {
        var top = FormManagerBase.GetInstance().GetTopForm();
        var isTop = top != null && top.id_ == id_ && !(top is SubForm a && this is SubForm b && a.type_ != b.type_);
        var isEnabled = GetKind(objs) switch
        {
            SYSTEMBUTTON_BASE_BUTTON or SYSTEMBUTTON_BASE_BUTTON_MINI => objs.Length < 9 || objs[8] is not false,
            SYSTEMBUTTON_EDIT_BUTTON => objs.Length < 8 || GetInt(objs, 7) == 1,
            SYSTEMBUTTON_EDIT_BUTTON_STR => GetInt(objs, 5) == 1,
            _ => true,
        };
        if (!isTop || !isEnabled)
            active = light = false;
    }

    int[] GetSystemButtonArea(object[] objs)
    {
        switch (GetKind(objs))
        {
            case SYSTEMBUTTON_BASE_BUTTON or SYSTEMBUTTON_BASE_BUTTON_MINI or SYSTEMBUTTON_BASE_BUTTON_H26:
                SetAreaAround(GetInt(objs, 4), 5, 5, 5, 5, GetInt(objs, 3));
                break;
            case SYSTEMBUTTON_GOLFCOM_SEB_BUTTON or SYSTEMBUTTON_GOLFCOM_SEB_BUTTON_MARGIN:
                SetAreaAround(GetInt(objs, 2), GetInt(objs, 8) + 5, GetInt(objs, 9) + 5, GetInt(objs, 10) + 5, GetInt(objs, 11) + 5);
                break;
            case SYSTEMBUTTON_BUILD_BUTTON:
                // Fingers may miss it. A click of the mouse beside it is for the map.
                var margin = Canvas.GetInstance().lastInputDevice_ == Canvas.InputDevices.Mouse ? 0 : 10;
                SetAreaAround(AppData.RESGOLFCOM_SEB_BUTTON_BUILD, margin, margin, margin, margin);
                break;
            case SYSTEMBUTTON_SUBFORM_ICONBUTTON:
                SetAreaAround(GetInt(objs, 6), 5, 5, 5, 5, GetInt(objs, 5));
                break;
            case SYSTEMBUTTON_GAMEFORM_TOURNAMENTBUTTON:
                SetArea(-10, -5, 84, 36);
                break;
            case SYSTEMBUTTON_GAMEFORM_COMPEBUTTON:
                var img = AppData.GetInstance().resGolfCom_.img[GetInt(objs, 1)];
                SetArea(-5, -5, img.width_ + 10, img.height_ + 10);
                break;
            case SYSTEMBUTTON_HAMPERCOM_SEB_BUTTON:
                SetAreaAround(GetInt(objs, 2), 5, 5, 5, 5);
                break;
        }
        return SetSystemButtonArea_;
    }

    void SetArea(int x, int y, int w, int h) =>
        (SetSystemButtonArea_[0], SetSystemButtonArea_[1], SetSystemButtonArea_[2], SetSystemButtonArea_[3]) = (x, y, w, h);

    /// <param name="width">-1: that of the set.</param>
    void SetAreaAround(int set, int left, int top, int right, int bottom, int width = -1)
    {
        var box = AppData.GetInstance().resGolfCom_.seb[set].GetBRect();
        SetArea(box.X - left, box.Y - top, (width == -1 ? box.Width : width) + left + right, box.Height + top + bottom);
    }

    void DrawSystemButton(Graphics g, float x, float y, object[] objs)
    {
        var hub = AppData.GetInstance();
        var (dx, dy) = ((int)x, (int)y);
        switch (GetKind(objs))
        {
            case SYSTEMBUTTON_BASE_BUTTON:
            {
                var w = GetInt(objs, 3);
                var h = DrawButtonBack(g, dx, dy, w, GetInt(objs, 4), 10, 67, 29);
                DrawButtonLabel(g, (string)objs[1], dx + w / 2, dy + h / 2 - 7, 12, w - 9, GetInt(objs, 4));
                if (GetInt(objs, 5) == 1)
                    DrawFinger(g, AppData.RESCOM_SEB_FINGER_R, dx - 6, dy + h / 2 + 1);
                break;
            }
            case SYSTEMBUTTON_BASE_BUTTON_MINI:
            {
                var w = GetInt(objs, 3);
                var h = DrawButtonBack(g, dx, dy, w, GetInt(objs, 4), 5, 38, 20);
                DrawButtonLabel(g, (string)objs[1], dx + w / 2 + 1, dy + h / 2 - 6, 10, w - 10, GetInt(objs, 4));
                if (GetInt(objs, 5) == 1)
                    DrawFinger(g, AppData.RESCOM_SEB_FINGER_L, dx + w + 5, dy + h / 2 + 1);
                break;
            }
            case SYSTEMBUTTON_BASE_BUTTON_H26:
            {
                var w = GetInt(objs, 3);
                var h = DrawButtonBack(g, dx, dy, w, GetInt(objs, 4), 5, 57, 26);
                DrawButtonLabel(g, (string)objs[1], dx + w / 2, dy + h / 2 - 7, 12, w - 9, GetInt(objs, 4));
                if (GetInt(objs, 5) == 1)
                    DrawFinger(g, AppData.RESCOM_SEB_FINGER_L, dx + w + 2, dy + h / 2);
                else if (GetInt(objs, 5) == 2)
                    DrawFinger(g, AppData.RESCOM_SEB_FINGER_R, dx - 6, dy + h / 2);
                break;
            }
            case SYSTEMBUTTON_GOLFCOM_SEB_BUTTON or SYSTEMBUTTON_GOLFCOM_SEB_BUTTON_MARGIN:
            {
                var (w, h) = DrawSebBack(g, dx, dy, objs);
                if (objs.Length > 5 && objs[5] is string { Length: > 0 } label)
                    SubForm.DrawString_colorAndFontSizeLimit(g, label, dx + w / 2, dy + h / 2 - 6, GetInt(objs, 6), 12, Graphics.ANCHOR_CENTER, GetInt(objs, 7));
                break;
            }
            case SYSTEMBUTTON_BUILD_BUTTON:
                var isDecide = GetInt(objs, 1) == 1;
                hub.DrawSeb(g, dx, dy, hub.resGolfCom_, AppData.RESGOLFCOM_SEB_BUTTON_BUILD, isDecide ? 0 : 1);
                SubForm.DrawString_colorAndFontSizeLimit(g, LT(isDecide ? "決定" : "回転"), dx + 23, dy + 18, buildButtonColor, 12, Graphics.ANCHOR_CENTER, 36);
                break;
            case SYSTEMBUTTON_SUBFORM_ICONBUTTON:
                DrawIconButton(g, dx, dy, objs);
                break;
            case SYSTEMBUTTON_GAMEFORM_TOURNAMENTBUTTON:
                hub.frmGame_.Draw_questSlideWindow(g, dx, dy);
                break;
            case SYSTEMBUTTON_GAMEFORM_COMPEBUTTON:
                UserData.GetInstance().Draw_openTournamentInfo(g, dx, dy, GetInt(objs, 1));
                break;
            case SYSTEMBUTTON_HAMPERCOM_SEB_BUTTON:
            {
                var (w, h) = DrawSebBack(g, dx, dy, objs);
                if (objs.Length <= 5 || objs[5] is not string { Length: > 0 } label)
                    break;
                var size = SubForm.Get_strFitLen_fontSize(g, label, 12, GetInt(objs, 7), 7);
                SubForm.DrawString_colorAndFontSize(g, label, dx + w / 2, dy + h / 2 + (12 - size) / 2 - size / 2, GetInt(objs, 6), size, Graphics.ANCHOR_CENTER);
                break;
            }
        }
    }

    /// <param name="end">Width of an end in the picture.</param>
    /// <param name="middle">Width of the middle.</param>
    /// <returns>Height of the button.</returns>
    static int DrawButtonBack(Graphics g, int x, int y, int w, int image, int end, int middle, int height)
    {
        var hub = AppData.GetInstance();
        var h = hub.resGolfCom_.seb[image].GetBRect(0).Height;
        hub.Draw_extendImg_yoko2(g, hub.resGolfCom_.img[image], x, y, w, h, 0, 0, end, height, end, 0, middle, height, end + middle, 0, end, height, 1);
        return h;
    }

    /// <summary>White, with a line around it in the darkest colour of the button.</summary>
    static void DrawButtonLabel(Graphics g, string text, int x, int y, int fontSize, int limit, int image)
    {
        var size = SubForm.Get_strFitLen_fontSize(g, text, fontSize, limit, 7);
        var line = image switch
        {
            AppData.RESGOLFCOM_IMG_BUTTON02 => metalLineColor,
            AppData.RESGOLFCOM_IMG_BUTTON03 or AppData.RESGOLFCOM_IMG_BUTTON08 => blueLineColor,
            _ => orangeLineColor,
        };
        SubForm.DrawStringBold_colorAndFontSize(g, text, x, y + (fontSize - size) / 2, AppData.COLOR_WHITE, line, size, Graphics.ANCHOR_CENTER);
    }

    /// <returns>Size of the frame.</returns>
    static (int W, int H) DrawSebBack(Graphics g, int x, int y, object[] objs)
    {
        var hub = AppData.GetInstance();
        var (seb, frame) = (hub.resGolfCom_.seb[GetInt(objs, 2)], GetInt(objs, 4));
        hub.DrawSeb(g, x, y, seb, hub.resGolfCom_.img[GetInt(objs, 3)], frame);
        var box = seb.GetBRect(frame);
        return (box.Width, box.Height);
    }

    /// <summary>Set R lies at the left of an item and points right, set L the other way round.</summary>
    static void DrawFinger(Graphics g, int set, int x, int y)
    {
        if (HasRoomForFinger(g, set, x))
            AppData.GetInstance().resCom_.seb[set].Draw(g, x, y, 0, -1);
    }

    /// <summary>At the edge of a narrow view, a finger of which little is seen would only look broken.</summary>
    protected static bool HasRoomForFinger(Graphics g, int set, int x)
    {
        const int Least = 12;
        x += g.GetOriginX();
        return set == AppData.RESCOM_SEB_FINGER_R ? x >= Least : x <= GameView.GetInstance().GetGameWidth() - Least;
    }

    void DrawIconButton(Graphics g, int dx, int dy, object[] objs)
    {
        var hub = AppData.GetInstance();
        var (category, w) = (GetInt(objs, 2), GetInt(objs, 5));
        var h = DrawButtonBack(g, dx, dy, w, GetInt(objs, 6), 5, 128, 26);
        switch ((char)objs[1])
        {
            case '?':
                hub.DrawSeb(g, dx + 4, dy + 4, hub.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_COURSE01, category > 3 ? 0 : tournamentIcons[category]);
                var size = SubForm.GetListFontSize(g, 83, SubForm.TOURNAMENTTOP_NAME);
                DrawButtonLabel(g, LT(SubForm.TOURNAMENTTOP_NAME[category]), dx + (w + 16) / 2, dy + 6 + (12 - size) / 2, size, 83, GetInt(objs, 6));
                break;
            case '4':
                hub.DrawSeb(g, dx + 4, dy + 4, hub.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_COURSE01, category is >= 1 and <= 3 ? category : 0);
                DrawLabel(LT(SubForm.COURSECREATE_NAME[category]), 83);
                break;
            case '!':
                hub.DrawSeb(g, dx + 4, dy + 4, hub.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_PLACE02, category != 0 ? 5 : 3);
                if (UserData.GetInstance().IsExist_shopSeeTenant(category))
                    SubForm.Draw_newMark(g, dx - 5, dy - 5, GetInt(objs, 3));
                DrawLabel(LT(category != 0 ? "ｸﾗﾌﾞﾊｳｽ施設を買う" : "ｺｰｽｵﾌﾞｼﾞｪを買う"), 110);
                break;
        }
        if (GetInt(objs, 7) == 1)
            DrawFinger(g, AppData.RESCOM_SEB_FINGER_R, dx - 6, dy + h / 2 + 1);

        void DrawLabel(string text, int limit) =>
            DrawButtonLabel(g, text, dx + (w + 16) / 2, dy + 6, 12, limit, GetInt(objs, 6));
    }
}
