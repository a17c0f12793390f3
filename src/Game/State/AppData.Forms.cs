/*
 * Opens, closes and checks screens through the one FormManager, and holds small helpers for error
 * texts and number lists.
 */
using vanto.nexa.system;

namespace main;

partial class AppData
{
    /// <summary>Opens a screen directly above the one that is running.</summary>
    public bool Push(FormBase form)
    {
        var forms = FormManager.GetInstance();
        return forms.Push(forms.GetCurrentForm(), form);
    }

    public bool IsTopForm(FormBase formBase) => FormManager.GetInstance().GetTopForm() == formBase;

    /// <summary>Closes every menu.</summary>
    public bool RemoveAllMenuForms()
    {
        var forms = FormManager.GetInstance();
        // Runs from the top down: closing a screen shortens the list, and going upwards would skip
        // the one that moves into its place.
        for (var i = forms.GetFormsNum() - 1; i >= 0; i--)
        {
            if (forms.GetForm(i) is SubForm { id_: FORMID_SUB } screen && screen.IsMenu())
                forms.Pop(screen);
        }
        return true;
    }

    public bool ShowNews(int id, string arg)
    {
        Push(SubForm.MakeNews(id, arg));
        return Push(MakeNewsNotice());
    }

    public string GetHttpErrorText() =>
        Http.GetErrorText() is { Length: > 0 } text ? text : Language.LT("通信を許可し電波状況<br>を確認して下さい");

    public int[] IntegerVectorToIntAry(Vector ary)
    {
        var values = new int[ary.Size()];
        // Each element has to be a JInteger, otherwise the cast throws. An empty list gives an
        // empty array.
        for (var i = 0; i < values.Length; i++)
            values[i] = ((JInteger)ary.Get(i)).IntValue();
        return values;
    }

    public static bool IsSystemLanguage() => true;
}
