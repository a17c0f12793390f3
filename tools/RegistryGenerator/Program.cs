// Writes the numbers of content/registry.tsv as constants. Runs before the framework and the game compile, so it may use
// neither of them.
//
//     RegistryGenerator REGISTRY.tsv OUT.cs CLASS

using System.Security;

const string FrameworkPack = "dazorovu";

if (args.Length != 3)
{
    Console.Error.WriteLine("usage: RegistryGenerator REGISTRY.tsv OUT.cs Dazorovu|AppData");
    return 2;
}
var (registry, output, className) = (args[0], args[1], args[2]);
bool ofFramework = className == "Dazorovu";

var constants = new List<string>();
int line = 1;
foreach (string row in File.ReadLines(registry).Skip(1))
{
    line++;
    string[] cells = row.Split('\t');
    if (cells.Length != 9 || !int.TryParse(cells[2], out int number))
    {
        // In the form that MSBuild shows as an error of this file.
        Console.Error.WriteLine($"{registry}({line}): error REG1: a row needs nine cells between tabs, the third a number");
        return 1;
    }
    if (cells[0] == FrameworkPack != ofFramework)
        continue;
    string size = cells[4] == "" ? "" : $" ({cells[4]} × {cells[5]})";
    string frames = cells[6] == "" ? "" : $"; {cells[6]}";
    constants.Add($"    /// <summary>{SecurityElement.Escape(cells[8] + size + frames)}</summary>\n    public const int {cells[3]} = {number};\n");
}

string declaration = ofFramework ? "namespace R.Library;\n\npublic static partial class Dazorovu" : "namespace main;\n\npublic partial class AppData";
string text = $"// Made from content/registry.tsv.\n\n{declaration}\n{{\n{string.Join('\n', constants)}}}\n";
// An untouched file spares the project a new compilation.
if (!File.Exists(output) || File.ReadAllText(output) != text)
{
    Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(output))!);
    File.WriteAllText(output, text);
}
return 0;
