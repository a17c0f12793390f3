/*
 * Numbers the subjects of a report from 0 to 7, with REPORTID_MAX as their count, and keeps one
 * such number in each screen object.
 */
namespace form;

// What screens that tables open are about.
partial class SubForm
{
    public const int REPORTID_MAGICPOT_WEAPON = 0;
    public const int REPORTID_COURSE_DEVEL = 1;
    public const int REPORTID_GROUPLVUP_CHARA = 2;
    public const int REPORTID_OPENTOURNAMENT_LVUP = 3;
    public const int REPORTID_TACTICVALUE1 = 4;
    public const int REPORTID_TACTICVALUE2 = 5;
    public const int REPORTID_GROUP_CREATE = 6;
    public const int REPORTID_CART_GET = 7;
    public const int REPORTID_MAX = 8;

    /// <summary>
    /// Starts at 0, which is also REPORTID_MAGICPOT_WEAPON.
    /// </summary>
    public int reportId_;
}
