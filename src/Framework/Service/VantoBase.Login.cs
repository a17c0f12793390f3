using System.Text;

namespace vanto.nexa.system;

// Who plays, as the service knows it.
partial class VantoBase
{
    /// <param name="enforce">A failure is always an error; else that depends on how much the start insists on a network.</param>
    /// <param name="retry">Asks the player to try again.</param>
    /// <returns>False: it failed, and the game goes on without.</returns>
    public virtual bool ConnectLogin(bool enforce, bool retry)
    {
        var step = processNow_ < processList_.Count && processList_[processNow_].Name == LOGIN ? processList_[processNow_] : new();
        if (!offlineMode_)
        {
            if (AskForLogin(enforce, retry) is not { } answer)
                return false;
            SetSystemStartProgress(25);
            step.TaskIndex = 1;
            ReadLogin(answer);
        }
        if (accountType_ == -1)
            accountType_ = IsDevelopment ? 0 : 1;
        Save();
        login_ = true;
        if (!offlineMode_)
            Connect(null);
        SetSystemStartProgress(50);
        step.TaskIndex = 2;
        return true;
    }

    /// <summary>Null: it failed, and that is no error.</summary>
    string[] AskForLogin(bool enforce, bool retry)
    {
        var wasRetrying = Http.IsRetryEnable;
        Http.IsRetryEnable = retry;
        try
        {
            return CgiLogin(userId_, JLocale.GetDefault().GetCountry(), VantoPlugin.GetPackageName(), "0");
        }
        catch (Exception e) when (e is not ThreadEnd && !enforce && !InsistsOnNetwork())
        {
            Log.Info("Login", e);
            return null;
        }
        finally
        {
            Http.IsRetryEnable = wasRetrying;
        }
    }

    bool InsistsOnNetwork() => networkLevel_ >= NETLEVEL_HIGH || networkLevel_ == NETLEVEL_MIDDLE && !CheckNetwork();

    /// <summary>The lines of the answer, null in offline mode.</summary>
    public string[] CgiLogin(string userid, string c, string pkg, string r)
    {
        if (offlineMode_)
            return null;
        var script = "login.php" + MakeQuery("userid", userid) + MakeQuery("c", c) + MakeQuery("pkg", pkg) + MakeQuery("r", r);
        byte[] body = null;
        OnPreConnection(ref script, ref body);
        var answer = HttpConnect(MakeUrl(script, body), body, true);
        OnPostConnection(script, body, answer);
        return Encoding.UTF8.GetString(answer).Split('\n', StringSplitOptions.TrimEntries);
    }

    void ReadLogin(string[] lines)
    {
        // All or nothing: half an answer must not make another player of this one.
        if (lines.Length < 5 || !int.TryParse(lines[0], out var latestVersion) || !long.TryParse(lines[1], out var time)
            || !IsId(lines[2]) || !IsId(lines[3]) || !int.TryParse(lines[4], out var package))
            throw new IOException("The answer to the login makes no sense.");
        ClockTime.SetTime(time, 10);
        (latestVersion_, userId_, friendId_, pkgId_) = (latestVersion, lines[2], lines[3], package);
        arguments_ = lines.Length > 6 ? lines[6].Split(',') : [];
        argumentsInt_ = Array.ConvertAll(arguments_, ToNumber);
    }

    static bool IsId(string text) => int.TryParse(text, out var id) && id >= 0;

    static int ToNumber(string text)
    {
        if (text.StartsWith("0x"))
            return int.TryParse(text.AsSpan(2), System.Globalization.NumberStyles.HexNumber, null, out var hex) ? hex : 0;
        return int.TryParse(text, out var number) ? number : 0;
    }

    public string GetUserId() => userId_;
    public string GetFriendId() => friendId_;
    public bool CheckUserId() => userId_ != "";
    public bool CheckFriendId() => friendId_ != "";
    // An empty id is no number: ask CheckUserId and CheckFriendId first.
    public int GetUserIdInt() => userId_ == null ? -1 : int.Parse(userId_);
    public int GetFriendIdInt() => friendId_ == null ? -1 : int.Parse(friendId_);

    public string GetNetUserId() => netUserId_;
    public bool CheckNetUserId() => !string.IsNullOrEmpty(netUserId_);
    public int GetNetUserIdInt() => CheckNetUserId() ? int.Parse(netUserId_) : -1;
    public void SetNetUserId(string id) => netUserId_ = id;

    public int GetPackageId() => pkgId_;
    public int GetAppliVersion() => appliVersion_;
    public int GetLatestVersion() => latestVersion_ == 0 ? appliVersion_ : latestVersion_;
    public int GetStartCount() => startCount_;

    // What the service tells the game at login.
    public int GetArgumentsNum() => arguments_.Length;
    public string GetArgument(int i) => i >= 0 && i < arguments_.Length ? arguments_[i] : "";
    public int GetArgumentInt(int i) => i >= 0 && i < argumentsInt_.Length ? argumentsInt_[i] : 0;
}
