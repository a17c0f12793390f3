/*
 * Finds the checkout by climbing from the tests' folder until one holds Larkmoor.slnx.
 */
namespace Larkmoor.Tests;

static class Repository
{
    /// <summary>The checkout that these tests were built in.</summary>
    public static string Root { get; } = FindRoot();

    static string FindRoot()
    {
        string folder = AppContext.BaseDirectory;
        // GetDirectoryName gives null above the root, which ends the search.
        while (!File.Exists(Path.Combine(folder, "Larkmoor.slnx")))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("Larkmoor.slnx stands in no folder above the tests.");
        return folder;
    }
}
