namespace Larkmoor.Desktop;

static class Program
{
    static int Main()
    {
        Console.WriteLine("Larkmoor Links has no window yet.");
        return 0;
    }
}
