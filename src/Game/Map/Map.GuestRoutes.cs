/*
 * Remembers ways between two tiles by their coordinates; Proc_updateMapchip empties the store once
 * there is a course list, since changed tiles can make a remembered way wrong.
 */
namespace game;

// Ways through the resort.
partial class Map
{
    readonly GuestRoutes guestRouteCacheList = new(100);

    public void Init_guestRouteCache() => guestRouteCacheList.Clear();
    public bool Is_guestRouteCache(int sx, int sy, int ex, int ey) => guestRouteCacheList.Find(sx, sy, ex, ey) != null;
    public void Reflect_guestRouteCache(int sx, int sy, int ex, int ey) => guestRouteCacheList.Restore(sx, sy, ex, ey);
    public void Create_guestRouteCache(int sx, int sy, int ex, int ey) => guestRouteCacheList.Store(Get_mapchip(sx, sy), Get_mapchip(ex, ey));
}
