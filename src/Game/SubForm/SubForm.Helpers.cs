/*
 * Offers static helpers that screens call with the Graphics to draw on and a position, so they
 * need no screen object. Get_spSebId works on a number alone: it moves 15, 16 and 17 up by ten, so
 * that 16 becomes 26, and hands back other numbers unchanged.
 */
namespace form;

partial class SubForm
{
    public static void Draw_charaBackRect(Graphics g, int x, int y, int w, int h) { }
    public static void Draw_charaIcon2(Graphics g, int x, int y, CharacterData chara, int direct, int clipW, int clipH) { }
    public static void Draw_icon(Graphics g, int x, int y, int iconType, int iconIndex) { }
    public static void Draw_windowChara(Graphics g, int windowCharaId, int charaSeb, int direct, int cnt, int x, int y) { }
    public static void DrawString_colorAndFontSize(Graphics g, string text, int x, int y, int color, int fontSize, int anchor) { }
    public static void DrawString2_colorAndFontSize(Graphics g, string text, int x, int y, int color, int fontSize, int anchor) { }

    /// <summary>The digits that have signs too.</summary>
    public static int Get_spSebId(int sebId) => sebId is 15 or 16 or 17 ? sebId + 10 : sebId;
    public static int Get_strFitLen_fontSize(Graphics g, string text, int fontSize, int maxWidth, int minFontSize) => fontSize;
    public static int Get_strLen(Graphics g, string text, int fontSize) => 0;
}
