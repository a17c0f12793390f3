/*
 * Turns a person, a pose, a direction and a time into one image, one frame set and one frame
 * number. Draw_windowChara works the frame out from an update counter, while Draw_windowCharaFrame
 * takes the step from its caller. Both end in DrawWindowChara, which looks up the image by person
 * and the set by pose. Draw_spChara translates the older ids, poses and directions, then goes
 * through Draw_windowChara.
 */
namespace form;

// The people who speak in windows. All of them have sheets of the same layout, so a pose is one set of frames for them all.
partial class SubForm
{
    public const int WINDOWCHARAID_SECRETARY = 0;
    public const int WINDOWCHARAID_PRESIDENT = 1;
    public const int WINDOWCHARAID_ASSOCIATION = 2;
    public const int WINDOWCHARAID_ADVERTISER = 3;
    public const int WINDOWCHARAID_MARROW = 4;
    public const int WINDOWCHARAID_ASSOCIATION2 = 5;

    /// <summary>
    /// The numbers run from 0 to 11 without a gap. GetStillFrame uses TATI and SMILE as the ends of
    /// the range, so a pose added after SMILE must move that bound as well as get a set in
    /// GetWindowCharaSet.
    /// </summary>
    public const int WINDOWCHARA_SEB_TATI = 0;
    public const int WINDOWCHARA_SEB_WALK = 1;
    public const int WINDOWCHARA_SEB_GLAD_FRONT = 2;
    public const int WINDOWCHARA_SEB_APPLAUSE = 3;
    public const int WINDOWCHARA_SEB_CHEER = 4;
    public const int WINDOWCHARA_SEB_CHEER2 = 5;
    public const int WINDOWCHARA_SEB_GOOD = 6;
    public const int WINDOWCHARA_SEB_CRY = 7;
    public const int WINDOWCHARA_SEB_SPECIAL = 8;
    public const int WINDOWCHARA_SEB_PASS = 9;
    public const int WINDOWCHARA_SEB_THINK = 10;
    public const int WINDOWCHARA_SEB_SMILE = 11;

    // The same people in an older count. No screen uses it.
    public const int SPCHARA_ID_HISHO2 = 0;
    public const int SPCHARA_ID_PRESIDENT = 1;
    public const int SPCHARA_ID_AWARD = 2;
    public const int SPCHARA_ID_MINI_HISHO = 3;
    public const int SPCHARA_ID_MINI_PRESIDENT = 4;

    public const int SPCHARA_SEB_TATI = 0;
    public const int SPCHARA_SEB_GLAD = 1;
    public const int SPCHARA_SEB_SAD = 2;
    public const int SPCHARA_SEB_PASS = 3;
    public const int SPCHARA_SEB_LEFTMOVE = 4;

    /// <summary>Draws somebody who moves by himself.</summary>
    /// <param name="direct">1 looks right, 2 left.</param>
    /// <param name="cnt">Updates.</param>
    public static void Draw_windowChara(Graphics g, int windowCharaId, int charaSeb, int direct, int cnt, int dx, int dy)
    {
        // In two-frame poses, left is frames 0 and 1 and right is 2 and 3, hence the offset of 2.
        // blink is 0 for cnt 0 to 5 and 1 for 6 to 11, then repeats.
        var (right, blink) = (direct == 1 ? 2 : 0, cnt % 12 / 6);
        // TATI and WALK multiply direct itself, so left lies after right in their sets. Walking
        // right at cnt 12 gives 4 + 12 / 5 = 6; standing left at cnt 7 gives 1 + 4 = 5.
        var frame = charaSeb switch
        {
            WINDOWCHARA_SEB_TATI => blink + 2 * direct,
            WINDOWCHARA_SEB_WALK => 4 * direct + cnt % 20 / 5,
            WINDOWCHARA_SEB_GLAD_FRONT => blink,
            WINDOWCHARA_SEB_APPLAUSE => right + cnt % 6 / 3,
            WINDOWCHARA_SEB_GOOD => right / 2,
            _ => GetStillFrame(charaSeb, right) ?? right + blink,
        };
        DrawWindowChara(g, windowCharaId, charaSeb, frame, dx, dy);
    }

    /// <summary>Draws a given step of a pose.</summary>
    /// <param name="gameFlag">Not used.</param>
    public static void Draw_windowCharaFrame(Graphics g, int windowCharaId, int charaSeb, int direct, int animeIndex, int dx, int dy, int gameFlag)
    {
        var right = direct == 1 ? 2 : 0;
        // animeIndex is not limited here, so the caller must keep it within one direction's
        // frames. Step 4 of a walk to the right would give 8, the first frame of the walk to the
        // left.
        var frame = charaSeb switch
        {
            WINDOWCHARA_SEB_TATI => animeIndex + 2 * direct,
            WINDOWCHARA_SEB_WALK => animeIndex + 4 * direct,
            WINDOWCHARA_SEB_GLAD_FRONT => animeIndex,
            _ => GetStillFrame(charaSeb, right) ?? animeIndex + right,
        };
        // The front pose is set one pixel further right on this path only.
        DrawWindowChara(g, windowCharaId, charaSeb, frame, charaSeb == WINDOWCHARA_SEB_GLAD_FRONT ? dx + 1 : dx, dy);
    }

    /// <summary>Null: the pose moves.</summary>
    static int? GetStillFrame(int charaSeb, int right) => charaSeb switch
    {
        WINDOWCHARA_SEB_SPECIAL or WINDOWCHARA_SEB_PASS or WINDOWCHARA_SEB_THINK => right / 2,
        < WINDOWCHARA_SEB_TATI or > WINDOWCHARA_SEB_SMILE => 0,
        _ => null,
    };

    static void DrawWindowChara(Graphics g, int windowCharaId, int charaSeb, int frame, int x, int y)
    {
        var hub = AppData.GetInstance();
        // An unknown person comes back as -1, and then nothing is drawn.
        if (GetWindowCharaImage(windowCharaId) is >= 0 and var img)
            hub.DrawSeb(g, x, y + 3, hub.resQuillonCom_.seb[GetWindowCharaSet(charaSeb)], hub.resQuillonCom_.img[img], frame);
    }

    /// <summary>
    /// The president's image is chosen at each draw from the gender in the user data, so a change
    /// there shows at the next draw.
    /// </summary>
    static int GetWindowCharaImage(int windowCharaId) => windowCharaId switch
    {
        WINDOWCHARAID_SECRETARY => AppData.RESQUILLONCOM_IMG_NPC_01,
        WINDOWCHARAID_PRESIDENT => UserData.GetInstance().paramI_[UserData.PARAMI_PRESIDENT_GENDER] != 0
            ? AppData.RESQUILLONCOM_IMG_NPC_06
            : AppData.RESQUILLONCOM_IMG_NPC_02,
        WINDOWCHARAID_ASSOCIATION => AppData.RESQUILLONCOM_IMG_NPC_03,
        WINDOWCHARAID_ADVERTISER => AppData.RESQUILLONCOM_IMG_NPC_07,
        WINDOWCHARAID_MARROW => AppData.RESQUILLONCOM_IMG_NPC_04,
        WINDOWCHARAID_ASSOCIATION2 => AppData.RESQUILLONCOM_IMG_NPC_05,
        _ => -1,
    };

    /// <summary>
    /// An unknown pose gets the NONE set, which goes with frame 0 from GetStillFrame.
    /// </summary>
    static int GetWindowCharaSet(int charaSeb) => charaSeb switch
    {
        WINDOWCHARA_SEB_TATI => AppData.RESQUILLONCOM_SEB_NPC_STAND,
        WINDOWCHARA_SEB_WALK => AppData.RESQUILLONCOM_SEB_NPC_WALK,
        WINDOWCHARA_SEB_GLAD_FRONT => AppData.RESQUILLONCOM_SEB_NPC_GLAD_FRONT,
        WINDOWCHARA_SEB_APPLAUSE => AppData.RESQUILLONCOM_SEB_NPC_APPLAUSE,
        WINDOWCHARA_SEB_CHEER => AppData.RESQUILLONCOM_SEB_NPC_CHEER,
        WINDOWCHARA_SEB_CHEER2 => AppData.RESQUILLONCOM_SEB_NPC_CHEER2,
        WINDOWCHARA_SEB_GOOD => AppData.RESQUILLONCOM_SEB_NPC_GOOD,
        WINDOWCHARA_SEB_CRY => AppData.RESQUILLONCOM_SEB_NPC_CRY,
        WINDOWCHARA_SEB_SPECIAL => AppData.RESQUILLONCOM_SEB_NPC_SPECIAL,
        WINDOWCHARA_SEB_PASS => AppData.RESQUILLONCOM_SEB_NPC_PASS,
        WINDOWCHARA_SEB_THINK => AppData.RESQUILLONCOM_SEB_NPC_THINK,
        WINDOWCHARA_SEB_SMILE => AppData.RESQUILLONCOM_SEB_NPC_SMILE,
        _ => AppData.RESQUILLONCOM_SEB_NPC_NONE,
    };

    public static void Draw_spChara(Graphics g, int dx, int dy, int spCharaId, int sp_seb, int direct, int cnt)
    {
        // The small figures share the images of the large ones: 3 becomes 0 and 4 becomes 1.
        if (spCharaId is SPCHARA_ID_MINI_HISHO or SPCHARA_ID_MINI_PRESIDENT)
            spCharaId -= SPCHARA_ID_MINI_HISHO;
        var pose = sp_seb switch
        {
            SPCHARA_SEB_TATI => WINDOWCHARA_SEB_TATI,
            SPCHARA_SEB_GLAD => WINDOWCHARA_SEB_CHEER,
            SPCHARA_SEB_SAD => WINDOWCHARA_SEB_CRY,
            SPCHARA_SEB_PASS => WINDOWCHARA_SEB_PASS,
            _ => WINDOWCHARA_SEB_WALK,
        };
        // Ids 0 to 2 pass unchanged because they match WINDOWCHARAID_SECRETARY to
        // WINDOWCHARAID_ASSOCIATION; others draw nothing. The direction numbers are swapped: 1
        // becomes 2, and anything else becomes 1.
        if (spCharaId is >= SPCHARA_ID_HISHO2 and <= SPCHARA_ID_AWARD)
            Draw_windowChara(g, spCharaId, pose, direct == 1 ? 2 : 1, cnt, dx, dy);
    }
}
