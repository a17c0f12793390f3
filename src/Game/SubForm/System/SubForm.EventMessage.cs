/*
 * Turns a packed event string into picture ids and texts, then plays the entry at page_ against
 * frame_. MakeEvent does the parsing; the update starts the jingle and lets GoOnWithMessage jump
 * frame_ to the next time in EVENTMSG_ANIME or close the form. Drawing derives the stage, the
 * figures and the uncovered part of the text from the same counter, so a jump moves them together.
 */
namespace form;

// A message about an event: a crowd on a stage, and the text, which appears from the top. A tap goes on to the next stage of that.
partial class SubForm
{
    public const int TYPE_EVENT_MESSAGE = 7;

    static readonly int[] EVENT_GLAD_ANIME = [10, 24, 25];

    const int EVENTTYPE_HAPPY = 0;
    const int EVENTTYPE_SAD = 1;
    const int EVENTTYPE_RANKUP = 2;
    const int EVENT_GLAD_H = 3;

    /// <summary>Pictures and texts of an event message. Only the first one shows.</summary>
    int[] eventIds_;
    string[] eventTexts_;

    /// <param name="var_event">Messages with tabs between them, each a picture, &amp; and a text.</param>
    public static SubForm MakeEvent(string var_event, string arg)
    {
        var entries = StringUtil.Split(arg == null ? var_event : StringUtil.Replace(var_event, arg), "\t");
        var (ids, texts) = (new int[entries.Length], new string[entries.Length]);
        for (var i = 0; i < entries.Length; i++)
        {
            var cells = StringUtil.Split(entries[i], "&");
            ids[i] = JInteger.ParseInt(cells[0]);
            // Lines are trimmed and blank ones dropped before joining, so A, an empty line and B
            // come out as two lines.
            texts[i] = string.Join("<br>", cells[1].Split("\r\n", StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        }
        return new SubForm(TYPE_EVENT_MESSAGE) { eventIds_ = ids, eventTexts_ = texts };
    }

    void Update_type_eventMessage()
    {
        // Ids 0 to 2 are added to the number of the first jingle, so the sounds must stay in that
        // order; other ids play nothing.
        if (frame_ == 1 && eventIds_[page_] is >= EVENTTYPE_HAPPY and <= EVENTTYPE_RANKUP and var id)
            apdat_.PlayJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01 + id);
        GoOnWithMessage();
    }

    /// <summary>OK shows the next part of the message at once, and closes it when all of it is there.</summary>
    void GoOnWithMessage()
    {
        if (IsConfirmed())
        {
            // Find gives 0 when no time lies ahead, which means the message is complete. The times
            // have to rise, as the first later one is taken.
            var next = Array.Find(EVENTMSG_ANIME, time => time > frame_);
            if (next == 0)
                Pop();
            else
                frame_ = next;
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_eventMessage(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("イベント"), 0);
        apdat_.Draw_box(g, 21, 133, 219, 205, 0);
        Draw_type_eventMessage_anime(g, eventIds_[page_], frame_);
        g.ClipRect(0, 141, 240, GameUtil.RateConvert(frame_, EVENTMSG_ANIME[0], EVENTMSG_ANIME[1], 0, 54, true), true);
        TextLayout.Draw(g, eventTexts_[page_], 28, 142, 182, 52, AppData.COLOR_BLACK, 8,
            Graphics.ANCHOR_CENTER | (Jp() ? Graphics.ANCHOR_TOP : Graphics.ANCHOR_MIDDLE), false);
        g.PopClip();
        DrawNextCursor(g, 204, 192, EVENTMSG_ANIME[2]);
        GameView.AddTouch(GameView.ID_DLGCMD);
    }

    public void Draw_type_eventMessage_anime(Graphics g, int eventId, int updateCnt)
    {
        const int X = 30, Y = 48;
        var isHappy = eventId is EVENTTYPE_HAPPY or EVENTTYPE_RANKUP;
        var stage = apdat_.resEvent_.img[isHappy ? AppData.RESEVENT_IMG_EVENT_HAPPY : AppData.RESEVENT_IMG_EVENT_SAD];
        g.DrawImage(stage, X, Y);
        if (isHappy)
            Draw_confetti(g, X, Y, stage.width_, stage.height_, updateCnt, 0);
        else
            DrawSadPattern(g, X, Y, stage, updateCnt);

        g.ClipRect(0, Y, 240, 80, true);
        for (var i = 0; i < 3; i++)
        {
            var x = 65 + 55 * i;
            if (isHappy)
            {
                // Runs from -10 to 14 over 25 updates: below 0 the figure stands, then it is in
                // the air for 14. At updateCnt 17 hop is 7, the middle of the jump.
                var hop = updateCnt % EVENT_GLAD_ANIME[2] - EVENT_GLAD_ANIME[0];
                var height = hop < 0 ? 0 : (int)GameUtil.GetParabolaValue(EVENT_GLAD_H, EVENT_GLAD_ANIME[1] - EVENT_GLAD_ANIME[0], hop, true);
                apdat_.DrawSeb(g, x, 130 - height, apdat_.resEvent_, AppData.RESEVENT_SEB_EVENT_HAPPY_CHARA00 + i, hop < 0 ? 0 : 1);
            }
            else
            {
                // They sob one after the other.
                var beat = frame_ % 20 / 2;
                // A beat lasts two frames and runs from 0 to 9: the first figure sobs in frames 10
                // and 11 of 20, the second from 10 to 19, the third in 18 and 19.
                var isSobbing = i switch { 0 => beat == 5, 1 => beat > 4, _ => beat == 9 };
                apdat_.DrawSeb(g, x, 127, apdat_.resEvent_, AppData.RESEVENT_SEB_EVENT_SAD_CHARA00 + i, isSobbing ? 1 : 0);
            }
        }
        g.PopClip();
        if (isHappy)
            g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_HAPPY_FRONT], X, Y);
    }

    /// <summary>Two columns of a pattern that runs down like rain.</summary>
    static void DrawSadPattern(Graphics g, int x, int y, Image stage, int updateCnt)
    {
        var pattern = apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_SAD_PATTERN];
        // Two pattern heights pass in 40 updates and the remainder keeps the offset within one, so
        // the loop closes without a jump: at update 20 it is back at 0.
        var offset = GameUtil.RateConvert(updateCnt % 40, 0, 40, 0, 2 * pattern.height_, true) % pattern.height_;
        g.ClipRect(x + 1, y + 1, stage.width_ - 2, stage.height_ - 2, true);
        // Starts one pattern higher, or a gap of offset rows would open at the top.
        for (var top = y + offset - pattern.height_; top < y + stage.height_; top += pattern.height_)
        {
            g.DrawImage(pattern, x, top);
            g.DrawImage(pattern, x + pattern.width_, top);
        }
        g.PopClip();
    }
}
