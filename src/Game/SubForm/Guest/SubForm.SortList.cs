/*
 * Lets the player choose an order for guest lists and applies it. The screen asks for the order
 * first and the direction second, and stores both in udat_.paramI_ only when the direction is
 * answered. Sort_charaList is static and reads those two values, so it works without the screen
 * being open.
 */
namespace form;

// Order of guest lists. Not every order has a value to sort by.
partial class SubForm
{
    public const int TYPE_SORT_LIST = 51;

    /// <summary>
    /// Indexed by the SORTID_ numbers, so a name has to stand at the place of its number.
    /// </summary>
    static readonly string[] SORTID_NAME = ["基本の並び", "満足度順", "がんばり順", "獲得勲章順", "Lv順", "HP順", "攻撃力順", "防御力順", "魔法力順"];

    public const int SORTID_DATA = 0;
    public const int SORTID_MENTAL_SATISFY = 1;
    public const int SORTID_MENTAL_WORK = 2;
    public const int SORTID_GETMEDAL_NUM = 3;
    public const int SORTID_LV = 4;
    public const int SORTID_PARAM_HP = 5;
    public const int SORTID_PARAM_CHARGE = 6;
    public const int SORTID_PARAM_DEFFENCE = 7;
    public const int SORTID_PARAM_MAGIC = 8;
    /// <summary>
    /// The count of orders, used to fill the list. It has to match the length of SORTID_NAME, as
    /// rows look up their names by index.
    /// </summary>
    public const int SORTID_MAX = 9;

    public const int SORTORDER_UP = 0;
    public const int SORTORDER_DOWN = 1;

    void Init_type_sort_list()
    {
        ary1_ = new Vector();
        for (var id = 0; id < SORTID_MAX; id++)
            ary1_.Add(id);
        (select_, scrollValue_) = (0, 0);
    }

    void Update_type_sort_list()
    {
        if (dialog_ != null)
        {
            var order = dialog_.result_;
            dialog_ = null;
            // The answers stand in the order of the SORTORDER_ numbers, 0 for ascending and 1 for
            // descending, so the result is stored as it is. With another result the list simply
            // goes on.
            if (order is SORTORDER_UP or SORTORDER_DOWN)
            {
                (udat_.paramI_[UserData.PARAMI_SORT_ID], udat_.paramI_[UserData.PARAMI_SORT_ORDER]) = (select_, order);
                Pop(0);
                return;
            }
        }
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
            Push(LT("並び順はどうしますか？"), LT("昇順\t降順"));
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_sort_list(Graphics g)
    {
        apdat_.Draw_window(g, 153, 155, 0, LT("並び順の変更"), 0);
        apdat_.Draw_box(g, 49, 65, 192, 192, 0);
        var size = GetListFontSize(g, 117, SORTID_NAME);
        foreach (var (i, _, y) in Rows<object>(72))
        {
            DrawListRow(g, i, 51, y, 128, 18, 48);
            DrawListText(g, LT(SORTID_NAME[i]), 118, y + 3, AppData.COLOR_BLACK, size, Graphics.ANCHOR_CENTER);
        }
        Draw_scrollBar(g, 181, 67, 123, ary1_.Size() - 1, BASE_LISTNUM);
    }

    public static void Sort_charaList(Vector<CharacterData> ary)
    {
        Func<CharacterData, int> getKey = udat_.paramI_[UserData.PARAMI_SORT_ID] switch
        {
            SORTID_DATA => guest => guest.id_,
            SORTID_LV => guest => guest.Get_lv(),
            SORTID_PARAM_HP => guest => guest.Get_golfParam(CharacterData.GOLFPARAM_POWER),
            _ => null,
        };
        // Orders without a key leave the list exactly as it came.
        if (getKey == null)
            return;
        // Both comparisons are strict, so two guests with equal keys match neither of them. For
        // keys 3 and 5 the first one holds, for 5 and 3 the second.
        if (udat_.paramI_[UserData.PARAMI_SORT_ORDER] == SORTORDER_UP)
            GameUtil.ExchangeSort(ary, (a, b) => getKey(a) < getKey(b));
        else
            GameUtil.ExchangeSort(ary, (a, b) => getKey(a) > getKey(b));
    }
}
