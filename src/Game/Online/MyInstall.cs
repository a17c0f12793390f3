namespace system.service;

/// <summary>This game's bonus: a message, and no more.</summary>
public class MyInstall : InstallManager
{
    MyInstall() => (LAYOUT_ID, BONUS_NAME, BONUS_MAX) = (LAYOUT_TYPE_ONEDAY_ONCE, VantoText.LT("メダル"), 999);

    public static new MyInstall GetInstance() => (MyInstall)(instance_ ??= new MyInstall());
    public static void Dispose() => instance_ = null;

    protected override int[][] GetBonusItemRateTable() => [[0, 1000], [100, 3000]];

    public override bool ExecuteApplyBonus(BonusItem item)
    {
        FormManager.GetInstance().Push(SubForm.Make_dialog(VantoText.LT("ボーナスを<0>受け取りました!", item.bonusValue_), "", 0));
        Provisioning(item);
        return true;
    }
}
