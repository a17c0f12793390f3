/*
 * Says where each picture of the pad lies in the image files and draws it by number. A TEX_
 * constant is an index into TEXTURES, whose rows name the image, the offset at which it is placed
 * and the source rectangle. Load has to fill the images from the archive; after that DrawImage,
 * DrawScaledImage and DrawSoftLabelImage pass the number on to the shared TouchPictures.
 */
using static surface.TouchPictures;

namespace surface;

// Keys, backgrounds, and what clock and battery are made of. L: as a key looks while it is held, H: while it does nothing.
partial class GamePad
{
    /// <summary>
    /// These numbers follow the order of the rows in TEXTURES; a row put in between moves all that
    /// come after it.
    /// </summary>
    const int TEX_BG_SHOW = 0;
    const int TEX_BG_HIDE1 = 1;
    const int TEX_BG_HIDE2_TOP = 2;
    const int TEX_BG_HIDE2_BOTTOM = 3;
    const int TEX_BUTTON = 4;
    const int TEX_BUTTON_L = 5;
    const int TEX_BUTTON_H = 6;
    /// <summary>
    /// With Config.DEBUG the small key is 38 wide instead of 75, so the seven of a developers' row
    /// fit into 320: 7 * 38 = 266.
    /// </summary>
    const int TEX_SBUTTON = 7;
    const int TEX_SBUTTON_L = 8;
    const int TEX_SBUTTON_H = 9;
    const int TEX_UP_L = 10;
    const int TEX_DOWN_L = 11;
    const int TEX_LEFT_L = 12;
    const int TEX_RIGHT_L = 13;
    const int TEX_SELECT_L = 14;
    const int TEX_VANTO1 = 15;
    const int TEX_VANTO2 = 16;
    const int TEX_COPYLIGHT = 17;
    const int TEX_COPYLIGHT_EN = 18;
    const int TEX_PAD_ON = 19;
    const int TEX_PAD_OFF = 20;
    const int TEX_SOFT1_FRAME = 21;
    const int TEX_SOFT2_FRAME = 22;
    const int TEX_AM = 23;
    const int TEX_PM = 24;
    /// <summary>
    /// The ten digits follow one another, so DrawWatch adds the digit to this number.
    /// </summary>
    const int TEX_0 = 25;
    const int TEX_COLON = 35;
    /// <summary>
    /// The levels follow from here, five to a line of the image: level 7 lies at x = 21 * 2 = 42
    /// and y = 15 + 12 = 27.
    /// </summary>
    const int TEX_BATTERY0 = 36;
    const int TEX_BATTERY_CHARGE = 50;

    /// <summary>
    /// Another number of levels also moves TEX_BATTERY_CHARGE, which is 36 + 14 = 50.
    /// </summary>
    const int BATTERY_LEVELS = 14;

    /// <summary>Height of the picture above the view.</summary>
    const int TopBandHeight = 50;

    static readonly int[][] TEXTURES =
    [
        // picture, place x and y, source x, y, width and height
        [0, 0, 0, 0, 0, 320, 160], [1, 0, 0, 0, 0, 320, 65], [1, 0, 0, 0, 67, 320, TopBandHeight], [1, 0, 0, 0, 118, 320, 90],
        [0, 0, 0, 1, 161, 73, 37], [0, -5, -7, 75, 161, 81, 47], [0, -1, 1, 237, 161, 73, 34],
        [0, 0, 0, 0, 198, Config.DEBUG ? 38 : 75, 20], [0, -5, -2, 320, 230, Config.DEBUG ? 41 : 82, 22], [0, -1, 0, 237, 196, Config.DEBUG ? 37 : 73, 17],
        [0, 0, 0, 322, 1, 109, 57], [0, 0, 0, 322, 59, 109, 57], [0, 0, 0, 322, 117, 56, 109], [0, 0, 0, 379, 117, 56, 109],
        [0, 0, 0, 157, 161, 78, 78],
        [0, 0, 0, 432, 13, 21, 19], [0, 0, 0, 454, 13, 20, 19],
        [0, 0, 0, 432, 0, 52, 12], [0, 0, 0, 432, 53, 52, 12],
        [0, 0, 0, 432, 65, 22, 12], [0, 0, 0, 453, 65, 22, 12],
        [1, -4, 0, 321, 0, 85, 46], [1, -1, 0, 321, 48, 88, 46],
        [2, 0, 0, 106, 1, 10, 5], [2, 0, 0, 106, 7, 10, 5],
        .. Enumerable.Range(0, 10).Select(digit => new[] { 2, 0, 0, 2 + 10 * digit, 1, 8, 10 }),
        [2, 0, 0, 102, 1, 3, 10],
        .. Enumerable.Range(0, BATTERY_LEVELS).Select(level => new[] { 2, 0, 0, 21 * (level % 5), 15 + 12 * (level / 5), 21, 11 }),
        [2, 0, 0, 84, 39, 21, 11],
    ];

    /// <summary>
    /// The first column of TEXTURES is the index into both this list and IMAGE_WIDTH.
    /// </summary>
    static readonly string[] FILENAMES = ["keypad01.png", "keypad02.png", "battery.png"];
    static readonly int[] IMAGE_WIDTH = [512, 512, 128];
    /// <summary>
    /// Static fields are set in the order of the text, so this one must stay below the three tables
    /// it is given.
    /// </summary>
    static readonly TouchPictures pictures = new(FILENAMES, IMAGE_WIDTH, TEXTURES, 1);

    public static void Load(JarInflater archive)
    {
        // Comes first, since the check below needs the loaded picture's width. Without a picture
        // the widths stay as they are.
        pictures.Load(archive);
        // An older set of pictures was drawn a little smaller.
        if (pictures.GetImage(0)?.GetWidth() is not (null or 384 or 512 or 576 or 768))
            (IMAGE_WIDTH[0], IMAGE_WIDTH[1]) = (484, 405);
    }

    public void DrawImage(Graphics g, float x, float y, int imgId) => pictures.Draw(g, x, y, imgId);
    public void DrawScaledImage(Graphics g, float x, float y, float w, float h, int imgId) => pictures.Draw(g, x, y, w, h, imgId);

    /// <summary>In the size of the soft keys in the corners of a narrow view.</summary>
    public void DrawSoftLabelImage(Graphics g, float x, float y, int imgId, float widen = 1)
    {
        // Only the width is widened, and both sizes are cut to whole units: the left frame of 85
        // by 46 becomes 42 by 23 at a ratio of 0.5.
        var (row, ratio) = (TEXTURES[imgId], GetSideViewRatio());
        pictures.Draw(g, x, y, (int)(ratio * widen * row[T_W]), (int)(ratio * row[T_H]), imgId);
    }
}
