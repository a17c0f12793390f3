using Larkmoor.Bench;
using Larkmoor.Host;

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

// For all benches: the game keeps to the folder that it began with.
var saves = Directory.CreateTempSubdirectory("larkmoor-bench-");
Machine.DataFolder = saves.FullName;
switch (args)
{
    // Some begin this program again, in a process of its own for each part.
    case [StartBench.Child]:
        StartBench.RunChild();
        break;
    case [FrameBench.Child, var resort, var scene]:
        ResortSave.Copy(resort, saves.FullName);
        FrameBench.RunChild(scene);
        break;
    case [ScreensBench.Child, var resort, var share, ..]:
        if (resort != "")
            ResortSave.Copy(resort, saves.FullName);
        ScreensBench.RunChild(resort != "", int.Parse(share));
        break;
    case [MonkeyBench.Child, var resort, var seed]:
        ResortSave.Copy(resort, saves.FullName);
        MonkeyBench.RunChild(int.Parse(seed));
        break;
    default:
        foreach (var (name, run) in benches)
            if (args.Length == 0 || args.Contains(name))
                run();
        break;
}
saves.Delete(recursive: true);
