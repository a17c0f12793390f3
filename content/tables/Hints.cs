namespace Larkmoor.Tables;

/// <summary>
/// One line at a time above the bottom bar. A hint blocks all later ones until it is done, so each asks for something
/// that a player wants to do anyway. Short, so that it fits into a square window.
/// </summary>
static class Hints
{
    static string Happened(int @event) => $"0,13,{@event}";
    static string Stands(Place place) => $"0,12,{(int)place}";
    static string Built(int things) => $"0,15,{things}";

    public static Table Build()
    {
        var table = new Table("tutorialData.txt", 7);
        void Add(Text text, string when, string done, int delay = 40) => table.Add(text, when, done, delay, 0, 0);

        Add(("メニューの建設で、ドリンク台を建てよう", "Build a drink stand from the menu."), Happened(7), Stands(Place.DrinkStand));
        Add(("お店のそばに二人席を置こう", "Put a table for two near the stand."), Stands(Place.DrinkStand), Stands(Place.TableForTwo), 200);
        Add(("花だんやオークで、コースの景観が上がるよ", "Flower beds and oaks make a hole prettier."), Stands(Place.TableForTwo), Built(4), 600);
        Add(("メニューのコース作成で、二番をつくろう", "Choose Create Hole in the menu."), Happened(335), Happened(304), 100);
        Add(("宣伝をすると、新しいお客さまに会えるよ", "Advertise, and new guests will find us."), Happened(355), Happened(365), 200);
        Add(("お客さまの要望をかなえよう", "Make a guest's request come true."), Happened(436), Happened(438), 200);
        Add(("ゴルフコンペを開いてみよう", "Hold a competition from the menu."), Happened(377), Happened(316), 200);
        Add(("敷地拡張で、柵を外へ動かそう", "Buy land and let the fence move."), Happened(389), "0,20,0", 200);
        return table;
    }
}
