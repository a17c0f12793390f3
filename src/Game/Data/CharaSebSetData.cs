namespace data;

/// <summary>A movement of a figure: which pictures in each of the four directions, and when each step ends.</summary>
public partial class CharaSebSetData : BaseData
{
    public const int FLAG_ROOP = 1;
    public const int FLAG_BATTLETYPE_DATA = 2;

    public const int SPPROCTYPE_SWING = 1;
    public const int SPPROCTYPE_PAT = 2;
    public const int SPPROCTYPE_HAVE1 = 4;
    public const int SPPROCTYPE_HAVE2 = 8;
    public const int SPPROCTYPE_SITACTION = 16;

    public static CharaSebSetData data_swingData, data_patData, data_have1Data, data_have2Data;

    public string name_;

    /// <summary>A row of <see cref="CharaSebData"/> for each direction.</summary>
    public int[] sebDataId_;

    /// <summary>Ticks from the beginning to the end of each step. The last but one is when the ball is hit.</summary>
    public int[] animeFrame_;
    public int spProcType_;

    public CharaSebSetData() { }
    public CharaSebSetData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 6);
        id_ = cells.Int();
        name_ = cells.Text();
        sebDataId_ = cells.Ints();
        animeFrame_ = cells.Ints();
        spProcType_ = cells.Int();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        data_swingData = FindLast(SPPROCTYPE_SWING);
        data_patData = FindLast(SPPROCTYPE_PAT);
        data_have1Data = FindLast(SPPROCTYPE_HAVE1);
        data_have2Data = FindLast(SPPROCTYPE_HAVE2);
    }

    static CharaSebSetData FindLast(int spProcType) => Array.FindLast(apdat_.charaSebSetData_, row => row.IsSpProc(spProcType));

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    public static CharaSebSetData Get_charaSebSetData(int seb) => apdat_.charaSebSetData_[seb];
    public static CharaSebData Get_charaSebData(int sebId, int direct) => apdat_.charaSebData_[Get_charaSebSetData(sebId).sebDataId_[direct]];
    public int Get_allAnimeTime() => animeFrame_[^1];
    public static int Get_allAnimeTime(int seb) => Get_charaSebSetData(seb).Get_allAnimeTime();
    public int Get_actionTime() => animeFrame_[^2];
    public int Get_animeTime(int index) => animeFrame_[index];

    /// <summary>The step that shows at this tick.</summary>
    public int Get_animeIndex(int cnt)
    {
        if (animeFrame_.Length == 0)
            return 0;
        var total = Get_allAnimeTime();
        var time = total == 0 ? cnt : cnt % total;
        for (var step = 0; step < animeFrame_.Length; step++)
        {
            if (time < animeFrame_[step])
                return step;
        }
        return 0;
    }

    public void Init() { }
    public void NewGame() { }
}
