namespace main;

// What stands on the map is not drawn at once: it is put on a list, sorted by depth, and drawn from back to front. The list
// only grows, so a steady picture takes no memory.
partial class AppData
{
    public const int GOBJTYPE_GOLFCOM_SEB = 0;
    public const int GOBJTYPE_GOLFCOM_IMG = 1;
    public const int GOBJTYPE_BALL_YARDNUM = 2;
    public const int GOBJTYPE_GUEST = 3;
    public const int GOBJTYPE_PLAYER_USERMODE = 4;
    public const int GOBJTYPE_MAPCHIP = 5;
    public const int GOBJTYPE_QUILLONCOM_SEB = 6;
    public const int GOBJTYPE_QUILLONCOM_IMG = 7;
    public const int GOBJTYPE_COM_SEB = 8;
    public const int GOBJTYPE_COM_IMG = 9;
    public const int GOBJTYPE_COM2 = 10;
    public const int GOBJTYPE_EFFECT_SEB = 11;
    public const int GOBJTYPE_EFFECT_SEB_SCALE = 12;
    public const int GOBJTYPE_MAPCHIP_COLOR = 13;
    public const int GOBJTYPE_VEHICLE = 14;
    public const int GOBJTYPE_GATE_SEB = 15;
    public const int GOBJTYPE_IMAGEELSE_SEB = 16;
    public const int GOBJTYPE_GOLF_COURSENUMBER = 17;
    public const int GOBJTYPE_GOLFCOM_IMG_HALF = 18;
    public const uint GOBJTYPEBITS_ALL = 65535;

    // What a record consists of. Some types put other numbers into IMG, SEB and FRAME.
    public const int GOBJP_TYPE = 0;
    public const int GOBJP_ID = 1;
    public const int GOBJP_DEPTH = 2;
    public const int GOBJP_IMG = 3;
    public const int GOBJP_SEB = 4;
    public const int GOBJP_FRAME = 5;
    public const int GOBJP_X = 6;
    public const int GOBJP_Y = 7;
    public const int GOBJP_DARK = 8;
    public const int GOBJP_LAYER = 9;
    public const int GOBJP_ALPHA = 10;
    public const int GOBJP_SCALE = 11;
    public const int GOBJP_END = 12;

    public const int ZLIST_TMP = 0;
    public const int ZLIST_END = 1;

    /// <summary>How much of the depth range the map's picture takes: 1024 / this.</summary>
    public static int ZSCALE = 10;
    public static int ZSCALE_INSERT = 1;

    /// <summary>By list. Records behind the number in use are free and keep their arrays.</summary>
    public readonly int[][][] gameObjects_ = [MakeGameObjects([], 200)];
    public readonly int[] gameObjectSize_ = new int[ZLIST_END];

    readonly Matrix matrix_draw = new();

    static int[][] MakeGameObjects(int[][] old, int count)
    {
        var records = new int[count][];
        old.CopyTo(records, 0);
        for (var i = old.Length; i < count; i++)
            records[i] = new int[GOBJP_END];
        return records;
    }

    public void ClearZSortObjects() => gameObjectSize_[ZLIST_TMP] = 0;

    /// <summary>Puts something on the map's drawing list of this frame. Larger depths are drawn later.</summary>
    /// <param name="img">Picture in the pack of the type, or what the type makes of it.</param>
    /// <param name="dark">Kept, not drawn.</param>
    /// <param name="alpha">Kept, not drawn.</param>
    /// <param name="scale">Percent.</param>
    public void InsertGameObject(int type, int id, int depth, int img, int seb, int frame, int x, int y, bool dark, int layer, int alpha, int scale)
    {
        ref var records = ref gameObjects_[ZLIST_TMP];
        var index = gameObjectSize_[ZLIST_TMP]++;
        if (index == records.Length)
            records = MakeGameObjects(records, index + 100);
        var p = records[index];
        (p[GOBJP_TYPE], p[GOBJP_ID], p[GOBJP_DEPTH], p[GOBJP_IMG], p[GOBJP_SEB], p[GOBJP_FRAME]) = (type, id, depth, img, seb, frame);
        (p[GOBJP_X], p[GOBJP_Y], p[GOBJP_DARK], p[GOBJP_LAYER], p[GOBJP_ALPHA], p[GOBJP_SCALE]) = (x, y, dark ? 1 : 0, layer, alpha, scale);
    }

    public void zsort(int zlist)
    {
        if (gameObjectSize_[zlist] >= 1)
            quickSort(gameObjects_[zlist], 0, gameObjectSize_[zlist] - 1);
    }

    // The order of equal depths decides which of two things on one spot is seen, so the swaps must stay as they are.

    public void quickSort(int[][] a, int i, int j)
    {
        while (i < j && pivot(a, i, j) is >= 0 and var p)
        {
            var k = partition(a, i, j, a[p][GOBJP_DEPTH]);
            // Only the smaller part takes a call of its own: a list in reverse order would fill the stack.
            if (k - i < j - k)
            {
                quickSort(a, i, k - 1);
                i = k;
            }
            else
            {
                quickSort(a, k, j);
                j = k - 1;
            }
        }
    }

    /// <returns>The deeper of the first two records that differ; -1 when all are equal.</returns>
    public int pivot(int[][] a, int i, int j)
    {
        for (var k = i + 1; k <= j; k++)
        {
            if (a[k][GOBJP_DEPTH] != a[i][GOBJP_DEPTH])
                return a[i][GOBJP_DEPTH] < a[k][GOBJP_DEPTH] ? k : i;
        }
        return -1;
    }

    /// <returns>Where the records of at least this depth begin.</returns>
    public int partition(int[][] a, int i, int j, int x)
    {
        var (l, r) = (i, j);
        while (l <= r)
        {
            while (l <= j && a[l][GOBJP_DEPTH] < x)
                l++;
            while (r >= i && a[r][GOBJP_DEPTH] >= x)
                r--;
            if (l > r)
                break;
            (a[l], a[r]) = (a[r], a[l]);
            l++;
            r--;
        }
        return l;
    }

    public void DrawZSortObjects(Graphics g, bool offscreen) => DrawZSortObjects(g, ZLIST_TMP);
    public void DrawZSortObjects(Graphics g, int zlist) => DrawZSortObjects(g, zlist, GOBJTYPEBITS_ALL);

    /// <param name="typeBits">Not used: all types are drawn.</param>
    public void DrawZSortObjects(Graphics g, int zlist, uint typeBits)
    {
        var records = gameObjects_[zlist];
        for (var i = 0; i < gameObjectSize_[zlist]; i++)
        {
            g.GetMeshManager().SetDepth(records[i][GOBJP_DEPTH], false);
            // Somebody behind may have needed many shapes, a balloon with its text: it stays behind.
            g.GetMeshManager().SetDepthFront();
            DrawGameObject(g, records[i]);
        }
    }

    void DrawGameObject(Graphics g, int[] p)
    {
        var (id, img, seb, frame, x, y) = (p[GOBJP_ID], p[GOBJP_IMG], p[GOBJP_SEB], p[GOBJP_FRAME], p[GOBJP_X], p[GOBJP_Y]);
        switch (p[GOBJP_TYPE])
        {
            case GOBJTYPE_GOLFCOM_SEB:
                DrawSeb(g, x, y, resGolfCom_.seb[seb], resGolfCom_.img[img], frame);
                break;
            case GOBJTYPE_GOLFCOM_IMG:
                g.DrawImage(resGolfCom_.img[img], x, y);
                break;
            case GOBJTYPE_BALL_YARDNUM:
                Ball.Draw_yardNum(g, x, y, id, img, RESCOMNUMBER_SEB_NUMBER03, 0);
                break;
            case GOBJTYPE_GUEST:
                guestList_.Get(id).Draw_chara(g, x, y, p[GOBJP_LAYER]);
                break;
            case GOBJTYPE_MAPCHIP:
                resMapChip_.seb[seb].DrawFrame(g, x, y, resMapChip_.img, frame, -1);
                break;
            case GOBJTYPE_QUILLONCOM_SEB:
                DrawSeb(g, x, y, resQuillonCom_.seb[seb], resQuillonCom_.img[img], frame);
                break;
            case GOBJTYPE_QUILLONCOM_IMG:
                g.DrawImage(resQuillonCom_.img[img], x, y);
                break;
            case GOBJTYPE_COM_SEB:
                DrawSeb(g, x, y, resCom_.seb[seb], resCom_.img[img], frame);
                break;
            case GOBJTYPE_COM_IMG:
                g.DrawImage(resCom_.img[img], x, y);
                break;
            case GOBJTYPE_COM2:
                DrawSeb(g, x, y, resCom2_.seb[seb], resCom2_.img[img], frame);
                break;
            case GOBJTYPE_EFFECT_SEB:
                DrawSeb(g, x, y, resEffect_.seb[seb], resEffect_.img[img], frame);
                break;
            case GOBJTYPE_EFFECT_SEB_SCALE:
                g.PushMatrix(matrix_draw.SetScale(p[GOBJP_SCALE] / 100f, p[GOBJP_SCALE] / 100f, 0, 0));
                DrawSeb(g, x, y, resEffect_.seb[seb], resEffect_.img[img], frame);
                g.PopMatrix();
                break;
            case GOBJTYPE_MAPCHIP_COLOR:
                g.FillTriangle(x, y, x - STEP_X / 2, y + STEP_Y / 2, x, y + STEP_Y, id);
                g.FillTriangle(x, y, x, y + STEP_Y, x + STEP_X / 2, y + STEP_Y / 2, id);
                break;
            case GOBJTYPE_VEHICLE:
                Character2.Draw_vehicle(g, x, y, id, seb, frame, img);
                break;
            case GOBJTYPE_IMAGEELSE_SEB:
                resImageElse_.seb[seb].DrawFrame(g, x, y, resImageElse_.img, frame, -1);
                break;
            case GOBJTYPE_GOLF_COURSENUMBER:
                DrawNumImage(g, RESCOMNUMBER_SEB_QUILLON1_NUMBER03_2, id, x, y, 0, 2);
                break;
            case GOBJTYPE_GOLFCOM_IMG_HALF:
                DrawImage_halfSize(g, x, y, resGolfCom_.img[img]);
                break;
        }
    }
}
