/*
 * Plays the scene in which a new guest walks in, and makes him a visitor when the player confirms
 * it. Init keeps the guest in ary1_ and prepares the two lines of text, Draw moves him by frame_,
 * and Update waits for the press, calls Welcome and pops the form.
 */
namespace form;

// A new guest walks in and greets. From now on he visits the resort.
partial class SubForm
{
    public const int TYPE_APPEAR_NEWCHARA = 25;

    /// <summary>
    /// Frames at which he has arrived and greets, and from which a press is accepted.
    /// </summary>
    static readonly int[] MANYHUMAN_ANIME = [60, 70];

    const int PopupOfNewGuest = 4;

    static int greetingStarts => MANYHUMAN_ANIME[0];
    static int greetingEnds => MANYHUMAN_ANIME[1];

    void Init_type_appearNewChara()
    {
        ary1_ = new Vector();
        // Without a guest ary1_ stays empty and no text is made, so Update skips Welcome and Draw
        // leaves before it reaches the text.
        if (charaData_ == null)
            return;
        ary1_.Add(charaData_);
        var args = $"{AppData.COLOR_TAG_BLUE}\t{charaData_.xls_name_}";
        textAry_ = [LT("<0><1></co>さんが", args), LT("訪れるようになりました!", args)];
    }

    void Update_type_appearNewChara()
    {
        if (frame_ == 1)
            apdat_.PlayJingle(AppData.RESSOUND_SND_SE01_HAPPY_SHORT);
        if (!IsConfirmed() || frame_ < greetingEnds)
            return;
        if (ary1_.FirstElement() is CharacterData guest)
            Welcome(guest);
        Pop();
    }

    static void Welcome(CharacterData guest)
    {
        udat_.Cal_townAttributeAll();
        guest.ChangeState(CharacterData.STATE_FINDED);
        apdat_.AddPopuupMessageLvUp(PopupOfNewGuest, guest.Get_name(), null, guest.id_, 0);
        GroupData.Proc_createGroupAll();
        GroupData.Check_allMemberBonus();
    }

    void Draw_type_appearNewChara(Graphics g)
    {
        apdat_.Draw_window(g, 222, 175, 0, LT("新しいお客さん"), 0);
        apdat_.Draw_box(g, 14, 137, 226, 202, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_ENTRANCE], 30, 53);
        AddConfirmTouch();
        if (ary1_.FirstElement() is not CharacterData guest)
            return;
        g.ClipRect(30, 53, 180, 80, true);
        // He walks from 220 to 120 in 60 frames and is at 170 in frame 30. The picture ends at
        // 210, so the clip lets him enter from behind its edge.
        DrawGuestFigure(g, GameUtil.RateConvert(frame_, 0, greetingStarts, 220, 120, true), 124, guest, Character2.SEB_H_WALK, frame_ % 16 / 4, 2);
        g.PopClip();
        if (frame_ >= greetingStarts)
        {
            apdat_.Draw_fukidashi(g, LT("よろしく"), 120, 75);
            // Beside him: over his head it would hide the sign of the resort.
            Draw_newMark_big(g, 136, 106, frame_);
        }
        BeginReveal(g, 146, 48);
        DrawEventLine(g, textAry_[0], 152);
        DrawEventLine(g, textAry_[1], 172);
        EndReveal(g);
        DrawNextCursor(g, 210, 188, greetingEnds);
    }
}
