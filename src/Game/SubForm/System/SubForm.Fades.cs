namespace form;

// The view fades to black and back, and small screens give way to the map.
partial class SubForm
{
    public const int TYPE_FADEIN = 46;
    public const int TYPE_FADEOUT = 47;
    public const int TYPE_CHANGE_FORM = 48;

    int FadeTime => value1_;
    int NextForm => value1_;

    void Update_type_fadeIn()
    {
        if (frame_ == 1)
            udat_.Off_gameFlag(UserData.GAMEFLAG_MAP_ALLBLACK);
        Update_type_fadeOut();
    }

    void Update_type_fadeOut()
    {
        formMan_.DrawAllForms();
        apdat_.frmGame_.Set_allDraw(2);
        if (frame_ >= FadeTime)
            Pop();
    }

    void Draw_type_fadeIn(Graphics g) => DrawVeil(g, 255, 0);
    void Draw_type_fadeOut(Graphics g) => DrawVeil(g, 0, 255);

    void DrawVeil(Graphics g, int from, int to)
    {
        var alpha = GameUtil.RateConvert(frame_, 0, FadeTime, from, to, true);
        g.FillRect(-g.GetOriginX(), -g.GetOriginY(), view_.GetGameWidth(), view_.GetGameHeight(), Graphics.GetColorOfRGB(0, 0, 0, alpha));
    }

    /// <summary>Goes to the form whose number was given, over which nothing stays open. Only the map can be meant.</summary>
    void Update_type_changeForm()
    {
        if (NextForm == AppData.FORMID_GAME && apdat_.frmGame_ != null)
            formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
        else
            Pop();
    }
}
