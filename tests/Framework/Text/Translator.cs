using System.Reflection;
using System.Text;
using Larkmoor.PackBuilder;
using Larkmoor.Tables;
using Larkmoor.Tests.Framework.Storage;
using Words = vanto.nexa.util.Language;

namespace Larkmoor.Tests.Framework.Text;

/// <summary>The game's texts and language packs on a machine of any language. Each start reads them anew.</summary>
sealed class Translator : IDisposable
{
    /// <summary>The files that the content build makes, by name.</summary>
    static readonly Lazy<Dictionary<string, byte[]>> shipped = new(() =>
    {
        var folder = Directory.CreateTempSubdirectory("larkmoor-tables-").FullName;
        TableFiles.Write(folder);
        var tables = Path.Combine(folder, "xls");
        var files = LanguageFiles.Make(tables, Path.Combine(Repository.Root, "content/language")).ToDictionary(file => file.Name, file => file.Data);
        files["xls.dat"] = PackWriter.WriteFolder(tables);
        Directory.Delete(folder, recursive: true);
        return files;
    });

    readonly PlayerFolder player = new();
    readonly string content = Machine.ContentFolder;
    readonly ISystem system = Machine.System;

    public Translator(string language, string country = "")
    {
        Machine.ContentFolder = Path.Combine(player.Path, "content");
        Directory.CreateDirectory(Machine.ContentFolder);
        foreach (var (name, data) in shipped.Value)
            Ship(name, data);
        Machine.System = new HeadlessSystem { Locale = (language, country) };
        Start();
    }

    static void Ship(string name, byte[] data) => File.WriteAllBytes(Path.Combine(Machine.ContentFolder, name), data);

    /// <summary>Puts packs in place of those that ship.</summary>
    public void Ship(params (string Name, string Text)[] packs) =>
        Ship("language.dat", PackWriter.Write(packs.Select(pack => (pack.Name, Encoding.UTF8.GetBytes(pack.Text)))));

    /// <summary>As when the program starts.</summary>
    public void Start(bool comesToTitle = true)
    {
        Forget();
        Words.Init();
        if (comesToTitle)
            Words.ConfirmLanguagePack();
    }

    /// <summary>The next text asks the machine for its language anew.</summary>
    public static void Forget()
    {
        AssetReader.Refresh();
        typeof(JLocale).GetField("defaultLocale", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, null);
        Words.InitStaticFields();
        (Font.requestFontScale_, Font.requestFontOffset_) = (100, 0);
    }

    /// <summary>The number by which packs translate a text.</summary>
    public static int GetNumber(string file, string japanese) => File.ReadLines(Path.Combine(Repository.Root, "content/language/numbers.tsv"))
        .Select(line => line.Split('\t')).Where(cells => cells[1] == file && cells[2] == japanese).Select(cells => int.Parse(cells[0])).First();

    /// <summary>As all other tests expect it.</summary>
    public static void SpeakJapanese()
    {
        Machine.System = new HeadlessSystem { Locale = ("ja", "JP") };
        Forget();
        _ = Words.Get();
    }

    public void Dispose()
    {
        Machine.ContentFolder = content;
        SpeakJapanese();
        Machine.System = system;
        player.Dispose();
    }
}
