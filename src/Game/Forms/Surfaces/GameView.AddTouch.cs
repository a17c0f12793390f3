namespace surface;

// Touch areas of the running screen. It registers them while it draws, and they hold until the next picture. Each call
// returns the area, or null when the screen takes no touches now.
partial class GameView
{
    /// <summary>The whole view.</summary>
    public static TouchComponent AddTouch(int id) => AddTouch(id, 0, null);
    public static TouchComponent AddTouch(int id, int value) => AddTouch(id, value, null);
    public static TouchComponent AddTouch(int id, TouchOption opt) => AddTouch(id, 0, opt);
    public static TouchComponent AddTouch(int id, int value, TouchOption opt) =>
        instance_._addTouch(null, id, 0, 0, instance_.GetGameWidth(), instance_.GetGameHeight(), value, opt);

    /// <summary>From the view's corner, whatever the origin is.</summary>
    public static TouchComponent AddTouch(int id, int value, int ox, int oy, int w, int h, TouchOption opt) =>
        instance_._addTouch(null, id, ox, oy, w, h, value, opt);

    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h) => AddTouch(g, id, x, y, w, h, 0, null);
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value) => AddTouch(g, id, x, y, w, h, value, null);
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt) =>
        instance_._addTouch(g, id, x, y, w, h, value, opt);

    /// <summary>Draws a piece of a picture that can be touched.</summary>
    public static TouchComponent AddTouch(Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h) =>
        AddTouch(g, id, img, x, y, u, v, w, h, 0, null);
    public static TouchComponent AddTouch(Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value) =>
        AddTouch(g, id, img, x, y, u, v, w, h, value, null);
    public static TouchComponent AddTouch(Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value, TouchOption opt)
    {
        g.DrawImage(img, x, y, u, v, w, h);
        var component = AddTouch(g, id, x, y, w, h, value, opt);
        component?.SetPaint(x + g.GetOriginX(), y + g.GetOriginY());
        return component;
    }

    /// <summary>
    /// Where a sprite stands. Kinds that turn pages get an arrow in its place, and the frame says where that points: up,
    /// right, down or left.
    /// </summary>
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame) => AddTouch(g, id, x, y, seb, frame, 0, null);
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value) => AddTouch(g, id, x, y, seb, frame, value, null);
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value, TouchOption opt)
    {
        var box = seb.GetBRect(frame);
        var (left, top, w, h) = (x + box.X, y + box.Y, box.Width, box.Height);
        if (g != null && id is ID_DLGPAGE or ID_ARROW or ID_ARROW_UD)
        {
            var image = GetArrow(frame, instance_.CheckTouch(id, value));
            var rect = GetImageRect(image);
            x += (int)(box.X + box.Width / 2 - (rect[0] + rect[2] * 0.5f));
            y += (int)(box.Y + box.Height / 2 - (rect[1] + rect[3] * 0.5f));
            (left, top, w, h) = ((int)(rect[0] + x), (int)(rect[1] + y), (int)rect[2], (int)rect[3]);
            instance_.DrawImage(g, x, y, image);
        }
        var component = instance_._addTouch(g, id, left, top, w, h, value, opt);
        component?.SetPaint(x + (g?.GetOriginX() ?? 0), y + (g?.GetOriginY() ?? 0), frame);
        return component;
    }

    static int GetArrow(int direction, bool isHeld) => direction switch
    {
        AppData.DIRECT_UP => isHeld ? TEX_UP_ARW_L : TEX_UP_ARW,
        AppData.DIRECT_RIGHT => isHeld ? TEX_RIGHT_ARW_L : TEX_RIGHT_ARW,
        AppData.DIRECT_DOWN => isHeld ? TEX_DOWN_ARW_L : TEX_DOWN_ARW,
        _ => isHeld ? TEX_LEFT_ARW_L : TEX_LEFT_ARW,
    };
}
