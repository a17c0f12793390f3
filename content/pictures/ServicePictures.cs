/*
 * Registers the pictures of the friend and billing packs, the spinner, one background and the
 * banners, each as a function that draws on demand. Animations are strips of frames that Brush.Row
 * lays side by side. Person sets one figure into a cell; Talk, Steps and Stand build on it and
 * differ in how pose, face and height change. Banner paints a whole scene with the Scenery
 * methods, from the sky forwards.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Screens round the game: friends, shop, recommendations, and the banner strip.</summary>
public sealed class ServicePictures : IDrawings
{
    static readonly Look first = WindowCharacters.HeadCaddie, second = WindowCharacters.Advertiser;

    public void Register(Catalog catalog)
    {
        void Friend(string name, Func<Pixmap> draw) => catalog.Picture($"RESFRIEND_IMG_{name}", draw);
        void Billing(string name, Func<Pixmap> draw) => catalog.Picture($"RESBILLING_IMG_{name}", draw);

        Friend("TRIAL", () => EventPictures.Ribbon(66, 14, Orange));
        Friend("STUDENT", () => Brush.Row(Stand(17, 40, 1), Stand(17, 40, 2), Stand(17, 40, 1)));
        Friend("OBJ01", () => new Layer(24, 24).Add(Orange, Poly(6, 14, 18, 14, 16, 23, 8, 23)).Add(Leaf, Disc(12, 8, 5, 6.6).Or(Disc(6.6, 10, 4, 3)).Or(Disc(17.4, 10, 4, 3)), 4).Done());
        Friend("EXCLAMATION_MARK00", () => Brush.Row(Exclamation(0), Exclamation(1)));
        Friend("NUM_TICKET", Digits);
        Friend("TICKET", () => Ticket(20, 30));
        // Both packs get these pictures under the same names behind their own prefix. Only the
        // jumping figures use w and h. The loop variables are new in each round, so the delayed
        // drawing functions keep their own values.
        foreach (var (pack, w, h) in new (Action<string, Func<Pixmap>>, int, int)[] { (Friend, 28, 48), (Billing, 24, 40) })
        {
            pack("FOUNDATION", Pedestal);
            pack("EFFECT00", () => Brush.Row([.. new[] { 2, 6, 9, 4 }.Select(arm => SharedMapPictures.Glint(24, arm))]));
            pack("GET", () => Signs.Blinking(34, 14, "GET!", Lettering.Bold));
            // The four frames stand 0, 6, 6 and 0 pixels up. The second assistant has 0, 0, 6 and
            // 6, one frame later, so the two hop in turn.
            pack("JUMP_ASSIST00", () => Steps(first, 2, w, h, Face.Smiling, step => step is 1 or 2 ? 6 : 0));
            pack("JUMP_ASSIST01", () => Steps(second, 2, w, h, Face.Smiling, step => step is 2 or 3 ? 6 : 0));
        }
        // Both views get the same drawings; only the name differs.
        foreach (string view in new[] { "D", "R" })
        {
            Friend($"TALK_ASSIST00{view}", () => Talk(first, 28, 48));
            Friend($"TALK_ASSIST01{view}", () => Talk(second, 28, 48));
            Friend($"CLAP_ASSIST00{view}", () => Steps(first, 9, 28, 48, Face.Smiling));
            Friend($"CLAP_ASSIST01{view}", () => Steps(second, 9, 28, 48, Face.Smiling));
        }

        Billing("OWNER_L", () => Brush.Row(Person(second, 24, 32, 1, 2, 0, Face.Normal), Person(second, 24, 32, 1, 2, 1, Face.Talking)));
        Billing("OWNER_R", () => Brush.Row(Person(second, 24, 32, 1, 1, 0, Face.Normal), Person(second, 24, 32, 1, 1, 1, Face.Talking)));
        Billing("TICKET", () => Ticket(20, 14));
        Billing("TALK_ASSIST00R", () => Talk(first, 24, 32));
        Billing("TALK_ASSIST01R", () => Talk(second, 24, 32));
        Billing("AD_OFF", () => Brush.Row(AdOff(false), AdOff(true)));
        Billing("NO_ADS", NoAds);

        // The same pictures as the framework's spinner, for screens that load them from their own pack
        catalog.Picture("RESCONNECT_IMG_CONNECTING_BG", FrameworkPictures.ConnectingPlate);
        catalog.Picture("RESCONNECT_IMG_CONNECTING_ANIM", FrameworkPictures.Wheel);
        // The wooden edge is three rows, mirrored at the top and bottom. Between them the teal is
        // lighter in rows 3 to 5 and darker in rows 70 to 73.
        catalog.Picture("RESLINEUPLAY_IMG_BG", () => Brush.Paint(240, 77, (_, y) => y is 0 or 76 ? Wood[0] : y is 1 or 75 ? Wood[4] : y is 2 or 74 ? Wood[2] : Teal[y < 6 ? 3 : y < 70 ? 2 : 1]));

        // The number picks the season in Banner, where 3 is snow and 4 is night. An empty text
        // makes it write the resort's name in big letters instead of a slogan.
        foreach (var (name, season, text) in new[] { ("FRIEND_BANNER_00", 0, "PLAY WITH FRIENDS"), ("AD_OFF_BANNER_00", 1, "NO ADS! MORE GOLF!"), ("PARK_BANNER_00", 0, ""), ("PARK_BANNER_01", 1, ""), ("PARK_BANNER_02", 2, ""), ("PARK_BANNER_03", 3, ""), ("PARK_BANNER_04", 4, "") })
            catalog.Picture($"RESBANNER_IMG_{name}", () => Banner(season, text).Scale(2));
    }

    /// <summary>
    /// The figure is placed by the middle of the cell and its last row, and up lifts it from there:
    /// in 28 x 48 it stands at 14, 47, and 6 up at 14, 41.
    /// </summary>
    static Pixmap Person(Look look, int w, int h, int set, int facing, int step, Face face, int up = 0) =>
        new Pixmap(w, h).Draw(Figure.Draw(look, set, facing, step, face), w / 2, h - 1 - up);

    static Pixmap Stand(int w, int h, int facing) => Person(WindowCharacters.OwnerMan, w, h, 1, facing, 0, Face.Normal);

    /// <summary>
    /// The pose runs 0, 0, 1, 1 while the mouth opens in each second frame, so the lips move twice
    /// as fast as the body.
    /// </summary>
    static Pixmap Talk(Look look, int w, int h) =>
        Brush.Row([.. Enumerable.Range(0, 4).Select(step => Person(look, w, h, 1, 1, step / 2, step % 2 == 0 ? Face.Normal : Face.Talking))]);

    static Pixmap Steps(Look look, int set, int w, int h, Face face, Func<int, int>? up = null) =>
        Brush.Row([.. Enumerable.Range(0, 4).Select(step => Person(look, w, h, set, 1, step % 2, face, up?.Invoke(step) ?? 0))]);

    static Pixmap Exclamation(int step) => new Layer(8, 14).Add(step == 0 ? Red : Orange, Rect(2, 1, 6, 9)).Add(step == 0 ? Red : Orange, Rect(2, 10, 6, 13)).Done();

    /// <summary>
    /// Two discs cut a notch into each short edge at half height. The star follows the shorter
    /// side, so it fits both shapes: its outer radius is 6 in 20 x 30 and 4.2 in 20 x 14.
    /// </summary>
    static Pixmap Ticket(int w, int h) => new Layer(w, h).Add(Yellow, Rect(1, 1, w - 1, h - 1).Without(Disc(1, h / 2.0, 2)).Without(Disc(w - 1, h / 2.0, 2)), 4)
        .Flat(Red, Shapes.Star(w / 2.0, h / 2.0, Math.Min(w, h) * .3, Math.Min(w, h) * .14), 3).Done();

    static Pixmap Pedestal() => new Layer(48, 16).Add(Stone, Rect(3, 4, 45, 15), 4).Add(Stone, Rect(1, 1, 47, 5), 4).Box(8, 8, 32, 3, Yellow, 4).Done();

    /// <summary>Ten digits, and the minus sign in the last of 46 frames.</summary>
    static Pixmap Digits() => Brush.Sheet(8, 10, 20, [.. Enumerable.Range(0, 46).Select(i =>
        i < 10 ? Lettering.Bold.Word(8, 10, $"{i}", Yellow, Red) : i == 45 ? new Layer(8, 10).Box(1, 4, 6, 2, Yellow, 4).Outline(Red).ToPixmap() : new Pixmap(8, 10))]);

    static Pixmap NoAds() => new Layer(24, 24).Add(Red, Ring(12, 12, 10.2, 7.2).Or(Stroke(1.7, 6, 6, 18, 18))).Done();

    static Pixmap AdOff(bool pressed)
    {
        var p = new Pixmap(120, 40);
        Ui.Button(p, 0, 0, 120, 40, Teal, pressed);
        // Sign and label sink by one pixel together with the pressed button.
        int down = pressed ? 1 : 0;
        return p.Draw(NoAds(), 8, 8 + down).Draw(Lettering.Bold.Word(80, 11, "NO ADS", White, Teal), 34, 14 + down);
    }

    /// <summary>The resort through the year, and by night. 320 x 50.</summary>
    static Pixmap Banner(int season, string text)
    {
        bool night = season == 4, snow = season == 3;
        var p = new Pixmap(320, 50);
        if (night)
            p.Sky(30, Blue[0], Purple[0], Purple[1], Purple[2]);
        else
            p.BrightSky(30).Cloud(40, 14, 11, 1).Cloud(250, 12, 12, 3);
        // Snow and night are asked before the season's own colours. Season 1 has no case of its
        // own and falls through to Fairway and Leaf.
        Ramp grass = snow ? White : night ? Pine : season == 2 ? Tatami : Fairway, trees = snow ? Metal : season switch { 0 => Blossom, 2 => Orange, 4 => Pine, _ => Leaf };
        // The trees end between rows 30 and 32, and the hill starts at 30. It must come after them
        // to cover their uneven feet, and before the buildings, which stand on it.
        p.Treeline(x => 31 + Math.Sin(x * .04), 0, 320, 6, trees, 3).Hill(_ => 30, grass, 3, 14);
        p.Draw(Nature.Tree(trees, 4).Render(), 208, 34).Draw(Facilities.Restaurant().Render(), 4, 30).Draw(Facilities.ProShop().Render(1), 222, 36).Draw(Nature.Pin().Render(), 150, 47);
        if (night)
            for (int i = 0; i < 24; i++)
                p.Fill((int)(Noise.Hash(i, 1) % 320), (int)(Noise.Hash(i, 2) % 20), 1, 1, Yellow[5]);
        // Painted last, so that flakes also fall in front of the houses. Each third one is 2 x 2;
        // rows end at 47, so these still fit above the lower edge.
        if (snow)
            for (int i = 0; i < 60; i++)
                p.Fill((int)(Noise.Hash(i, 1) % 320), (int)(Noise.Hash(i, 2) % 48), i % 3 == 0 ? 2 : 1, i % 3 == 0 ? 2 : 1, White[5]);
        if (text == "")
            BigLetters.Write(p, "LARKMOOR", 157, 3, 1.5, 1.8, 1.5, Yellow, Red, gap: 1.6);
        else
            p.Draw(Lettering.Bold.Word(150, 11, text, White, Red), 87, 5);
        return p;
    }
}
