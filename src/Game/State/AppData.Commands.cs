/*
 * Turns one command of an event script into its effect: a change to the save, the player's data or
 * the camera, or a screen pushed over the running one. The script loop calls ExecuteScript for one
 * command after another; placeholders are replaced by the caller's numbers first, then the opcode
 * in cmd[0] chooses the case. The result steers that loop: a returned screen is the one whose
 * speaker may still be filled in, while null keeps the earlier one. Pushing doesn't pause the
 * loop, so later commands change the state before the player has seen the screens.
 */
namespace main;

// What the commands of event scripts do: [opcode, values...]. Their numbers stand in the tables and in saves.
partial class AppData
{
    /// <summary>Values from int.MinValue up stand for a number that the caller passes, so many of them.</summary>
    const int ArgumentsMax = 100;

    // Kinds of record of a popularity that comes from scripts.
    const int POPULAR_FROM_STOCK = 8;
    const int POPULAR_FROM_SCRIPT = 9;

    // Camera moves that scripts start by an opcode of their own.
    const int CAMERAMOVE_FIRST_CHARA = 0;
    const int CAMERAMOVE_FIRST_MAA = 11;
    const int CAMERAMOVE_FIRST_DUNGEON = 12;

    /// <summary>Runs one command.</summary>
    /// <returns>The screen that a caller may go on to fill, or null.</returns>
    public SubForm ExecuteScript(int[] cmd, bool popup, string args, int[] argi)
    {
        // Done before the opcode is looked at, so that the cases read plain numbers. The copy
        // keeps its length, on which the cases with optional values at the end rely.
        cmd = FillArguments(cmd, argi);
        switch (cmd[0])
        {
            case EventData.SCR_MONEY:
                ChangeMoney(cmd[1]);
                return null;
            case EventData.SCR_EVENT:
                // The inner event runs to its end here, with the same texts and numbers. A delay
                // inside it holds back only its own remaining commands; the calling script goes on
                // at once.
                return ExecEvent(cmd[1], args, argi);
            case EventData.SCR_TALK:
                return Open(SubForm.MakeTalkForm(cmd[1], args));
            case EventData.SCR_TALK_CHARA:
                // The last value may be missing: five entries in the command give a list of two
                // numbers, four give a list of one.
                return Open(SubForm.MakeTalkForm(talks_[cmd[1]], args, cmd[2], cmd.Length > 4 ? [cmd[3], cmd[4]] : [cmd[3]], -1));
            case EventData.SCR_NEWS:
                // The notice goes first because a later push lies below an earlier one: the player
                // closes it and then finds the news.
                Push(MakeNewsNotice());
                return Open(SubForm.MakeNews(cmd[1], args));
            case EventData.SCR_EVTMSG:
                // Values after the message number are rows of the string table, and their texts
                // take the place of args. Without them args goes through unchanged.
                return Open(SubForm.MakeEvent(eventMsgs_[cmd[1]], cmd.Length > 2 ? GetEventTexts(cmd, args) : args));
            case EventData.SCR_WAIT:
                return Open(SubForm.MakeWait(cmd[1]));
            case EventData.SCR_FLAG_ON:
                // The value is a mask and may hold several bits. With flags 5, switching off mask
                // 4 leaves 1; the other bits stay as they are.
                save_.ints[SAVEI_FLAG] |= cmd[1];
                return null;
            case EventData.SCR_FLAG_OFF:
                save_.ints[SAVEI_FLAG] &= ~cmd[1];
                return null;
            case EventData.SCR_FIRST_CHARA or EventData.SCR_CONTESTJUDGE_APPEAR:
                // Unlike MoveFreeCamera this leaves the cursor's character alone and lets go of
                // the tenant only.
                camera.Set_subTenant_(null);
                return MoveCamera(CAMERAMOVE_FIRST_CHARA);
            case EventData.SCR_FIRST_MAA:
                return MoveFreeCamera(CAMERAMOVE_FIRST_MAA);
            case EventData.SCR_FIRST_DUNGEON:
                return MoveFreeCamera(CAMERAMOVE_FIRST_DUNGEON);
            case EventData.SCR_MOVE_CAMERA:
                return MoveCamera(cmd[1]);
            case EventData.SCR_RANKUP:
                return Open(new SubForm(SubForm.TYPE_AS_RANKUP_TOWN_AUTO));
            case EventData.SCR_TENANT:
                FindTenant(tenantData_[cmd[1]]);
                return null;
            case EventData.SCR_CHARA:
                return Open(new SubForm(SubForm.TYPE_APPEAR_NEWCHARA) { charaData_ = characterData_[cmd[1]] });
            case EventData.SCR_TOWNPOPULAR_STOCK:
                // The stock is emptied only after it was registered. The other way round 0 would
                // be registered, and without emptying the next such command would count the same
                // points again.
                udat_.Add_popular_regist(udat_.storePopuarPointStock_, true, POPULAR_FROM_STOCK);
                udat_.storePopuarPointStock_ = 0;
                return null;
            case EventData.SCR_TOWNPOPULAR:
                udat_.Add_popular_regist(cmd[1], true, POPULAR_FROM_SCRIPT);
                return null;
            case EventData.SCR_TP_LOCKOFF:
                return Open(new SubForm(SubForm.TYPE_TP_LOCKOFF));
            case EventData.SCR_TAX_INCOME:
                return Open(new SubForm(SubForm.TYPE_TAX_INCOME));
            case EventData.SCR_SUBFORM:
                return OpenNamed(cmd[1]);
            case EventData.SCR_BONUSGET_FROM_ASSOCIATION:
                return GivePrize(0, 3, cmd);
            case EventData.SCR_BONUSGET_FROM_TOWNGUIDE:
                return GivePrize(0, 4, cmd);
            case EventData.SCR_BONUSGET_NORMAL:
                return GivePrize(1, 7, cmd);
            case EventData.SCR_BONUSGET_FROM_MARROW:
                return GivePrize(0, 5, cmd);
            case EventData.SCR_BONUSGET_FROM_CHARACTERS:
                return GivePrize(0, 1, cmd);
            case EventData.SCR_BONUSGET_FROM_CHARA:
                // Here the character stands before the prize: [opcode, 12, 3, 50] means character
                // 12 and the prize [3, 50]. The cases above have no character and begin the prize
                // at index 1.
                return GivePrize(0, 0, cmd[1], cmd.AsSpan(2));
            case EventData.SCR_BONUSGET_FROM_GUEST:
                return GivePrize(0, 2, cmd[1], cmd.AsSpan(2));
            case EventData.SCR_MENU_OPEN:
                udat_.Open_menu(cmd[1], true, true);
                return null;
            case EventData.SCR_FADEIN:
                return Open(new SubForm(SubForm.TYPE_FADEIN) { value1_ = cmd[1] });
            case EventData.SCR_FADEOUT:
                return Open(new SubForm(SubForm.TYPE_FADEOUT) { value1_ = cmd[1] });
            case EventData.SCR_SUBWINDOW_REVIEW:
                // Returns null although a screen opens, so the script loop doesn't take it for the
                // screen to fill in.
                Push(new SubForm(SubForm.TYPE_REVIEW));
                return null;
            case EventData.SCR_RESEARCHP_TOWNPOINT:
                return AddResearchPoint(0, cmd[1]);
            case EventData.SCR_RESEARCHP_DIAPONIT:
                return AddResearchPoint(1, cmd[1]);
            case EventData.SCR_COMPE:
                compeData_[cmd[1]].Find_compe();
                return null;
            case EventData.SCR_CHANGEBGM_MAIN:
                PlayBgmMain();
                return null;
            case EventData.SCR_CONFIRM_GUESTREQUEST:
                return OpenGuestRequest(characterData_[cmd[1]]);
            default:
                // Opcodes of other games that the tables may still hold.
                return null;
        }
    }

    /// <summary>A copy with the caller's numbers in it. The script itself is shared.</summary>
    static int[] FillArguments(int[] cmd, int[] argi)
    {
        // Writing into the table's own array would leave the numbers of this call in it, and the
        // next run of the event would find no placeholder any more.
        cmd = (int[])cmd.Clone();
        // Starts at 1, as the opcode is no placeholder. The value int.MinValue + 2 gives index 2
        // and takes argi[2].
        for (var i = 1; i < cmd.Length; i++)
        {
            if (cmd[i] >= int.MinValue + ArgumentsMax)
                continue;
            var index = cmd[i] - int.MinValue;
            // A null argi counts as empty, so any placeholder then fails here, before the command
            // has changed anything.
            if (index >= (argi?.Length ?? 0))
                throw MissingArgument(index, argi);
            cmd[i] = argi[index];
        }
        return cmd;
    }

    /// <summary>
    /// Only builds the exception and leaves the throw to the caller. The text tells a missing list
    /// from an index beyond its end; in a debug build a dialog shows it too.
    /// </summary>
    static InvalidOperationException MissingArgument(int index, int[] argi)
    {
        var text = argi == null
            ? Language.LT("スクリプトの実行に失敗しました。整数引数への参照が null です。")
            : Language.LT("スクリプトの実行に失敗しました。整数引数への参照番号が範囲外です。<0>/<1>", $"{index}\t{argi.Length}");
        if (Config.DEBUG)
            Lib.ShowDialog(text);
        return new InvalidOperationException(text);
    }

    SubForm Open(SubForm screen)
    {
        Push(screen);
        return screen;
    }

    void ChangeMoney(int add)
    {
        // A loss is passed on as a positive amount and brings no popup. Zero counts as a gain and
        // does bring one.
        if (add < 0)
        {
            Sub_money(-add, RECORD_ID_ELSE);
            return;
        }
        Add_money(add, RECORD_ID_ELSE);
        AddPopupMessage(10, MyFormBase.YEN("G", add));
    }

    static SubForm MakeNewsNotice() =>
        SubForm.Make_dialog(Language.LT(NEWS_START_NAME) + "<br>" + Language.LT("が発行されました"), "", 0);

    /// <summary>Rows of the string table, filled in with the texts of the event. A missing row is an empty text.</summary>
    static string GetEventTexts(int[] cmd, string args) => string.Join('\t', cmd.Skip(2).Select(row =>
        row >= 0 && row < EventData.stringTable_.Length ? StringUtil.Replace(EventData.stringTable_[row], args) : ""));

    SubForm MoveFreeCamera(int kind)
    {
        camera.Set_cursorChara(null);
        camera.Set_subTenant_(null);
        return MoveCamera(kind);
    }

    /// <summary>
    /// The screen is pushed but null returned, so a talk opened earlier in the script stays the one
    /// that gets its speaker.
    /// </summary>
    SubForm MoveCamera(int kind)
    {
        Push(new SubForm(SubForm.TYPE_CAMERAMOVE) { value1_ = kind });
        return null;
    }

    void FindTenant(TenantData tenant)
    {
        // A tenant found before is left alone, so running the command again adds no further one.
        if (tenant.state_ != TenantData.STATE_UNFINDED)
            return;
        tenant.Add_haveNum(1);
        // Only the message depends on this check. A tenant found while such a popup exists still
        // counts, but isn't named.
        if (!Cheack_existPopup(5))
            AddPopupMessage(5, tenant.Get_name(true));
    }

    SubForm OpenNamed(int screen)
    {
        switch (screen)
        {
            case 6:
                // The shop's goods are stocked before its screen is made.
                udat_.Stock_shopItem();
                return Open(new SubForm(SubForm.TYPE_SHOPPING_TOP));
            case 5:
                return Open(new SubForm(SubForm.TYPE_CLEARPOINT2));
            case 2:
                return Open(new SubForm(SubForm.TYPE_AS_RANKUP_TOWN_ANIME_NEW));
            default:
                return null;
        }
    }

    /// <summary>
    /// For givers without a character: 0 stands in its place, and the prize begins right behind the
    /// opcode.
    /// </summary>
    SubForm GivePrize(int presentation, int giver, int[] cmd) => GivePrize(presentation, giver, 0, cmd.AsSpan(1));

    /// <param name="prize">Kind, id or amount, and perhaps a count.</param>
    SubForm GivePrize(int presentation, int giver, int chara, ReadOnlySpan<int> prize)
    {
        // A missing count becomes 0. The prize [4, 20] from giver 3 gives [4, 20, 0, 3, 0, 0]. A
        // prize of fewer than two values fails here.
        Push(SubForm.Make_getObj_event(presentation, [prize[0], prize[1], prize.Length > 2 ? prize[2] : 0, giver, chara, 0]));
        return null;
    }

    SubForm AddResearchPoint(int kind, int add)
    {
        udat_.Add_researchPoint(kind, add);
        // The popup's kind follows from that of the points: 0 gives popup 1, and 1 gives popup 2.
        AddPopupMessage(1 + kind, JInteger.ToString(add));
        return null;
    }

    SubForm OpenGuestRequest(CharacterData guest)
    {
        guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD);
        // The finished flag has to go along with setting the added one: loading a game takes the
        // added flag from a guest who has both, and the new request would be lost.
        guest.Off_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR | CharacterData.GAMEFLAG_REQUEST_FINISH);
        Push(new SubForm(SubForm.TYPE_GUEST_REQUEST_NEWVER) { charaData_ = guest, value1_ = 1, value2_ = 0, value3_ = -1 });
        return null;
    }
}
