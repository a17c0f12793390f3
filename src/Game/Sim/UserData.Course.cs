namespace game;

// Laying out a hole, buying land.
partial class UserData
{
    /// <summary>World units in a yard.</summary>
    public const float GOLFCARRY_CONVERT_VALUE = 3.4f;

    public static float Convert_gameDisToGolfCarry(float gameDis) => gameDis / GOLFCARRY_CONVERT_VALUE;
    public static float Convert_golfCarryToGameDis(float golfCarry) => golfCarry * GOLFCARRY_CONVERT_VALUE;

    /// <summary>No hole is being laid out.</summary>
    public void Init_createCourse()
    {
        for (var i = PARAMI_CREATECOURSE_STARTX; i <= PARAMI_CREATECOURSE_BACKUP_STARTSEBF; i++)
            paramI_[i] = -1;
    }

    public void Reflect_continueGameData(bool isGameStart) { }
    public void Proc_checkExtendAble() { }
    public void Proc_comeback_numTenantNum() { }

    /// <summary>One more guest asks for a lesson.</summary>
    public void Add_lessonAnounceNum() { }
}
