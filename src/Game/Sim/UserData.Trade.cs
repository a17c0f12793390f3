namespace game;

// Buying, selling and giving away items. The lists are what the player sees: sold out items leave them. No screen trades in
// items yet: what Marrow sells is bought in SubForm.Shop.cs, by BuyGoods.
partial class UserData
{
    /// <summary>Stops at the first one that the player can't pay.</summary>
    public void Buy_item(ItemData buyItemData, ref Vector<ItemData> buyList, int num)
    {
        var costType = buyItemData.Get_buyCostType();
        for (; num > 0 && buyItemData.Get_restNum() > 0; num--)
        {
            if (CheckPay_costType_value(costType, buyItemData.Get_price(true, costType), false, true, RECORD_ID_SHOP) == 0)
                return;
            buyItemData.Add_restNum(-1);
            if (buyItemData.Get_restNum() == 0)
                buyList.RemoveElement(buyItemData);
            if (buyItemData.IsSpProc(ItemData.SPPROCTYPE_EXCHANGE_MONEY))
                apdat_.Add_money(buyItemData.price_, RECORD_ID_SHOP);
            else
                buyItemData.AddItem();
        }
    }

    public void Sell_item(ItemData sellItem, ref Vector<ItemData> sellList, int num)
    {
        for (; num > 0 && TakeItem(sellItem, sellList); num--)
            apdat_.Add_money(sellItem.Get_price(false, COSTTYPE_MONEY), RECORD_ID_SHOP);
    }

    public void Present_item(ItemData presentItem, int itemNum, ref Vector<ItemData> presentList)
    {
        while (itemNum-- > 0 && TakeItem(presentItem, presentList)) { }
    }

    static bool TakeItem(ItemData item, Vector<ItemData> list)
    {
        if (item.Get_haveNum() <= 0)
            return false;
        item.SubItem();
        if (item.Get_haveNum() == 0)
            list.RemoveElement(item);
        return true;
    }
}
