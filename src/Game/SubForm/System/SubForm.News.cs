/*
 * Builds and shows a newsletter. MakeNews fills in the text, lays it out once and counts its
 * pages, and the other methods rely on that layout and count. Update_type_news turns pages or
 * closes, and Draw_type_news shows the part of the layout that belongs to page_.
 */
namespace form;

// The newsletter: a title, and a text on pages of six lines.
partial class SubForm
{
    public const int TYPE_NEWS = 11;

    const int NEWS_LINES = 6;
    const int NewsFontSize = 11;

    /// <summary>Title of a newsletter.</summary>
    public string name_;

    public static SubForm MakeNews(int id, string arg)
    {
        var hub = AppData.GetInstance();
        var text = StringUtil.Replace(hub.newsTexts_[id], arg ?? hub.save_.strs[AppData.SAVES_NAME]);
        var layout = new TextLayout(false, true);
        layout.SetSize(177, Jp() ? 108 : 106);
        layout.SetLineSpace(6);
        layout.SetFontSize(NewsFontSize);
        layout.SetTextFormat(true);
        layout.SetColor(AppData.COLOR_BLACK);
        layout.SetText(text);
        layout.Flush();
        // Pages are rounded up, with at least one: a height of 215 and a line step of 17 give 221
        // / 17 = 13 lines, and (13 + 5) / 6 = 3 pages.
        return new SubForm(TYPE_NEWS)
        {
            name_ = hub.newsTitles_[id],
            text_ = text,
            textLay_ = layout,
            pagesNum_ = Math.Max(((layout.GetHeight() + 6) / layout.GetLineStep() + NEWS_LINES - 1) / NEWS_LINES, 1),
        };
    }

    void Update_type_news()
    {
        page_ = (page_ + pagesNum_ + GetPageStep()) % pagesNum_;
        if (IsConfirmed())
        {
            // Confirming reads on and closes on the last page; the back key closes from wherever
            // the reader is.
            if (page_ + 1 < pagesNum_)
                page_++;
            else
                Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_news(Graphics g)
    {
        var title = LT("<0> <1>/<2>", $"{AppData.NEWS_START_NAME}\t{page_ + 1}\t{pagesNum_}");
        apdat_.Draw_window(g, 224, 179, 0, title, 0);
        if (pagesNum_ > 1)
            Draw_titleBarArrow(g, 224, 179, title);
        g.DrawImage(apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_NEWS_PAPER], 16, 49);
        DrawString_colorAndFontSizeLimit(g, name_, 116, 60, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 107);
        // The last argument skips the lines of earlier pages: with a line step of 17, page_ 1
        // starts 6 * 17 = 102 down.
        textLay_.Draw(g, 27, 81, page_ * NEWS_LINES * textLay_.GetLineStep());
        AddConfirmTouch();
    }
}
