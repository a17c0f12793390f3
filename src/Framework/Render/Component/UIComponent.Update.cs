/*
 * Updates an element and then its children: the pre-update hooks run first, then OnUpdate with
 * this element as Current, then the children that aren't Float.
 */
namespace vanto.nexa.component;

partial class UIComponent
{
    /// <summary>Before each update.</summary>
    public Action<UIComponent> PreUpdate;

    public void Update() => Update(false);

    /// <param name="forceUpdate">Also while nobody sees it or it takes no input.</param>
    public void Update(bool forceUpdate)
    {
        if (KeyInputMode == KeyInputModes.Modal)
            keypad_.DecideKeyState();
        OnPreUpdate();
        PreUpdate?.Invoke(this);
        // Leaving here skips the children too, though both hooks have already run; force isn't
        // handed down to them.
        if (!forceUpdate && !(Enable && visible_ && drawCall_ > 0))
            return;

        var canvas = Canvas.GetInstance();
        var (current, keypad) = (Current, canvas.currentKeypad_);
        Current = this;
        if (KeyInputMode == KeyInputModes.Modal)
            canvas.currentKeypad_ = keypad_;
        // Even if OnUpdate throws, the previous element and keypad come back, and they do so
        // before the children run.
        try
        {
            OnUpdate();
        }
        finally
        {
            (Current, canvas.currentKeypad_) = (current, keypad);
        }
        // An update may add and remove elements.
        for (var i = 0; i < Components.Count; i++)
            if (Components[i].DisplayMode != DisplayModes.Float)
                Components[i].Update(false);
    }

    public virtual void OnPreUpdate() { }
    public virtual void OnUpdate() { }
}
