namespace game;

// How well guests play, for bars and lists.
partial class Character2
{
    public const int MENTALICON_DRAWTYPE_BTMBAR = 0;
    public const int MENTALICON_DRAWTYPE_NORMAL = 1;
    public const int MENTALICON_DRAWTYPE_ONLYICON = 2;

    public static void Draw_golfRankValue2(Graphics g, int ox, int oy, CharacterData charaData, int anchor, int mentalIconDrawType) =>
        SubForm.Draw_icon(g, ox, oy, SubForm.ICON_RANK, charaData.Get_golfParamRank());

    public static void Draw_scoreIconValue(Graphics g, int ox, int oy, int value1, int value2, bool isAura, int padding, int anchor) =>
        apdat_.Draw_divValue_new(g, ox, oy, value1, value2, AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.RESCOMNUMBER_SEB_NUMBER03, 0, anchor, AppData.NUMF_DIV);
}
