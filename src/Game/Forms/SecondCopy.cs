namespace main;

/// <summary>Runs in place of the game when another copy of it is at work on the same saves: says so, and ends.</summary>
public sealed class SecondCopy : IApplication
{
    public SecondCopy() => Init(this);

    protected override Type ConfigType => typeof(MyConfig);

    public override void OnCreate()
    {
        AppData.OpenStores();
        Language.LoadTranslateTable();
    }

    /// <summary>The program ends by itself after this, because no screen is open.</summary>
    public override void OnStart()
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, "確認");
        dialog.SetText("このゲームはもう開いています。<br>そちらの画面をお使いください。");
        dialog.Show();
    }

    public override void OnUpdate() { }
    public override void OnDraw() { }
}
