/*
 * Fills the table of advertising campaigns, from flyers to sky writing. Build passes each campaign
 * through a local Add, which asks Bonus for an array with one number per age group and marks the
 * row as known. Target and rank therefore count twice: they are stored as they are, and they
 * decide the bonus.
 */
namespace Larkmoor.Tables;

/// <summary>Exactly eight: the menu shows them in a grid that cannot scroll. The row is also the picture of the poster.</summary>
static class Campaigns
{
    /// <summary>
    /// Bonus compares these as whole values, so a row takes exactly one. Men | Women would be 6,
    /// match no case and land with the seniors.
    /// </summary>
    const int Kids = 1, Men = 2, Women = 4, Seniors = 8;
    const int KnownFromStart = 1;

    public static Table Build()
    {
        var table = new Table("advertiseData.txt", 11);
        // The known flag is the same in each row; the town rank is stored beside it and does not
        // change it.
        void Add(Text name, int target, int fromTownRank, int hearts, int guests, int rank, Text explain) =>
            table.Add("", name, target, fromTownRank, hearts, guests, rank, Bonus(target, rank), explain, KnownFromStart);

        Add(("チラシ", "Flyers"), Men, 0, 8, 30, 1, ("ジャックが配ってくれます", "Jack delivers them with the post."));
        Add(("ポスター", "Posters"), Women, 0, 14, 45, 1, ("港の花屋さんの窓にはります", "In the harbour florist's window."));
        Add(("学校だより", "School Letter"), Kids, 1, 20, 55, 2, ("宿題のうらに印刷します", "Printed on the back of the homework."));
        Add(("ラジオ", "Radio Hour"), Seniors, 1, 30, 70, 3, ("ひばりの歌のあとに流れます", "Right after the lark."));
        Add(("雑誌", "Magazine"), Women, 2, 42, 85, 3, ("真ん中の、開きやすいページ", "The middle page, where it falls open."));
        Add(("新聞", "Newspaper"), Seniors, 3, 60, 105, 4, ("クロスワードのとなりです", "Next to the crossword."));
        Add(("テレビ中継", "Television"), Men, 3, 85, 130, 5, ("ひつじが前を横切ります", "A sheep walks through the picture."));
        Add(("飛行機雲", "Sky Writing"), Kids, 5, 120, 160, 6, ("空いっぱいの字。晴れの日だけ", "Very large letters. Fine days only."));
        return table;
    }

    /// <summary>
    /// One entry for each value of Age, in the order of the enum's numbers, with 0 outside the
    /// target group. The division drops the remainder: ranks 1 to 6 give 1, 2, 2, 3, 3 and 4.
    /// Flyers, with rank 1 for men, bring 1 to Men and 0 to the rest. Seniors have no case of their
    /// own and are caught by the last one.
    /// </summary>
    static int[] Bonus(int target, int rank) =>
        [.. Enum.GetValues<Age>().Select(age => target switch
        {
            Kids => age is Age.Boys or Age.Girls,
            Men => age is Age.Men,
            Women => age is Age.Women,
            _ => age is Age.Gents or Age.Ladies,
        } ? 1 + rank / 2 : 0)];
}
