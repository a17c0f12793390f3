namespace main;

partial class AppData
{
    // Kinds of income and expense in the player's books.
    public const int RECORD_ID_ELSE = 4;

    public long Add_money(long add, int recordId)
    {
        var money = save_.lngs[SAVEL_MONEY] += add;
        udat_.RecordAddMoney(recordId, add);
        if (save_.ints[SAVEI_ENDING] == 0 && money > GetMoneyHighScore())
        {
            SetMoneyHighScore(money);
            sysSave_.strs[SYSSAVES_MONEY_HIGHSCORE_NAME] = save_.strs[SAVES_NAME];
        }
        return money;
    }

    /// <summary>The money may fall below zero: callers ask <see cref="ChPayMoney"/> first.</summary>
    public long Sub_money(int sub, int recordId)
    {
        var money = save_.lngs[SAVEL_MONEY] -= sub;
        udat_.RecordSubMoney(recordId, sub);
        return money;
    }

    public bool ChPayMoney(int cost) => save_.lngs[SAVEL_MONEY] >= cost;
}
