namespace game;

// What the shop of the service sells: its records live with the player's state.
partial class UserData
{
    public Vector<int[]> userStoreSaleInfoList_ = new();

    /// <summary>The shop is about to open.</summary>
    public void Stock_shopItem() { }
}
