/*
 * Lets the player choose an owned item as the prize of a tournament, and then how many of it. The
 * first form pushes the second with the item in itemData_, and the second stores id and number in
 * the user data, where the tournament menu checks and draws them.
 */
namespace form;

// The prize of a tournament: something that the player owns, and how many of it.
partial class SubForm
{
    public const int TYPE_TOURNAMENT_PRIZESELECT = 66;
    public const int TYPE_TOURNAMENT_PRIZESELECT2 = 67;

    void Update_tournament_prizeSelect()
    {
        // IsDoneBelow is asked first, so no item is chosen in an update where it returns true.
        // itemData_ must be set, as the second form reads its id without a test.
        if (!IsDoneBelow() && ChooseItem() is { } item)
            Push(subForm_ = new SubForm(TYPE_TOURNAMENT_PRIZESELECT2) { itemData_ = item });
    }

    void Draw_tournament_prizeSelect(Graphics g)
    {
        const int RowHeight = 25;
        apdat_.Draw_window(g, 208, 198, 0, LT("大会賞品"), 0);
        apdat_.Draw_box(g, 21, 55, 219, 213, 0);
        DrawString_colorAndFontSizeLimit(g, LT("所持数"), 188, 40, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 56);
        var size = GetListFontSize<ItemData>(g, ary1_, static item => (item.Get_name(false), 120));
        foreach (var (i, item, y) in Rows<ItemData>(59, RowHeight))
        {
            DrawListRow(g, i, 23, y, 183, RowHeight - 1, 19);
            g.FillRect(23, y + RowHeight - 1, 183, 1, chosenValueColor);
            DrawOwnedItem(g, item, y + 4, size);
        }
        Draw_scrollBar(g, 208, 57, 154, ary1_.Size() - 1, BASE_LISTNUM);
    }

    void Update_tournament_prizeSelect2()
    {
        // Until a number is settled, the prize stored earlier stays in place. Id and number are
        // then written together, since the menu shows them side by side.
        if (!ChooseItemCount())
            return;
        (TournamentPrize, TournamentPrizeCount) = (itemData_.id_, ChosenItems);
        Pop(0);
    }

    void Draw_tournament_prizeSelect2(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("アイテムを使う"), 0);
        DrawPrizeOnPodium(g);
        DrawItemCount(g);
    }

    /// <summary>Where the winner will get it.</summary>
    void DrawPrizeOnPodium(Graphics g)
    {
        // Drawn from back to front: stage, podium, item. The podium is centred on x 120 by its own
        // width, so another image size needs no change here.
        const int PodiumY = 101;
        var podium = apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_PODIUM];
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_STAGE], 30, 47);
        g.DrawImage(podium, 120 - podium.width_ / 2, PodiumY);
        Draw_icon(g, 112, PodiumY - 14, ICON_ITEM_AND_BACK, itemData_.id_);
    }
}
