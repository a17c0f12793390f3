/*
 * Gives each kind of prize a fixed number from 0 to 20. Make_getObj_event expects such a number as
 * the first of its values and puts it into workI_ right behind the presentation, at index 1. Since
 * stored data refers to the numbers, a new kind belongs at the end, from 21 on; moving one would
 * turn existing prizes into others.
 */
namespace form;

// Kinds of prizes that characters and events hand out. Tables hold these numbers.
partial class SubForm
{
    /// <summary>
    /// Zero is a real kind, so a value that was left unset reads as an item.
    /// </summary>
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ITEM = 0;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_TENANT = 1;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_GUEST = 2;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_EXTEND = 3;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE = 4;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_MONEY = 5;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI = 6;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_PLAYER = 7;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT = 8;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT = 9;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT = 10;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_MEDAL = 11;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_WEAPON = 12;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ARMOUR = 13;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ACCESSORY = 14;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY = 15;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_JOB = 16;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_JOB2 = 17;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT_MAGICKNOWLEDGE = 18;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_MYHOMETAX = 19;
    public const int ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL = 20;
}
