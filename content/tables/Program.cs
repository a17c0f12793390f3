using Larkmoor.Tables;

// TARGET        writes all tables, Japanese ones beside the English ones in english.lproj
// registry      the registry rows of the facilities' pictures
switch (args)
{
    case ["registry"]:
        foreach (string row in PictureRows.All())
            Console.WriteLine(row);
        return 0;
    case [var target]:
        TableFiles.Write(target);
        return 0;
    default:
        Console.Error.WriteLine("usage: Tables TARGET | registry");
        return 2;
}
