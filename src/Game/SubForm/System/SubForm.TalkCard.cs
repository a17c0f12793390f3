namespace form;

// A talk: a postcard at the foot of the view with the speaker in a frame like a stamp, his name, and one page of what he says.
partial class SubForm
{
    // Kinds of speakers in talk records.
    const int SpeakerStaff = 0, SpeakerGuest = 1;

    const int CardTop = 138, CardHeight = 78, StampSize = 58;

    /// <summary>Window character of each member of the staff, as talk records count them from -1.</summary>
    static readonly int[] staffFigures =
    [
        WINDOWCHARAID_SECRETARY, WINDOWCHARAID_SECRETARY, WINDOWCHARAID_PRESIDENT, WINDOWCHARAID_MARROW,
        WINDOWCHARAID_ASSOCIATION, WINDOWCHARAID_ADVERTISER, WINDOWCHARAID_ASSOCIATION2,
    ];
    static readonly string[] staffNames = ["レン", "レン", "あなた", "マロウ", "ブライア", "ジェイ", "スレート"];

    /// <summary>Bits of a talk record and the pose that each stands for.</summary>
    static readonly (int Bit, int Pose)[] talkPoses =
    [
        (1, WINDOWCHARA_SEB_WALK), (2, WINDOWCHARA_SEB_APPLAUSE), (4, WINDOWCHARA_SEB_CHEER), (8, WINDOWCHARA_SEB_CRY), (16, WINDOWCHARA_SEB_THINK),
        (32, WINDOWCHARA_SEB_GOOD), (64, WINDOWCHARA_SEB_SPECIAL), (128, WINDOWCHARA_SEB_CHEER2), (512, WINDOWCHARA_SEB_SMILE),
    ];

    int TalkPose()
    {
        foreach (var (bit, pose) in talkPoses)
        {
            if (BitUtil.Check(spProcType_, bit))
                return pose;
        }
        return WINDOWCHARA_SEB_TATI;
    }

    int SpeakerIndex => humanCharaIndex_ is [var first, ..] ? first : -1;

    /// <summary>Null: a crowd, or somebody whom the talk does not name.</summary>
    CharacterData SpeakingGuest =>
        humanCharaType_ == SpeakerGuest && SpeakerIndex >= 0 && SpeakerIndex < apdat_.characterData_.Length ? apdat_.characterData_[SpeakerIndex] : null;

    void Update_type_talk()
    {
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return;
        if (++textIdx_ < (textAry_?.Length ?? 0))
            return;
        Pop(0);
        if (nextIndex_ >= 0)
            formMan_.Push(MakeTalkForm(nextIndex_, talkArg_));
    }

    void Draw_type_talk(Graphics g)
    {
        var (x, w) = (PageLeft, PageWidth);
        g.FillRect(x, CardTop, w, CardHeight, clothLineColor);
        g.FillRect(x + 1, CardTop + 1, w - 2, CardHeight - 2, paperShadeColor);
        g.FillRect(x + 3, CardTop + 3, w - 6, CardHeight - 6, paperColor);
        var name = DrawSpeaker(g, x + 9, CardTop + 10);
        var textLeft = x + StampSize + 20;
        if (name != null)
        {
            var length = Get_strLen(g, name, 12) + 16;
            g.FillRect(textLeft - 4, CardTop - 9, length, 18, heatherDarkColor);
            g.FillRect(textLeft - 3, CardTop - 8, length - 2, 16, heatherColor);
            DrawString_colorAndFontSize(g, name, textLeft + 4, CardTop - 6, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_LEFT);
        }
        if (textAry_ != null && textIdx_ < textAry_.Length)
        {
            PushFontSize(g, 12);
            TextLayout.Draw(g, textAry_[textIdx_], textLeft, CardTop + 14, w - StampSize - 40, CardHeight - 20, inkColor, 5,
                Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
            BackFontSize(g);
        }
        // A ball that hops asks for the next page.
        var hop = frame_ % 16 < 8 ? 0 : 2;
        g.FillRect(x + w - 17, CardTop + CardHeight - 14 - hop, 6, 8, inkColor);
        g.FillRect(x + w - 18, CardTop + CardHeight - 13 - hop, 8, 6, inkColor);
        g.FillRect(x + w - 17, CardTop + CardHeight - 13 - hop, 6, 6, AppData.COLOR_WHITE);
        AddConfirmTouch();
    }

    /// <summary>The speaker at twice his size on the map, cut off by the frame.</summary>
    /// <returns>The name that the card shows, or null.</returns>
    string DrawSpeaker(Graphics g, int x, int y)
    {
        g.FillRect(x, y, StampSize, StampSize, clothColor);
        g.FillRect(x + 3, y + 3, StampSize - 6, StampSize - 6, stitchColor);
        g.FillRect(x + 3, y + StampSize - 15, StampSize - 6, 12, clothColor);
        var (middle, feet) = (x + StampSize / 2, y + StampSize - 8);
        g.ClipRect(x + 3, y + 3, StampSize - 6, StampSize - 6, true);
        g.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
        try
        {
            return DrawFigure(g, middle, feet);
        }
        finally
        {
            g.PopMatrix();
            g.PopClip();
        }
    }

    string DrawFigure(Graphics g, int middle, int feet)
    {
        if (humanCharaType_ == SpeakerStaff && SpeakerIndex + 1 is var staff && staff >= 0 && staff < staffFigures.Length)
        {
            // Enlarged pictures grow to the right and down from their corner.
            Draw_windowChara(g, staffFigures[staff], TalkPose(), 1, frame_, middle - 14, feet - 22);
            return LT(staffNames[staff]);
        }
        if (SpeakingGuest is not { } guest)
        {
            Draw_unknownChara(g, middle, feet, 1, false);
            return null;
        }
        DrawGuest(g, middle, feet, guest, 1, frame_, 0);
        return guest.Get_name();
    }
}
