/*
 * Measures and draws texts with colour tags, turns times into text, and works out positions and
 * visible areas for drawing. Measuring strips the tags, while drawing walks the same text letter
 * by letter and obeys them. The centring methods lead to GetAnchorPos and then move the origin of
 * the graphics; ClipArea brings the clip into the coordinates of that origin before it intersects.
 * Position, time and clip results live in static arrays that calls share.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ext.util;

// Texts with tags, times as text, and where things stand on the screen. Returned arrays last until the next call.
partial class Lib
{
    /// <summary>
    /// These two bits lie clear of 1, 2, 4, 16 and 64, which GetAnchorPos also tests, so they can
    /// be combined with them.
    /// </summary>
    public const int ANCHOR_WIDTH_CENTER = 256;
    public const int ANCHOR_HEIGHT_CENTER = 512;

    /// <summary>
    /// SetOffsetPosCenter returns ancPos_ too, so a later GetAnchorPos changes the position its
    /// caller still holds. Copy what has to last.
    /// </summary>
    static readonly int[] getTimeSplit_ = new int[3], ancPos_ = new int[2], clipAreaTmp_ = new int[4];

    /// <summary>
    /// Matches a whole tag, an unclosed "&lt;" with all that follows it, or a lone "&gt;".
    /// </summary>
    [GeneratedRegex("<[^>]*>?|>")]
    private static partial Regex Tag { get; }

    public static string CommaMoney(long value) => AppData.CommaSeparate(value) + "G";
    /// <summary>
    /// YES is 0, so 0 gives "YES" and every other value "NO".
    /// </summary>
    public static string GetYesNoStr(sbyte flag) => flag != YES ? "NO" : "YES";
    public static string ConvBlockWord(string str) => str ?? "";

    /// <summary>The bare text, with <paramref name="args"/> in place of "&lt;0&gt;".</summary>
    public static string GetEraseTagStr(string value, string args) =>
        Tag.Replace(string.IsNullOrEmpty(args) ? value : StringUtil.Replace(value, "<0>", args), "");

    public static int TagStringWidth(Graphics g, string value, string args) => TagStringWidth(g.font_, value, args);
    public static int TagStringWidth(Font font, string value, string args) => font.StringWidth(GetEraseTagStr(value, args));

    /// <summary>Draws letter by letter; a tag like "&lt;co=ff8000&gt;" changes the colour until "&lt;/co&gt;".</summary>
    /// <returns>The colour that holds again.</returns>
    public static int DrawTagString(Graphics g, string s, int x, int y, int color, int anchor)
    {
        // The anchor is compared as a whole, not bit by bit: 2 centres on x, 4 ends at x, and
        // anything else starts there. With a width of 40 and x = 100, drawing starts at 80, 60 or
        // 100.
        var width = anchor is 2 or 4 ? TagStringWidth(g, s, null) : 0;
        x -= anchor == 2 ? width / 2 : width;
        g.SetColor(color);
        for (var i = 0; i < s.Length; i++)
        {
            // A "<" with no ">" after it is drawn like any other letter.
            if (s[i] == '<' && s.IndexOf('>', i) is var end and >= 0)
            {
                SetTagColor(g, s[(i + 1)..end], color);
                // The loop's own step then moves past the ">".
                i = end;
                continue;
            }
            var letter = s.Substring(i, 1);
            g.DrawString(letter, x, y);
            x += g.StringWidth(letter);
        }
        // Ends a colour whose closing tag is missing, so it doesn't run on into later drawing.
        g.SetColor(color);
        return color;
    }

    static void SetTagColor(Graphics g, string tag, int color)
    {
        // Closing goes back to the base colour, not to that of an outer tag, so colours don't
        // nest. An opening tag needs exactly six hex digits: "co=ff8000" gives 255, 128, 0. Other
        // tags change nothing and aren't drawn.
        if (tag == "/co")
            g.SetColor(color);
        else if (tag.Length == 9 && tag.StartsWith("co=") && int.TryParse(tag.AsSpan(3), NumberStyles.HexNumber, null, out var rgb))
            g.SetColor(rgb >> 16, rgb >> 8 & 0xFF, rgb & 0xFF);
    }

    /// <param name="time">Seconds.</param>
    /// <returns>Hours, minutes, seconds.</returns>
    public static int[] GetTimeSplit(long time)
    {
        // Negative times count as 0. Hours don't wrap into days: 3725 gives 1, 2, 5 and 90000
        // gives 25, 0, 0.
        time = Math.Max(time, 0);
        (getTimeSplit_[0], getTimeSplit_[1], getTimeSplit_[2]) = ((int)(time / 3600), (int)(time / 60 % 60), (int)(time % 60));
        return getTimeSplit_;
    }

    public static string GetTimeStr(long time)
    {
        var parts = GetTimeSplit(time);
        var text = parts[0] > 0 ? Language.LT("<0>時間", parts[0]) : "";
        // Minutes appear even when 0 if there are hours, so 3605 reads as 1 hour, 00 minutes, 05
        // seconds; 59 gives seconds alone.
        if (parts[0] > 0 || parts[1] > 0)
            text += Language.LT("<0>分", parts[1].ToString("00"));
        return text + Language.LT("<0>秒", parts[2].ToString("00"));
    }

    /// <param name="timeVal">Milliseconds since 1970.</param>
    public static string FormatDateString(long timeVal)
    {
        var date = new JCalendar();
        date.SetTimeInMillis(timeVal);
        // MONTH counts from 0, hence the 1 added to it.
        return $"{date.Get(JCalendar.YEAR):0000}-{date.Get(JCalendar.MONTH) + 1:00}-{date.Get(JCalendar.DAY_OF_MONTH):00} "
            + $"{date.Get(JCalendar.HOUR_OF_DAY):00}:{date.Get(JCalendar.MINUTE):00}:{date.Get(JCalendar.SECOND):00}";
    }

    public static void SetFontSize(Graphics g, int size) => SetFontSize(g, g?.font_, size);

    public static void SetFontSize(Graphics g, Font f, int size)
    {
        // The overload above passes a null font when there are no graphics, and this check then
        // leaves everything as it was.
        if (g == null || f == null || size < 0)
            return;
        f.SetSize(size, true);
        g.SetFont(f);
    }

    public static void FillBox2(Graphics g, int x, int y, int w, int h, int borderColor1, int bgColor)
    {
        g.DrawRect(x, y, w - 1, h - 1, borderColor1);
        g.FillRect(x + 1, y + 1, w - 2, h - 2, bgColor);
    }

    public static void FillBox3(Graphics g, int x, int y, int w, int h, int borderColor1, int borderColor2, int bgColor)
    {
        // Each border takes one pixel from every side, so a box 10 wide keeps 6 for the
        // background.
        g.DrawRect(x, y, w - 1, h - 1, borderColor1);
        FillBox2(g, x + 1, y + 1, w - 2, h - 2, borderColor2, bgColor);
    }

    /// <param name="anchor">Bits of <see cref="Graphics"/>, and those for the middle of one axis. 2 is the middle of both.</param>
    public static int[] GetAnchorPos(int object_w, int object_h, int offSet_x, int offSet_y, int drawArea_w, int drawArea_h, int anchor)
    {
        // The space left over, which is also the position at the far edge; it is negative when the
        // object is larger than the area. Later tests override earlier ones: 64 beats 16, and 4
        // beats 1. For 100 x 20 in 240 x 320, anchor 2 gives 70, 150, and 2 with 16 gives 70, 0.
        var (right, bottom) = (drawArea_w - object_w, drawArea_h - object_h);
        var (x, y) = (anchor & 2) != 0 ? (right / 2, bottom / 2) : (0, 0);
        if ((anchor & ANCHOR_WIDTH_CENTER) != 0)
            x = right / 2;
        if ((anchor & ANCHOR_HEIGHT_CENTER) != 0)
            y = bottom / 2;
        if ((anchor & 16) != 0)
            y = 0;
        if ((anchor & 64) != 0)
            y = bottom;
        if ((anchor & 1) != 0)
            x = 0;
        if ((anchor & 4) != 0)
            x = right;
        (ancPos_[0], ancPos_[1]) = (x + offSet_x, y + offSet_y);
        return ancPos_;
    }

    public static void SetOffsetPos(Graphics g, int x, int y) => g.SetOrigin(x, y);
    public static int[] SetOffsetPosCenter(Graphics g, int object_w, int object_h) => SetOffsetPosCenter(g, object_w, object_h, 0);
    public static int[] SetOffsetPosCenter(Graphics g, int object_w, int object_h, int offSet_y) =>
        SetOffsetPosCenter(g, object_w, object_h, offSet_y, GameView.GetInstance().GetGameHeight());

    /// <summary>Moves the origin so that something stands in the middle of the game view, a little above it.</summary>
    public static int[] SetOffsetPosCenter(Graphics g, int object_w, int object_h, int offSet_y, int drawArea_h)
    {
        // The width is that of the game view even when the caller gives its own height.
        var pos = GetAnchorPos(object_w, object_h, 0, offSet_y - 30, GameView.GetInstance().GetGameWidth(), drawArea_h, 2);
        SetOffsetPos(g, pos[0], pos[1]);
        return pos;
    }

    /// <summary>What the clip leaves of an area; null when it leaves nothing.</summary>
    public static int[] ClipArea(Graphics g, float x, float y, float w, float h)
    {
        // Dividing by the scale and taking off the origin puts the clip in the same units as x, y,
        // w and h.
        var (clip, scale) = (g.GetClip(), g.GetScale());
        return ClipArea(clip[0] / scale - g.GetOriginFX(), clip[1] / scale - g.GetOriginFY(), clip[2] / scale, clip[3] / scale, x, y, w, h);
    }

    public static int[] ClipArea(float clipX, float clipY, float clipW, float clipH, float x, float y, float w, float h)
    {
        // The later start and the earlier end bound the overlap: a clip from 0 to 100 and an area
        // from 80 to 130 leave 80 with a width of 20.
        var (left, top) = (Math.Max(clipX, x), Math.Max(clipY, y));
        var (width, height) = (Math.Min(clipX + clipW, x + w) - left, Math.Min(clipY + clipH, y + h) - top);
        // Also catches areas that don't meet, whose width or height is negative, and keeps the
        // truncated sizes at 1 or more.
        if (width < 1 || height < 1)
            return null;
        (clipAreaTmp_[0], clipAreaTmp_[1], clipAreaTmp_[2], clipAreaTmp_[3]) = ((int)left, (int)top, (int)width, (int)height);
        return clipAreaTmp_;
    }

    public static SubForm CreateTutorial(string text) => SubForm.Make_dialog("※チュートリアル<br>" + text, "", 0);

    public static void ShowDialog(string str)
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, "ｴﾗｰ");
        dialog.SetText(str);
        dialog.Show();
    }
}
