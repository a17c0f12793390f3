namespace main;

// Numbers from digit pictures. Their sets hold 0 to 9 and then signs. seb: a set of the number pack. Anchor: 1 left,
// 2 centre, 4 right. Padding: pixels between two cells.
partial class AppData
{
    /// <summary>The small sets have their plus there.</summary>
    public const int NUMF_COMMA = 10;
    public const int NUMF_PLUS = 14;
    public const int NUMF_MINUS = 15;
    public const int NUMF_MULTI = 16;
    public const int NUMF_MONEY = 20;
    public const int NUMF_DIV = 21;

    // Signs of the small sets.
    public const int NUMF_SMALL_PLUS = 10;
    public const int NUMF_SMALL_MINUS = 11;
    public const int NUMF_SMALL_MULTI = 12;
    public const int NUMF_SMALL_DIV = 14;

    // What the date digits count.
    public const int NUMF_YEAR = 10;
    public const int NUMF_MONTH = 11;
    public const int NUMF_WEEK = 12;

    // When the limits cross, the lower one wins.
    public static int Clamp(int val, int min, int max) => ClampMin(ClampMax(val, max), min);
    public static long Clamp(long val, long min, long max) => ClampMin(ClampMax(val, max), min);
    public static float Clamp(float val, float min, float max) => ClampMin(ClampMax(val, max), min);
    public static int ClampMin(int val, int min) => Math.Max(val, min);
    public static long ClampMin(long val, long min) => Math.Max(val, min);
    public static float ClampMin(float val, float min) => Math.Max(val, min);
    public static int ClampMax(int val, int max) => Math.Min(val, max);
    public static long ClampMax(long val, long max) => Math.Min(val, max);
    public static float ClampMax(float val, float max) => Math.Min(val, max);
    public static int Max(int a, int b) => Math.Max(a, b);
    public static int Min(int a, int b) => Math.Min(a, b);

    /// <summary>Digits in groups of three.</summary>
    public static string CommaSeparate(long value) => value.ToString("#,0");

    /// <summary>How many digits the number has, without its sign.</summary>
    public static int GetFig(long value)
    {
        var digits = 1;
        while ((value /= 10) != 0)
            digits++;
        return digits;
    }

    /// <param name="position">0: the ones.</param>
    static int GetDigit(long value, int position)
    {
        for (; position > 0; position--)
            value /= 10;
        return (int)Math.Abs(value % 10);
    }

    int GetCellWidth(int seb) => GetSebWidth(resComNumber_.seb[seb], 0);

    /// <summary>The small digits and those of dates have other signs in its place.</summary>
    static bool HasComma(int seb) => seb != RESCOMNUMBER_SEB_NUMBER01 && !IsSmallNumber(seb);

    static bool IsSmallNumber(int seb) => seb
        is RESCOMNUMBER_SEB_NUMBER15 or RESCOMNUMBER_SEB_NUMBER16 or RESCOMNUMBER_SEB_NUMBER17
        or RESCOMNUMBER_SEB_NUMBER15_2 or RESCOMNUMBER_SEB_NUMBER16_2 or RESCOMNUMBER_SEB_NUMBER17_2;

    /// <summary>How far a drawing of this width begins left of its point.</summary>
    static int GetAnchorShift(int anchor, int width) =>
        (BitUtil.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : 0) + (BitUtil.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : 0);

    void DrawNumFrame(Graphics g, int seb, int x, int y, int frame) => resComNumber_.seb[seb].DrawFrame(g, x, y, resComNumber_.img, frame, -1);

    /// <summary>Year, month or week behind the digits of a date, in the player's language.</summary>
    public void DrawDateUnit(Graphics g, int x, int y, int unit)
    {
        var language = Language.GetLanguageCode();
        var set = MyFormBase.Jp() || language.StartsWith("zh") ? 1 : language.StartsWith("de") ? 2 : 0;
        DrawNumFrame(g, RESCOMNUMBER_SEB_NUMBER01, x, y, unit + 3 * set);
    }

    /// <summary>Characters beyond "9" are the signs behind the digits. A blank leaves its cell free.</summary>
    void DrawNumText(Graphics g, int seb, string text, ref int x, int y, int cell)
    {
        foreach (var c in text)
        {
            if (c == '-')
                DrawNumFrame(g, seb, x, y, NUMF_MINUS);
            else if (c >= '0')
                DrawNumFrame(g, seb, x, y, c - '0');
            x += cell;
        }
    }

    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y, int padding, int anchor)
    {
        var (cell, digits) = (GetCellWidth(seb) + padding, GetFig(value));
        x -= GetAnchorShift(anchor, (digits + header.Length + footer.Length) * cell - padding);
        DrawNumText(g, seb, header, ref x, y, cell);
        while (digits-- > 0)
        {
            DrawNumFrame(g, seb, x, y, GetDigit(value, digits));
            x += cell;
        }
        DrawNumText(g, seb, footer, ref x, y, cell);
    }

    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y, int padding) =>
        DrawNumImage(g, seb, header, value, footer, x, y, padding, 1);
    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y) =>
        DrawNumImage(g, seb, header, value, footer, x, y, 0, 1);
    public void DrawNumImage(Graphics g, int seb, long value, int x, int y, int padding, int anchor) =>
        DrawNumImage(g, seb, "", value, "", x, y, padding, anchor);
    public void DrawNumImage(Graphics g, int seb, long value, int x, int y) => DrawNumImage(g, seb, "", value, "", x, y, 0, 1);

    /// <param name="anchor">Nothing but 1, 2 or 4.</param>
    /// <param name="comma_padding">Room for each comma. Without it they lie over the gap between two digits.</param>
    public void DrawNumImageComma(Graphics g, int seb, long in_value, int x, int y, int padding, int comma_padding, int anchor)
    {
        var (cell, digits) = (GetCellWidth(seb) + padding, GetFig(in_value));
        var length = in_value < 0 ? digits + 1 : digits;
        var width = length * cell + comma_padding * ((length - 1) / 3) - padding;
        x -= anchor switch { Graphics.ANCHOR_RIGHT => width, Graphics.ANCHOR_CENTER => width / 2, _ => 0 };
        if (in_value < 0)
        {
            DrawNumFrame(g, seb, x, y, NUMF_MINUS);
            x += cell;
        }
        for (var rest = digits; rest > 0; rest--)
        {
            var isAfterComma = rest % 3 == 0 && rest < digits;
            if (isAfterComma)
                x += comma_padding;
            DrawNumFrame(g, seb, x, y, GetDigit(in_value, rest - 1));
            if (isAfterComma && HasComma(seb))
                DrawNumFrame(g, seb, x - 2, y, NUMF_COMMA);
            x += cell;
        }
    }

    /// <summary>The digits drop into their places, one after the other from the left. No screen uses it.</summary>
    /// <param name="cnt">Updates since the first one started.</param>
    public void DrawNumImage_damage(Graphics g, int seb, long value, int x, int y, int padding, int cnt, int anchor)
    {
        var (cell, digits) = (GetCellWidth(seb) + padding, GetFig(value));
        x -= GetAnchorShift(anchor, digits * cell - padding);
        for (var i = 0; i < digits && cnt >= 2 * i; i++)
            DrawNumFrame(g, seb, x + i * cell, y + GameUtil.RateConvert(cnt - 2 * i, 0, 4, -4, 0, true), GetDigit(value, digits - 1 - i));
    }
}
