namespace Larkmoor.Tables;

/// <summary>Adjectives that holes and club house are named with, weakest first, and what a pupil says after a lesson.</summary>
static class CourseNames
{
    static readonly Text[] price = [("ささやかな", "Humble"), ("手ごろな", "Handy"), ("人気の", "Popular"), ("上等な", "Fine"), ("豪華な", "Lavish"), ("夢の", "Dreamy")];

    public static Table Build()
    {
        var table = new Table("courseNameData.txt", 6);
        int role = 1;
        void Add(params Text[] texts)
        {
            table.Add("", "", role, texts, 0);
            role *= 2;
        }

        Add(price);
        Add(("のどかな", "Mild"), ("すてきな", "Pretty"), ("きらめく", "Shining"), ("見とれる", "Gorgeous"), ("息をのむ", "Breathtaking"), ("天国の", "Heavenly"));
        Add(("やさしい", "Gentle"), ("いたずらな", "Cheeky"), ("手ごわい", "Tough"), ("泣ける", "Tearful"), ("鬼の", "Beastly"), ("神わざの", "Impossible"));
        Add(("素直な", "Plain"), ("ほどよい", "Tidy"), ("なごやかな", "Friendly"), ("立派な", "Noble"), ("見事な", "Splendid"), ("満点の", "Perfect"));
        // For the club house. English calls it something else than a hole, so that other languages can inflect it.
        Add([.. price[..2], ("人気の", "Busy"), .. price[3..]]);
        Add(("素朴な", "Homely"), ("きれいな", "Neat"), ("心地よい", "Cosy"), ("自慢の", "Proud"), ("一流の", "Grand"), ("極上の", "Sublime"));
        Add(("<0>がいいね！", "I love the <0>!"));
        Add(("景色が最高！", "What a view!"));
        Add(("腕が鳴る！", "My kind of hole!"));
        Add(("ちょっと殺風景", "A bit bare"));
        Add(("眠くなった", "Almost dozed off"));
        Add(("歯が立たない", "Too hard for me"));
        Add(("まだ知らない", "Never played it"));
        return table;
    }
}
