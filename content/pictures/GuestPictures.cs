namespace Larkmoor.Pictures;

/// <summary>
/// Guests come in parts: body with legs, arms, head, club. All looks share one layout, and each part's cell has a fixed
/// place from the foot point, so the figure table needs no offsets by look.
/// </summary>
public sealed class GuestPictures : IDrawings
{
    /// <summary>Upper left corner from the foot point, and size. The tables repeat these corners.</summary>
    static readonly (int X, int Y, int Width, int Height) bodyCell = (-8, -21, 16, 22), handCell = (-11, -23, 22, 24), headCell = (-7, -27, 14, 17);

    const int Sets = 12, Columns = 5, Swing = 5, Putt = 6;

    public void Register(Catalog catalog)
    {
        // Boys and girls come first among guests and clothes, and among those who are not quite people
        const int Children = 2;
        for (int i = 0; i < GuestLooks.Outfits.Length; i++)
        {
            string name = GuestLooks.Outfits[i].Name;
            var look = GuestLooks.Outfits[i].Look with { Child = i / 3 < Children };
            catalog.Picture($"RESCHARABODY_IMG_{name}", () => Parts(look, figure => figure.Body, bodyCell));
            catalog.Picture($"RESCHARAHAND_IMG_{name}", () => Parts(look, figure => figure.Hand, handCell));
        }

        void Head(string name, Look look) => catalog.Picture($"RESCHARAHEAD_IMG_{name}", () => Faces(look));
        for (int i = 0; i < GuestLooks.Guests.Length; i++)
            Head($"GENE{i / 8}_{i % 8 + 1}", GuestLooks.Guests[i] with { Child = i / 8 < Children });
        for (int i = 0; i < GuestLooks.Rivals.Length; i++)
            Head($"RIVAL{i + 1}", GuestLooks.Rivals[i]);
        for (int i = 0; i < GuestLooks.Specials.Length; i++)
            Head($"SPECIAL{i + 1}", GuestLooks.Specials[i] with { Child = i < Children });
        Head("HERO_MAN", GuestLooks.OwnerMan);
        Head("HERO_WOMAN", GuestLooks.OwnerWoman);

        catalog.Picture("RESWEAPON_IMG_CLUB", () => Brush.Row([.. Enumerable.Range(0, 6).Select(Club)]));
        catalog.Picture("RESWEAPONEFFECT_IMG_SWING", () => Brush.Row([.. Enumerable.Range(0, 4).Select(Arc)]));
    }

    /// <summary>Two lines for each set: seen from behind, then from the front; the steps from left to right.</summary>
    static Pixmap Parts(Look look, Func<Figure, Layer> part, (int X, int Y, int Width, int Height) cell)
    {
        var sheet = new Pixmap(cell.Width * Columns, cell.Height * Sets * 2);
        for (int set = 0; set < Sets; set++)
            for (int front = 0; front < 2; front++)
                for (int step = 0; step < Columns; step++)
                {
                    // Players look across their line of play, so both lines of a swing show the front: first to the right, then to the left.
                    bool plays = set is Swing or Putt, back = front == 0 && !plays, mirrored = front == 1 && plays;
                    var pose = Poses.Get(set, back, Math.Min(step, Poses.Steps[set] - 1));
                    // The far arm shares the body's narrow cell.
                    if (!pose.Joined)
                        pose = pose with { FarHand = (Math.Min(pose.FarHand.X, 5), pose.FarHand.Y) };
                    var layer = part(Figure.Make(look, pose, back, Face.Normal, ""));
                    var picture = layer.ToPixmap().Part(Figure.FootX + cell.X, Figure.FootY + cell.Y, cell.Width, cell.Height);
                    sheet.Draw(picture, step * cell.Width, (set * 2 + front) * cell.Height, mirrored);
                }
        return sheet;
    }

    /// <summary>Columns are the four facings, lines the five faces.</summary>
    static Pixmap Faces(Look look)
    {
        var sheet = new Pixmap(headCell.Width * 4, headCell.Height * 5);
        for (int face = 0; face < 5; face++)
            for (int facing = 0; facing < 4; facing++)
            {
                var head = Figure.DrawHead(look, facing is 0 or 3, (Face)face).ToPixmap();
                sheet.Draw(head.Part(Figure.FootX + headCell.X, Figure.FootY + headCell.Y - (look.Child ? Figure.Smaller : 0), headCell.Width, headCell.Height), facing * headCell.Width, face * headCell.Height, facing >= 2);
            }
        return sheet;
    }

    /// <summary>Wood, iron, putter, each also mirrored. The grip lies at 20, 29; the club hangs down from it and is turned there.</summary>
    static Pixmap Club(int frame)
    {
        const int gripX = 20, gripY = 29, length = 9;
        var club = new Layer(40, 40).Box(gripX, gripY, 1, 3, Ink, 1).Box(gripX, gripY + 3, 1, length - 3, Metal, 1);
        var head = new Layer(40, 40);
        int y = gripY + length;
        switch (frame / 2)
        {
            case 0:
                head.Box(gripX - 1, y - 1, 4, 2, Wood, 4).Dot(gripX - 1, y - 1, Wood, 5);
                break;
            case 1:
                head.Box(gripX - 1, y - 1, 3, 2, Metal, 4).Dot(gripX - 1, y - 1, Metal, 5);
                break;
            default:
                head.Box(gripX - 1, y, 4, 1, Metal, 4);
                break;
        }
        var picture = club.Put(head.Outline()).ToPixmap();
        return frame % 2 == 0 ? picture : new Pixmap(40, 40).Draw(picture, 1, 0, mirror: true);
    }

    /// <summary>Downswing and follow-through, each also mirrored: a sickle round the shoulders, at 22, 24.</summary>
    static Pixmap Arc(int frame)
    {
        bool rising = frame / 2 == 1;
        var sickle = Disc(22, 24, 17).Without(Disc(rising ? 20 : 23.4, rising ? 25.4 : 22, 16)).And(rising ? Rect(22, 0, 44, 36) : Rect(0, 10, 34, 44));
        var picture = new Pixmap(44, 44).Fill(sickle, White[5]);
        return new Pixmap(44, 44).Draw(picture, 0, 0, mirror: frame % 2 == 1);
    }
}
