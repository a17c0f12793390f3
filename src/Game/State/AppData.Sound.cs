namespace main;

partial class AppData
{
    /// <summary>Sounds of the pack that are music and repeat; all others are effects.</summary>
    public static readonly int[] BGM = [9, 12, 13, 14, 15, 16, 17];
    public static readonly int[] SE = [0, 1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30];

    public void PlayBgm(int bgm) { }
    public void PlayBgmMain() { }
    public void StopBgm(int bgm) { }
    public void PlaySe(int se) { }
    public void PlayJingle(int jingle) { }

    /// <summary>Opens a screen directly above the one that is running.</summary>
    public bool Push(FormBase form)
    {
        var forms = FormManager.GetInstance();
        return forms.Push(forms.GetCurrentForm(), form);
    }

    public bool IsTopForm(FormBase formBase) => FormManager.GetInstance().GetTopForm() == formBase;
    public bool RemoveAllMenuForms() => true;
}
