/*
 * Draws the pad's keys and turns the live ones into touch areas. A key's id picks its row in
 * COMPONENTS, with reach and pictures, and its text in GetLabel. The layouts call AddTouch for
 * their keys at every draw. It offers the key to DrawSoftLabel first, which deals completely with
 * the shrunken keys of a narrow view; if that declines, AddTouch draws pictures and label itself
 * and calls Register. Both ways end in AddTouchComponent, whose id and value come back later in
 * OnTouchEvent.
 */
using static surface.TouchPictures;

namespace surface;

partial class GamePad
{
    /// <summary>
    /// An id is also the index of the key's row in COMPONENTS, so a new id needs a row at the same
    /// place there.
    /// </summary>
    const int ID_SOFT1 = 0;
    const int ID_SOFT2 = 1;
    const int ID_SOFT3 = 2;
    const int ID_SOFT4 = 3;

    /// <summary>Soft key 3 or 4, where only one of them is used.</summary>
    const int ID_SOFTM = 4;

    /// <summary>Soft key 1 while it leads to the web.</summary>
    const int ID_WEB = 5;
    const int ID_UP = 6;
    const int ID_DOWN = 7;
    const int ID_LEFT = 8;
    const int ID_RIGHT = 9;
    const int ID_SELECT = 10;
    const int ID_DEBUG = 11;
    const int ID_SKIP = 12;
    const int ID_DIALOG = 13;
    const int ID_HITTEST = 14;
    const int ID_SLOW = 15;
    const int ID_OPTION = 16;
    const int ID_LAYOUT = 17;
    const int ID_PAUSE = 18;
    const int ID_CAPTCHA = 19;
    const int ID_HIDE = 20;
    const int ID_PAD_ON = 21;
    const int ID_PAD_OFF = 22;
    const int ID_PROFILER = 23;

    // Columns of the table below: how far a touch area reaches beyond the pressed picture, and the pictures.
    const int C_L = 0;
    const int C_R = 1;
    const int C_T = 2;
    const int C_B = 3;
    const int C_TEX = 4;
    const int C_TEX_ON = 5;
    const int C_TEX_HIDE = 6;

    /// <summary>
    /// One row for each id, in the order of the ids: 0 to 10 are written out, the repeated row
    /// serves 11 to 20, and the last three are 21 to 23. A negative reach pulls the edge inwards.
    /// As a picture, -1 means that there is none.
    /// </summary>
    static readonly int[][] COMPONENTS =
    [
        [10, -7, 10, 10, TEX_BUTTON, TEX_BUTTON_L, TEX_BUTTON_H],
        [-6, 10, 10, 10, TEX_BUTTON, TEX_BUTTON_L, TEX_BUTTON_H],
        [10, -7, 10, 10, TEX_BUTTON, TEX_BUTTON_L, TEX_BUTTON_H],
        [-6, 10, 10, 10, TEX_BUTTON, TEX_BUTTON_L, TEX_BUTTON_H],
        [10, 10, 10, 10, TEX_BUTTON, TEX_BUTTON_L, TEX_BUTTON_H],
        [10, -7, 10, 10, TEX_BUTTON, TEX_BUTTON_L, TEX_BUTTON_H],
        [25, 29, 0, -9, TEX_UP_L, TEX_UP_L, -1],
        [27, 27, -5, 20, TEX_DOWN_L, TEX_DOWN_L, -1],
        [30, -8, 27, 27, TEX_LEFT_L, TEX_LEFT_L, -1],
        [-7, 30, 25, 26, TEX_RIGHT_L, TEX_RIGHT_L, -1],
        [-16, -15, -16, -15, TEX_SELECT_L, TEX_SELECT_L, -1],
        .. Enumerable.Repeat(0, 10).Select(_ => new[] { 1, 1, 0, 0, TEX_SBUTTON, TEX_SBUTTON_L, TEX_SBUTTON_H }),
        [10, 10, 10, 10, TEX_SBUTTON, TEX_SBUTTON_L, TEX_SBUTTON_H],
        [10, 10, 10, 10, TEX_SBUTTON, TEX_SBUTTON_L, TEX_SBUTTON_H],
        [1, 1, 0, 0, TEX_SBUTTON, TEX_SBUTTON_L, TEX_SBUTTON_H],
    ];

    /// <summary>Left soft labels that lead to the web. The key has an emblem then.</summary>
    static readonly string[] WEB_NAMES = ["ｻｲﾄ", "site", "web"];

    /// <summary>
    /// ID_SOFTM isn't among them, so that key keeps its usual size in a narrow view and has a white
    /// label.
    /// </summary>
    public bool IsSoftLabelID(int id) => id is ID_SOFT1 or ID_SOFT2 or ID_SOFT3 or ID_SOFT4 or ID_WEB;

    public void AddTouch(Graphics g, float x, float y, int id) => AddTouch(g, x, y, id, 0, true);
    public void AddTouch(Graphics g, float x, float y, int id, int value) => AddTouch(g, x, y, id, value, true);

    /// <summary>Draws a key and lets it take touches.</summary>
    /// <param name="value">Bit of the key that it presses.</param>
    /// <param name="enable">False: it looks dead and does nothing.</param>
    public void AddTouch(Graphics g, float x, float y, int id, int value, bool enable)
    {
        // Without a Graphics there is nothing to draw and no origin to add: only the area is made,
        // at x and y as given.
        if (g == null)
        {
            if (enable)
                Register(x, y, id, value);
            return;
        }
        (x, y) = (x + g.GetOriginFX(), y + g.GetOriginFY());
        // From here on x and y contain the origin. It is set to zero for the drawing, or it would
        // count twice; the touch area needs the same sums.
        g.PushOrigin(0, 0, false);
        try
        {
            // True means that the key is finished, also when it is a dead one.
            if (DrawSoftLabel(g, x, y, id, value, enable))
                return;
            var row = COMPONENTS[id];
            // A dead key returns before Register: it is seen at most, and no touch reaches it.
            if (!enable)
            {
                if (row[C_TEX_HIDE] != -1)
                    DrawImage(g, x, y, row[C_TEX_HIDE]);
                return;
            }
            // The arrows are part of the background.
            if (id is not (>= ID_UP and <= ID_SELECT))
                DrawImage(g, x, y, row[C_TEX]);
            if (CheckFirstTouch(id))
                DrawImage(g, x, y, row[C_TEX_ON]);
            if (id is ID_PAD_ON or ID_PAD_OFF)
                DrawImage(g, x + (Config.DEBUG ? 10 : 27), y + 4, id == ID_PAD_ON ? TEX_PAD_ON : TEX_PAD_OFF);
            else if (GetLabel(id) is { } label)
                DrawLabel(g, x, y, id, label);
            // Comes last and only for live keys, with the coordinates that already contain the
            // origin.
            Register(x, y, id, value);
        }
        finally
        {
            g.PopOrigin();
        }
    }

    /// <summary>
    /// Null stands for a key without text, such as an arrow: AddTouch then draws no label. ID_SOFTM
    /// takes label 2 unless that is null or empty, then label 3. ID_OPTION counts from 1, so page 0
    /// reads "1 / 2".
    /// </summary>
    string GetLabel(int id) => id switch
    {
        ID_SOFT1 or ID_WEB => canvas_.GetSoftLabelL(),
        ID_SOFT2 => canvas_.GetSoftLabelR(),
        ID_SOFT3 => canvas_.GetSoftLabel(2),
        ID_SOFT4 => canvas_.GetSoftLabel(3),
        ID_SOFTM => canvas_.GetSoftLabel(2) is { Length: > 0 } label ? label : canvas_.GetSoftLabel(3),
        ID_DEBUG => "debug",
        ID_SKIP => "skip",
        ID_DIALOG => "dialog",
        ID_HITTEST => "hittest",
        ID_SLOW => "slow",
        ID_OPTION => $"{optionPage_ + 1} / {optionPageMax_}",
        ID_LAYOUT => "layout",
        ID_PAUSE => FormManagerBase.GetInstance().IsPause() ? "play" : "pause",
        ID_CAPTCHA => "captcha",
        ID_HIDE => "hide",
        ID_PROFILER => "profiler",
        _ => null,
    };

    void DrawLabel(Graphics g, float x, float y, int id, string label)
    {
        var row = TEXTURES[COMPONENTS[id][C_TEX]];
        // The middle of the normal picture, less one: a soft key 73 wide and 37 high gives x +
        // 35.5 and y + 17.5.
        var (cx, cy) = (x + (row[T_X] + row[T_W]) / 2f - 1, y + (row[T_Y] + row[T_H]) / 2f - 1);
        // Emblem and word share the key: the emblem starts 27 left of the middle, and the word
        // moves 12 to the right to make room.
        if (id == ID_WEB)
        {
            DrawImage(g, cx - 27, cy - 10, GetEmblem());
            cx += 12;
        }
        var isSmall = COMPONENTS[id][C_TEX] == TEX_SBUTTON;
        if (isSmall)
            g.PushFont(8);
        g.SetColor(IsSoftLabelID(id) ? AppData.COLOR_BLACK : AppData.COLOR_WHITE);
        g.DrawText(Language.TranslateSoftLabel(label), cx - 30, cy, 60, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        if (isSmall)
            g.PopFont();
    }

    /// <summary>It blinks.</summary>
    static int GetEmblem() => JSystem.CurrentTimeMillis() % 800 < 400 ? TEX_VANTO1 : TEX_VANTO2;

    /// <summary>
    /// Takes the held picture's outline and adds the row's reach; x and y must contain the origin
    /// already. ID_SOFT1 gets 5 + 10 to the left, 7 + 10 upwards, 81 - 7 to the right and 47 + 10
    /// downwards, which is 89 by 74 before the additions below.
    /// </summary>
    void Register(float x, float y, int id, int value)
    {
        var row = COMPONENTS[id];
        var on = TEXTURES[row[C_TEX_ON]];
        var (left, top) = (x + on[T_X] - row[C_L], y + on[T_Y] - row[C_T]);
        var (right, bottom) = (x + on[T_W] + row[C_R], y + on[T_H] + row[C_B]);
        var topForm = FormManagerBase.GetInstance()?.GetTopForm()?.id_;
        // Going back is easy to hit where a screen covers all else.
        if (id == ID_SOFT2 && mode_ == MODE_OVERLAP && topForm is AppData.FORMID_RANK or AppData.FORMID_SUB
            && canvas_.GetSoftLabelR() == AppData.softLabels_[AppData.SOFT_MODORU])
            (left, top) = (left - 10, top - 30);
        // Only the upper edge moves, so the area grows and its lower edge stays. Where the case
        // above applies too, the right key gains 40 in all.
        if (id == ID_SOFT2 || id == ID_SOFT1 && topForm != AppData.FORMID_SUB)
            top -= 10;

        // The arrows and ID_DIALOG have the flag in every mode, ID_SKIP only on the full pad.
        var option = TouchOption.Create(
            id is >= ID_UP and <= ID_RIGHT or ID_DIALOG || id == ID_SKIP && mode_ == MODE_FULL ? TouchOption.FLAG_THROUGH : 0);
        // Where the view and the pad meet, the view is asked first.
        if (mode_ != MODE_OVERLAP)
            option.flag |= TouchOption.FLAG_MIN_PRIORITY;
        AddTouchComponent(id, (int)left, (int)top, (int)(right - left), (int)(bottom - top), value, option)?.SetPaint((int)x, (int)y);
        // FollowHand measures the mouse against these two rectangles later. They change only while
        // the game's form is on top, so they outlast a form that comes up over it. The ids 0 and 1
        // serve as the index.
        if (id is ID_SOFT1 or ID_SOFT2 && topForm == AppData.FORMID_GAME)
            keysOfMap_[id] = ((int)left, (int)top, (int)(right - left), (int)(bottom - top));
    }

    /// <summary>The soft keys in the corners of a narrow view: they shrink towards the edges.</summary>
    /// <returns>False: nothing was drawn, the key has its usual size.</returns>
    public bool DrawSoftLabel(Graphics g, float x, float y, int id, int value, bool enable)
    {
        // A ratio of zero or less, another kind of key or a null label sends the caller back to
        // the usual size. An empty label is not null and goes on.
        var ratio = GetSideViewRatio();
        if (ratio <= 0 || !IsSoftLabelID(id) || GetLabel(id) is not { } label)
            return false;
        var row = COMPONENTS[id];
        var (normal, on) = (TEXTURES[row[C_TEX]], TEXTURES[row[C_TEX_ON]]);
        var (text, size, widen) = (Language.TranslateSoftLabel(label), (int)(ratio * g.font_.size_), 1f);
        // Letters stay large enough to be read: the key grows a little for a longer word.
        const int Readable = 11;
        const float MostWidening = 1.25f;
        // At a ratio of 0.5 the key is 36.5 wide. A word of 37 needs 45 / 36.5 = 1.23 and gets
        // letters of 11 on a wider key; one of 38 needs 1.26, so letters and key stay small. A
        // short word gets the larger letters too, but never narrows the key.
        if (size < Readable && id != ID_WEB && (SubForm.Get_strLen(g, text, Readable) + 8) / (ratio * normal[T_W]) is <= MostWidening and var share)
            (size, widen) = (Readable, Math.Max(1, share));

        var isRight = x >= GameView.GetInstance().GetGameWidth();
        // The key shrinks towards its outer lower corner. At 0.5 a right key of 73 by 37 becomes
        // 36 by 18 and starts at x + 37 and y + 19, so its right and lower edges stay.
        var left = isRight ? x + normal[T_W] - (int)(ratio * widen * normal[T_W]) : x;
        var top = y + normal[T_H] - (int)(ratio * normal[T_H]);
        if (id is ID_SOFT1 or ID_WEB)
            DrawSoftLabelImage(g, left - 2, top - 3, TEX_SOFT1_FRAME, widen);
        else if (id == ID_SOFT2)
            DrawSoftLabelImage(g, left - 6, top - 3, TEX_SOFT2_FRAME, widen);
        if (!enable)
        {
            // Returning true keeps AddTouch from drawing the dead key again in full size.
            DrawSoftLabelImage(g, left, top, row[C_TEX_HIDE], widen);
            return true;
        }

        DrawSoftLabelImage(g, left, top, row[C_TEX], widen);
        // The held picture has a size of its own, so its place is worked out anew from the same
        // outer edges.
        if (CheckFirstTouch(id))
            DrawSoftLabelImage(g, isRight ? x + on[T_W] - (int)(ratio * widen * on[T_W]) : x,
                y + on[T_H] - (int)(ratio * on[T_H]), row[C_TEX_ON], widen);

        var cx = left + ratio * widen * (normal[T_X] + normal[T_W]) * 0.5f - 1;
        var cy = top + ratio * (normal[T_Y] + normal[T_H]) * 0.5f - 1;
        if (id == ID_WEB)
        {
            DrawSoftLabelImage(g, cx - 27 * ratio, cy - 10 * ratio, GetEmblem());
            cx += 12 * ratio;
        }
        g.PushFont(size);
        g.SetColor(AppData.COLOR_BLACK);
        g.DrawString(text, cx, cy, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        g.PopFont();

        // A small key would be hard to hit, so only the width of the area shrinks. The height
        // stays that of the full key, and half of what the held picture lost is added at the top:
        // at 0.5 that is 0.5 * 47 * 0.5 = 11.75.
        var grown = (1 - ratio) * on[T_H] * 0.5f;
        AddTouchComponent(id,
            (int)(left - row[C_L] + on[T_X]),
            (int)(top - row[C_T] + on[T_Y] - grown),
            (int)(ratio * widen * (row[C_L] + on[T_W] + row[C_R] - on[T_X])),
            (int)(grown + row[C_T] + on[T_H] + row[C_B] - on[T_Y]),
            value, null)?.SetPaint((int)left, (int)top);
        return true;
    }
}
