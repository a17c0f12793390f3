namespace game;

// For developers: whether somebody gets lost when parties merge and part.
partial class Group
{
    static string Describe(params (string Name, Group Party)[] parties) =>
        string.Concat(parties.Select(p => udat_.LogOut_test_groupAndMember(p.Party, p.Name) + "\n"));

    /// <param name="slot">Text of the player's state that holds all checks of this kind.</param>
    /// <param name="before">The parties as they were.</param>
    /// <param name="count">Members that there must be.</param>
    static void LogCheck(int slot, string before, int count, params (string Name, Group Party)[] parties) =>
        udat_.paramS_[slot] += $"■check---------------\n{before}{Describe(parties)}結果={(parties.Sum(p => p.Party.Get_memberNum()) == count ? "○" : "×")}\n\n";
}
