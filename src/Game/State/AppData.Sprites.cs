/*
 * Handles the angle-bracket tags inside display text: Get_removeTagStr takes them out, and
 * Get_picTagNum counts those that stand for pictures. Each has its own pattern, and the partial
 * properties get their bodies from the regex source generator at build time. Both helpers are
 * static and keep no state, so the order of calls does not matter.
 */
using System.Text.RegularExpressions;

namespace main;

partial class AppData
{
    /// <summary>Draws a frame of a sprite set, all of it from one picture.</summary>
    public void DrawSeb(Graphics g, float x, float y, Seb seb, Image img, int frame) { }
    public void DrawSeb(Graphics g, float x, float y, Seb seb, Image[] imgs, int frame, int ucnt) { }
    public void DrawSebScale(Graphics g, float x, float y, Seb seb, int frame, int width, int height) { }
    public void DrawSeb_halfSize(Graphics g, float x, float y, Seb seb, Image img, int frame) { }
    public void DrawImage_halfSize(Graphics g, float x, float y, Image img) { }

    /// <summary>A plate of any width: two ends, and a middle that repeats.</summary>
    public void Draw_extendImg_yoko(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_left, int[] img_center, int[] img_right) { }
    public void Draw_extendImg_yoko(Graphics g, Image img, int ox, int oy, int w, int h,
        int l_sx, int l_sy, int l_sw, int l_sh, int c_sx, int c_sy, int c_sw, int c_sh, int r_sx, int r_sy, int r_sw, int r_sh) { }
    public void Draw_extendImg_yoko2(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_left, int[] img_center, int[] img_right, float scale) { }
    public void Draw_extendImg_yoko2(Graphics g, Image img, int ox, int oy, int w, int h,
        int l_sx, int l_sy, int l_sw, int l_sh, int c_sx, int c_sy, int c_sw, int c_sh, int r_sx, int r_sy, int r_sw, int r_sh, float scale) { }

    public void Draw_fukidashi(Graphics g, string str, int ox, int oy) => Draw_fukidashi(g, str, ox, oy, 0, 12);
    public void Draw_fukidashi(Graphics g, string str, int ox, int oy, int color, int fontSize) { }

    /// <summary>
    /// The lazy .*? stops at the first &gt;, so "a&lt;b&gt;c&lt;/b&gt;d" becomes "acd"; a greedy
    /// one would leave "ad". The dot does not match a line feed, so a tag broken across lines
    /// stays.
    /// </summary>
    [GeneratedRegex("<.*?>")]
    private static partial Regex Tag { get; }

    /// <summary>
    /// Excluding &lt; keeps neighbours apart: "&lt;pic=1&gt;&lt;pic=2&gt;" counts as 2.
    /// </summary>
    [GeneratedRegex(@"<pic=[^\<]*\>")]
    private static partial Regex PictureTag { get; }

    public static string Get_removeTagStr(string text) => Tag.Replace(text, "");
    public static int Get_picTagNum(string text) => PictureTag.Count(text);
}
