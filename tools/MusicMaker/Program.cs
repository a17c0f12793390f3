using Larkmoor.Music;

// build SOURCES TARGET          renders what changed into the game's sound folder
// report SOURCES TARGET NAME..  renders the named clips (all without a name): .ogg, a picture of each, its figures
// voices                        tuning, loudness and colour of every instrument
switch (args)
{
    case ["build", var sources, var target]:
        int made = ClipList.Read(sources).Build(target);
        if (made > 0)
            Console.WriteLine($"{made} sounds made");
        return 0;
    case ["report", var sources, var target, .. var names]:
        Directory.CreateDirectory(target);
        var clips = ClipList.Read(sources).Clips.Where(c => names.Length == 0 || names.Contains(c.Name));
        foreach (string report in clips.AsParallel().AsOrdered().WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(c => new Report(c, target).Run()))
            Console.WriteLine(report);
        return 0;
    case ["voices"]:
        Check.Voices();
        return 0;
    default:
        Console.Error.WriteLine("usage: MusicMaker build SOURCES TARGET | report SOURCES TARGET [NAME ...] | voices");
        return 2;
}
