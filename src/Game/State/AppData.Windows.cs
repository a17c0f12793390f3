namespace main;

// Windows, boxes and commands. All in logical pixels; windows stand around x = 120.
partial class AppData
{
    public const int DRAWWINDOWFLAG_TITLEBAR_NOTDRAW = 1;
    public const int DRAWWINDOWFLAG_WINDOW_NOTDRAW = 2;
    public const int DRAWWINDOWFLAG_TITLEBAR_ADD_W = 4;

    /// <returns>Width of the title bar, 0 without one.</returns>
    public int Draw_window(Graphics g, int windowW, int windowH, int topHeight, string titleStr, int windowFlag) => 0;

    /// <param name="mode">Not used.</param>
    public void Draw_box(Graphics g, int ox1, int oy1, int ox2, int oy2, int mode) { }

    /// <returns>The command's touch area, overwritten by the next call.</returns>
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin) => tmpInt4_;
    public void DrawCommand(Graphics g, string str, int x, int y, int w, int anchor, bool active) { }

    public void DrawVerticalScroll2(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange) { }
    public void DrawVerticalScroll2_select2(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange) { }
    public void DrawVerticalScroll_2line(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange, int accessType) { }
    public void DrawVerticalScroll_3line(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange, int accessType) { }
    public void DrawVerticalScroll_4line(Graphics g, int x, int y, int w, int h, long value, int maximum, int largeChange, int accessType) { }
}
