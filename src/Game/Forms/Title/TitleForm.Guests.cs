namespace form;

// Guests who walk along the lower edge of the picture, from one side to the other.
partial class TitleForm
{
    const int HOBJ_MAX = 20;

    // What is known of each.
    const int HOBJP_EXIST = 0;
    const int HOBJP_PDATAID = 1;
    const int HOBJP_PX = 2;
    const int HOBJP_PY = 3;

    /// <summary>1 to the right, 0 to the left.</summary>
    const int HOBJP_DIRECT = 4;
    const int HOBJP_FRAME = 5;
    const int HOBJP_MAX = 6;

    // Where they come in and leave, in a view that is 240 wide. A wider one moves both out.
    const int SIDE_LEFT = -18;
    const int SIDE_RIGHT = 254;

    /// <summary>Steps in which they fade in and out at the sides.</summary>
    const int SIDE_FADEFRAME = 4;
    const int TITLE_INIT_PY_MIN = 210;
    const int TITLE_INIT_PY_MAX = 217;

    /// <summary>Rows of the character table.</summary>
    static readonly int[] TITLE_GUEST = [0, 1, 2, 8, 9, 10, 16, 17, 18, 25, 26, 27, 33, 34, 35, 41, 42, 43, 49, 50, 23];

    int[][] ta_data = MakeGuests();

    /// <summary>Updates until the next one comes, and those that have passed.</summary>
    int APPEAR_TIME, apeear_cnt;

    /// <summary>Their own chance: the simulation's must not depend on how long the title was open.</summary>
    readonly JRandom random = new();

    static int[][] MakeGuests() => [.. Enumerable.Range(0, HOBJ_MAX).Select(_ => new int[HOBJP_MAX])];

    void ClearGuests() => (ta_data, APPEAR_TIME, apeear_cnt) = (MakeGuests(), 0, 0);

    int Margin => Math.Max(0, (view_.GetGameWidth() - 240) / 2);
    int Random(int from, int to) => from + random.NextInt(to - from + 1);

    void Update_titleAnime()
    {
        foreach (var guest in ta_data)
        {
            if (guest[HOBJP_EXIST] == 0)
                continue;
            guest[HOBJP_FRAME] = (guest[HOBJP_FRAME] + 1) % int.MaxValue;
            guest[HOBJP_PX] += 2 * guest[HOBJP_DIRECT] - 1;
            if (guest[HOBJP_PX] < SIDE_LEFT - Margin || guest[HOBJP_PX] > SIDE_RIGHT + Margin)
                guest[HOBJP_EXIST] = 0;
        }
        if (++apeear_cnt < APPEAR_TIME)
            return;
        (apeear_cnt, APPEAR_TIME) = (0, Random(20, 70));
        if (Array.Find(ta_data, guest => guest[HOBJP_EXIST] == 0) is { } free)
            Enter(free);
    }

    void Enter(int[] guest)
    {
        Array.Clear(guest);
        guest[HOBJP_EXIST] = 1;
        guest[HOBJP_PDATAID] = TITLE_GUEST[random.NextInt(TITLE_GUEST.Length)];
        guest[HOBJP_DIRECT] = random.NextInt(2);
        guest[HOBJP_PX] = guest[HOBJP_DIRECT] == 1 ? SIDE_LEFT - Margin : SIDE_RIGHT + Margin;
        guest[HOBJP_PY] = Random(TITLE_INIT_PY_MIN, TITLE_INIT_PY_MAX);
    }

    void Draw_titleAnime(Graphics g)
    {
        // Who walks further down hides the others.
        for (var y = TITLE_INIT_PY_MIN; y <= TITLE_INIT_PY_MAX; y++)
        {
            foreach (var guest in ta_data)
            {
                if (guest[HOBJP_EXIST] == 1 && guest[HOBJP_PY] == y)
                    DrawGuest(g, guest);
            }
        }
    }

    void DrawGuest(Graphics g, int[] guest)
    {
        var (x, y) = (guest[HOBJP_PX], guest[HOBJP_PY] + view_.GetGameHeight() - 240);
        var steps = Math.Min(x - SIDE_LEFT, SIDE_RIGHT - x) + Margin;
        var isFading = steps < SIDE_FADEFRAME;
        if (isFading)
            g.PushRenderMode(Graphics.OP_ADD, 64 * steps, 255 - 64 * steps);
        Character2.Draw_charaShadow_insert(g, x, y, false, 0);
        var row = apdat_.characterData_[guest[HOBJP_PDATAID]];
        UserData.GetInstance().Push_dispHuman_charaDataId(row.id_);
        UserData.Set_drawParam_subFormFrame(Character2.SEB_H_WALK, row.Get_imgInfo(), guest[HOBJP_FRAME] % 20 / 5,
            guest[HOBJP_DIRECT] == 1 ? 1 : 2, guest[HOBJP_FRAME], 0);
        UserData.Draw_player_subForm(g, x, y);
        if (isFading)
            g.PopRenderMode();
    }
}
