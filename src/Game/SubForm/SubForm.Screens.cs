/*
 * Finds the code of a small screen by its number. Each row of the table ties a type to the methods
 * that open, draw and run it and to its two soft keys, whose names come from AppData. Init2,
 * Update2 and _draw2 look up the row for type_ and hand it the current SubForm. The table is
 * static and shared, so what a screen remembers between calls lives in the fields of its SubForm:
 * Open fills them, Run changes them and Draw reads them. A type without a row makes the lookup
 * throw a KeyNotFoundException.
 */
using static main.AppData;

namespace form;

// All small screens, in the order of their numbers. To add one, write a file with its number and with what opens, draws and runs it,
// and name these in a row here. Event scripts name some screens by number, so a number is given for ever.
partial class SubForm
{
    /// <param name="Open">Runs once, when the screen is pushed.</param>
    /// <param name="Draw">Null: nothing of it shows.</param>
    /// <param name="Run">Runs once for each update while the screen is on top. It has to close the screen in the end.</param>
    /// <param name="Left">Its soft keys.</param>
    sealed record Screen(Action<SubForm> Open, Action<SubForm, Graphics> Draw, Action<SubForm> Run, int Left = SOFT_NONE, int Right = SOFT_MODORU);

    /// <summary>Nothing to see, and gone with its first update: else the game would wait for it for ever.</summary>
    static readonly Screen closes = new(null, null, f => f.Pop(), Right: SOFT_NONE);

    // Screens that are only a number: nothing opens them.
    public const int TYPE_TAX_INCOME = 38;
    /// <summary>
    /// Its row holds closes, so a screen pushed with 42 draws nothing and pops itself in its first
    /// update. TYPE_ATTRIBUTE_NICKNAME_INFO is a different matter: it draws nothing either, but has
    /// an update of its own. The number stays taken, because the table is filled through
    /// Dictionary.Add, which throws on a second row with the same key, and that would make the
    /// whole class fail to initialise.
    /// </summary>
    public const int TYPE_ATTRIBUTE_NICKNAME_LIST = 42;
    /// <summary>
    /// Keeps a row although it has nothing to show. Without one, a screen made with 61 would fail
    /// in Init2, at the lookup and before any null check. The row shares the one closes object with
    /// the other bare numbers, which works because that object keeps no state and gets the SubForm
    /// to pop as an argument.
    /// </summary>
    public const int TYPE_COURSE_DEVEL_ANIME = 61;
    /// <summary>
    /// Counts as a screen for Types too, since that hands out the keys of the table whether or not
    /// a row shows anything. Code that goes through Types therefore meets this number and has to
    /// cope with a screen that closes at once. The wishes themselves are shown by
    /// TYPE_GUEST_REQUEST_LIST and TYPE_GUEST_REQUEST_NEWVER.
    /// </summary>
    public const int TYPE_GUEST_REQUEST_HINT = 104;

    /// <summary>
    /// Has to stand below closes: static fields are set in the order of the text, and rows built
    /// earlier would hold null for it. Some rows share methods, such as TYPE_COURSE_LIST and
    /// TYPE_COURSE_DEVEL_LIST, which differ here only in the left key, or TYPE_GUEST_LESSON_INFO
    /// and TYPE_GUEST_LESSON_RESULT, so a change to such a method reaches each of its screens. A
    /// row that names no keys gets none on the left and SOFT_MODORU on the right; screens that the
    /// player may not leave that way pass SOFT_NONE.
    /// </summary>
    static readonly Dictionary<int, Screen> screens = new()
    {
        { TYPE_TALK, new(null, (f, g) => f.Draw_type_talk(g), f => f.Update_type_talk(), Right: SOFT_NONE) },
        { TYPE_DIALOG, new(null, (f, g) => f.Draw_type_dialog(g), f => f.Update_type_dialog()) },
        { TYPE_MAIN_MENU, new(f => f.Init_type_mainMenu(), (f, g) => f.Draw_type_mainMenu(g), f => f.Update_type_mainMenu(), SOFT_SITE) },
        { TYPE_COURSE_MENU, new(f => f.Init_type_courseMenu(), (f, g) => f.Draw_menu(g, 1), f => f.Update_type_subMenu()) },
        { TYPE_ACTION_MENU, new(f => f.Init_type_actionMenu(), (f, g) => f.Draw_menu(g, 1), f => f.Update_type_subMenu()) },
        { TYPE_INFO_MENU, new(f => f.Init_type_infoMenu(), (f, g) => f.Draw_menu(g, 1), f => f.Update_type_subMenu()) },
        { TYPE_SYSTEM_MENU, new(f => f.Init_type_systemMenu(), (f, g) => f.Draw_menu(g, 1), f => f.Update_type_subMenu(), SOFT_SITE) },
        { TYPE_EVENT_MESSAGE, new(null, (f, g) => f.Draw_type_eventMessage(g), f => f.Update_type_eventMessage(), Right: SOFT_NONE) },
        { TYPE_CONFIG, new(f => f.Init_type_config(), (f, g) => f.Draw_type_config(g), f => f.Update_type_config()) },
        { TYPE_MANUAL, new(f => f.Init_type_manual(), (f, g) => f.Draw_type_manual(g), f => f.Update_type_manual()) },
        { TYPE_SAVE, new(f => f.Init_type_save(), (f, g) => f.Draw_type_dialog(g), f => f.Update_type_save()) },
        { TYPE_NEWS, new(null, (f, g) => f.Draw_type_news(g), f => f.Update_type_news()) },
        { TYPE_WAIT, new(null, null, f => f.Update_type_wait()) },
        { TYPE_CLEARPOINT2, new(f => f.Init_clearPoint2(), (f, g) => f.Draw_clearPoint2(g), f => f.Update_clearPoint2(), Right: SOFT_NONE) },
        { TYPE_NO_MYMENU, new(null, (f, g) => f.Draw_type_dialog(g), f => f.Update_type_dialog()) },
        { TYPE_SAVE_MENU, new(f => f.Init_type_saveMenu(), (f, g) => f.Draw_menu(g, 1), f => f.Update_type_saveMenu()) },
        { TYPE_BUILD_YOKO, new(f => f.Init_type_build_yoko(), (f, g) => f.Draw_type_build_yoko(g), f => f.Update_type_build_yoko(), SOFT_INFO) },
        { TYPE_INFO_TOWN, new(f => f.Init_type_info_town(), (f, g) => f.Draw_type_info_town(g), f => f.Update_type_info_town()) },
        { TYPE_INFO_INCOME, new(null, (f, g) => f.Draw_type_info_income(g), f => f.Update_type_info_income()) },
        { TYPE_INFO_ITEM, new(f => f.Init_ownedItems(), (f, g) => f.Draw_type_info_itemList(g), f => f.Update_type_info_itemList(), SOFT_ATTRIBUTE) },
        { TYPE_INFO_TENANT, new(f => f.Init_type_info_tenant(), (f, g) => f.Draw_type_info_tenant(g), f => f.Update_type_info_tenant()) },
        { TYPE_AS_RANKUP_TOWN, new(f => f.Init_type_town_rankUp(), (f, g) => f.Draw_type_town_rankUp(g), f => f.Update_type_town_rankUp()) },
        { TYPE_AS_RANKUP_TOWN_AUTO, new(f => f.Init_type_town_rankUp(), (f, g) => f.Draw_type_town_rankUp(g), f => f.Update_type_town_rankUp(), Right: SOFT_NONE) },
        { TYPE_AS_RANKUP_TOWN_ANIME_NEW, new(f => f.Init_type_town_rankUpAnimeNew(), (f, g) => f.Draw_type_town_rankUpAnimeNew(g), f => f.Update_type_town_rankUpAnimeNew(), Right: SOFT_NONE) },
        { TYPE_CAMERAMOVE, new(null, null, f => f.Update_cameraMove(f.value1_), Right: SOFT_NONE) },
        { TYPE_APPEAR_NEWCHARA, new(f => f.Init_type_appearNewChara(), (f, g) => f.Draw_type_appearNewChara(g), f => f.Update_type_appearNewChara(), Right: SOFT_NONE) },
        { TYPE_TENANT_INFO, new(f => f.Init_type_tenant_info(), (f, g) => f.Draw_type_tenant_info(g), f => f.Update_type_tenant_info(), SOFT_ATTRIBUTE) },
        { TYPE_TENANT_INFO_GOLFOBJ, new(null, (f, g) => f.Draw_type_tenant_info_golfObj(g), f => f.Update_type_tenant_info_golfObj(), SOFT_ATTRIBUTE) },
        { TYPE_TENANT_ITEMSELECT, new(f => f.Init_ownedItems(), (f, g) => f.Draw_type_tenant_itemSelect(g), f => f.Update_type_tenant_itemSelect()) },
        { TYPE_TENANT_ITEMSELECT2, new(f => f.Init_itemCount(), (f, g) => f.Draw_type_tenant_itemSelect2(g), f => f.Update_type_tenant_itemSelect2()) },
        { TYPE_TENANT_ANIME_NEW, new(f => f.Init_type_tenant_animeNew(), (f, g) => f.Draw_type_tenant_animeNew(g), f => f.Update_type_tenant_animeNew(), Right: SOFT_NONE) },
        { TYPE_TENANT_LVUP_ANIME_NEW, new(f => f.Init_type_tenant_LvUpAnime(), (f, g) => f.Draw_type_tenant_LvUpAnime(g), f => f.Update_type_tenant_LvUpAnime(), Right: SOFT_NONE) },
        { TYPE_TENANT_LVUP_BONUS, new(f => f.Init_type_tenant_LvUpBonus(), (f, g) => f.Draw_type_tenant_LvUpBonus(g), f => f.Update_type_tenant_LvUpBonus(), Right: SOFT_NONE) },
        { TYPE_SHOPPING_TOP, new(null, (f, g) => f.Draw_type_shop_top(g), f => f.Update_type_shop_top()) },
        { TYPE_SHOPPING_TENANT, new(f => f.Init_type_shop_tenant(), (f, g) => f.Draw_type_shop_tenant(g), f => f.Update_type_shop_tenant(), SOFT_INFO) },
        { TYPE_NEWGAME, new(f => f.Init_type_newGame(), (f, g) => f.Draw_type_newGame(g), f => f.Update_type_newGame()) },
        { TYPE_GETOBJ_EVENT, new(f => f.Init_getObjEvent(), (f, g) => f.Draw_getObjEvent(g), f => f.Update_getObjEvent(), Right: SOFT_NONE) },
        { TYPE_TP_LOCKOFF, new(null, null, f => f.Update_type_tpLockOff(), Right: SOFT_NONE) },
        { TYPE_TAX_INCOME, closes },
        { TYPE_ATTRIBUTE_CLUBHOUSE_ALL, new(f => f.Init_type_attribute_test_all(ref f.ary1_, false), (f, g) => f.Draw_type_attribute_test_all(g), f => f.Update_type_attribute_test_all()) },
        { TYPE_ATTRIBUTE_TEST_INFO, new(f => f.Init_type_attribute_test_info(), (f, g) => f.Draw_type_attribute_test_info(g), f => f.Update_type_attribute_test_info()) },
        { TYPE_ATTRIBUTE_INFO, new(f => f.Init_type_attribute_info(), (f, g) => f.Draw_type_attribute_info(g), f => f.Update_type_attribute_info()) },
        { TYPE_ATTRIBUTE_NICKNAME_LIST, closes },
        { TYPE_ATTRIBUTE_NICKNAME_INFO, new(null, null, f => f.Update_type_attribute_nickNameInfo()) },
        { TYPE_ATTRIBUTE_TOWN_INFO, new(null, (f, g) => f.Draw_type_attribute_townInfo(g), f => f.Update_type_attribute_townInfo()) },
        { TYPE_EVENT_ATTRIBUTEBONUS, new(null, (f, g) => f.Draw_type_event_attributeBonus(g), f => f.Update_type_event_attributeBonus(), Right: SOFT_NONE) },
        { TYPE_FADEIN, new(null, (f, g) => f.Draw_type_fadeIn(g), f => f.Update_type_fadeIn(), Right: SOFT_NONE) },
        { TYPE_FADEOUT, new(null, (f, g) => f.Draw_type_fadeOut(g), f => f.Update_type_fadeOut(), Right: SOFT_NONE) },
        { TYPE_CHANGE_FORM, new(null, null, f => f.Update_type_changeForm(), Right: SOFT_NONE) },
        { TYPE_REPORT, new(null, (f, g) => f.Draw_type_report(g), f => f.Update_type_report(), Right: SOFT_NONE) },
        { TYPE_REVIEW, new(f => f.Init_review(), (f, g) => f.Draw_review(g), f => f.Update_review(), Right: SOFT_NONE) },
        { TYPE_SORT_LIST, new(f => f.Init_type_sort_list(), (f, g) => f.Draw_type_sort_list(g), f => f.Update_type_sort_list()) },
        { TYPE_COURSE_CREATE, new(f => f.Init_type_courseCreate(), (f, g) => f.Draw_type_courseCreate(g), f => f.Update_type_courseCreate()) },
        { TYPE_COURSE_LIST, new(f => f.Init_type_courseList(), (f, g) => f.Draw_type_courseList(g), f => f.Update_type_courseList(), SOFT_COURSENUMBER) },
        { TYPE_COURSE_INFO, new(f => f.Init_type_courseInfo(), (f, g) => f.Draw_type_courseInfo(g), f => f.Update_type_courseInfo(), SOFT_COURSENUMBER) },
        { TYPE_COURSE_CHANGE_COURSENO, new(f => f.Init_type_changeCourseNo(), (f, g) => f.Draw_type_changeCourseNo(g), f => f.Update_type_changeCourseNo()) },
        { TYPE_COURSE_ATTRIBUTELIST, new(f => f.Init_type_courseAttributeList(), (f, g) => f.Draw_type_courseAttributeList(g), f => f.Update_type_courseAttributeList()) },
        { TYPE_COURSE_DEVEL_LIST, new(f => f.Init_type_courseList(), (f, g) => f.Draw_type_courseList(g), f => f.Update_type_courseList(), SOFT_ATTRIBUTE) },
        { TYPE_COURSE_DEVEL_OBJLIST, new(f => f.Init_type_courseDevelObjList(), (f, g) => f.Draw_type_courseDevelObjList(g), f => f.Update_type_courseDevelObjList(), SOFT_ATTRIBUTE) },
        { TYPE_COURSE_DEVEL_INFO2, new(f => f.Init_type_courseDevelInfo2(), (f, g) => f.Draw_type_courseDevelInfo2(g), f => f.Update_type_courseDevelInfo2(), SOFT_ATTRIBUTE) },
        { TYPE_COURSE_DEVEL_RESULT_COURSE, new(f => f.Init_type_courseDevelResultCourse(), (f, g) => f.Draw_type_courseDevelResultCourse(g), f => f.Update_type_courseDevelResultCourse(), SOFT_ATTRIBUTE, SOFT_NONE) },
        { TYPE_COURSE_DEVEL_ANIME, closes },
        { TYPE_EXTEND_CONFIRM, new(null, (f, g) => f.Draw_extendConfirm(g), f => f.Update_extendConfirm()) },
        { TYPE_TOURNAMENT_TOP, new(f => f.Init_tournament_top(), (f, g) => f.Draw_tournament_top(g), f => f.Update_tournament_top()) },
        { TYPE_TOURNAMENT_COURSENUM, new(f => f.Init_tournament_courseNum(), (f, g) => f.Draw_tournament_courseNum(g), f => f.Update_tournament_courseNum()) },
        { TYPE_TOURNAMENT_COURSESELECT, new(f => f.Init_tournament_courseSelect(), (f, g) => f.Draw_tournament_courseSelect(g), f => f.Update_tournament_courseSelect()) },
        { TYPE_TOURNAMENT_PRIZESELECT, new(f => f.Init_ownedItems(), (f, g) => f.Draw_tournament_prizeSelect(g), f => f.Update_tournament_prizeSelect()) },
        { TYPE_TOURNAMENT_PRIZESELECT2, new(f => f.Init_itemCount(), (f, g) => f.Draw_tournament_prizeSelect2(g), f => f.Update_tournament_prizeSelect2()) },
        { TYPE_GUEST_LIST, new(f => f.Init_type_guest_list(), (f, g) => f.Draw_type_guest_list(g), f => f.Update_type_guest_list(), SOFT_GROUP) },
        { TYPE_GUEST_LIST_COMPE, new(f => f.Init_type_guest_list(), (f, g) => f.Draw_type_guest_list(g), f => f.Update_type_guest_list()) },
        { TYPE_GUEST_INFO, new(f => f.Init_type_guest_info(), (f, g) => f.Draw_type_guest_info(g), f => f.Update_type_guest_info(), SOFT_GROUP) },
        { TYPE_GUEST_REQUEST_LIST, new(f => f.Init_type_guest_requestList(), (f, g) => f.Draw_type_guest_requestList(g), f => f.Update_type_guest_requestList()) },
        { TYPE_GUEST_REQUEST_NEWVER, new(f => f.Init_type_guest_requestNewVer(), (f, g) => f.Draw_type_guest_requestNewVer(g), f => f.Update_type_guest_requestNewVer()) },
        { TYPE_GUEST_LESSON_COURSELIST, new(f => f.Init_type_guest_lessonCourseList(), (f, g) => f.Draw_type_guest_lessonCourseList(g), f => f.Update_type_guest_lessonCourseList()) },
        { TYPE_GUEST_LESSON_GUESTLIST, new(f => f.Init_type_guest_lessonGuestList(), (f, g) => f.Draw_type_guest_lessonGuestList(g), f => f.Update_type_guest_lessonGuestList()) },
        { TYPE_GUEST_LESSON_INFO, new(f => f.Init_type_guest_lessonInfo(), (f, g) => f.Draw_type_guest_lessonInfo(g), f => f.Update_type_guest_lessonInfo()) },
        { TYPE_GUEST_LESSON_ANIME, new(f => f.Init_type_guest_lessonAnime(), (f, g) => f.Draw_type_guest_lessonAnime(g), f => f.Update_type_guest_lessonAnime(), Right: SOFT_NONE) },
        { TYPE_GUEST_LESSON_ANIME_NEWVER, new(f => f.Init_type_guest_lessonAnime_newVer(), (f, g) => f.Draw_type_guest_lessonAnime_newVer(g), f => f.Update_type_guest_lessonAnime_newVer(), Right: SOFT_NONE) },
        { TYPE_GUEST_LESSON_RESULT, new(f => f.Init_type_guest_lessonInfo(), (f, g) => f.Draw_type_guest_lessonInfo(g), f => f.Update_type_guest_lessonInfo(), Right: SOFT_NONE) },
        { TYPE_COMPE_LIST, new(f => f.Init_type_compe_list(), (f, g) => f.Draw_type_compe_list(g), f => f.Update_type_compe_list()) },
        { TYPE_COMPE_INFO, new(f => f.Init_type_compe_info(), (f, g) => f.Draw_type_compe_info(g), f => f.Update_type_compe_info()) },
        { TYPE_COMPE_COURSE_TOP, new(f => f.Init_type_compe_course_top(), (f, g) => f.Draw_type_compe_course_top(g), f => f.Update_type_compe_course_top()) },
        { TYPE_COMPE_COURSE_TOP2, new(f => f.Init_type_compe_course_top2(), (f, g) => f.Draw_type_compe_course_top2(g), f => f.Update_type_compe_course_top2()) },
        { TYPE_COMPE_COURSE_ADD, new(f => f.Init_type_compe_course_add(), (f, g) => f.Draw_type_compe_course_add(g), f => f.Update_type_compe_course_add(), SOFT_REMOVE) },
        { TYPE_COMPE_COURSE_ADD2, new(f => f.Init_type_compe_course_add2(), (f, g) => f.Draw_type_compe_course_add2(g), f => f.Update_type_compe_course_add2()) },
        { TYPE_COMPE_COURSE_SCORE, new(f => f.Init_type_compe_course_score(), (f, g) => f.Draw_type_compe_course_score(g), f => f.Update_type_compe_course_score()) },
        { TYPE_COMPE_BUSCOME, new(f => f.Init_type_compe_busCome(), (f, g) => f.Draw_type_compe_busCome(g), f => f.Update_type_compe_busCome()) },
        { TYPE_COMPE_CLOSE, new(f => f.Init_type_compe_close(), (f, g) => f.Draw_type_compe_close(g), f => f.Update_type_compe_close(), Right: SOFT_NONE) },
        { TYPE_COMPE_RECORD_LIST, new(f => f.Init_type_compe_record_list(), (f, g) => f.Draw_type_compe_record_list(g), f => f.Update_type_compe_record_list()) },
        { TYPE_COMPE_RECORD_LIST_GAME, new(f => f.Init_type_compe_record_list(), (f, g) => f.Draw_type_compe_record_list(g), f => f.Update_type_compe_record_list()) },
        { TYPE_COMPE_TARGET_EXP, new(f => f.Init_type_compe_target_exp(), (f, g) => f.Draw_type_compe_target_exp(g), f => f.Update_type_compe_target_exp(), Right: SOFT_NONE) },
        { TYPE_GENERATION_LIST, new(f => f.Init_type_generation_list(), (f, g) => f.Draw_type_generation_list(g), f => f.Update_type_generation_list(), Right: SOFT_NONE) },
        { TYPE_GENERATION_LVUP, new(f => f.Init_type_generation_lvUp(), (f, g) => f.Draw_type_generation_lvUp(g), f => f.Update_type_generation_lvUp(), Right: SOFT_NONE) },
        { TYPE_ADVERTISE_LIST, new(f => f.Init_type_advertise_list(), (f, g) => f.Draw_type_advertise_list(g), f => f.Update_type_advertise_list()) },
        { TYPE_ADVERTISE_LIST_PLAN, new(f => f.Init_type_advertise_list_plan(), (f, g) => f.Draw_type_advertise_list_plan(g), f => f.Update_type_advertise_list_plan()) },
        { TYPE_ADVERTISE_INFO, new(null, (f, g) => f.Draw_type_advertise_info(g), f => f.Update_type_advertise_info()) },
        { TYPE_YEAR_AWARS, new(f => f.Init_type_yearAwars(), (f, g) => f.Draw_type_yearAwars(g), f => f.Update_type_yearAwars(), Right: SOFT_NONE) },
        { TYPE_YEAR_AWARS_RESULT, new(f => f.Init_type_yearAwarsResult(), (f, g) => f.Draw_type_yearAwarsResult(g), f => f.Update_type_yearAwarsResult(), Right: SOFT_NONE) },
        { TYPE_GROUP_LIST, new(f => f.Init_type_group_list(), (f, g) => f.Draw_type_group_list(g), f => f.Update_type_group_list()) },
        { TYPE_EVENT_MEMBER, new(f => f.Init_type_event_member(), (f, g) => f.Draw_type_event_member(g), f => f.Update_type_event_member(), Right: SOFT_NONE) },
        { TYPE_EVENT_CLEAR_REQUEST, new(f => f.Init_type_event_clearRequest(), (f, g) => f.Draw_type_event_clearRequest(g), f => f.Update_type_event_clearRequest(), Right: SOFT_NONE) },
        { TYPE_COURSECOMBI_LIST, new(f => f.Init_type_courseCombi_list(), (f, g) => f.Draw_type_courseCombi_list(g), f => f.Update_type_courseCombi_list()) },
        { TYPE_COURSECOMBI_INFO, new(f => f.Init_type_courseCombi_info(), (f, g) => f.Draw_type_courseCombi_info(g), f => f.Update_type_courseCombi_info()) },
        { TYPE_EVNET_GROUPALLMEMBER, new(f => f.Init_type_event_groupAllMember(), (f, g) => f.Draw_type_event_groupAllMember(g), f => f.Update_type_event_groupAllMember(), Right: SOFT_NONE) },
        { TYPE_GUEST_REQUEST_HINT, closes },
    };

    /// <summary>The numbers of all small screens.</summary>
    public static IReadOnlyCollection<int> Types => screens.Keys;

    /// <summary>
    /// Open may be null for screens that need no preparation, such as TYPE_TALK. Fields that Open
    /// reads have to be set before the push: the list of wishes makes a SubForm with
    /// TYPE_GUEST_REQUEST_NEWVER, sets charaData_ and value3_ in the same expression and only then
    /// pushes it, so that type 72 leads to Init_type_guest_requestNewVer with both in place. An
    /// Open may also pop its own screen at once, as that one does when its page is past the end of
    /// the list.
    /// </summary>
    void Init2() => screens[type_].Open?.Invoke(this);
    /// <summary>
    /// Run is called without a null check, unlike the other two, so each row must have one; a null
    /// would throw in the first update. It is also what ends a screen. A screen underneath gets no
    /// call when the one above it closes and has to notice by itself: the list of wishes keeps the
    /// pushed screen in subForm_ and reads its result_ in its own next update. For the rows with
    /// closes, this call is just a Pop.
    /// </summary>
    void Update2() => screens[type_].Run(this);
    /// <summary>
    /// A null Draw is skipped, so screens such as TYPE_WAIT or TYPE_CAMERAMOVE add nothing to the
    /// picture while they still take updates. Drawing relies on what Open has prepared: the page of
    /// a wish, for example, reads wishTexts_ at page_ and would fail if its Init had not filled the
    /// array. Several menus share Draw_menu, so what sets them apart has to come from the fields
    /// that their own Init methods fill.
    /// </summary>
    void _draw2(Graphics g) => screens[type_].Draw?.Invoke(this, g);
}
