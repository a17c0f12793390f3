using Larkmoor.ContentCheck;
using Larkmoor.Host;
using vanto.common.cfg;

// ContentCheck CONTENT DATA    tells what is wrong with the content that was built from CONTENT into DATA
if (args is not [var sources, var data])
{
    Console.Error.WriteLine("usage: ContentCheck CONTENT DATA");
    return 2;
}
// Japanese: a pack hands out the files of the machine's language first, and the check reads those of both.
Config.LANGUAGE = 0;
// Texts are measured in the letters that ship.
Machine.ContentFolder = data;
var content = new Content(Path.Combine(sources, "registry.tsv"), data);
var faults = IRule.All.SelectMany(rule => rule.Check(content)).Select(new Origins(sources, content).Trace).ToArray();
// In the form that MSBuild shows as errors.
foreach (var (file, line, what) in faults)
    Console.Error.WriteLine($"{file}({line}): error CONTENT: {what}");
return faults.Length > 0 ? 1 : 0;
