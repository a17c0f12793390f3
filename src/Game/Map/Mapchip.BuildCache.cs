namespace game;

// The build cursor asks the same question in every picture, so each tile remembers its last answer until the map changes.
partial class Mapchip
{
    public int cache_tenantDataId_, cache_rotate_;
    public int[] cache_addressStart_, cache_addressEnd_;
    public bool cache_buildOk_;

    /// <summary><see cref="Is_buildTenantAble"/> from memory where it was asked before.</summary>
    /// <param name="start">Where the player began to draw.</param>
    /// <param name="end">Where the cursor is.</param>
    public bool Is_buildTenantAble(int tenantDataId, int rotate, int[] start, int[] end, Vector<Course> courseList)
    {
        if (cache_tenantDataId_ != tenantDataId || cache_rotate_ != rotate || !IsSame(cache_addressStart_, start) || !IsSame(cache_addressEnd_, end))
        {
            (cache_tenantDataId_, cache_rotate_) = (tenantDataId, rotate);
            start.CopyTo(cache_addressStart_, 0);
            end.CopyTo(cache_addressEnd_, 0);
            cache_buildOk_ = Is_buildTenantAble(tenantDataId, address_[0], address_[1], courseList);
        }
        return cache_buildOk_;
    }

    static bool IsSame(int[] a, int[] b) => a[0] == b[0] && a[1] == b[1];

    public static void Clear_cacheBuildOk()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                tile.cache_tenantDataId_ = -1;
                Array.Fill(tile.cache_addressStart_, -1);
            }
        }
    }
}
