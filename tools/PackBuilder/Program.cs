using Larkmoor.PackBuilder;

// build CONTENT TARGET [complete]   makes all packs, fonts and sounds from their sources
// pack FOLDER PACK                  puts all files below a folder into one pack
// icon FILE                         draws the program's icon for Windows
// words CONTENT CODE                is content when all texts in the code have their English
// numbers CONTENT                   gives numbers to new texts, so that language packs can translate them
switch (args)
{
    case ["build", var content, var target, .. var rest]:
        var workshop = new Workshop(content, target);
        if (rest is ["complete"] && workshop.Missing.Count > 0)
        {
            Console.Error.WriteLine($"{content}: error CONTENT: a release needs all pictures; still to be drawn: {string.Join(' ', workshop.Missing)}");
            return 1;
        }
        try
        {
            workshop.Build();
        }
        catch (InvalidDataException e)
        {
            Console.Error.WriteLine($"{content}: error CONTENT: {e.Message}");
            return 1;
        }
        if (workshop.Drawn > 0)
            Console.WriteLine($"{workshop.Drawn} pictures drawn");
        if (workshop.Missing.Count > 0)
            Console.WriteLine($"{workshop.Missing.Count} pictures have only a stand-in");
        return 0;
    case ["pack", var folder, var file]:
        string pack = Path.GetFullPath(file);
        ContentFolder.Write(Path.GetDirectoryName(pack)!, Path.GetFileName(pack), PackWriter.WriteFolder(folder));
        return 0;
    case ["icon", var file]:
        File.WriteAllBytes(file, IconFile.Encode());
        return 0;
    case ["words", var content, var code]:
        var unknown = TextsInCode.FindWithoutEnglish(code, Path.Combine(content, "language")).ToArray();
        foreach (var (file, line, text) in unknown)
            Console.Error.WriteLine($"{file}({line}): error CONTENT: \"{text.ReplaceLineEndings("<br>")}\" has no English. Add both to the end of content/language/text.tsv. {LanguageFiles.HowToNumber}");
        return unknown.Length > 0 ? 1 : 0;
    case ["numbers", var content]:
        Console.WriteLine($"{LanguageFiles.NumberNewTexts(Path.Combine(content, "language"))} new texts");
        return 0;
    default:
        Console.Error.WriteLine("usage: PackBuilder build CONTENT TARGET [complete] | pack FOLDER PACK | icon FILE | words CONTENT CODE | numbers CONTENT");
        return 2;
}
