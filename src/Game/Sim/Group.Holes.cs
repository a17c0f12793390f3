/*
 * Lets a hole ask a party for its number, state, step, flags, leader and course. Except for the
 * leader and the course, the answers come straight from paramI_, which the PARAMI_ constants
 * index. Get_group_fromObjId goes the other way, from a stored number back to the party.
 */
namespace game;

// What holes ask of a party.
partial class Group
{
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_STATE = 1;
    public const int PARAMI_STEP = 3;
    public const int PARAMI_GAMEFLAG = 5;
    /// <summary>
    /// Length of paramI_, so each index above must stay below it.
    /// </summary>
    public const int PARAMI_MAX = 9;

    /// <summary>Plays a hole.</summary>
    public const int STATE_GOLF = 1;

    /// <summary>Waits for its turn.</summary>
    public const int STEP_GOLF_005_ORDER = 1;

    public const int GAMEFLAG_JOINCOMPE = 1;
    public const int GAMEFLAG_COMPE_HOLEOUT = 4;

    public int[] paramI_ = new int[PARAMI_MAX];

    /// <summary>The leader first.</summary>
    public Vector<Character2> memberList_ = new();
    public Course course_;

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public int Get_state() => paramI_[PARAMI_STATE];
    public int Get_step() => paramI_[PARAMI_STEP];
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public Character2 Get_leader() => memberList_.FirstElement();
    public void Set_course(Course course) => course_ = course;

    /// <summary>Null when no party has the number.</summary>
    public static Group Get_group_fromObjId(int objId)
    {
        // Searches the list in order and stops at the first match.
        foreach (var group in AppData.GetInstance().groupList_)
        {
            if (group.Get_objId() == objId)
                return group;
        }
        return null;
    }
}
