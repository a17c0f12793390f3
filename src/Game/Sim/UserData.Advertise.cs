namespace game;

// Where campaigns can start.
partial class UserData
{
    /// <summary>The club house and every hole can be advertised.</summary>
    public void Init_advertiseOk() { }

    /// <summary>Places where a campaign can start now.</summary>
    public int Get_advertiseOkNum() => 0;
    public void Remove_notUseAdvertise() { }
}
