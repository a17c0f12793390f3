/*
 * Runs two steps that share select_. Init_ownedItems fills ary1_, and ChooseItem, called once per
 * update, returns an item when the player confirms one. The caller must have set itemData_ before
 * Init_itemCount, which creates the work array that ChosenItems refers to. ChooseItemCount then
 * runs per update until it returns true. In the first step select_ is a row of the list, in the
 * second it is the count field or the button.
 */
namespace form;

// The player gives something that he owns: first he chooses an item, then how many. Tournaments take them as a prize, facilities to
// become better.
partial class SubForm
{
    /// <summary>
    /// Must stay 0 and 1, because ChooseItemCount switches between them with 1 - select_.
    /// </summary>
    const int ItemCountRow = 0, ItemButton = 1;

    ref int ChosenItems => ref workI_[0];

    /// <summary>Who owns nothing is told so instead.</summary>
    void Init_ownedItems()
    {
        ary1_ = new Vector();
        foreach (var item in apdat_.itemData_)
        {
            if (item.Get_haveNum() > 0)
                ary1_.Add(item);
        }
        if (!ary1_.IsEmpty())
            return;
        apdat_.ExecEvent(AppData.EVENT_ITEM_NONE, null, null);
        Pop();
    }

    /// <returns>The item that the player has decided on, or null.</returns>
    ItemData ChooseItem()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // The list is filled only at the start, so the count is checked again: confirming an item
        // that has run out gives null and the screen stays.
        if (IsConfirmed())
            return ary1_.Get(select_) is ItemData item && item.Get_haveNum() > 0 ? item : null;
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        return null;
    }

    static void DrawOwnedItem(Graphics g, ItemData item, int y, int size)
    {
        Draw_icon(g, 27, y, ICON_ITEM_AND_BACK, item.id_);
        DrawListText(g, item.Get_name(false), 47, y + 2, item.Get_haveNum() > 0 ? AppData.COLOR_BLACK : nameColor, size);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, item.Get_haveNum(), 202, y + 4, 0, Graphics.ANCHOR_RIGHT);
    }

    void Init_itemCount()
    {
        workI_ = [1];
        // With a single item there is no number to choose, so the button is chosen at once.
        select_ = itemData_.Get_haveNum() == 1 ? ItemButton : ItemCountRow;
    }

    /// <returns>The player has decided, and the items are taken from him.</returns>
    bool ChooseItemCount()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = 1 - select_;
        if (select_ == ItemCountRow && GetPageStep() is not 0 and var step)
        {
            // The inner Max keeps the upper limit at 1 or more, since Clamp throws when it lies
            // below the lower one. With 5 owned, a step up from 5 stays at 5.
            ChosenItems = Math.Clamp(ChosenItems + step, 1, Math.Max(itemData_.Get_haveNum(), 1));
            apdat_.PlaySe(AppData.RESSOUND_SND_06DECIDE);
        }
        if (!IsConfirmed())
        {
            if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
                Pop();
            return false;
        }
        // Confirming the number only moves on to the button; it takes a second confirmation there
        // to give the items away.
        if (select_ == ItemCountRow)
        {
            select_ = ItemButton;
            return false;
        }
        // SubItem runs once per chosen item. The screen is not closed here; that is left to the
        // caller.
        for (var i = 0; i < ChosenItems; i++)
            itemData_.SubItem();
        return true;
    }

    /// <summary>Below the picture that tells what the items are for.</summary>
    void DrawItemCount(Graphics g)
    {
        const int FieldX = 143, FieldW = 58;
        apdat_.Draw_box(g, 21, 148, 219, 172, 0);
        DrawString_colorAndFontSizeLimit(g, LT("使用する個数を選択してください"), 120, 133, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 190);
        Draw_icon(g, 29, 151, ICON_ITEM_AND_BACK, itemData_.id_);
        DrawString_colorAndFontSizeLimit(g, itemData_.Get_name(false), 49, 154, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 77);
        g.FillRect(FieldX, 152, FieldW, 16, chosenValueColor);
        apdat_.Draw_divValue_new(g, FieldX + FieldW / 2, 156, ChosenItems, itemData_.Get_haveNum(), AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.RESCOMNUMBER_SEB_NUMBER03,
            0, Graphics.ANCHOR_CENTER, AppData.NUMF_DIV);
        if (select_ == ItemCountRow)
        {
            DrawMovingFinger(g, 19, 160);
            DrawValueArrows(g, FieldX - 13, FieldX + FieldW + 2, 154);
        }
        else
            GameView.AddTouch(g, GameView.ID_SLIST, 21, 148, 198, 24, GameView.VALUE_SELECT + ItemCountRow);
        Draw_systemButton1_select(g, 118, 177, LT("決定"), 82, ItemButton, select_ == ItemButton);
    }
}
