/*
 * Lists the achievements with their state and lets a developer flip one of them or all at once.
 * Init gathers the ids, Update moves the selection and hands the chosen row to Execute, and Draw
 * paints the rows and registers their touch areas. Row numbers tie these together: the ids come
 * first and the three commands follow, so a row below the length of trophyList_ is an id. Actions
 * report through Log, whose text Draw shows until Update removes it.
 */
namespace vanto.nexa.form;

/// <summary>For developers: achievements are unlocked and locked by hand.</summary>
public class TrophyManagementForm() : LibraryFormBase(FORMID_TROPHY_MANAGER)
{
    const int Slots = 100, RowHeight = 11, Rows = 14, ColumnWidth = 150, LogTime = 20;

    string[] trophyList_ = [];
    string log_;
    int logTime_;

    // Behind the list. The last one answers to touches only: nobody gets to it by holding a key.
    int AllUnlock => trophyList_.Length;
    int AllReset => trophyList_.Length + 1;
    int ThanksReset => trophyList_.Length + 2;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel("", "戻る", null, null);
        // Slots without an id drop out and the rest close up, so a row number need not be a slot
        // number. Toggle therefore looks the index up by id.
        trophyList_ = [.. Enumerable.Range(0, Slots).Select(Trophy.GetAchievementId).Where(id => !string.IsNullOrEmpty(id))];
        return true;
    }

    public void Log(string text) => (log_, logTime_) = (text, 0);

    public override bool Update()
    {
        base.Update();
        // Log sets the counter to 0, so a message outlasts 20 updates and goes with the 21st.
        if (++logTime_ > LogTime)
            log_ = null;
        // With ten ids this is 12: the keys wrap within rows 0 to 11, and ThanksReset, row 12,
        // stays out. Going up from 0 gives (0 + 11) % 12 = 11; a bare -1 % 12 would stay negative.
        var count = trophyList_.Length + 2;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + count - 1) % count;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % count;
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Execute(select_);
        else if (IsPushSoftLabel("戻る", 0))
            Pop();
        return true;
    }

    void Execute(int row)
    {
        if (row < trophyList_.Length)
            Toggle(trophyList_[row]);
        else if (row == AllUnlock)
        {
            for (var i = 0; i < trophyList_.Length; i++)
                Trophy.Unlock(i, false);
            Log("全ての実績をアンロックしました");
        }
        else if (row == AllReset)
        {
            Trophy.Clear();
            Log("全ての実績をリセットしました");
        }
        else
        {
            SteamInputManager.ForgetReview();
            Log("フラグをリセットしました");
        }
    }

    void Toggle(string id)
    {
        var index = Trophy.GetAchievementIndex(id);
        if (Trophy.IsUnlock(index))
        {
            Trophy.Lock(index);
            Log($"[{id}] をリセットしました");
        }
        else
        {
            Trophy.Unlock(index, true);
            Log($"[{id}] をアンロックしました");
        }
    }

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, 192));
        g.PushFont(8);
        g.SetColor(Graphics.WHITE);
        // Measured after PushFont, since the width depends on the font. The appended 80 is the
        // least width and keeps Max from throwing on an empty list.
        var widest = trophyList_.Select(id => g.StringWidth(id)).Append(80).Max();
        var (x, y) = (25, 10);
        // Row 14 is the first to start a new column, so the first one holds rows 0 to 14 and row
        // 15 stands 150 further right.
        for (var i = 0; i < trophyList_.Length; i++)
        {
            DrawRow(g, i, $"No.{i,-2} {trophyList_[i]}", x, y, width);
            g.DrawString(Trophy.IsUnlock(Trophy.GetAchievementIndex(trophyList_[i])) ? "[UNLOCK]" : "[------]", x + widest + 20, y);
            (x, y) = i > 0 && i % Rows == 0 ? (x + ColumnWidth, 10) : (x, y + RowHeight);
        }
        g.FillRect(0, y, width, 1, Graphics.WHITE);
        DrawRow(g, AllUnlock, "All Unlock", x, y + 3, width);
        DrawRow(g, AllReset, "All Reset", x, y + 3 + RowHeight, width);
        g.FillRect(0, y + 3 + 2 * RowHeight, width, 1, Graphics.WHITE);
        DrawRow(g, ThanksReset, "Thanks Reset", x, y + 6 + 2 * RowHeight, width);
        if (log_ != null)
        {
            g.SetColor(Graphics.GetColorOfRGB(255, 255, 0));
            g.DrawString(log_, width / 2, height - 10, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
        }
        g.PopFont();
        g.PopOrigin();
    }

    void DrawRow(Graphics g, int row, string text, int x, int y, int width)
    {
        if (row == select_)
            g.DrawString("○", x - 15, y);
        g.DrawString(text, x, y);
        // Carries the same row number that Execute takes, moved up by VALUE_SELECT.
        AddTouch(ID_DLGCMD, x, y - 2, width, 16, VALUE_SELECT + row, TouchOption.Create(TouchOption.FLAG_MARKER));
    }
}
