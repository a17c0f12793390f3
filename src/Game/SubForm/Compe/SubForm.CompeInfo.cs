/*
 * Pages through the competitions that the player can turn to, and shows host, main target and
 * hints for each. Init puts them in ary1_ and page_ is the index of the one shown, while
 * compeData_ stays the one the form was opened with. Update refreshes the host's words when the
 * page changes, and a confirmation passes the competition shown to the choice of holes.
 */
namespace form;

// What a host wishes for. The choice of holes follows. The game goes from the list to the overview instead.
partial class SubForm
{
    public const int TYPE_COMPE_INFO = 80;

    void Init_type_compe_info()
    {
        // The list has to exist first, because the comment is read through ShownCompetition.
        FindCompetitions();
        Proc_updateCompeComment();
    }

    /// <summary>All that the player can turn to, and the given one among them.</summary>
    void FindCompetitions()
    {
        ary1_ = new Vector();
        AddKnownCompetitions(_ => true);
        // The host may be unknown to the player.
        if (ary1_.IndexOf(compeData_) == -1)
            ary1_.Add(compeData_);
        // The index is valid, since a missing competition was added just before. workI_[0]
        // remembers the page whose comment is loaded.
        page_ = ary1_.IndexOf(compeData_);
        workI_ = [page_];
    }

    CompeData ShownCompetition => (CompeData)ary1_.Get(page_);

    void Proc_updateCompeComment() => str_ = ShownCompetition.requestMsg_;

    /// <summary>Left and right, and the arrows in the title.</summary>
    /// <returns>Another competition shows.</returns>
    bool TurnToCompetition()
    {
        // The size is added so that a step back from the first page does not go negative: with
        // three competitions, (0 + 3 - 1) % 3 = 2. A single one stays on page 0.
        page_ = (page_ + ary1_.Size() + GetPageStep()) % ary1_.Size();
        var isOther = page_ != workI_[0];
        workI_[0] = page_;
        return isOther;
    }

    void Update_type_compe_info()
    {
        if (TurnToCompetition())
            Proc_updateCompeComment();
        if (IsConfirmed())
        {
            apdat_.ExecEvent(AppData.EVENT_DECIDE_COMPECOURSE, null, null);
            Push(new SubForm(TYPE_COMPE_COURSE_TOP) { compeData_ = ShownCompetition });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_compe_info(Graphics g)
    {
        const int Experience = 39;
        var competition = ShownCompetition;
        DrawPagedWindow(g, 222, 210, "コンペ情報<0>", ary1_.Size());
        DrawCompetitionName(g, competition, 18, 33, AppData.COLOR_BLACK, 12, 85);
        DrawHost(g, 42, 82, competition);
        DrawSpeechPanel(g, 84, 48);

        DrawStrip(g, 14, 96, 212, LT("メインターゲット"));
        apdat_.Draw_box(g, 14, 111, 226, 131, 0);
        // Without a main target the box stays empty.
        if (competition.Get_charaData() is { } target)
        {
            DrawListFace(g, 18, 113, target, false);
            DrawString_colorAndFontSizeLimit(g, target.Get_name(), 38, 115, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 90);
            Draw_strLv(g, 132, 117, false);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, target.Get_lv(), 150, 117);
            DrawGauge(g, 172, 118, UserData.METERID_GOLF_EXP, Experience);
        }

        DrawStrip(g, 14, 134, 212, LT(CompeData.COMPE_STR_HIGHSCORETERM));
        apdat_.Draw_box(g, 14, 149, 226, 187, 0);
        var terms = competition.Get_termScripts().Length;
        // One hint stands at 40, 158, midway between the lines. Two stand at 40, 150 and 40, 167.
        // Three stand at 20, 150, then 20, 167 and 124, 167.
        for (var i = 0; i < terms; i++)
        {
            // Two lines: a third hint stands beside the second one.
            var (x, y) = (terms < 3 ? 40 : i < 2 ? 20 : 124, 150 + 17 * Math.Min(i, 1) + (terms == 1 ? 8 : 0));
            competition.Draw_termScriptIcon(g, x, y, i);
            // Hints that share the second line get 83 pixels: the left one starts at 40 and ends
            // by 123, before the next icon at 124.
            DrawString_colorAndFontSizeLimit(g, GetHints(competition)[i], x + 20, y + 2, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT, terms == 3 && i > 0 ? 83 : 138);
        }
        Draw_systemButton1_select(g, 120, 190, LT("コースを設定する"), 110, 0, true);
    }

    /// <summary>Who asks for the competition, with the name below.</summary>
    static void DrawHost(Graphics g, int x, int y, CompeData competition)
    {
        // A competition without a guest who asks for it shows the figure of the association, with
        // no name below.
        if (competition.Get_requestCharaData() is { } guest)
        {
            DrawGuestFigure(g, x, y, guest, Character2.SEB_H_WALK, 0, 1);
            DrawString_colorAndFontSizeLimit(g, guest.xls_name_, x, y + 3, nameColor, 10, Graphics.ANCHOR_CENTER, 60);
        }
        else
            Draw_windowCharaFrame(g, WINDOWCHARAID_ASSOCIATION, WINDOWCHARA_SEB_TATI, 1, 0, x, y, 0);
    }

    void DrawSpeechPanel(Graphics g, int x, int y)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_SPEECH_PANEL], x, y);
        DrawPhrases(g, str_, x + 12, y + 4, 125, 29, 10, 4, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE);
    }

    /// <summary>
    /// The hints of the competition drawn last. GetHints is called for every hint at every drawing,
    /// and builds the texts anew when it is given another competition; a change within the same one
    /// is not noticed.
    /// </summary>
    CompeData hintedCompetition_;
    string[] hints_;

    /// <summary>What makes a hole good for a competition.</summary>
    string[] GetHints(CompeData competition)
    {
        if (hintedCompetition_ != competition)
        {
            hints_ = new string[competition.Get_termScripts().Length];
            for (var i = 0; i < hints_.Length; i++)
                hints_[i] = competition.Get_termScriptStr(i, CompeData.DRAW_TERMSTR_TYPE_EXPLAIN);
            hintedCompetition_ = competition;
        }
        return hints_;
    }
}
