namespace form;

// For developers: a faster game, and one that begins rich. All switches are off in a build for players.
partial class GameForm
{
    const int FastSteps = 24, SkipSteps = 20;
    const int StartMoney = 100000;

    /// <returns>Steps in this update while a key makes the game run ahead; else 0.</returns>
    int GetDebugSteps()
    {
        if (!Config.DEBUG_CMD && !Config.PTW)
            return 0;
        var steps = canvas_.CheckKeyState(Canvas.KEY_4) ? FastSteps
            : canvas_.CheckKeyState(Canvas.KEY_5 | Canvas.KEY_6) || canvas_.IsGameSkip() ? SkipSteps
            : 0;
        if (steps > 0)
            udat_.paramI_[UserData.PARAMI_MONTHUPDATE_SKIPCNT]++;
        return steps;
    }

    void ApplyDebugStart()
    {
        if (MyConfig.DEBUG_START_TENANT_ALLOPEN)
        {
            foreach (var kind in apdat_.tenantData_)
                kind.ChangeState(TenantData.STATE_HAVE);
        }
        if (MyConfig.DEBUG_START_MONEY)
            apdat_.Add_money(StartMoney, UserData.RECORD_ID_ELSE);
        if (MyConfig.DEBUG_WORK)
            Test_method();
        if (!MyConfig.DEBUG_CHECK_COMPE)
            return;
        foreach (var compe in apdat_.compeData_)
        {
            compe.ChangeState(CompeData.STATE_FINDED);
            compe.Off_gameFlag(CompeData.GAMEFLAG_ACT_COMPE | CompeData.GAMEFLAG_BUS_ARRIVE);
            compe.Set_publishWeekNum();
        }
    }

    /// <summary>Directions all around, to be compared with their angles.</summary>
    static void Test_method()
    {
        const int Directions = 100;
        for (var i = 0; i < Directions; i++)
        {
            var (x, y) = (Math.Cos(i * 2 * Math.PI / Directions), Math.Sin(i * 2 * Math.PI / Directions));
            Log.Print($"■GameForm Test_method() {x:F2}, {y:F2}: {Lib.GetDegree(0, 0, x, y):F1}");
        }
    }

    /// <summary>Keys of the main state.</summary>
    void UpdateDebugKeys()
    {
        if (!Config.DEBUG_CMD)
            return;
        if (canvas_.CheckKeyState(Canvas.KEY_SELECT))
            apdat_.map_.Get_mapchip(Camera.camera_address[0], Camera.camera_address[1])?.LogOut_info();
        if (canvas_.CheckKeyRepeat(Canvas.KEY_1))
            Test_key1();
    }

    void Test_key1() => udat_.Regist_bonusReport(0, apdat_.characterData_[0].id_, [0, 0, 45, 0, 0]);

    /// <summary>Why guests come or don't.</summary>
    void DrawAppearInfo(Graphics g)
    {
        var mark = udat_.Get_charaAppearEva();
        g.PushFont(12);
        g.SetColor(0, 0, 255);
        g.DrawString(LT("出現評価：<0>", mark), 5, 35);
        g.DrawString(LT("出現情報：<0>/<1>(<2>%)", $"{udat_.Get_charaAppearNum()}\t{udat_.Get_charaAppearAbleNum(mark)}\t{udat_.Get_charaAppearRate(mark)}"), 5, 55);
        g.PopFont();
    }
}
