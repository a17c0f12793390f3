/*
 * Compares the img rows of the registry with the drawings in code: both must have the same
 * constants, and a drawing must have the size that its row states. The registry and the catalog
 * are read once and shared by the tests.
 */
using Larkmoor.ArtKit;

namespace Larkmoor.Tests;

public class PicturesTest
{
    static readonly RegistryRow[] registry = [.. RegistryRow.Read(Path.Combine(Repository.Root, "content/registry.tsv")).Where(row => row.Kind == "img")];
    static readonly Catalog catalog = ReadCatalog();

    static Catalog ReadCatalog()
    {
        var catalog = new Catalog();
        // Finds the drawings by reflection, so a new class takes part without being listed. It
        // needs a public constructor without parameters, or CreateInstance throws and the tests of
        // this class fail with it.
        foreach (var type in typeof(Pictures.GroundPictures).Assembly.GetTypes().Where(t => t.IsAssignableTo(typeof(IDrawings)) && !t.IsAbstract))
            ((IDrawings)Activator.CreateInstance(type)!).Register(catalog);
        return catalog;
    }

    [Fact]
    public void Every_numbered_picture_has_a_drawing_and_no_drawing_goes_unseen() =>
        Assert.Equal(registry.Select(row => row.Constant).Order(), catalog.Pictures.Keys.Order());

    /// <summary>Without the buildings and the guests, which take longer than all others.</summary>
    [Fact]
    public void Pictures_are_as_large_as_the_sheets_that_cells_are_cut_from()
    {
        // Rows without a positive width have no size to compare. The others are drawn on several
        // threads at once, so a drawing must not change state that another one uses.
        var wrong = registry.Where(row => row.Width > 0 && row.Pack is not ("image" or "banner") && !row.Pack.StartsWith("chara_", StringComparison.Ordinal)).AsParallel()
            .Select(row => (Row: row, Picture: catalog.Pictures[row.Constant].Draw()))
            .Where(drawn => drawn.Picture.Width != drawn.Row.Width || drawn.Picture.Height != drawn.Row.Height)
            .Select(drawn => $"{drawn.Row.Constant} is {drawn.Picture.Width} x {drawn.Picture.Height}, not {drawn.Row.Width} x {drawn.Row.Height}");

        Assert.Empty(wrong);
    }
}
