namespace game;

// What guests say. Their lines are rows of the table of balloons.
partial class Character2
{
    public const int CF_ID_NOTRETURN = 0;
    public const int CF_ID_TENANT_USE = 1;
    public const int CF_ID_TOWN_GOOUT = 2;
    public const int CF_ID_TOWN_RETURN = 3;
    public const int CF_ID_WAITPLACE1 = 4;
    public const int CF_ID_WAITPLACE2 = 5;
    public const int CF_ID_WAITPLACE_NONE = 6;
    public const int CF_ID_GOLF_OB = 7;
    public const int CF_ID_GOLF_CUPIN_HOLEINONE = 8;
    public const int CF_ID_GOLF_CUPIN_RECORD_PLUS = 9;
    public const int CF_ID_GOLF_CUPIN_RECORD_PER = 10;
    public const int CF_ID_GOLF_CUPIN_RECORD_MINUS = 11;
    public const int CF_ID_GOLF_BADFUKIDASHI = 12;
    public const int CF_ID_GOLF_BADFUKIDASHI_COURSEBAD = 13;
    public const int CF_ID_GOLF_NICEON = 14;
    public const int CF_ID_GOLF_SHOT = 15;
    public const int CF_ID_GOLF_FAIRWAYKEEP = 16;
    public const int CF_ID_GOLF_RETURN_OB5 = 17;

    /// <summary>The first of six, by weather.</summary>
    public const int CF_ID_GOLF_WEATHER_0_CLEAR_SUNNY = 18;
    public const int CF_ID_GOLF_WEATHER_5_SNOW = 23;
    public const int CF_ID_GOLF_NORMAL_COMMENT = 24;
    public const int CF_ID_GOLF_NORMAL_COMMENT2 = 25;

    /// <summary>Each occasion has its own chance, and a guest says one thing at a time.</summary>
    /// <param name="wait">Ticks until the balloon shows, besides those of its row.</param>
    /// <returns>The guest will speak.</returns>
    public bool Regist_charaFukidashi(int charaFukidashiId, int wait)
    {
        var row = apdat_.charaFukidashiData_[charaFukidashiId];
        if (GameUtil.Random(1000) >= row.dispRate_ || IsEffectQueued(EFF_CHARAFUKIDASHI))
            return false;
        AddEffectCharaFukidashi(wait + row.wait_, row.dispTime_, charaFukidashiId, GameUtil.Random(row.comment_.Length));
        return true;
    }

    /// <summary>Golfers talk of the weather, or of anything else.</summary>
    int ChooseSmallTalk()
    {
        if (GameUtil.Random(100) >= 50)
            return CF_ID_GOLF_WEATHER_0_CLEAR_SUNNY + udat_.Get_weatherId();
        return Check_gameFlag(GAMEFLAG_GOLF_HOLEOUT) ? CF_ID_GOLF_NORMAL_COMMENT2 : CF_ID_GOLF_NORMAL_COMMENT;
    }

    /// <summary>Guests who wait talk more than entrants of a competition.</summary>
    void TalkWhileWaiting()
    {
        if (!effect_.IsEmpty())
            return;
        var comment = ChooseSmallTalk();
        for (var tries = Check_gameFlag(GAMEFLAG_COMPE_JOIN) ? 1 : 2; tries > 0; tries--)
            Regist_charaFukidashi(comment, 0);
    }
}
