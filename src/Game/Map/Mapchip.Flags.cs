namespace game;

partial class Mapchip
{
    // Bits of the save. Those with "work" in their name are off whenever nobody works on the map.

    /// <summary>Lies where the build tool can place its facility.</summary>
    public const int GAMEFLAG_BUILDABLE = 1;
    public const int GAMEFLAG_ENEMYAREA = 2;

    /// <summary>Open ground of a hole.</summary>
    public const int GAMEFLAG_GOLF_COURSE = 4;

    /// <summary>An object on the edge of a hole, or within.</summary>
    public const int GAMEFLAG_GOLF_OBSTACLE = 8;
    public const int GAMEFLAG_GOLF_WORKCHECK = 16;
    public const int GAMEFLAG_GOLF_COURSEOBJ = 32;

    /// <summary>Somebody aims here.</summary>
    public const int GAMEFLAG_GOLF_TARGET = 64;
    public const int GAMEFLAG_WORK_FLAG = 128;

    /// <summary>One of the two tiles that people walk over in an automatic door.</summary>
    public const int GAMEFLAG_AUTODOOR = 256;

    /// <summary>Land that is not bought yet.</summary>
    public const int GAMEFLAG_EXTENDMAPCHIP = 512;
    public const int GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ = 1024;
    public const int GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ2 = 2048;

    // Lines around holes: the edges of the tile by direction, then its inner corners.
    public const int SIDELINEFLAG_UP = 0;
    public const int SIDELINEFLAG_RIGHT = 1;
    public const int SIDELINEFLAG_DOWN = 2;
    public const int SIDELINEFLAG_LEFT = 3;
    public const int SIDELINEFLAG_LEFT_UP = 4;
    public const int SIDELINEFLAG_UP_RIGHT = 5;
    public const int SIDELINEFLAG_RIGHT_DOWN = 6;
    public const int SIDELINEFLAG_DOWN_LEFT = 7;

    public int gameFlag_;

    /// <summary>Lines around the selected hole.</summary>
    public int sideLineFlag_;

    /// <summary>A bit for each direction in which a bridge begins.</summary>
    public int bridgeFlag_;

    public bool Check_gameFlag(int flag) => BitUtil.Check(gameFlag_, flag);
    public void On_gameFlag(int flag) => gameFlag_ |= flag;
    public void Off_gameFlag(int flag) => gameFlag_ &= ~flag;

    public bool Check_sideLineFlag(int dir) => BitUtil.Check(sideLineFlag_, 1 << dir);
    public void On_sideLineFlag(int dir) => sideLineFlag_ |= 1 << dir;
    public void Off_sideLineFlag(int dir) => sideLineFlag_ &= ~(1 << dir);

    // The same around the holes of a competition.
    public bool Check_sideLineFlag_compe(int dir) => BitUtil.Check(paramI_[PARAMI_SIDELINE_COMPE], 1 << dir);
    public void On_sideLineFlag_compe(int dir) => paramI_[PARAMI_SIDELINE_COMPE] |= 1 << dir;
    public void Off_sideLineFlag_compe(int dir) => paramI_[PARAMI_SIDELINE_COMPE] &= ~(1 << dir);
}
