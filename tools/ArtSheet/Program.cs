// Draws every picture of a pack on one sheet, with its number, and checks sizes and colours against the registry.
//
//     ArtSheet REGISTRY.tsv PACK OUT.png [SCALE] [NUMBERS | PART OF A NAME]

using System.Diagnostics;
using Larkmoor.ArtKit;
using Larkmoor.ArtSheet;

// Exit code 2 tells wrong usage from a finished run, which returns 0.
if (args.Length < 3)
{
    Console.Error.WriteLine("usage: ArtSheet REGISTRY.tsv PACK OUT.png [SCALE] [NUMBERS | PART OF A NAME]");
    return 2;
}
int scale = args.Length > 3 ? int.Parse(args[3]) : 2;
// An empty filter has no leading digit and is contained in any name, so all rows pass.
string filter = args.Length > 4 ? args[4] : "";

var catalog = new Catalog();
// New drawings are found by reflection: a concrete IDrawings class in that assembly is enough,
// provided it has a public constructor without parameters.
foreach (var type in typeof(Larkmoor.Pictures.Models.Nature).Assembly.GetTypes().Where(t => t.IsAssignableTo(typeof(IDrawings)) && !t.IsAbstract))
    ((IDrawings)Activator.CreateInstance(type)!).Register(catalog);

var rows = RegistryRow.Read(args[0]).Where(r => r.Pack == args[1] && r.Kind == "img").ToArray();
// Set aside before the filter applies, so the closing summary covers the whole pack even when few
// pictures are wanted.
var missing = rows.Where(r => !catalog.Pictures.ContainsKey(r.Constant)).ToArray();
// Pictures are drawn on several threads, so Draw must not change shared state. AsOrdered keeps the
// registry's order for the messages and the sheet.
var drawn = rows.Except(missing).Where(r => Wanted(r)).AsParallel().AsOrdered().Select(row =>
{
    var watch = Stopwatch.StartNew();
    var picture = catalog.Pictures[row.Constant].Draw();
    return (Row: row, Picture: picture, Time: watch.ElapsedMilliseconds);
}).ToArray();

foreach (var (row, picture, time) in drawn)
{
    foreach (string fault in Check.Faults(row, picture))
        Console.WriteLine($"{row.Number} {row.Constant}: {fault}");
    if (time > 100)
        Console.WriteLine($"{row.Number} {row.Constant}: {time} ms");
}
Console.WriteLine($"{args[1]}: {rows.Length - missing.Length} of {rows.Length} drawn; missing {string.Join(' ', missing.Select(r => r.Number))}");
Contact.Save([.. drawn.Select(d => ($"{d.Row.Number}", d.Picture))], scale, args[2]);
return 0;

// Numbers come as 4,7,20-31.
bool Wanted(RegistryRow row) => !char.IsDigit(filter.FirstOrDefault()) ? row.Constant.Contains(filter)
    : filter.Split(',').Select(part => part.Split('-').Select(int.Parse).ToArray()).Any(part => row.Number >= part[0] && row.Number <= part[^1]);
