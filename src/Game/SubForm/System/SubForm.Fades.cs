namespace form;

// The view closes and opens like a book's page being turned over: cloth comes in from both sides, or draws back.
partial class SubForm
{
    const int LeastFadeTime = 10;

    int FadeTime => Math.Max(value1_, LeastFadeTime);

    void Update_type_fade()
    {
        formMan_.DrawAllForms();
        if (frame_ >= FadeTime)
            Pop(0);
    }

    void Draw_type_fadeIn(Graphics g) => DrawCurtain(g, FadeTime - frame_);
    void Draw_type_fadeOut(Graphics g) => DrawCurtain(g, frame_);

    void DrawCurtain(Graphics g, int closed)
    {
        var (width, height) = (view_.GetGameWidth(), view_.GetGameHeight());
        var cover = (width + 1) / 2 * Math.Clamp(closed, 0, FadeTime) / FadeTime;
        g.FillRect(-g.GetOriginX(), -g.GetOriginY(), cover, height, clothLineColor);
        g.FillRect(width - cover - g.GetOriginX(), -g.GetOriginY(), cover, height, clothLineColor);
    }
}
