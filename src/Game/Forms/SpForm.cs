namespace form;

/// <summary>Sends saves to the support, and fetches them back. Without an address for it the screen closes at once.</summary>
public partial class SpForm : MyFormBase
{
    /// <summary>What went wrong, or null.</summary>
    readonly Exception error_;

    /// <summary>Begins the inquiry code.</summary>
    readonly string tag_;

    public SpForm() : this(null, "") { }
    public SpForm(Exception error, string tag) : base(AppData.FORMID_RANK) => (error_, tag_) = (error, tag);

    public override bool Update()
    {
        Pop();
        return true;
    }
}
