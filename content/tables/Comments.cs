namespace Larkmoor.Tables;

/// <summary>Small talk by occasion. No screen asks for it; saves keep a place for each row.</summary>
static class Comments
{
    public static Table Build()
    {
        var table = new Table("guestCommentData.txt", 9);
        void Add(string name, int type, Text line) => table.Add(name, type, 0, 10, "", line, 0, 0);

        Add("chat", 0, ("ひばりが上手に鳴きますね", "The larks are in good voice."));
        Add("season", 1, ("この季節の風が好きです", "I like the wind this time of year."));
        Add("facility", 2, ("あのお店、また行きたいな", "I must go back to that shop."));
        Add("wish", 3, ("もう一軒あってもいいですね", "There's room for one more shop."));
        Add("victory", 4, ("優勝おめでとう！", "Congratulations on the cup!"));
        Add("question", 5, ("ひつじも会員ですか？", "Are the sheep members?"));
        return table;
    }
}
