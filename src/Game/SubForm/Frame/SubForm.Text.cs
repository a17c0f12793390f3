using System.Text.RegularExpressions;

namespace form;

// Texts of the small screens. Every drawing sets colour and size; only the size is set back. Coordinates are logical pixels
// of the small screen, which is 240 wide.
partial class SubForm
{
    public static readonly string[] SHOPMODE_HELPMSGS = ["何を買いますか", "何を売りますか"];
    public static string shopMode_helpMsg = "";
    public static int shopMode_helpMsgCnt, shopMode_helpMsgMoney, shopMode_helpMsgDataId;

    /// <summary>Size from before <see cref="SetFontSize"/>.</summary>
    static int fontSize = 12;

    /// <summary>Updates that a short hint of the shop stays.</summary>
    public const int SHOP_HELPMSG_TIME = 20;

    /// <summary>Plain text.</summary>
    public static void DrawString_colorAndFontSize(Graphics g, string str, int ox, int oy, int color, int fontSize, int anchor)
    {
        g.SetColor(color);
        PushFontSize(g, fontSize);
        g.DrawString(str, ox, oy, anchor);
        BackFontSize(g);
    }

    /// <summary>Text with tags.</summary>
    public static void DrawString2_colorAndFontSize(Graphics g, string str, int ox, int oy, int color, int fontSize, int anchor)
    {
        g.SetColor(color);
        PushFontSize(g, fontSize);
        g.DrawString2(str, ox, oy, anchor);
        BackFontSize(g);
    }

    /// <summary>Several lines in a box, which end with a phrase.</summary>
    static void DrawPhrases(Graphics g, string text, int x, int y, int width, int height, int fontSize, int lineSpace, int anchor)
    {
        PushFontSize(g, fontSize);
        TextLayout.Draw(g, Phrases.Fold(text, (float)width / fontSize), x, y, width, height, AppData.COLOR_BLACK, lineSpace, anchor, false);
        BackFontSize(g);
    }

    /// <param name="color2">Of the outline.</param>
    public static void DrawStringBold_colorAndFontSize(Graphics g, string str, int ox, int oy, int color1, int color2, int fontSize, int anchor)
    {
        g.SetColor(color1);
        PushFontSize(g, fontSize);
        g.DrawStringBold(str, ox, oy, color2, anchor);
        BackFontSize(g);
    }

    /// <param name="color2">Of the shadow.</param>
    public static void DrawString_shadow(Graphics g, string str, int ox, int oy, int color1, int color2, int fontSize, int anchor)
    {
        DrawString2_colorAndFontSize(g, str, ox, oy + 1, color2, fontSize, anchor);
        DrawString2_colorAndFontSize(g, str, ox, oy, color1, fontSize, anchor);
    }

    /// <inheritdoc cref="DrawString_shadow"/>
    public static void DrawString2_shadow(Graphics g, string str, int ox, int oy, int color1, int color2, int fontSize, int anchor) =>
        DrawString_shadow(g, str, ox, oy, color1, color2, fontSize, anchor);

    /// <summary>Makes a text smaller until it is narrower than the limit. It stays in the middle of its line.</summary>
    /// <returns>The size it has.</returns>
    public static int DrawString_colorAndFontSizeLimit(Graphics g, string str, int ox, int oy, int color, int initFontSize, int anchor, int limitLen)
    {
        var size = Get_strFitLen_fontSize(g, str, initFontSize, limitLen, 7);
        DrawString_colorAndFontSize(g, str, ox, oy + (initFontSize - size) / 2, color, size, anchor);
        return size;
    }

    /// <summary>In one line, or in two when its letters would get too small.</summary>
    /// <param name="x">Its middle.</param>
    static void DrawExplanation(Graphics g, string text, int x, int y, int color, int width)
    {
        const int Small = 10;
        if (Get_strLen(g, text, Small) < width)
        {
            DrawString_colorAndFontSizeLimit(g, text, x, y, color, 12, Graphics.ANCHOR_CENTER, width);
            return;
        }
        PushFontSize(g, Small);
        TextLayout.Draw(g, Phrases.Fold(text, (float)width / Small), x - width / 2, y - 6, width, 2 * Small + 2, color, 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        BackFontSize(g);
    }

    public static int Get_strLen(Graphics g, string str, int fontSize)
    {
        PushFontSize(g, fontSize);
        var width = g.StringWidth(str);
        BackFontSize(g);
        return width;
    }

    [GeneratedRegex(@"<pic=([^\<]*)\>")]
    private static partial Regex PictureTag { get; }

    /// <summary>With room for the pictures in the text.</summary>
    public static int Get_strLen_pic(Graphics g, string text, int fontSize)
    {
        var width = Get_strLen(g, AppData.Get_removeTagStr(text), fontSize);
        foreach (Match tag in PictureTag.Matches(text))
        {
            if (TextLayout.GetPictograph(tag.Groups[1].Value) is { } picture)
                width += fontSize * AppData.GetSebWidth(picture.Seb, 0) / 12;
        }
        return width;
    }

    /// <returns>The largest size that keeps the text narrower than the limit; one below the smallest when none does.</returns>
    public static int Get_strFitLen_fontSize(Graphics g, string str, int initFontSize, int termLen, int minFontSize)
    {
        if (initFontSize < minFontSize)
            return initFontSize;
        var size = initFontSize;
        while (size >= minFontSize && Get_strLen(g, str, size) >= termLen)
            size--;
        TextWatch.Tell(str, initFontSize, size);
        return size;
    }

    /// <inheritdoc cref="Get_strFitLen_fontSize"/>
    public static int Get_strFitLen_fontSize_pic(Graphics g, string str, int initFontSize, int termLen, int minFontSize)
    {
        if (initFontSize < minFontSize)
            return initFontSize;
        var size = initFontSize;
        while (size >= minFontSize && Get_strLen_pic(g, str, size) >= termLen)
            size--;
        TextWatch.Tell(str, initFontSize, size);
        return size;
    }

    /// <summary>Another size for English alone.</summary>
    public static void SetFontSize(Graphics g, int size)
    {
        if (!En())
            return;
        fontSize = g.font_.size_;
        ChangeFontSize(g, size);
    }

    public static void ResetFontSize(Graphics g)
    {
        if (En())
            ChangeFontSize(g, fontSize);
    }

    // The shop's line of help. A hint about an item gives way to the question after a while.

    public static void SetHelpMsg(string helpMsg, int price, ItemData itemData) =>
        (shopMode_helpMsg, shopMode_helpMsgCnt, shopMode_helpMsgMoney, shopMode_helpMsgDataId) = (helpMsg, SHOP_HELPMSG_TIME, price, itemData?.id_ ?? -1);

    public static void SetHelpMsgInit(bool isBuy) =>
        (shopMode_helpMsg, shopMode_helpMsgCnt, shopMode_helpMsgDataId) = (SHOPMODE_HELPMSGS[isBuy ? 0 : 1], 0, -1);

    public static void UpdateHelpMsg(bool isBuy)
    {
        if (shopMode_helpMsgCnt >= 1 && --shopMode_helpMsgCnt == 0)
            SetHelpMsgInit(isBuy);
    }

    /// <summary>Keeps the chosen row inside the list, and in sight.</summary>
    /// <param name="disp_max">Rows in sight.</param>
    public void Update_scrollValue(Vector ary1, int disp_max)
    {
        var count = ary1.Size();
        if (select_ >= count)
            select_ = 0;
        var low = Math.Min(select_, scrollValue_);
        var isBelow = select_ >= low + disp_max;
        var target = isBelow ? select_ - disp_max + 1 : low;
        if (select_ < scrollValue_ || isBelow)
            scrollValue_ = target;
        if (count - disp_max < target)
        {
            scrollValue_ = Math.Max(count - disp_max, 0);
            select_ = AppData.Clamp(select_, 0, count - 1);
        }
    }
}
