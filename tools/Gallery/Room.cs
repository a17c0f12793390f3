/*
 * Browses the registry's pictures, sprite sets and sounds pack by pack. Run loops until closing,
 * quitting or Escape ends it: Steer turns keys and mouse into shelf, kind, zoom and scroll, then
 * Draw paints everything anew from them. Drawing also feeds the next round, since DrawContent
 * leaves the row under the mouse in pointed and the height of the content in bottom, which Steer
 * needs for clicks and for the limit of scrolling.
 */
using Larkmoor.ArtKit;
using Larkmoor.Host;
using vanto.common.cfg;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>The window: packs at the left, their content in rows, and below what the mouse points at.</summary>
sealed class Room
{
    const int ListWidth = 120, FootHeight = 74, LineHeight = 15, Gap = 8;
    const int Ground = unchecked((int)0xff7c8498), Dark = unchecked((int)0xff2a3040), Light = unchecked((int)0xfff4f0e4), Mark = unchecked((int)0xffffd050);

    static readonly (string Kind, string Title)[] kinds = [("img", "pictures"), ("seb", "sprite sets"), ("snd", "sounds")];

    readonly Shelf[] shelves = Shelf.ReadAll();
    readonly Input input = Machine.Input;
    int shelf, kind, zoom = 2, tick;
    float scroll, bottom;
    RegistryRow pointed;
    AudioVoice voice;

    public Room(string first) => shelf = Math.Max(0, Array.FindIndex(shelves, s => s.Name == first));

    int Width => Machine.Window.Width;
    int Height => Machine.Window.Height;

    public void Run()
    {
        while (!Machine.Window.CloseRequested && !Machine.Window.QuitRequested && !input.IsHeld(Key.Escape))
        {
            Machine.Window.Pump();
            input.NextFrame();
            Steer();
            Draw();
            Machine.Window.Present();
            Thread.Sleep(1000 / 20);
        }
    }

    void Steer()
    {
        var before = (shelf, kind, zoom);
        shelf = Math.Clamp(shelf + Step(Key.Down) - Step(Key.Up), 0, shelves.Length - 1);
        // Adding the length keeps the remainder from going negative: Left at 0 gives (0 - 1 + 3) %
        // 3 = 2, the last kind.
        kind = (kind + Step(Key.Right) - Step(Key.Left) + kinds.Length) % kinds.Length;
        zoom = Math.Clamp(zoom + Step('+') + Step('=') + Step(Key.KeypadPlus) - Step('-') - Step(Key.KeypadMinus), 1, 8);
        if (input.ButtonWentDown(0) && input.MouseX < ListWidth && (int)((MouseY - Gap) / LineHeight) is var line && line < shelves.Length)
            shelf = Math.Max(0, line);
        // Another shelf, kind or zoom starts at the top again. Otherwise the end of the content
        // stops at the foot: a bottom of 1000 in a window 600 high allows 1000 - 600 + 74 = 474.
        scroll = before == (shelf, kind, zoom) ? Math.Clamp(scroll - input.Wheel * 60, 0, Math.Max(0, bottom - Height + FootHeight)) : 0;
        if (input.ButtonWentDown(0) && pointed is { Kind: "snd" } sound)
            Play(sound);

        int Step(int key) => input.WentDown(key) ? 1 : 0;
    }

    /// <summary>From the top, as drawing counts.</summary>
    float MouseY => Height - input.MouseY;

    void Play(RegistryRow sound)
    {
        voice?.Stop();
        voice = Machine.Audio.CreateVoice();
        voice.Clip = Machine.Audio.Load("sound/" + Path.GetFileNameWithoutExtension(sound.File));
        voice.Play();
    }

    void Draw()
    {
        // Goes up at most 20 times a second, because Run sleeps 50 ms a round. CurrentFrame relies
        // on that pace: with a Hold of 1, tick 37 of a set of 6 frames shows 37 / 5 % 6 = 1.
        tick++;
        Config.checkCount_++;
        Seb.ThisFrameRenderAnimation();
        Seb.ResetThisFrameRender();

        var g = Canvas.GetInstance().BeginPaint();
        g.PushFont(12);
        g.FillRect(0, 0, Width, Height, Ground);
        // Forgotten first, so that a row the mouse has left doesn't stay pointed at.
        pointed = null;
        DrawContent(g);
        g.FillRect(0, 0, ListWidth, Height, Dark);
        for (int i = 0; i < shelves.Length; i++)
            g.DrawString(shelves[i].Name, Gap, Gap + i * LineHeight, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, i == shelf ? Mark : Light);
        // Comes after DrawContent, which sets pointed, and covers the rows that reach below the
        // foot's top.
        DrawFoot(g);
        g.PopFont();
        Canvas.GetInstance().EndPaint();
    }

    void DrawContent(Graphics g)
    {
        var pack = shelves[shelf].Pack;
        float x = ListWidth + Gap, y = Gap - scroll, rowHeight = 0;
        foreach (var row in shelves[shelf].Rows(kinds[kind].Kind))
        {
            var box = Measure(pack, row);
            float width = Math.Max(box.Width * zoom, 22), height = box.Height * zoom + 12;
            // Breaks the line only if something stands in it already, so a box wider than the
            // window gets no empty line before it.
            if (x + width > Width - Gap && x > ListWidth + Gap)
                (x, y, rowHeight) = (ListWidth + Gap, y + rowHeight + Gap, 0);
            // Boxes out of view aren't drawn but still take their place, because bottom must count
            // them too.
            if (y + height > 0 && y < Height - FootHeight)
            {
                bool isPointed = input.MouseX >= x && input.MouseX < x + width && MouseY >= y && MouseY < y + height && MouseY < Height - FootHeight;
                if (isPointed)
                    pointed = row;
                g.DrawString(row.Number.ToString(), x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, isPointed ? Mark : Light);
                Show(g, pack, row, x, y + 12, zoom, CurrentFrame(pack, row));
            }
            x += width + Gap;
            rowHeight = Math.Max(rowHeight, height);
        }
        bottom = y + scroll + rowHeight + Gap;
    }

    /// <summary>
    /// Size before zoom. A picture or set that the pack lacks gets 16 x 16, so its number still
    /// shows and can be pointed at.
    /// </summary>
    static (int Width, int Height) Measure(ResourceManager pack, RegistryRow row) => row.Kind switch
    {
        "img" => Find(pack.img, row) is { } image ? (image.Width, image.Height) : (16, 16),
        "seb" => Find(pack.seb, row)?.GetBRect() is { } box ? (box.Width, box.Height) : (16, 16),
        _ => (120, 4),
    };

    static T Find<T>(T[] all, RegistryRow row) where T : class => row.Number < all.Length ? all[row.Number] : null;

    /// <summary>Four pictures a second, so that one can look at them.</summary>
    int CurrentFrame(ResourceManager pack, RegistryRow row) => row.Kind == "seb" && Find(pack.seb, row) is { } set ? tick / (row.Hold > 1 ? 1 : 5) % set.GetMaxFrame() : 0;

    void Show(Graphics g, ResourceManager pack, RegistryRow row, float x, float y, int zoom, int frame)
    {
        g.PushMatrix(Matrix.ScaleTemporary(zoom, zoom, 0, 0));
        if (row.Kind == "img" && Find(pack.img, row) is { } image)
            g.DrawImage(image, x, y);
        else if (row.Kind == "seb" && Find(pack.seb, row) is { } set)
        {
            // The box may begin away from the set's origin, so its scaled corner is taken off:
            // with box.X = -8 at zoom 2 the set is drawn at x + 16, and the box begins at x.
            var box = set.GetBRect();
            set.Draw(g, x - box.X * zoom, y - box.Y * zoom, frame, -1);
        }
        g.PopMatrix();
        if (row.Kind == "snd")
            g.DrawString(row.Constant.Replace("RESSOUND_SND_", ""), x + 24, y - 12, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, Light);
    }

    void DrawFoot(Graphics g)
    {
        float top = Height - FootHeight;
        g.FillRect(0, top, Width, FootHeight, Dark);
        Write(kinds[kind].Title, Gap, 4, Mark);
        if (pointed is not { } row)
            return;
        Write($"{row.Number}  {row.Constant}   {(row.Width > 0 ? $"{row.Width} x {row.Height}" : "")}   {row.Anchor}", ListWidth, 4, Light);
        Write(row.Shows, ListWidth, 4 + LineHeight, Light);
        Write(row.Frames, ListWidth, 4 + 2 * LineHeight, Light);
        if (row.Kind != "seb" || Find(shelves[shelf].Pack.seb, row) is not { } set)
            return;
        // All frames side by side.
        float x = ListWidth;
        // Steps of Hold leave out the frames between: 12 frames with a Hold of 3 show 0, 3, 6 and
        // 9.
        for (int frame = 0; frame < set.GetMaxFrame() && x < Width; frame += row.Hold)
        {
            Show(g, shelves[shelf].Pack, row, x, top + 4 + 3 * LineHeight, 1, frame);
            x += set.GetBRect().Width + 3;
        }

        void Write(string text, float x, float y, int colour) => g.DrawString(text, x, top + y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, colour);
    }
}
