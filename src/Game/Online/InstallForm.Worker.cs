/*
 * Runs the two exchanges with the account server beside the screen's updates. ThreadStart notes
 * which one is due and starts Run, which fetches a code or receives a bonus and then sets
 * threadState_. EndWork, called from Update, picks that state up once and closes the screen. Code
 * and page address travel in arg_ and url_ to the screens that EndWork pushes.
 */
using System.Text;
using java.net;

namespace system.form;

// The requests to the account server run on a thread; the screen looks at its state once in each update.
partial class InstallForm
{
    const int THTYPE_INSTALL_BONUS = 0, THTYPE_INSTALL_RECIEVE = 1;
    const int THSTATE_NONE = 0, THSTATE_RUN = 1, THSTATE_SUCCESS = 2, THSTATE_FAILURE = 3;

    int threadType_;

    /// <summary>Written after everything that the worker has found, and read before it.</summary>
    volatile int threadState_;

    void ThreadStart(int type)
    {
        // Both are set before the thread starts: Run reads the type, and THSTATE_RUN keeps Update
        // from taking another step meanwhile.
        threadType_ = type;
        threadState_ = THSTATE_RUN;
        new JThread(Run).Start();
    }

    void Run()
    {
        try
        {
            if (threadType_ == THTYPE_INSTALL_BONUS)
                FetchCode();
            else
                ReceiveBonus();
            threadState_ = THSTATE_SUCCESS;
        }
        catch (Exception e)
        {
            Log.Info(e);
            threadState_ = THSTATE_FAILURE;
        }
    }

    static string Ask(string script)
    {
        var answer = VantoBase.Connect(Config.VANTO_ACOUNT_SERVER + "recv_app_data/" + script, MyInstall.GetInstance().WriteSendData(LoginForm.GetUsrObjId()));
        return answer == null ? "" : Encoding.UTF8.GetString(answer);
    }

    static string Place => VantoBase.MakeQuery("tmzone", JTimeZone.GetDefault().GetID()) + VantoBase.MakeQuery("_lh", Language.GetLanguageCode());

    void FetchCode()
    {
        arg_ = Ask("oneTimePassword.php?tmtyp=1");
        // Without a code there is no list to open, so this ends in THSTATE_FAILURE; ReceiveBonus
        // takes an empty answer as nothing to grant.
        if (arg_ == "")
            throw new IOException("The account server gave no code");
        url_ = $"{Config.VANTO_ACOUNT_SERVER}installList.php?code={URLEncoder.Encode(arg_)}{Place}";
    }

    void ReceiveBonus()
    {
        var answer = Ask($"getBonus.php?code={URLEncoder.Encode(arg_)}{Place}");
        if (answer == "")
            return;
        // An answer "0|OK|..." gives response 0, text "OK" and a bonus in Base64. A missing field
        // or a bad number throws, and Run makes a failure of it.
        var (fields, install) = (answer.Split('|'), MyInstall.GetInstance());
        install.SetIbResult(int.Parse(fields[0]), fields[1]);
        var item = BonusItem.Read(new ByteArrayInputStream(Convert.FromBase64String(fields[2])));
        if (!install.EnableBonusItemData(item))
            return;
        // Must come before ExecuteApplyBonus: Provisioning remembers the installation only for the
        // item that is set here.
        install.SetIbBonus(item);
        install.ExecuteApplyBonus(item);
    }

    /// <returns>False: the screen closes, or the worker still runs.</returns>
    bool EndWork()
    {
        var state = threadState_;
        if (state is THSTATE_NONE or THSTATE_RUN)
            return state == THSTATE_NONE;
        threadState_ = THSTATE_NONE;
        if (state == THSTATE_SUCCESS && threadType_ == THTYPE_INSTALL_RECIEVE)
            Save();
        else if (state == THSTATE_SUCCESS)
        {
            // The first one lies on top.
            Push(CreateWeb(url_));
            // The waiting screen starts the second exchange with this code in its first step.
            if (MyInstall.GetInstance().EnableTodayBonus())
                Push(MakeInstallBootWait(arg_));
        }
        Pop();
        return false;
    }
}
