namespace form;

partial class SubForm
{
    const int CHARAINFO_CHASE_NG = 0;
    const int CHARAINFO_CHASE_OK = 1;

    /// <summary>The guest was tapped on the map, and the view can follow him again.</summary>
    public int charaInfoChase;
}
