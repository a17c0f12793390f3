using Larkmoor.PackBuilder;

// build CONTENT TARGET      makes all packs, fonts and sounds from their sources
// pack FOLDER PACK          puts all files below a folder into one pack
// icon FILE                 draws the program's icon for Windows
// words CONTENT CODE        is content when all texts in the code have their English
// numbers CONTENT           gives numbers to new texts, so that language packs can translate them, and to the pictures of new facilities
try
{
    switch (args)
    {
        case ["build", var content, var target]:
            var workshop = new Workshop(content, target);
            workshop.Build();
            if (workshop.Drawn > 0)
                Console.WriteLine($"{workshop.Drawn} pictures drawn");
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
            int pictures = FacilityRows.Add(Path.Combine(content, "registry.tsv"));
            Console.WriteLine($"{LanguageFiles.NumberNewTexts(Path.Combine(content, "language"))} new texts, {pictures} new pictures and sprite sets");
            return 0;
        default:
            Console.Error.WriteLine("usage: PackBuilder build CONTENT TARGET | pack FOLDER PACK | icon FILE | words CONTENT CODE | numbers CONTENT");
            return 2;
    }
}
// Tables are made when they are first asked for, which hides their exceptions in others.
catch (Exception e) when (e.GetBaseException() is InvalidDataException mistake)
{
    Console.Error.WriteLine($"{args[1]}: error CONTENT: {mistake.Message}");
    return 1;
}
