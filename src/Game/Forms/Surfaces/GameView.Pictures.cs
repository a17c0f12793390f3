namespace surface;

// Arrows, plus and minus, and the outline of a chosen item. L: as they look while a finger holds them.
partial class GameView
{
    public const int TEX_LEFT_ARW = 0;
    public const int TEX_RIGHT_ARW = 1;
    public const int TEX_LEFT_ARW_L = 2;
    public const int TEX_RIGHT_ARW_L = 3;
    public const int TEX_MINUS = 4;
    public const int TEX_PLUS = 5;
    public const int TEX_MINUS_L = 6;
    public const int TEX_PLUS_L = 7;
    public const int TEX_MARKER_LEFT = 8;
    public const int TEX_MARKER_CENTER = 9;
    public const int TEX_MARKER_RIGHT = 10;
    public const int TEX_TRACK_BAR = 11;
    public const int TEX_UP_ARW = 12;
    public const int TEX_DOWN_ARW = 13;
    public const int TEX_UP_ARW_L = 14;
    public const int TEX_DOWN_ARW_L = 15;

    static readonly int[][] TEXTURES =
    [
        // picture, place x and y, source x, y, width and height
        [0, -5, -8, 0, 57, 15, 20], [0, -4, -8, 15, 57, 15, 20],
        [0, -9, -12, 31, 57, 20, 26], [0, -6, -12, 52, 57, 20, 26],
        [0, -11, -11, 1, 85, 22, 21], [0, -11, -11, 24, 85, 22, 21],
        [0, -14, -14, 47, 85, 28, 28], [0, -14, -14, 76, 85, 28, 28],
        [0, 0, 0, 70, 1, 7, 26], [0, 0, 0, 78, 1, 8, 26], [0, 0, 0, 87, 1, 7, 26],
        [0, -2, -13, 73, 57, 9, 23],
        [0, -9, -7, 0, 3, 18, 14], [0, -9, 15, 0, 18, 18, 14],
        [0, -12, -10, 22, 0, 25, 17], [0, -12, 15, 22, 21, 25, 17],
    ];

    static readonly string[] FILENAMES = ["buttoneffect.png", "notes.png"];
    static readonly int[] IMAGE_WIDTH = [128, 63];

    /// <summary>They were drawn for a view of 320 pixels.</summary>
    const float PictureScale = 0.75f;

    static readonly TouchPictures pictures = new(FILENAMES, IMAGE_WIDTH, TEXTURES, PictureScale);

    public static void Load(JarInflater archive) => pictures.Load(archive);

    public void DrawImage(Graphics g, float x, float y, int imgId) => pictures.Draw(g, x, y, imgId);
    public void DrawScaledImage(Graphics g, float x, float y, float w, float h, int imgId) => pictures.Draw(g, x, y, w, h, imgId);

    /// <summary>Place, width and height. The next call uses the array again.</summary>
    public static float[] GetImageRect(int imgId) => pictures.GetRect(imgId);
}
