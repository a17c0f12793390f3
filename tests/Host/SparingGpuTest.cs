/*
 * Plays a scripted run of the game and compares each picture of a SparingGpu with that of a plain
 * GlDevice. The first test starts the test program again under xvfb-run, where only the explicit
 * Play runs. Play joins the two devices in a TwinGpu, each with a GL context of its own, and
 * steers the game with keys, wheel and forms. Frames and Until move the main loop on; meanwhile
 * Compare gets both pictures, counts them in frames and keeps the first in last, from which
 * CompareRain reads.
 */
using System.Diagnostics;
using System.Numerics;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using Larkmoor.Host.Sdl;
using SDL;
using static SDL.SDL3;

namespace Larkmoor.Tests.Host;

/// <summary>Plays a busy minute with two graphics devices: one draws only what has changed, the other one everything.</summary>
[Collection("a minute in a process of its own")]
public sealed unsafe class SparingGpuTest
{
    const int Width = 854, Height = 480;

    [Fact]
    public void A_spared_picture_is_the_whole_picture()
    {
        // "-explicit only" leaves this test out in the child; otherwise each child would start
        // another one.
        using var child = Process.Start(new ProcessStartInfo("xvfb-run",
            ["-a", "-s", "-screen 0 1280x800x24", Environment.ProcessPath!, "-explicit", "only", "-class", typeof(SparingGpuTest).FullName!, "-noColor"])
        {
            RedirectStandardOutput = true,
        })!;
        var output = child.StandardOutput.ReadToEnd();
        child.WaitForExit();
        Assert.True(child.ExitCode == 0, output);
    }

    int frames;
    /// <summary>
    /// Static because TakeEdge, a static local function, reads it.
    /// </summary>
    static int[] last = [];

    static AppData Hub => AppData.GetInstance();
    static FormManagerBase Forms => FormManagerBase.GetInstance();

    [Fact(Explicit = true)]
    public void Play()
    {
        SdlWindow.Open("whole", 64, 64);
        // Window and context are those current after the latest Open, so they must be fetched
        // before the next window opens.
        var secondWindow = SDL_GL_GetCurrentWindow();
        var secondContext = SDL_GL_GetCurrentContext();
        var window = SdlWindow.Open("spared", Width, Height);
        var firstWindow = SDL_GL_GetCurrentWindow();
        var firstContext = SDL_GL_GetCurrentContext();
        var spared = new SparingGpu(new GlDevice(window));
        // GL calls go to whichever context is current. The second device is therefore made under
        // the second context, and the first context is put back before the game starts.
        SDL_GL_MakeCurrent(secondWindow, secondContext);
        var whole = new GlDevice(window);
        SDL_GL_MakeCurrent(firstWindow, firstContext);
        Machine.Gpu = new TwinGpu(spared, whole, isSecond =>
        {
            if (isSecond)
                SDL_GL_MakeCurrent(secondWindow, secondContext);
            else
                SDL_GL_MakeCurrent(firstWindow, firstContext);
        }) { Compare = Compare };
        Machine.Clock = new HandClock();
        MainLoop.Start(new main.Main());

        Until(() => Forms.GetTopForm() == Hub.frmTitle_ && Forms.GetFormsNum() == 1);
        Frames(160);
        Machine.Input.SetKey(Key.Return, true);
        Frames(3);
        Machine.Input.SetKey(Key.Return, false);
        Frames(10);

        Hub.NewGame(0, "Larkmoor", true, 0);
        Hub.eventNum_[AppData.EVENT_INTRODUCTION] = 1;
        Forms.ChangeCurrentForm(Hub.frmGame_, false);
        Until(() => Forms.GetTopForm() == Hub.frmGame_ && Hub.frmGame_.IsAlive());
        var state = UserData.GetInstance();
        for (var weather = 0; weather < UserData.WEATHERID_MAX; weather++)
        {
            state.Change_weather(weather);
            Frames(30);
        }
        CompareRain(state);
        foreach (var key in new[] { Key.Right, Key.Down, Key.Left, Key.Up })
        {
            Machine.Input.SetKey(key, true);
            Frames(20);
            Machine.Input.SetKey(key, false);
        }
        foreach (var notches in new[] { 3, -8, 5 })
        {
            Machine.Input.TurnWheel(notches);
            Frames(15);
        }

        // Until presses Return through the forms that come up on the way to the main state.
        state.Start_compePripare(Hub.compeData_.First(row => !row.Is_openTournament()));
        Until(() => state.Is_compeState(UserData.COMPESTATE_02_MAIN));
        Frames(100);
        // The last size is the one the window opened with, so what follows runs at the usual size
        // again.
        foreach (var (width, height) in new[] { (700, 500), (1000, 430), (Width, Height) })
        {
            SDL_SetWindowSize(firstWindow, width, height);
            Frames(15);
            Assert.Equal((width, height), (window.Width, window.Height));
        }
        Forms.Push(SubForm.Make_dialog("撤去しました", "はい\tいいえ", 0));
        Frames(30);
        // The snapshot itself is not looked at. What counts is that the pictures drawn after it
        // still agree.
        Snapshot.Take().Dispose();
        Until(() => Forms.GetTopForm() == Hub.frmGame_);
        Frames(10);
        // If Compare were hardly ever called, the run would pass without having shown anything.
        Assert.True(frames > 1000);
        Scribble();
    }

    /// <summary>Where the processor draws, rain falls in a small picture. It looks like rain that falls in the window.</summary>
    void CompareRain(UserData state)
    {
        // The world stands still behind a question, whose hand keeps moving.
        static int[] TakeEdge() => Enumerable.Range(0, Height).SelectMany(y => last.AsSpan(y * Width, Width / 6).ToArray()).ToArray();
        for (var weather = 0; weather < UserData.WEATHERID_MAX; weather++)
        {
            state.Change_weather(weather);
            // Weather in which nothing falls has no rain to compare.
            if (!state.IsFalling)
                continue;
            Frames(10);
            Forms.Push(SubForm.Make_dialog("雨です", "はい\tいいえ", 0));
            Frames(30);
            // Takes the left sixth of the picture, 142 of 854 columns in each row. The index uses
            // Width, so the window must have its first size here. The same edge is taken again
            // with IsProcessor off and must match in each pixel; then it is switched on again for
            // the next weather.
            var small = TakeEdge();
            ((TwinGpu)Machine.Gpu).IsProcessor = false;
            Frames(2);
            Assert.Equal(TakeEdge(), small);
            ((TwinGpu)Machine.Gpu).IsProcessor = true;
            Until(() => Forms.GetTopForm() == Hub.frmGame_);
        }
    }

    /// <summary>Rectangles over each other, some of them new in each picture, and often without a fresh ground.</summary>
    static void Scribble()
    {
        DrawState[] states =
        [
            new(), new() { Blend = Blend.Over }, new() { Blend = Blend.Add }, new() { TestsDepth = true, WritesDepth = true },
            new() { Stencil = Stencil.Set, WritesColor = false }, new() { Stencil = Stencil.Test },
        ];
        // The fixed seed gives the same rectangles in each run, so a picture that differs can be
        // had again.
        var (random, gpu) = (new Random(1), Machine.Gpu);
        var rectangles = new (IMesh Mesh, Brush Brush)[25];
        for (var picture = 0; picture < 200; picture++)
        {
            // In about one picture of three the colour is null and the old picture stays as the
            // ground, while depth and stencil are cleared each time.
            gpu.Clear(random.Next(3) > 0 ? new Rgba(0.2f, 0.4f, 0.6f, 1) : null, depth: true, stencil: true);
            for (var i = 0; i < rectangles.Length; i++)
            {
                // The first picture fills all 25 places. Later each is replaced with a chance of 1
                // in 20, so about one changes per picture and many pictures change little or
                // nothing.
                if (picture == 0 || random.Next(20) == 0)
                    rectangles[i] = (MakeRectangle(random), new Brush(states[random.Next(states.Length)], null, default,
                        random.Next(3) > 0 ? Area.Everything : new Area(random.Next(300), random.Next(200), random.Next(500), random.Next(300))));
                gpu.Draw(rectangles[i].Mesh, 0, 6, rectangles[i].Brush, Matrix4x4.Identity);
            }
            Machine.Window.Present();
        }
    }

    static IMesh MakeRectangle(Random random)
    {
        // Corners may lie up to 100 outside at the left and the low end of y, and sizes may be 0,
        // so cut and empty rectangles occur too. Depths go in steps of 1000 up to 999,000, and
        // opacity is a quarter, a half, three quarters or full.
        var (x, y, z) = (random.Next(-100, Width), random.Next(-100, Height), random.Next(1000) * 1000);
        var (right, top) = (x + random.Next(600), y + random.Next(400));
        var color = new Rgba(random.NextSingle(), random.NextSingle(), random.NextSingle(), random.Next(1, 5) / 4f);
        var mesh = Machine.Gpu.CreateMesh();
        // Two triangles share four corners, which makes the 6 indices that Scribble draws.
        mesh.Set([new(x, top, z), new(right, top, z), new(right, y, z), new(x, y, z)], new Vector2[4], [color, color, color, color], [0, 1, 2, 0, 2, 3]);
        return mesh;
    }

    static void Frames(int count)
    {
        while (count-- > 0)
        {
            MainLoop.Step();
            MainLoop.WaitForNextFrame();
        }
    }

    /// <summary>Whoever talks meanwhile is heard to the end.</summary>
    static void Until(Func<bool> isReached)
    {
        for (var frame = 0; !isReached(); frame++)
        {
            // Gives up after 3001 frames, so a state that is never reached fails instead of
            // hanging.
            Assert.InRange(frame, 0, 3000);
            // While a SubForm is on top, Return is down for two frames and up for four, since a
            // key held on would be pressed only once.
            Machine.Input.SetKey(Key.Return, Forms.GetTopForm() is SubForm && frame % 6 < 2);
            Frames(1);
        }
        // The wait may end while the key is down; without this it would stay held for the next
        // step.
        Machine.Input.SetKey(Key.Return, false);
    }

    void Compare(int[] one, int[] other)
    {
        frames++;
        last = one;
        if (one.AsSpan().SequenceEqual(other))
            return;
        // The length of the common start is the index of the first differing pixel. In a picture
        // 854 wide, 1000 means column 146 of row 1.
        var at = one.AsSpan().CommonPrefixLength(other);
        var count = one.Zip(other).Count(pair => pair.First != pair.Second);
        var (width, height) = (Machine.Window.Width, Machine.Window.Height);
        var folder = Directory.CreateTempSubdirectory("larkmoor-pictures-").FullName;
        File.WriteAllBytes(Path.Combine(folder, "spared.png"), new Picture(width, height, one).ToPng());
        File.WriteAllBytes(Path.Combine(folder, "whole.png"), new Picture(width, height, other).ToPng());
        Assert.Fail($"picture {frames} differs in {count} pixels, the first at {at % width}, {at / width}: see {folder}");
    }
}
