namespace game;

// Marks for steps up, to 1000. No screen asks for them.
partial class UserData
{
    const float w_upRank = 0.8f;
    const float w_type = 0.2f;
    const float w_evaItem = 0.5f;
    const float w_combi = 0.5f;

    /// <summary>How well each kind of thing suits each kind of work.</summary>
    static readonly int[][] EVA_OBJTYPE =
        [[1000, 0, 500, 500, 1000, 500], [0, 1000, 500, 500, 1000, 500], [500, 500, 1000, 0, 1000, 500], [500, 500, 0, 1000, 1000, 500], [0, 0, 0, 0, 1000, 500]];

    public int GetUpParamEva(int nowRank, int nextRank, int jobType, int objType) =>
        (int)(w_upRank * GameUtil.RateConvert(nextRank - nowRank, 0, 3, 0, 1000, true) + w_type * EVA_OBJTYPE[jobType][objType]);

    public int GetUpParamEva_Item(int combi, int eva_item) =>
        (int)(w_evaItem * eva_item + w_combi * GameUtil.RateConvert(combi, 0, 2, 0, 1000, true));
}
