/*
 * Guides the player from an empty plan to an open hole. TakeStep sends the player to the map for
 * one step or, on the last row, tests the plan and turns to the second page, where FinishHole
 * turns it into a normal hole. FindObstacle is the one place that judges a step; selection, hints,
 * drawing and the final test all go through it. An obstacle with an event id blocks the step,
 * while a text with id -1 is a mere remark. Set_fromCreateCourse(true) goes with work that leaves
 * for the map and is taken back when the plan is left or finished.
 */
namespace form;

// Laying out a hole, step by step. Tee and pin, ground and sign are set on the map; afterwards the screen opens anew and shows what
// is still missing. The plan itself lies among the holes of the game and is saved with them.
partial class SubForm
{
    public const int TYPE_COURSE_CREATE = 52;

    // Steps of a new hole, and the order in which they are shown on each page.
    public static readonly string[] COURSECREATE_NAME = ["ｺｰｽの開拓", "ｽﾀｰﾄ･ﾋﾟﾝ", "ｺｰｽｶﾞｲﾄﾞ", "ｸﾞﾘｰﾝ", "次へ", "名前の変更", "ﾊﾟﾗﾒｰﾀ確認", "ｺｰｽの特徴", "完成！", "完成！"];
    /// <summary>
    /// Row to step id for each page, with ids indexing COURSECREATE_NAME. The last entry of a page
    /// is drawn as its button, so it must be the step that moves on.
    /// </summary>
    static readonly int[][] COURSECREATE_DIRECTARY = [[1, 3, 2, 4], [8], [5, 9]];

    const int COURSECREATE_PAGE_0_EDIT = 0;
    const int COURSECREATE_PAGE_1_ATTRIBUTE = 1;

    const int COURSECREATE_ID_START_PIN = 1;
    const int COURSECREATE_ID_SIGNBOARD = 2;
    const int COURSECREATE_ID_BUILD = 3;
    const int COURSECREATE_ID_OPEN = 4;
    const int COURSECREATE_ID_P2_OPEN = 8;

    /// <summary>Popup of a finished hole.</summary>
    const int PUPID_CREATE_COURSE = 15;

    /// <summary>As texts call the person.</summary>
    const string ADVERTISE_NAME = "宣伝部長";

    /// <summary>Steps that have to be done before a hole can open, in the order in which they are checked.</summary>
    static readonly int[] holeChecks = [COURSECREATE_ID_START_PIN, COURSECREATE_ID_BUILD, COURSECREATE_ID_SIGNBOARD];

    static int[] Get_courseCreateElementList(int page) => COURSECREATE_DIRECTARY[page];

    /// <summary>
    /// Number and features are renewed on each opening, as the plan may have changed on the map
    /// meanwhile. The cursor then goes to the step that needs attention.
    /// </summary>
    void Init_type_courseCreate()
    {
        var course = Course.Get_createCourse();
        course.Set_courseNumber(Course.Get_freeCourseNumber());
        RefreshFeatures(course);
        // Shared ground comes before all else: the last step says so, and offers a path.
        var isShared = FindObstacle(course, COURSECREATE_ID_START_PIN).Event == AppData.EVENT_CREATECOURSE_COMMENT02;
        // Takes the first row with something to say, including the fairway remark. If just the
        // sign is missing, the rows [1, 3, 2, 4] give index 2. The open step matches
        // unconditionally, so a row is always found; with shared ground it is the only match.
        select_ = Array.FindIndex(Get_courseCreateElementList(COURSECREATE_PAGE_0_EDIT),
            step => step == COURSECREATE_ID_OPEN || !isShared && FindObstacle(course, step).Text != null);
    }

    /// <summary>What the hole is known for now, and its name after that.</summary>
    static void RefreshFeatures(Course course)
    {
        var features = new Vector<AttributeData>();
        UserData.Create_courseAttributeList(course, ref features);
        course.Set_attributeInfo();
    }

    /// <summary>
    /// Par and yards come back through the ref arguments and are stored in the hole, where the
    /// drawing code reads them.
    /// </summary>
    static void MeasureHole(Course course)
    {
        var (par, yards) = (0, 0);
        Course.Set_courseCreate_setLine(course.StartAddress.X, course.StartAddress.Y, course.PinAddress.X, course.PinAddress.Y, ref par, ref yards, -1);
        (course.paramI_[Course.PARAMI_PERVALUE], course.paramI_[Course.PARAMI_YARDVALUE]) = (par, yards);
    }

    void Update_type_courseCreate()
    {
        // Limited to a single frame value, because ReviewPlan measures the hole and may start
        // events, which must not happen on each update.
        if (frame_ == 1 && page_ == COURSECREATE_PAGE_0_EDIT)
            ReviewPlan(Course.Get_createCourse());
        var steps = Get_courseCreateElementList(page_);
        // Adding Length - 1 steps back without going below zero: from row 0 of 4 it gives 3. A
        // page with one step stays on row 0.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + steps.Length - 1) % steps.Length;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % steps.Length;

        // An answer to the question about shared ground comes before the keys, so the key that
        // closed the dialog does not also take a step. dialog_ is cleared so that the answer is
        // used once.
        if (dialog_ != null)
        {
            PartHoles(dialog_.result_);
            dialog_ = null;
        }
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            TakeStep(steps[select_]);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // From the second page, back returns to the edit page; from there it leaves the
            // screen. The plan itself is not removed.
            if (page_ == COURSECREATE_PAGE_1_ATTRIBUTE)
                OpenPlanPage(COURSECREATE_PAGE_0_EDIT);
            else
            {
                udat_.Set_fromCreateCourse(false);
                Pop();
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ATTRIBUTE))
        {
            var info = new SubForm(TYPE_COURSE_INFO);
            info.Set_courseInfo(Course.Get_createCourse(), false, true, COURSEINFO_SCROLLVALUE_1_ATTRIBUTE);
            Push(info);
        }
    }

    /// <summary>
    /// The cursor must be reset with the page: row 3 of the edit page would lie outside the single
    /// row of the next. The label for attributes is set on that page alone.
    /// </summary>
    void OpenPlanPage(int page)
    {
        (page_, select_) = (page, 0);
        var left = page == COURSECREATE_PAGE_1_ATTRIBUTE ? AppData.SOFT_ATTRIBUTE : AppData.SOFT_NONE;
        SetSoftLabel(AppData.softLabels_[left], AppData.softLabels_[AppData.SOFT_MODORU], "", "");
    }

    /// <summary>Hints about what has been reached. Each is given once.</summary>
    static void ReviewPlan(Course course)
    {
        // Comes first so that the values are up to date before a hint is given.
        MeasureHole(course);
        if (IsStepDone(COURSECREATE_ID_BUILD))
            apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_BUILD_GREEN);
        // The flag is kept on the hole, so the hint that it can open is given once per plan rather
        // than once per game, as ExecOnce would do.
        if (!course.Check_gameFlag(Course.GAMEFLAG_CREATE_OK) && Array.TrueForAll(holeChecks, IsStepDone))
        {
            apdat_.ExecEvent(AppData.EVENT_INIT_COURSECREATE_ALLOK, null, null);
            course.On_gameFlag(Course.GAMEFLAG_CREATE_OK);
        }
        if (Course.Get_availableCourseNum() > 1)
            apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE3_DESTRUCT);
    }

    void TakeStep(int step)
    {
        // The open step stays on this screen, so it leaves the mark alone. FinishHole sets it back
        // to false itself.
        if (step != COURSECREATE_ID_OPEN)
            udat_.Set_fromCreateCourse(true);
        // Clears the earlier building choice, so that it is not carried into the step chosen now.
        TenantData.Set_buildTenantDataId(-1);
        switch (step)
        {
            case COURSECREATE_ID_START_PIN:
                ChooseTee();
                break;
            case COURSECREATE_ID_SIGNBOARD:
                apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_COURSEGUIDE2);
                TakeInHand(TenantData.data_signBoard, TenantData.TBMODE_B_TENANT);
                apdat_.camera.ChangeState(Camera.STATE_NORMAL);
                break;
            case COURSECREATE_ID_BUILD:
                apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_BUILD);
                apdat_.Push(new SubForm(TYPE_BUILD_YOKO));
                break;
            case COURSECREATE_ID_OPEN:
                var course = Course.Get_createCourse();
                // Stops at the first unfinished step, and true makes the check tell the player
                // about it; later ones wait for the next try. Shared ground also brings up a
                // question, whose answer reaches PartHoles through dialog_.
                foreach (var check in holeChecks)
                {
                    if (Check_courseCreateTerm(true, check, out _, out _))
                        continue;
                    if (FindObstacle(course, check).Event == AppData.EVENT_CREATECOURSE_COMMENT02)
                        Push(LT("となりのコースと重なっています。\n道をしいて、分けますか？"), LT("道をしく\tスタート変更"));
                    return;
                }
                // Refreshed before the event, which speaks of the hole by its name.
                course.Set_attributeInfo();
                apdat_.ExecEvent(AppData.EVENT_CREATE_NEXTPAGE1, course.Get_courseName(), null);
                OpenPlanPage(COURSECREATE_PAGE_1_ATTRIBUTE);
                break;
            case COURSECREATE_ID_P2_OPEN:
                FinishHole(Course.Get_createCourse());
                break;
        }
    }

    static void ChooseTee()
    {
        apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_STARTPIN);
        TakeInHand(null, TenantData.TBMODE_B_PIN1);
        apdat_.camera.ChangeState(Camera.STATE_NORMAL);
    }

    /// <summary>The player has said how the hole gets ground of its own.</summary>
    static void PartHoles(int answer)
    {
        // Both answers lead to the map, so the mark is set again as in TakeStep. Answer 0 takes up
        // the road and 1 chooses a new tee; other results pick nothing up.
        udat_.Set_fromCreateCourse(true);
        if (answer == 0)
            TakeInHand(TenantData.data_publicRoad, TenantData.TBMODE_B_ROAD1);
        else if (answer == 1)
            ChooseTee();
    }

    static bool IsStepDone(int step) => Check_courseCreateTerm(false, step, out _, out _);

    /// <summary>Tests one step of the plan.</summary>
    /// <param name="actEvent">Tells the player what is missing.</param>
    /// <param name="str_explain">What is missing, or a remark; null: nothing to say.</param>
    /// <param name="sebF">1: not done yet.</param>
    static bool Check_courseCreateTerm(bool actEvent, int check_courseCreateId, out string str_explain, out int sebF)
    {
        // The id and not the text decides whether the step is done. Without a fairway there is a
        // text but the id is -1, so sebF is 0, no event runs and the result is true.
        var (text, name, id) = FindObstacle(Course.Get_createCourse(), check_courseCreateId);
        str_explain = text == null ? null : LT(text, name);
        sebF = id == -1 ? 0 : 1;
        if (actEvent && id != -1)
            apdat_.ExecEvent(id, name, null);
        return id == -1;
    }

    /// <returns>An explanation, the name that it speaks of, and the event that tells it; -1: no obstacle.</returns>
    static (string Text, string Name, int Event) FindObstacle(Course course, int step)
    {
        if (step is not (COURSECREATE_ID_START_PIN or COURSECREATE_ID_SIGNBOARD or COURSECREATE_ID_BUILD))
            return (null, "", -1);
        // Without ground the other tests have nothing to look at, so each of the three steps stops
        // here with the same event.
        if (course.mapchipList_.IsEmpty())
            return (step == COURSECREATE_ID_START_PIN ? "コースを設定します" : "コースがありません", "", AppData.EVENT_CREATECOURSE_COMMENT00);

        var (pin, sign) = (course.PinAddress, course.SignBoardAddress);
        if (step == COURSECREATE_ID_START_PIN)
        {
            // A pin outside the hole is reported before an overlap, so one step names one obstacle
            // at a time.
            return !course.Is_inCourseAdress(pin.X, pin.Y) ? ("コース上にピンがありません", "", AppData.EVENT_CREATECOURSE_COMMENT01)
                : course.Check_gameFlag(Course.GAMEFLAG_OVERLAP) ? ("他のコースと重複しています", "", AppData.EVENT_CREATECOURSE_COMMENT02)
                : (null, "", -1);
        }
        if (step == COURSECREATE_ID_SIGNBOARD)
        {
            return course.Is_inCourseAdress(sign.X, sign.Y) ? (null, "", -1)
                : ("コース上に<0>がありません", TenantData.data_signBoard.Get_name(false), AppData.EVENT_CREATECOURSE_COMMENT03);
        }
        var green = TenantData.Get_baseGreenData().Get_name(false);
        var layer = MapchipData.Get_baseGreenData().layerId_;
        // The order matters: first whether there is a green, then whether the pin stands on it,
        // and last the fairway, which is a remark with id -1. Comparing with true makes a missing
        // tile or layer count as no green under the pin.
        return !HasGround(course, MapchipData.SPPROCTYPE_GOLF_GREEN) ? ("<0>がありません", green, AppData.EVENT_CREATECOURSE_COMMENT04)
            : apdat_.map_.Get_mapchip(pin.X, pin.Y)?.Get_mapchipData(layer)?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_GREEN) != true
                ? ("<0>上にピンがありません", green, AppData.EVENT_CREATECOURSE_COMMENT05)
            : !HasGround(course, MapchipData.SPPROCTYPE_GOLF_FAIRWAY) ? ("ﾌｪｱｳｪｲがありません", "", -1)
            : (null, "", -1);
    }

    /// <summary>
    /// One matching tile is enough. A tile without such data counts as no match.
    /// </summary>
    static bool HasGround(Course course, int kind)
    {
        foreach (var tile in course.mapchipList_)
        {
            if (tile.Get_mapchipData(-1)?.IsSpProc(kind) == true)
                return true;
        }
        return false;
    }

    /// <summary>The plan becomes a hole like the others.</summary>
    void FinishHole(Course course)
    {
        var (resort, name) = (apdat_.save_.strs[AppData.SAVES_NAME], course.Get_courseNumberName());
        apdat_.ExecEvent(AppData.EVENT_CREATE_NEWCOURSE, name, null);
        // Cleared before the story and the reward, which both count the available holes.
        // Init_createCourse follows once the finished hole has been dealt with.
        course.Off_gameFlag(Course.GAMEFLAG_CREATING);
        TellStoryOfHole(resort, course.Get_courseName());
        udat_.paramI_[UserData.PARAMI_CREATECOURSE_WEEKNUM] = 0;
        RewardNewHole(course);
        apdat_.AddPopupMessage(PUPID_CREATE_COURSE, name);
        udat_.Init_createCourse();
        udat_.Set_fromCreateCourse(false);
        Pop();
    }

    static void TellStoryOfHole(string resort, string name)
    {
        var count = Course.Get_availableCourseNum();
        // The chain tells one story per finished hole. With four holes and no competition
        // suggested yet, the suggestion comes now and the event for more than three holes waits
        // for a later one.
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_CREATE_GOLFCOURSE))
        {
            apdat_.ExecEvent(AppData.EVENT_INIT_CREATE_GOLFCOURSE, $"{resort}\t{name}", null);
            apdat_.ExecEvent(AppData.EVENT_INIT_ADVERTISE_COURSECREATE3, $"{resort}\t{ADVERTISE_NAME}", null);
        }
        else if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_COMPE_SUGGEST) && count > 2)
            apdat_.ExecEvent(AppData.EVENT_INIT_COMPE_SUGGEST, $"{resort}\t{CompeData.data_firstFindCompe.Get_groupData().name_}", null);
        else if (count > 3)
            apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE4);

        // Separate from the chain above, so news can follow a story. The counts are met exactly,
        // and ExecOnce prevents a repeat when a hole is removed and built again.
        if (count == 4)
            apdat_.ExecOnce(AppData.EVENT_NEWS_COURSENUM_4);
        else if (count == 9)
            apdat_.ExecOnce(AppData.EVENT_NEWS_COURSENUM_9);
    }

    /// <summary>Every further hole brings popularity, but none that only takes the place of an old one.</summary>
    static void RewardNewHole(Course course)
    {
        const int WaitOfReplacement = 2, Popularity = 50;
        ref var rewarded = ref udat_.paramI_[UserData.PARAMI_COURSECREATE_BONUSNUM];
        // rewarded counts the rewards given so far. With 0, one available hole gives -1 < 0 and no
        // reward, and two give 0 < 0, which is false, so the reward is paid. If a third hole is
        // removed and replaced after two rewards, 1 < 2 holds and it gets the waiting times
        // instead.
        if (Course.Get_availableCourseNum() - 2 < rewarded)
        {
            course.paramI_[Course.PARAMI_ATTRIBUTE_MONTHCNT] = Course.Get_advertiseReUseMonthNum();
            course.paramI_[Course.PARAMI_ATTRIBUTE_NOTADD_MONTHNUM] = WaitOfReplacement;
            return;
        }
        GenerationData.Push_generationPopularUp(course.Get_mainAttributeData(), course.paramI_[Course.PARAMI_ATTRIBUTE_SCORE], null);
        // rewarded is a ref into the user data, so this raises the saved number and the next
        // reward needs one more hole.
        rewarded++;
        if (IsOpened(UserData.MENUOPENID_10_ADVERTISE))
            udat_.Set_advertiseOkFlag(course, true, true);
        udat_.Add_popular_regist(Popularity, false, 0);
    }
}
