using vanto.nexa.component;

namespace vanto.nexa.form;

/// <summary>
/// A screen. The form manager calls <see cref="Init"/> until it succeeds, then <see cref="Update"/> and
/// <see cref="Draw"/> in every frame while the form is on top, and <see cref="Finish"/> until it succeeds once the form
/// was popped.
/// </summary>
public partial class FormBase : TouchValueAccessor, IComponentContainer
{
    // The screens that come with the framework.
    public const int FORMID_CONTROLLER = 200;
    public const int FORMID_LANGUAGESELECT = 201;
    public const int FORMID_GAMEOVER = 202;
    public const int FORMID_DIALOG = 203;
    public const int FORMID_SPLASH = 204;
    public const int FORMID_TROPHY = 205;
    public const int FORMID_SOCIAL = 206;
    public const int FORMID_TROPHY_MANAGER = 207;
    public const int FORMID_GRAPHICS_FONT = 208;
    public const int FORMID_ACCOUNT_DELETE = 209;
    public const int FORMID_REVIEW = 210;

    public int id_;
    public string leftSoftLabel_ = "", rightSoftLabel_ = "", softLabel3_, softLabel4_;

    /// <summary>One of the modes of <see cref="FormManagerBase"/>.</summary>
    public int formProcMode_;

    /// <summary>Set when the form is first pushed, and kept after it was removed.</summary>
    public FormManagerBase formManager_;

    /// <summary>Frames a second while this form is on top; -1 = as the application wants.</summary>
    public int frameRate_ = -1;

    /// <summary>Updates a second; -1 = one for each frame.</summary>
    public int updateFrameRate_ = -1;

    /// <summary>Runs more updates after a slow frame.</summary>
    public bool frameSkip_;

    string typeName_;

    public FormBase(int id) => id_ = id;

    public int GetId() => id_;
    public int GetProcessMode() => formProcMode_;
    public void SetProcessMode(int mode) => formProcMode_ = mode;

    /// <summary>Initialised and not finishing.</summary>
    public bool IsAlive() => formProcMode_ is FormManagerBase.MODE_PREUPDATE or FormManagerBase.MODE_UPDATE or FormManagerBase.MODE_DRAW;
    public bool CheckUsable() => formManager_ != null && formProcMode_ != FormManagerBase.MODE_FINISH;
    public string GetTypeName() => typeName_ ??= GetType().Name;

    public bool IsSubFormEx()
    {
        for (var type = GetType(); Config.USE_FORMEDITOR && type != null; type = type.BaseType)
        {
            if (type.Name == "SubFormEx")
                return true;
        }
        return false;
    }

    /// <returns>False: not ready yet, call again in the next pass.</returns>
    public virtual bool Init() => true;
    public virtual void Draw(Graphics g) { }

    /// <returns>False: this frame's work is not done, update again.</returns>
    public virtual bool Update() => true;
    public virtual bool Resume() => true;
    public virtual void Suspend() { }

    /// <returns>False: the form must stay a little longer.</returns>
    public virtual bool Finish() => true;

    public virtual int DoGetTouchValue(int type, int index) => GetTouchValue(type, index);
    public virtual void DoSetTouchValue(int type, int value) => SetTouchValue(type, value);
    public virtual int GetTouchValue(int type, int index) => 0;
    public virtual void SetTouchValue(int type, int value) { }

    /// <summary>Brings the soft labels up to date before a form that lay below shows them again.</summary>
    public virtual void RefreshSoftLabel() { }

    /// <summary>A full screen of its own, not something that lies over one.</summary>
    public virtual bool CheckMainWindow() => !Config.FRAMEWORK;

    /// <returns>True: the forms below don't see the event.</returns>
    public virtual bool ProcessEvent(AppEvent evt) => false;

    /// <returns>True: the forms below don't get the key. What lies over a screen swallows it.</returns>
    public virtual bool ProcessBackKey() => !CheckMainWindow();
    public virtual bool IsFilledScreen => CheckMainWindow();
    public virtual bool IsShowLowerForm => false;

    public void SetSoftLabel(string left, string right, string soft3, string soft4)
    {
        if (!CheckUsable())
            return;
        (leftSoftLabel_, rightSoftLabel_, softLabel3_, softLabel4_) = (left, right, soft3, soft4);
        ShowSoftLabel();
    }

    internal void ShowSoftLabel() => Canvas.GetInstance().SetSoftLabel(leftSoftLabel_, rightSoftLabel_, softLabel3_, softLabel4_);

    public string GetLeftSoftLabel() => leftSoftLabel_;
    public string GetRightSoftLabel() => rightSoftLabel_;
    public string GetSoftLabel3() => softLabel3_;
    public string GetSoftLabel4() => softLabel4_;

    /// <summary>Opens a form directly above this one.</summary>
    public bool Push(FormBase form)
    {
        formManager_?.Push(this, form, false);
        return true;
    }

    /// <summary>Closes this form.</summary>
    public bool Pop()
    {
        formManager_?.Pop(this);
        return true;
    }

    /// <param name="updateFrameRate">-1: the same as the frame rate.</param>
    public void SetFrameRate(int frameRate, int updateFrameRate, bool frameSkip)
    {
        frameRate_ = frameRate;
        updateFrameRate_ = updateFrameRate == -1 ? frameRate : updateFrameRate;
        frameSkip_ = frameSkip;
    }

    public void SetFrameRate(bool frameSkip) => frameSkip_ = frameSkip;
}
