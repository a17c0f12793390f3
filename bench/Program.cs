using Larkmoor.Bench;
using Larkmoor.Host;

if (args is [StartBench.Child])
{
    StartBench.RunChild();
    return;
}

if (args is [FrameBench.Child, var scene, var folder])
{
    FrameBench.RunChild(scene, folder);
    return;
}

if (args is [ScreensBench.Child, var saved, var share, ..])
{
    ScreensBench.RunChild(saved, int.Parse(share));
    return;
}

if (args is [MonkeyBench.Child, var resort, var seed])
{
    MonkeyBench.RunChild(resort, int.Parse(seed));
    return;
}

// What they measure stands in README.md. Run it in the release build, with a name to run only that one.
(string Name, Action Run)[] benches =
[
    ("draw", DrawBench.Run),
    ("storage", StorageBench.Run),
    ("map", MapBench.Run),
    ("path", PathBench.Run),
    ("tick", TickBench.Run),
    ("guests", GuestsBench.Run),
    ("monkey", MonkeyBench.Run),
    ("screens", ScreensBench.Run),
    ("play", PlayBench.Run),
    ("clicks", ClicksBench.Run),
    ("start", StartBench.Run),
    ("frame", FrameBench.Run),
];

// The saves of all benches: the game keeps to the folder that it began with.
var saves = Directory.CreateTempSubdirectory("larkmoor-bench-");
Machine.DataFolder = saves.FullName;
foreach (var (name, run) in benches)
    if (args.Length == 0 || args.Contains(name))
        run();
saves.Delete(recursive: true);
