/*
 * Gives the numbers by which touch areas, keys and touch values are told apart. An area is
 * registered with a kind and a value, and the marker looks it up again by a key made of both. The
 * kind also picks the row of margins in TOUCHPARAMS and the bit that stands for it in a collision
 * mask, so renumbering one means changing the table along with it.
 */
namespace surface;

// Kinds of touch areas, keys, and kinds of values. A touch value is a kind, and a signed number in its low 16 bits.
partial class GameView
{
    /// <summary>
    /// The kinds run from 0 to 35 without a gap, because each is an index into TOUCHPARAMS. A new
    /// one goes at the end, together with a row there.
    /// </summary>
    public const int ID_TITLEMENU = 0;
    public const int ID_DLGPAGE = 1;
    public const int ID_DLGCMD = 2;
    public const int ID_DLGSEL = 3;
    public const int ID_KEYCLICK = 4;
    public const int ID_KEYPRESS = 5;
    public const int ID_KEYDOWN = 6;
    public const int ID_KEYUP = 7;
    public const int ID_MAINMENU = 8;
    public const int ID_SUBMENU = 9;
    public const int ID_LIST = 10;
    public const int ID_SLIST = 11;
    public const int ID_VSCROLLBAR = 12;
    public const int ID_VSCROLLBTN = 13;
    /// <summary>
    /// EndTouchRegist passes over this kind when it looks for the bar of a list, so it brings no
    /// scroll zones.
    /// </summary>
    public const int ID_VSCROLLBAR2 = 14;
    public const int ID_VSCROLLBAR3 = 15;
    /// <summary>
    /// Laid over the whole view by EndTouchRegist when some area carries FLAG_MARKER.
    /// </summary>
    public const int ID_UNMARKER = 16;
    public const int ID_CAMERA = 17;
    public const int ID_ARROW = 18;
    public const int ID_TRACKBAR = 19;
    public const int ID_PLUS = 20;
    public const int ID_MINUS = 21;
    public const int ID_OVER = 22;
    public const int ID_ARROW_UD = 23;
    public const int ID_RECT = 24;
    public const int ID_RECT_NOTSELECT = 25;
    public const int ID_SLIST_2LINE = 26;
    public const int ID_VSCROLLBAR_2LINE = 27;
    public const int ID_VSCROLLBTN_2LINE = 28;
    public const int ID_SLIST_3LINE = 29;
    public const int ID_VSCROLLBAR_3LINE = 30;
    public const int ID_VSCROLLBTN_3LINE = 31;
    public const int ID_SLIST_4LINE = 32;
    public const int ID_VSCROLLBAR_4LINE = 33;
    public const int ID_VSCROLLBTN_4LINE = 34;
    public const int ID_SCROLLBG = 35;

    // Keys, as numbers of their bits.
    public const int KEYID_0 = Canvas.KEYID_0;
    public const int KEYID_1 = Canvas.KEYID_1;
    public const int KEYID_2 = Canvas.KEYID_2;
    public const int KEYID_3 = Canvas.KEYID_3;
    public const int KEYID_4 = Canvas.KEYID_4;
    public const int KEYID_5 = Canvas.KEYID_5;
    public const int KEYID_6 = Canvas.KEYID_6;
    public const int KEYID_7 = Canvas.KEYID_7;
    public const int KEYID_8 = Canvas.KEYID_8;
    public const int KEYID_9 = Canvas.KEYID_9;
    public const int KEYID_ASTERISK = Canvas.KEYID_ASTERISK;
    public const int KEYID_POUND = Canvas.KEYID_POUND;
    public const int KEYID_LEFT = Canvas.KEYID_LEFT;
    public const int KEYID_UP = Canvas.KEYID_UP;
    public const int KEYID_RIGHT = Canvas.KEYID_RIGHT;
    public const int KEYID_DOWN = Canvas.KEYID_DOWN;
    public const int KEYID_SELECT = Canvas.KEYID_SELECT;
    public const int KEYID_SOFT1 = Canvas.KEYID_SOFT1;
    public const int KEYID_SOFT2 = Canvas.KEYID_SOFT2;
    public const int KEYID_APP = Canvas.KEYID_SOFT3;

    /// <summary>
    /// Kinds are steps of 0x10000, which leaves the low half to the number: 0x20005 is VALUE_SELECT
    /// with 5. A negative number has to be masked first, so -1 goes in as 0xFFFF and a cast to
    /// short brings it back. Unmasked, its sign bits would cover the kind.
    /// </summary>
    public const int VALUE_KEY = 0x10000;
    public const int VALUE_SELECT = 0x20000;
    public const int VALUE_SELMENU = 0x30000;
    public const int VALUE_SCROLL = 0x40000;
    public const int VALUE_BUILDCATEGORY = 0x50000;
    public const int VALUE_QUALITY = 0x60000;
    public const int VALUE_GAMESPEED = 0x70000;
    public const int VALUE_BGM_VOLUME = 0x80000;
    public const int VALUE_SE_VOLUME = 0x90000;
    public const int VALUE_CURRENCY = 0xA0000;
    public const int VALUE_ORIENTATION = 0xB0000;
    public const int VALUE_UDARROWCNT = 0xC0000;
    public const int VALUE_VANTOAD = 0xD0000;
    public const int VALUE_PAGE = 0xE0000;
    public const int VALUE_SELECT2 = 0xF0000;
    public const int VALUE_AUTOEQUIP = 0x100000;
    public const int VALUE_USERGENDER = 0x110000;
}
