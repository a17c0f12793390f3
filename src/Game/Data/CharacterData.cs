namespace data;

/// <summary>
/// A guest of the cast: what lasts between visits. The figure that walks over the map is a <see cref="Character2"/>.
/// </summary>
public partial class CharacterData : BaseData
{
    /// <summary>Found from the start.</summary>
    public const int FLAG_INIT = 1;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int SPPROCTYPE_HERO = 1;

    // Heads that sit differently.
    public const int SPPROCTYPE_OFFSETHEADSP_FAIRY = 2;
    public const int SPPROCTYPE_OFFSETHEADSP_PIG = 4;
    public const int SPPROCTYPE_COMPE_RIVAL = 8;
    public const int SPPROCTYPE_CLUBPOS_VANTO = 16;

    /// <summary>The player's own figure.</summary>
    public static CharacterData data_hero;

    public string tag_, xls_name_;
    public int spProcType_;

    /// <summary>How much the guest stands out.</summary>
    public int xlsEva_;
    public int xls_gender_, xls_generationDataId_, xls_faceImgId_, xls_bodyImgId_;
    public int[][] execsScript_;
    public int friend_createCourseNum_;

    /// <summary>Golf skills of a new game.</summary>
    public int[] init_baseParam_;

    /// <summary>When the guest comes by itself.</summary>
    public int[][] termsScript_getFriend_;

    /// <summary>A campaign for this feature can bring the guest.</summary>
    public int advertiseAttributeDataId_;

    // One for each member card: what the guest gives, and what it wants for it.
    public int[][][] execsScript_golfParam_, termsScript_request_;
    public string[] requestComment_;
    public int[] requestCommentIndex_;
    public int work_request_attributeDataId_, work_request_tenantDataId_;

    /// <summary>Chance in percent to come along to a competition without being found.</summary>
    public int compe_unFindAppearRate_;
    public int[] drawFaceOnly_faceOffset_;

    public CharacterData() { }

    public CharacterData(string line)
    {
        Load(line);
        Init();
    }

    public void Load(string line)
    {
        var cells = new TableLine(line, 25);
        id_ = cells.Int();
        tag_ = cells.Text();
        xls_name_ = cells.Text();
        xlsEva_ = cells.Int();
        spProcType_ = cells.Int();
        xls_gender_ = cells.Int();
        xls_generationDataId_ = cells.Int();
        xls_faceImgId_ = cells.Int();
        xls_bodyImgId_ = cells.Int();
        execsScript_ = cells.Script();
        friend_createCourseNum_ = cells.Int();
        init_baseParam_ = cells.Ints();
        termsScript_getFriend_ = cells.Script();
        advertiseAttributeDataId_ = cells.Int();
        execsScript_golfParam_ = cells.Scripts(3);
        termsScript_request_ = cells.Scripts(3);
        requestComment_ = [cells.Text(), cells.Text(), cells.Text()];
        requestCommentIndex_ = cells.Ints();
        work_request_attributeDataId_ = cells.Int();
        work_request_tenantDataId_ = cells.Int();
        compe_unFindAppearRate_ = cells.Int();
        drawFaceOnly_faceOffset_ = cells.Ints();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() => data_hero = Array.FindLast(apdat_.characterData_, row => row.IsSpProc(SPPROCTYPE_HERO));

    public bool IsSpProc(int bit) => BitUtil.Check(spProcType_, bit);
    public bool Is_rivalData() => IsSpProc(SPPROCTYPE_COMPE_RIVAL);
    public string Get_name() => xls_name_;

    /// <summary>Guests keep the name of the table.</summary>
    public void Set_name(string name) { }

    /// <summary>Runs an event in which the guest speaks.</summary>
    /// <param name="args">Null: the name of the resort.</param>
    internal void Speak(int eventId, string args)
    {
        const int SpeakerKind = 1;
        if (apdat_.ExecEvent(eventId, args, null) is { } talk)
            (talk.humanCharaType_, talk.humanCharaIndex_) = (SpeakerKind, [id_]);
    }

    public int Get_gender() => paramI_[PARAMI_GENDER];
    public void Set_gender(int gender) => paramI_[PARAMI_GENDER] = gender;
    public GenerationData Get_generationData() => apdat_.generationData_[xls_generationDataId_];
    public bool Is_child() => Get_generationData().id_ < 2;

    /// <summary>What guests of this age pay for each hole on top of its price.</summary>
    public int Get_playCoursePrice() => Get_generationData() is var age ? age.lvUpBonus_price_ * (age.Get_lv() - 1) : 0;
}
