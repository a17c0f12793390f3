namespace data;

// What an item is good for.
partial class ItemData
{
    const int Center = 120;

    /// <summary>Special thanks instead of an ordinary present.</summary>
    const int ThanksPresent = 11;

    /// <summary>Which of four values each kind of effect raises.</summary>
    public static readonly bool[][] MONSTER_PARAMUP_DATA =
    [
        [true, false, false, false], [false, true, false, false], [false, true, false, true], [false, false, true, false], [false, false, false, true],
        [true, false, false, false], [false, false, true, false], [false, false, false, true], [true, false, false, false], [false, false, false, true],
    ];

    /// <summary>One line in the middle of the screen, in the font that is set.</summary>
    /// <param name="dx">Not used.</param>
    public static void Draw_itemExplain(Graphics g, ItemData itemData, int dx, int dy)
    {
        g.SetColor(AppData.COLOR_BLACK);
        if (itemData.GetEffectText() is { } text)
            g.DrawString2(text, Center, dy, Graphics.ANCHOR_CENTER);
        else if (itemData.type_paramUp_ < 6)
            DrawGolfEffect(g, itemData.type_paramUp_, dy);
    }

    /// <summary>Null for effects on golf skills, and for things without any.</summary>
    string GetEffectText() => type_paramUp_ switch
    {
        6 => Language.LT(type_present_ == ThanksPresent ? "満足とがんばりが上昇します" : "ショップで高額で取引されます"),
        7 => Language.LT("魔法素材として使えそうです"),
        8 => Language.LT("HPを<co=0065FF><0></co>回復します", recoverValue_),
        _ when IsSpProc(SPPROCTYPE_EXCHANGE_MONEY) => Language.LT("お金と交換します"),
        _ => null,
    };

    /// <summary>The skill's icon, its name in blue, and that it rises.</summary>
    static void DrawGolfEffect(Graphics g, int effect, int dy)
    {
        var skill = Math.Min(effect, CharacterData.GOLFPARAM_PAT);
        var name = Language.LT(CharacterData.GOLFPARAM_NAME[skill]);
        var ending = Language.LT(effect == 0 ? "の最大値が上昇します" : "が上昇します");
        var font = g.GetFont();
        var half = (font.StringWidth(name) + font.StringWidth(ending) + 18 + (Language.English() ? 2 : 0)) / 2;
        SubForm.Draw_icon(g, Center - half, dy - 2, 2, skill);
        g.SetColor(AppData.COLOR_BLUE);
        g.DrawString(name, Center + 18 - half, dy);
        g.SetColor(AppData.COLOR_BLACK);
        g.DrawString(ending, Center + half, dy, Graphics.ANCHOR_RIGHT);
    }

    public int Get_monsterParamUpValue(int monsterParamId)
    {
        var raised = MONSTER_PARAMUP_DATA[type_paramUp_];
        if (!raised[monsterParamId])
            return 0;
        var value = presentValue_;
        foreach (var isRaised in raised)
        {
            if (isRaised)
                value = value * 60 / 100;
        }
        return value;
    }
}
