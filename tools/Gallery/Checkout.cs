/*
 * Finds the registry of the checkout by climbing from the program's folder until a parent holds
 * the file, and throws when no parent is left.
 */
namespace Larkmoor.Gallery;

static class Checkout
{
    public static string Registry { get; } = Find("content/registry.tsv");

    static string Find(string file)
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, file)))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException($"The gallery runs in a checkout: it reads {file}.");
        return Path.Combine(folder, file);
    }
}
