namespace form;

// A new hole, step by step. Each step but the last goes to the map, and the page opens again when the player comes back.
partial class SubForm
{
    const int HoleTee = 0, HoleGreen = 1, HoleSign = 2, HoleOpen = 3, HoleForget = 4;

    static readonly string[] holeSteps = ["ティーと旗を決める", "グリーンを敷く", "案内板を立てる", "ホールを開く", "埋めもどす"];
    static readonly string[] holeNotes =
    [
        "まずティー、それから旗。逆だと後ろ向きに打ちます。", "旗は、やわらかい芝の上が好きです。", "番号がないと、お客さまは海まで歩きます。",
        "リボンとはさみは、用意してあります。", "この計画はなかったことに。ひつじは黙っています。",
    ];

    /// <summary>Guests could play it: it has tee and pin, a way between them, and shares no tile.</summary>
    static bool IsHoleReady(Course hole) => hole.PinAddress.X > 0
        && !hole.Check_gameFlag(Course.GAMEFLAG_OVERLAP | Course.GAMEFLAG_ROUTENG_OUT_START | Course.GAMEFLAG_ROUTENG_START_PIN | Course.GAMEFLAG_NONE_PIN);

    void Init_type_courseCreate()
    {
        course_ = Course.Get_createCourse();
        udat_.Set_fromCreateCourse(true);
    }

    void Update_type_courseCreate()
    {
        if (BrowseLines(holeSteps.Length))
            TakeHoleStep(select_);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // The plan stays on the map; the menu leads back to it.
            udat_.Set_fromCreateCourse(false);
            Pop();
        }
    }

    void TakeHoleStep(int step)
    {
        switch (step)
        {
            case HoleTee:
                BeginBuilding(TenantData.PIN_TENANTID);
                break;
            case HoleGreen:
                BeginBuilding(TenantData.Get_baseGreenData().id_);
                break;
            case HoleSign:
                BeginBuilding(TenantData.data_signBoard.id_);
                break;
            case HoleOpen when !IsHoleReady(course_):
                Push(LT("まだ打てません。<br>ティーと旗と道を見てください。"));
                break;
            case HoleOpen:
                course_.Off_gameFlag(Course.GAMEFLAG_CREATING);
                course_.Set_attributeInfo();
                EndHole();
                break;
            case HoleForget:
                course_.Delete_course();
                EndHole();
                break;
        }
    }

    void EndHole()
    {
        udat_.Init_createCourse();
        udat_.Set_fromCreateCourse(false);
        apdat_.map_.Proc_updateMapchip(true);
        Pop(ResultToMap);
    }

    void Draw_type_courseCreate(Graphics g)
    {
        DrawPage(g, LT("新しいホール"));
        for (var i = 0; i < holeSteps.Length; i++)
            DrawLine(g, i, LT(holeSteps[i]), i == HoleOpen && IsHoleReady(course_) ? LT("準備よし") : "");
        DrawNote(g, LT(holeNotes[Math.Clamp(select_, 0, holeNotes.Length - 1)]));
    }
}
