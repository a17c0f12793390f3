namespace data;

/// <summary>A movement of a figure seen from one direction: where each part lies in each step.</summary>
public partial class CharaSebData : BaseData
{
    public const int PARTS_SEBID_BODY = 0;
    public const int PARTS_SEBID_HAND = 1;
    public const int PARTS_SEBID_HAT = 2;
    public const int PARTS_SEBID_HEAD = 3;

    /// <summary>The club.</summary>
    public const int PARTS_SEBID_WEAPON = 4;
    public const int PARTS_SEBID_WEAPONEFFECT = 5;
    public const int PARTS_SEBID_ITEM = 6;

    public static readonly string[] PARTS_NAME = ["BODY", "HAND", "HAT", "HEAD", "WEAPON", "WEAPONEFFECT", "ITEM"];

    public string name_;
    public int charaSebSetDataId_, direct_;

    /// <summary>Sprite set of each part.</summary>
    public int[] sebId_;

    /// <summary>Of each part, by step: x and y.</summary>
    public int[][][] offset_ = new int[5][][];

    /// <summary>The same for heads that sit differently.</summary>
    public int[][][] offsetHeadSp_ = new int[2][][];

    // The club, by step: its sprite set, frame, angle, mirrored or not, under the hand or behind everything.
    public int[] weapon_seb_, weapon_sebF_, weapon_degree_, weapon_inversion_, weapon_drawTop_;

    // Its swish, by step.
    public int[] weaponEffect_act_, weaponEffect_type_, weaponEffect_sebF_;
    public int[][] weaponEffect_offset_;

    // Read for their place in the line.
    public int[] floatRing_type0_drawOreder_, floatRing_type1_drawOreder_, floatRing_type2_drawOreder_, floatRing_type3_drawOreder_, floatRing_type4_drawOreder_;
    public int[][] floatRing_type0_offset_, floatRing_type1_offset_, floatRing_type2_offset_, floatRing_type3_offset_, floatRing_type4_offset_;

    /// <summary>All parts, in the order in which they are drawn.</summary>
    public int[] food_drawOrder_;

    /// <summary>Of what the figure holds, by step.</summary>
    public int[][] food_offset_;

    /// <summary>Steps in which the club is in the hand.</summary>
    public int[] ballHaveInfo_;

    public CharaSebData() { }
    public CharaSebData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 35);
        id_ = cells.Int();
        name_ = cells.Text();
        charaSebSetDataId_ = cells.Int();
        direct_ = cells.Int();
        sebId_ = cells.Ints();
        for (var part = 0; part < offset_.Length; part++)
            offset_[part] = cells.IntLists();
        for (var kind = 0; kind < offsetHeadSp_.Length; kind++)
            offsetHeadSp_[kind] = cells.IntLists();
        weapon_seb_ = cells.Ints();
        weapon_sebF_ = cells.Ints();
        weapon_degree_ = cells.Ints();
        weapon_inversion_ = cells.Ints();
        weapon_drawTop_ = cells.Ints();
        weaponEffect_act_ = cells.Ints();
        weaponEffect_type_ = cells.Ints();
        weaponEffect_sebF_ = cells.Ints();
        weaponEffect_offset_ = cells.IntLists();
        (floatRing_type0_drawOreder_, floatRing_type0_offset_) = (cells.Ints(), cells.IntLists());
        (floatRing_type1_drawOreder_, floatRing_type1_offset_) = (cells.Ints(), cells.IntLists());
        (floatRing_type2_drawOreder_, floatRing_type2_offset_) = (cells.Ints(), cells.IntLists());
        (floatRing_type3_drawOreder_, floatRing_type3_offset_) = (cells.Ints(), cells.IntLists());
        (floatRing_type4_drawOreder_, floatRing_type4_offset_) = (cells.Ints(), cells.IntLists());
        food_drawOrder_ = cells.Ints();
        food_offset_ = cells.IntLists();
        ballHaveInfo_ = cells.Ints();
        flag_ = cells.Int();
    }

    public CharaSebSetData Get_charaSebSetData() => apdat_.charaSebSetData_[charaSebSetDataId_];

    public void Init() { }
    public void NewGame() { }
}
