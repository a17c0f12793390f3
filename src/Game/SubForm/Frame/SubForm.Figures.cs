namespace form;

// Guests, circles and hosts as screens show them: standing on their shadow, or as a face in a list.
partial class SubForm
{
    /// <summary>A guest with his shadow.</summary>
    static void DrawGuestFigure(Graphics g, int x, int y, CharacterData guest, int pose, int step, int direct)
    {
        Character2.Draw_charaShadow_insert(g, x, y, false, 0);
        DrawGuestPose(g, x, y, guest, pose, step, direct);
    }

    static void DrawGuestPose(Graphics g, int x, int y, CharacterData guest, int pose, int step, int direct)
    {
        udat_.Push_dispHuman_charaDataId(guest.id_);
        UserData.Set_drawParam_subFormFrame(pose, guest.Get_imgInfo(), step, direct, 0, 0);
        UserData.Draw_player_subForm(g, x, y);
    }

    static void DrawHostFigure(Graphics g, int x, int y, int host, int pose, int direct, int step)
    {
        Character2.Draw_charaShadow_insert(g, x, y, false, 0);
        Draw_windowCharaFrame(g, host, pose, direct, step, x, y, 0);
    }

    /// <summary>The head of a guest on a plate.</summary>
    void DrawListFace(Graphics g, int x, int y, CharacterData guest, bool isNew)
    {
        Draw_charaBackRect(g, x, y, 16, 16);
        Draw_charaIcon2(g, x + 1, y + 1, guest, 1, 14, 14);
        if (isNew)
            Draw_newMark(g, x - 4, y - 2, frame_);
    }

    /// <summary>Who stands for a circle.</summary>
    internal static void DrawCircleFace(Graphics g, int x, int y, GroupData circle, bool isKnown)
    {
        Draw_charaBackRect(g, x, y, 16, 16);
        if (isKnown && !circle.Is_associationData())
        {
            Draw_charaIcon2(g, x + 1, y + 1, circle.Get_drawIconChara(), 1, 14, 14);
            return;
        }
        var feet = y + 1 + GetHeadDepth(false);
        g.ClipRect(x + 1, y + 1, 14, 14, true);
        if (isKnown)
            Draw_windowCharaFrame(g, WINDOWCHARAID_ASSOCIATION, WINDOWCHARA_SEB_TATI, 1, 0, x + 8, feet, 0);
        else
            Draw_unknownChara(g, x + 8, feet, 1, false);
        g.PopClip();
    }

    /// <summary>A guest's card with its happiness, without the word for it. The display leaves room for that all the same, more or less by language.</summary>
    static void DrawMood(Graphics g, int x, int y, CharacterData guest)
    {
        var word = LT("満足");
        var room = Get_strLen(g, word, Math.Max(Get_strFitLen_fontSize(g, word, 12, 50, 7), 7)) + 1;
        Character2.Draw_mentalIconValue(g, x - room, y + 3, guest.Get_satisfy(), guest.Get_memberCardId(), false, 0, Graphics.ANCHOR_LEFT,
            Character2.MENTALICON_DRAWTYPE_ONLYICON);
    }
}
