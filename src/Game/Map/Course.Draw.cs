/*
 * Draws a hole's pin, info plate, icon and small map. Draw_insert turns the pin's position into
 * camera coordinates and hands it to Draw_pin_insert, which either queues cup and flag on the
 * map's drawing list or draws them at once. For the small map, PlaceFromAbove turns tile addresses
 * into pixels; bounds, middle, scale and marks all build on it, so they stay in line with each
 * other. The plate keeps its last yard text in a static field shared by all holes.
 */
namespace game;

// Pin, plate, icon and small map of a hole, and the balloon that names it.
partial class Course
{
    /// <summary>
    /// Shared by all plates: Draw_courseInfo fills it and reads it straight away, so nothing in it
    /// lasts beyond a call.
    /// </summary>
    static readonly int[] work_cpos = new int[2];

    readonly int[] camera_pos = new int[2], camera_pos_depth = new int[2];

    /// <summary>Puts the pin on the map's drawing list.</summary>
    public void Draw_insert(Graphics g)
    {
        if (!Map.Is_inMap(PinAddress.X, PinAddress.Y))
            return;
        var pin = Get_pinPos();
        Camera.ConvertGlobalToCamera(pin, camera_pos);
        // The second conversion serves the depth alone: its y, plus 1, becomes the flag's place in
        // the drawing order, while the first gives the place on the screen.
        Camera.ConvertGlobalToCamera_dynamicRender(pin, camera_pos_depth);
        Draw_pin_insert(g, camera_pos[0], camera_pos[1], udat_.frame_, true, camera_pos_depth[1] + 1);
    }

    /// <param name="insert">On the map's drawing list, at this depth.</param>
    public static void Draw_pin_insert(Graphics g, int ox, int oy, int updateCnt, bool insert, int depth)
    {
        const int CupOnGround = -101;
        // Three pictures of four counts each, over and over: count 7 gives picture 1, count 11
        // picture 2, count 12 picture 0 again.
        var flagFrame = updateCnt % 12 / 4;
        if (insert)
        {
            apdat_.InsertGameObject(AppData.GOBJTYPE_GOLFCOM_SEB, 0, depth + CupOnGround, AppData.RESGOLFCOM_IMG_HOLL, AppData.RESGOLFCOM_SEB_HOLL,
                0, ox, oy, false, 0, 255, 100);
            apdat_.InsertGameObject(AppData.GOBJTYPE_GOLFCOM_SEB, 0, depth, AppData.RESGOLFCOM_IMG_FLAG, AppData.RESGOLFCOM_SEB_FLAG,
                flagFrame, ox, oy, false, 0, 255, 100);
            return;
        }
        apdat_.resGolfCom_.DrawSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_HOLL, 0);
        apdat_.resGolfCom_.DrawSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_FLAG, flagFrame);
    }

    /// <summary>The hole from above, with its middle at this place.</summary>
    /// <param name="anchor">Not used.</param>
    public static void Draw_courseMiniMap(Graphics g, int ox, int oy, int anchor, Course course, float scale)
    {
        if (course.mapchipList_.IsEmpty())
            return;
        // The cast comes before the halving, so stepX follows half scales and stepY doesn't: scale
        // 1 gives 2 and 1, scale 1.5 gives 3 and 1, scale 2 gives 4 and 2.
        var (stepX, stepY) = ((int)(scale * 4) / 2, (int)scale);
        var (middleX, middleY) = course.GetMiddle(stepX, stepY);
        (ox, oy) = (ox - middleX, oy - middleY);
        foreach (var tile in course.mapchipList_)
        {
            if (GetMiniMapFrame(tile) is not -1 and var frame)
                DrawAt(tile.address_[0], tile.address_[1], AppData.RESGOLFCOM_SEB_MINIMAP_TILE, frame);
        }
        // Drawn after the tiles so that they lie on top of them. They keep their size at any
        // scale; only their places spread.
        DrawMark(course.SignBoardAddress, 0);
        DrawMark(course.PinAddress, 1);

        void DrawAt(int x, int y, int seb, int frame)
        {
            var place = PlaceFromAbove(x, y, stepX, stepY);
            if (seb == AppData.RESGOLFCOM_SEB_MINIMAP_TILE && stepY > 1)
                DrawLargeTile(frame, ox + place.X, oy + place.Y);
            else
                apdat_.resGolfCom_.DrawSeb(g, ox + place.X, oy + place.Y, seb, frame);
        }

        // Else there would be gaps between the tiles.
        void DrawLargeTile(int frame, int x, int y)
        {
            var (cells, w, h) = (apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_MINIMAP_TILE], 4, 2);
            g.DrawScaledImage(cells, x, y, w * stepY, h * stepY, w * frame, 0, w, h);
        }

        void DrawMark((int X, int Y) address, int frame)
        {
            // A hole without a sign board has the address (-1, -1), which must not be drawn.
            if (Map.Is_inMap(address.X, address.Y))
                DrawAt(address.X, address.Y, AppData.RESGOLFCOM_SEB_MINIMAP_MARK, frame);
        }
    }

    /// <summary>
    /// Shows the map turned to a diamond: one step in x goes right and down, one in y right and up.
    /// With steps 2 and 1, tile (3, 1) lands at (8, 2).
    /// </summary>
    static (int X, int Y) PlaceFromAbove(int x, int y, int stepX, int stepY) => (stepX * (x + y), stepY * (x - y));

    (int Left, int Top, int Right, int Bottom) GetBoundsFromAbove(int stepX, int stepY)
    {
        // Starts inside out so that the first tile sets all four sides. With no tiles these
        // extremes remain, and a width taken from them would overflow, so GetMiniMapScale checks
        // for an empty hole first.
        var (left, top, right, bottom) = (int.MaxValue, int.MaxValue, int.MinValue, int.MinValue);
        foreach (var tile in mapchipList_)
        {
            var (x, y) = PlaceFromAbove(tile.address_[0], tile.address_[1], stepX, stepY);
            (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x), Math.Max(bottom, y));
        }
        return (left, top, right, bottom);
    }

    (int X, int Y) GetMiddle(int stepX, int stepY)
    {
        var (left, top, right, bottom) = GetBoundsFromAbove(stepX, stepY);
        return ((right + left) / 2, (bottom + top) / 2);
    }

    /// <summary>The largest scale in which the small map has room in a frame. Sign and pin may reach over its edge.</summary>
    public int GetMiniMapScale(int width, int height)
    {
        const int TileWidth = 4, TileHeight = 2;
        if (mapchipList_.IsEmpty())
            return 1;
        var (left, top, right, bottom) = GetBoundsFromAbove(TileWidth / 2, TileHeight / 2);
        // The bounds hold the tiles' places, so the size of one tile is added. A hole of 5 by 5
        // tiles spans 16 + 4 by 8 + 2 pixels; a frame of 64 by 40 allows 3 and 4, so the scale is
        // 3. It is 1 at least, even if the map doesn't fit then.
        return Math.Max(Math.Min(width / (right - left + TileWidth), height / (bottom - top + TileHeight)), 1);
    }

    /// <summary>Where the pin is on the small map of scale 1, from its middle.</summary>
    public (int X, int Y) Get_miniMapPin()
    {
        const int StepX = 2, StepY = 1;
        var (pin, middle) = (PlaceFromAbove(PinAddress.X, PinAddress.Y, StepX, StepY), GetMiddle(StepX, StepY));
        return (pin.X - middle.X, pin.Y - middle.Y);
    }

    /// <summary>Of the ground, whatever stands on it.</summary>
    static int GetMiniMapFrame(Mapchip tile)
    {
        // The first layer that holds a piece decides. With none the result is -1, and the small
        // map leaves the tile out.
        for (var layer = Mapchip.DATALAYER_ROAD; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            if (tile.Get_mapchipData(layer) is { } piece)
                return piece.miniMapSebF_;
        }
        return -1;
    }

    /// <summary>A plate over a tile with par and yards.</summary>
    public static void Draw_courseInfo(Graphics g, int addressX, int addressY, int perValue, int yardValue, int drawAy)
    {
        const int UnbelievableYards = 100000;
        // The row comes first in this table, and the address isn't checked: it must lie on the
        // map.
        var place = Map.MAPCHIP_SPOS[addressY][addressX];
        Camera.ConvertScreenToCamera(place[0], place[1], work_cpos);
        var (x, y) = (work_cpos[0] + AppData.STEP_X, work_cpos[1] - 64 - drawAy);
        var (plate, label) = (apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_COURSE_INFO], apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TEXT_PAR]);
        g.DrawImage(plate, x - plate.width_ / 2, y);

        var digit = AppData.GetSebWidth(apdat_.resComNumber_.seb[AppData.RESCOMNUMBER_SEB_NUMBER05_2], 0);
        var isKnown = perValue < UnbelievablePar;
        // Centres label and digits together around x - 2. An unknown par is given two digits of
        // room, for the two dashes drawn below. With a label of 20 and digits of 6, par 4 starts
        // at x - 15, an unknown one at x - 18.
        var left = x - 2 - (label.width_ + digit * (isKnown ? AppData.GetFig(perValue) : 2)) / 2;
        g.DrawImage(label, left, y + 4);
        left += label.width_;
        if (isKnown)
            SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER05_2, perValue, left, y + 4, Graphics.ANCHOR_LEFT);
        else
        {
            const int Dash = 15;
            apdat_.resComNumber_.DrawSeb(g, left, y + 4, AppData.RESCOMNUMBER_SEB_NUMBER02, Dash);
            apdat_.resComNumber_.DrawSeb(g, left + digit, y + 4, AppData.RESCOMNUMBER_SEB_NUMBER02, Dash);
        }
        // The text is built anew only when the value differs from that of the plate drawn before.
        // The field starts at -1, so that even 0 yards gets its text.
        if (yardText.Value != yardValue)
            yardText = (yardValue, yardValue < UnbelievableYards ? AppData.CommaSeparate(yardValue) : "---");
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("<0>ﾔｰﾄﾞ", yardText.Text), x + 1, y + 24, COLOR_YARDS, 9, Graphics.ANCHOR_CENTER, 60);
    }

    static (int Value, string Text) yardText = (-1, "");
    static readonly int COLOR_YARDS = Graphics.GetColorOfRGB(17, 53, 137);

    /// <param name="drawBack">On a plate.</param>
    public void Draw_courseIcon(Graphics g, int ox, int oy, bool drawCourseNumber, bool drawBack)
    {
        const int HoleOnPlate = 1;
        if (drawBack)
            apdat_.resGolfCom_.DrawSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_ICON_PLACE01, HoleOnPlate);
        else
            apdat_.resGolfCom_.DrawSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_ICON_COURSE_FLAG, 0);
        if (!drawCourseNumber)
            return;
        // One digit makes the box 6 wide, two make it 11. On the plate it then starts at 10 or at
        // 6, so two digits end at 17.
        var width = 5 * AppData.GetFig(Get_courseNumber()) + 1;
        // Two digits end with the plate: beside it lie other icons.
        var (dx, dy) = drawBack ? (Math.Min(10, 17 - width), 10) : (9, 11);
        g.FillRect(ox + dx, oy + dy, width, 7, AppData.COLOR_PAPER);
        SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, Get_courseNumber(), ox + dx, oy + dy, Graphics.ANCHOR_LEFT);
    }
}
