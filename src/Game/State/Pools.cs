namespace ext.util;

public static class Pools
{
    public static readonly ArrayPool<int> intArrayPool = new();

    public static int rentalsCount { get; set; }
    public static int returnsCount { get; set; }
    public static int rentalIntArraysCount { get; set; }
}
