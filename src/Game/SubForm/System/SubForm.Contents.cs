namespace form;

// The menu is the contents page of the book. Its chapters are pages too, and the story writes new lines into them.
partial class SubForm
{
    /// <summary>Answer of a screen that has sent the player back to the map: the menus under it close as well.</summary>
    const int ResultToMap = 100;

    /// <param name="Opens">Type of the screen.</param>
    /// <param name="Unlock">Menu that the story has to open first; -1 = always there.</param>
    sealed record Entry(string Name, string Note, int Opens, int Unlock = -1);

    static readonly Dictionary<int, (string Title, Entry[] Entries)> chapters = new()
    {
        [TYPE_MAIN_MENU] = ("もくじ",
        [
            new("つくる", "お店や木、コースのものを置きます。", TYPE_BUILD_YOKO),
            new("ホール", "コースを歩いて、手を入れましょう。", TYPE_COURSE_MENU),
            new("事務所", "書類と、お茶と、すこしの野望。", TYPE_ACTION_MENU),
            new("観察ノート", "だれが来て、何を気に入ったか。", TYPE_INFO_MENU),
            new("道具箱", "記録と設定はこちらです。", TYPE_SYSTEM_MENU),
        ]),
        [TYPE_COURSE_MENU] = ("ホール",
        [
            new("新しいホール", "ひつじに相談してから掘ります。", TYPE_COURSE_CREATE, UserData.MENUOPENID_08_CREATEGOLFCOURSE),
            new("ホールをながめる", "長さ、景色、むずかしさ。", TYPE_COURSE_LIST),
            new("大会をひらく", "カップをみがいておきました。", TYPE_COMPE_LIST, UserData.MENUOPENID_09_COMPE),
        ]),
        [TYPE_ACTION_MENU] = ("事務所",
        [
            new("星の申請", "会長が泣けば合格です。", TYPE_AS_RANKUP_TOWN, UserData.MENUOPENID_02_RANKUP),
            new("マロウの荷車", "お代はハートか自然で。", TYPE_SHOPPING_TOP, UserData.MENUOPENID_03_SHOP),
            new("見出しを打つ", "ジェイが息を吸いこみました。", TYPE_ADVERTISE_LIST, UserData.MENUOPENID_10_ADVERTISE),
            new("お客さまの手紙", "ていねいなものから順に。", TYPE_GUEST_REQUEST_LIST, UserData.MENUOPENID_13_GUESTREQUEST),
        ]),
        [TYPE_INFO_MENU] = ("観察ノート",
        [
            new("ラークムーアのいま", "数字はバケツで数えました。", TYPE_INFO_TOWN),
            new("お客さま", "いとこも別に数えます。", TYPE_GUEST_LIST),
            new("なかよしの会", "会則はたいてい、おやつの話。", TYPE_GROUP_LIST, UserData.MENUOPENID_12_GROUPLIST),
            new("建てたもの", "どれも風に飛ばされていません。", TYPE_INFO_TENANT),
            new("人気", "だれに好かれているか。", TYPE_GENERATION_LIST),
            new("相性のよい景色", "並べると、なぜかうれしい。", TYPE_COURSECOMBI_LIST),
        ]),
        [TYPE_SYSTEM_MENU] = ("道具箱",
        [
            new("記録する", "きょうのことを書きとめます。", TYPE_SAVE),
            new("設定", "音、画面、速さ。", TYPE_CONFIG),
            new("手引き", "レンが二度は言わないこと。", TYPE_MANUAL),
        ]),
    };

    /// <summary>Lines that the player may read now.</summary>
    readonly List<Entry> entries = [];

    void Init_type_contents()
    {
        entries.Clear();
        foreach (var entry in chapters[type_].Entries)
        {
            if (entry.Unlock == -1 || udat_.Is_menuOpenFlag(entry.Unlock, false))
                entries.Add(entry);
        }
        subForm_ = null;
    }

    void Update_type_contents()
    {
        if (subForm_ != null)
        {
            var isDone = subForm_.result_ == ResultToMap;
            subForm_ = null;
            if (isDone)
            {
                Pop(ResultToMap);
                return;
            }
        }
        if (BrowseLines(entries.Count))
        {
            var entry = entries[select_];
            if (entry.Unlock != -1)
                udat_.Off_menuOpenFlag(entry.Unlock, true);
            subForm_ = new SubForm(entry.Opens);
            Push(subForm_);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_SITE))
            Canvas.OpenBrowser(Config.URL_SITE);
    }

    void Draw_type_contents(Graphics g)
    {
        // Only the open page takes touches. Menus are not moved to the middle like other screens.
        if (formMan_.GetTopForm() != this)
            return;
        g.PushOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2, false);
        DrawPage(g, LT(chapters[type_].Title));
        for (var i = 0; i < entries.Count; i++)
        {
            var y = DrawLine(g, i, LT(entries[i].Name), "");
            if (y != -1 && entries[i].Unlock != -1 && udat_.Is_menuOpenFlag(entries[i].Unlock, true))
                Draw_newMark(g, TextLeft + TextWidth - 34, y + 4, frame2_);
        }
        DrawMoreLines(g, entries.Count);
        DrawNote(g, entries.Count > 0 ? LT(entries[Math.Min(select_, entries.Count - 1)].Note) : null);
        g.PopOrigin();
    }
}
