using Larkmoor.PackBuilder;

if (args.Length != 2 || !Directory.Exists(args[0]))
{
    Console.Error.WriteLine("""
        usage: PackBuilder FOLDER PACK
        Puts all files below FOLDER into the pack file PACK, scrambled as the game expects it beside its content folders.
        """);
    return 2;
}
var pack = Path.GetFullPath(args[1]);
ContentFolder.Write(Path.GetDirectoryName(pack)!, Path.GetFileName(pack), PackWriter.WriteFolder(args[0]));
return 0;
