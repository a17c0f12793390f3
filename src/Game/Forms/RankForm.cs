namespace form;

/// <summary>The best final scores.</summary>
public partial class RankForm() : MyFormBase(AppData.FORMID_RANK)
{
    public override bool Update()
    {
        Pop();
        return true;
    }
}
