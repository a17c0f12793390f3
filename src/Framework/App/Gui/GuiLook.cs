namespace vanto.nexa.ui;

/// <summary>What the application's own panels are made of: they look like the windows of the game over which they stand.</summary>
static class GuiLook
{
    public const int Paper = unchecked((int)0xFFFFFAEA);
    public const int Ink = unchecked((int)0xFF45262A);
    public const int White = unchecked((int)0xFFFFFFFF);
    const int Shadow = 0x50202848;

    /// <summary>Colours of one material.</summary>
    readonly record struct Material(int Line, int Shade, int Base, int Light);

    static readonly Material wood = new(Ink, unchecked((int)0xFF935A3A), unchecked((int)0xFFB87B4A), unchecked((int)0xFFD69F62));
    static readonly Material teal = new(unchecked((int)0xFF163F48), unchecked((int)0xFF22605F), unchecked((int)0xFF338577), unchecked((int)0xFF4EA78C));
    static readonly Material blue = new(unchecked((int)0xFF202A58), unchecked((int)0xFF2C4688), unchecked((int)0xFF3C69B2), unchecked((int)0xFF5490D4));
    static readonly Material orange = new(unchecked((int)0xFF74341E), unchecked((int)0xFFAD521F), unchecked((int)0xFFDA7A2A), unchecked((int)0xFFF49C3C));

    /// <summary>Paper in a wooden frame, which stands 5 units out.</summary>
    public static void DrawPaper(Graphics g, float x, float y, float width, float height)
    {
        DrawPlate(g, x - 5, y - 5, width + 10, height + 10, wood);
        g.FillRect(x - 1, y - 1, width + 2, height + 2, wood.Line);
        g.FillRect(x, y, width, height, Paper);
    }

    /// <summary>A bar for white letters.</summary>
    public static void DrawTitleBar(Graphics g, float x, float y, float width, float height)
    {
        DrawPlate(g, x, y, width, height, wood);
        DrawPlate(g, x + 3, y + 3, width - 6, height - 6, teal);
    }

    public static void DrawButton(Graphics g, string text, float x, float y, float width, float height, bool isSelected)
    {
        var material = isSelected ? orange : blue;
        // Of two buttons, colours alone don't tell which one the keys have chosen.
        if (isSelected)
        {
            g.FillRect(x - 2, y - 3, width + 6, height + 8, material.Base);
            g.FillRect(x - 3, y - 2, width + 8, height + 6, material.Base);
            g.FillRect(x - 2, y - 2, width + 6, height + 6, Paper);
        }
        DrawPlate(g, x, y, width, height, material);
        g.PushFont(12);
        DrawOutlined(g, text, x + width / 2, y + (int)((height - 12) / 2), material.Line);
        g.PopFont();
    }

    /// <summary>In white, in the middle of a place on a bar or a button.</summary>
    public static void DrawTitle(Graphics g, string text, float x, float y) => DrawOutlined(g, text, x, y, teal.Line);

    static void DrawOutlined(Graphics g, string text, float x, float y, int line)
    {
        g.SetColor(White);
        g.DrawStringBold(text, x, y, line, Graphics.ANCHOR_CENTER);
    }

    /// <summary>Light falls on its upper edge, its corners are cut, and it throws a shadow.</summary>
    static void DrawPlate(Graphics g, float x, float y, float width, float height, Material material)
    {
        g.FillRect(x + 2, y + height, width - 2, 2, Shadow);
        g.FillRect(x + width, y + 2, 2, height - 2, Shadow);
        g.FillRect(x + 1, y, width - 2, height, material.Line);
        g.FillRect(x, y + 1, width, height - 2, material.Line);
        g.FillRect(x + 1, y + 1, width - 2, height - 2, material.Base);
        g.FillRect(x + 1, y + 1, width - 2, 1, material.Light);
        g.FillRect(x + 1, y + height - 2, width - 2, 1, material.Shade);
    }
}
