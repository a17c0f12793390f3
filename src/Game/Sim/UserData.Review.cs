namespace game;

// A present for players who have written about the game. Both marks outlive games.
partial class UserData
{
    public const int REVIEW_PRESENT_MONEY = 50000;

    public bool Is_review() => apdat_.sysSave_.ints[AppData.SYSSAVEI_REVIEWED] == 1;
    public bool Is_review_getPrezent() => apdat_.sysSave_.ints[AppData.SYSSAVEI_REVIEWED_GET_PREZENT] == 1;
}
