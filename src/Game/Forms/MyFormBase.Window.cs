namespace form;

// A window in the middle of the screen with a lighter box for its contents. In logical pixels.
partial class MyFormBase
{
    public static int WNDFLAG_LEFT_ARW = 1;
    public static int WNDFLAG_RIGHT_ARW = 2;
    public static int WNDFLAG_BOX = 4;

    // What the array of a drawn window holds.
    public static int WNDRET_TOP = 0;
    public static int WNDRET_RIGHT = 1;
    public static int WNDRET_BOTTOM = 2;
    public static int WNDRET_LEFT = 3;
    public static int WNDRET_BOX_TOP = 4;
    public static int WNDRET_BOX_RIGHT = 5;
    public static int WNDRET_BOX_BOTTOM = 6;
    public static int WNDRET_BOX_LEFT = 7;
    public static int WNDRET_BOX_END = 8;

    int[] drawWindow_tmp;

    public int[] DrawWindow(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int barArwSpace, int flag) =>
        DrawWindow2(g, width, height, title, sideSpace, topSpace, bottomSpace, barArwSpace, flag, 0);

    /// <param name="sideSpace">Room between the window's edges and its box; so are the next two.</param>
    /// <param name="barArwSpace">Not used.</param>
    /// <param name="ay">How much lower than usual the window stands.</param>
    /// <returns>Edges of window and box. The form's next window uses the array again.</returns>
    public int[] DrawWindow2(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace, int barArwSpace, int flag, int ay)
    {
        var r = drawWindow_tmp ??= new int[WNDRET_BOX_END];
        apdat_.Draw_window(g, width, height, ay, title, AppData.DRAWWINDOWFLAG_TITLEBAR_ADD_W);
        (r[WNDRET_TOP], r[WNDRET_LEFT]) = (136 - height / 2, 120 - width / 2);
        (r[WNDRET_RIGHT], r[WNDRET_BOTTOM]) = (r[WNDRET_LEFT] + width, r[WNDRET_TOP] + height - 16);
        (r[WNDRET_BOX_LEFT], r[WNDRET_BOX_RIGHT]) = (r[WNDRET_LEFT] + sideSpace, r[WNDRET_RIGHT] - sideSpace);
        (r[WNDRET_BOX_TOP], r[WNDRET_BOX_BOTTOM]) = (r[WNDRET_TOP] + topSpace, r[WNDRET_BOTTOM] - bottomSpace);
        if (Check(flag, WNDFLAG_BOX))
            apdat_.Draw_box(g, r[WNDRET_BOX_LEFT], ay + r[WNDRET_BOX_TOP] - 2, r[WNDRET_BOX_RIGHT], ay + r[WNDRET_BOX_BOTTOM] - 2, 0);
        return r;
    }

    /// <summary>Where a line above a box begins.</summary>
    public static int GetBoxHeaderY(int boxTop) => boxTop - 16;

    /// <summary>Where a line below a box begins.</summary>
    public static int GetBoxFooterY(int boxBottom) => boxBottom + 4;
}
