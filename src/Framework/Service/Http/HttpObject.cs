/*
 * Sends one request and keeps its error for later questions. Connect repeats Request as long as
 * nobody answers and the player wants to go on. Request completes the address, has the WebRequest
 * made on the UI thread, polls it in Await and has Read evaluate the answer, again on the UI
 * thread. Read and its helpers leave failures in error_, which Request throws on the calling
 * thread. An object serves one request at a time, as all of them share these fields.
 */
using System.Text;

namespace vanto.nexa.io;

/// <summary>One request at a time, and what went wrong with the last one.</summary>
public partial class HttpObject(bool retryEnable)
{
    const int PollTime = 10, RetryPause = 500;

    /// <summary>Milliseconds that a server has for its answer.</summary>
    internal static int TimeOut = 60_000;

    /// <summary>Follows what is posted, so that a server knows that nothing is missing.</summary>
    const int EndMark = 1234567890;

    /// <summary>Stands in settings where no player is known yet.</summary>
    const string NoUser = "VAZUVUVUZADE";

    /// <summary>
    /// Polled by the calling thread while the UI thread or Interrupt may drop it. Null during a
    /// request means that it was given up.
    /// </summary>
    volatile WebRequest http_;
    string errorUrl_, errorText_, errorTextOrg_;
    int errorCode_;
    Exception error_;
    /// <summary>
    /// Set only in Read, when no usable answer came. A server's refusal or a rejected address never
    /// leads to the question.
    /// </summary>
    bool askRetry_;
    volatile bool interrupted_;

    /// <summary>Asks the player to try again when nobody answers.</summary>
    public bool IsRetryEnable { get; set; } = retryEnable;

    /// <summary>Puts <see cref="EndMark"/> behind what is posted.</summary>
    public bool HasEndMark { get; set; } = Config.POST_MARK;

    public bool IsConnect() => http_ != null;

    public int GetErrorCode() => errorCode_;
    public string GetErrorUrl() => errorUrl_;
    public string GetErrorText2() => errorTextOrg_;
    public string GetErrorText() => errorText_ ?? (Language.Japanese()
        ? Language.TranslateText("通信を許可し電波状況<br>を確認して下さい", true)
        : "Make sure to allow connection to network and<br>check your signal quality.");

    public int PopErrorCode() => Interlocked.Exchange(ref errorCode_, Http.HTTP_OK);
    public string PopErrorUrl() => Interlocked.Exchange(ref errorUrl_, null);

    /// <summary>
    /// With errorText_ gone, GetErrorText falls back to the general advice about the network, so a
    /// second call returns that and not an empty text.
    /// </summary>
    public string PopErrorText()
    {
        var text = GetErrorText();
        errorText_ = null;
        return text;
    }

    /// <summary>
    /// Without splitting, a successful answer is exactly one block.
    /// </summary>
    public byte[] Connect(string url, byte[] send, bool check) => Connect(url, send, check, false)[0];

    /// <inheritdoc cref="Http.Connect(string, byte[], bool, bool)"/>
    public byte[][] Connect(string url, byte[] send, bool check, bool split)
    {
        for (var failures = 1; ; failures++)
        {
            try
            {
                return Request(url, send, check, split);
            }
            catch (Exception) when (askRetry_)
            {
                // The first question comes at once; from the second failure on there is a pause of
                // half a second before it.
                if (failures > 1)
                    JThread.Sleep(RetryPause);
                if (!AsksToRetry("ネットワーク接続に失敗しました。", "Failure to network connection. "))
                    throw;
            }
        }
    }

    /// <summary>What has happened, in both languages: the question may come before there are texts.</summary>
    internal static bool AsksToRetry(string japanese, string english)
    {
        var isJapanese = Language.Japanese();
        var dialog = new Dialog(Config.GUI_DIALOG ? Dialog.DIALOG_ERROR : Dialog.DIALOG_YESNO, isJapanese ? "接続確認" : "Connection");
        dialog.SetText(isJapanese
            ? japanese + "\n電波が無いか、通信が許可されていない可能性があります。"
            : english + "\nOr radio waves do not, there is a possibility that the communication is not permitted.");
        if (!Config.GUI_DIALOG)
            dialog.SetButtons(isJapanese ? ["再接続", "中止"] : ["Retry", "Cancel"]);
        // The dialog is shown in both modes, but with GUI_DIALOG it only informs: the result is
        // then false and the error goes on to the caller.
        return dialog.Show() == Dialog.BUTTON_YES && !Config.GUI_DIALOG;
    }

    byte[][] Request(string url, byte[] send, bool check, bool split)
    {
        // Cleared for each try, so that an exception thrown before Read can't inherit the question
        // from the try before.
        askRetry_ = false;
        // High scores are kept on this machine.
        if (url.Contains("get_score.php"))
            return ["OK\n0,0"u8.ToArray()];
        (errorText_, errorTextOrg_, errorUrl_, error_, errorCode_, interrupted_) = (null, null, null, null, Http.HTTP_OK, false);
        try
        {
            // "a.php" gets "?_ts=...", "a.php?x=1" gets "&_ts=...". Only the local address
            // changes, so a repeated try has one fresh stamp and doesn't collect them.
            url += (url.Contains('?') ? "&" : "?") + GetTimeStampParam();
            // Without its query: that holds ids and codes of players.
            if (Config.TRACE_URL && Config.PRINT)
                Log.Info("[URL] " + WebAddress.WithoutQuery(url), null);
            // Highest byte first: 1234567890 is 49 96 02 D2 in hexadecimal. The mark goes into a
            // new array; the caller's stays as it is, and a retry doesn't add a second mark. Null
            // stays null and remains a page request.
            if (send != null && HasEndMark)
                send = [.. send, EndMark >> 24, EndMark >> 16 & 0xFF, EndMark >> 8 & 0xFF, EndMark & 0xFF];
            if (!Config.INTERNET)
                throw new Exception("インターネット通信は無効です！。Config.INTERNETを確認してください。");
            if (url.Contains(NoUser))
                throw new IOException("no user");
            url = Http.GetHttpsUrl(url);
            // Tested after the rewriting, because this is the address that is really asked.
            if (!Config.IsSafe(url))
                throw new IOException("not a safe address");
            UiThread.Run(() => http_ = new WebRequest(url, send));
            Await();
            byte[][] blocks = null;
            UiThread.Run(() => blocks = Read(check, split));
            // Thrown here and not inside the UI thread's action, so that it reaches the caller of
            // Connect.
            if (error_ != null)
                throw error_;
            return blocks;
        }
        catch
        {
            errorUrl_ = url;
            // A code from the server stays, such as 12. A failure that still has 0 would look like
            // success and becomes HTTP_NG.
            if (errorCode_ == Http.HTTP_OK)
                errorCode_ = Http.HTTP_NG;
            throw;
        }
        finally
        {
            UiThread.Run(Drop);
        }
    }

    /// <summary>
    /// Ends when the request is done or gone. After TimeOut it drops the request, and Read then
    /// reports the missing one as "timeout". TickCount64 doesn't follow changes of the machine's
    /// clock.
    /// </summary>
    void Await()
    {
        var begin = Environment.TickCount64;
        while (http_ is { IsDone: false })
        {
            if (Environment.TickCount64 - begin >= TimeOut)
                UiThread.Run(Drop);
            else
                JThread.Sleep(PollTime);
        }
    }

    void Drop()
    {
        http_?.Dispose();
        http_ = null;
    }

    public void Interrupt()
    {
        // Before Drop: otherwise Read could find no request, take that for a timeout and have the
        // player asked to retry.
        interrupted_ = true;
        Drop();
        (errorUrl_, errorCode_) = (null, Http.HTTP_NG);
    }

    byte[][] Read(bool check, bool split)
    {
        if (interrupted_)
            error_ = new ThreadInterruptedException("interrupted");
        else if (http_ == null || http_.Error != "")
            (error_, askRetry_) = (new IOException(http_?.Error ?? "timeout"), IsRetryEnable);
        else
            return ReadAnswer(http_.Answer, check, split);
        return null;
    }

    byte[][] ReadAnswer(byte[] answer, bool check, bool split)
    {
        // Too short to hold "OK", so there is no refusal to read from it either. Without the check
        // an empty answer is valid.
        if (check && answer.Length < 2)
            error_ = new IOException($"response {answer.Length} bytes");
        else if (check && !IsAccepted(answer))
            ReadRefusal(Encoding.UTF8.GetString(answer), Encoding.UTF8.GetString(answer[GetBegin(answer, true)..]));
        else
        {
            try
            {
                return ReadBlocks(answer, check, split);
            }
            catch (IOException e)
            {
                error_ = e;
            }
        }
        return null;
    }

    /// <summary>
    /// Compares only the first two bytes; what follows them doesn't matter.
    /// </summary>
    internal static bool IsAccepted(byte[] answer) => answer is [(byte)'O', (byte)'K', ..];

    /// <summary>Whatever stands behind the two letters separates them from the rest.</summary>
    static int GetBegin(byte[] answer, bool check) => check ? Math.Min(answer.Length, 3) : 0;

    internal static byte[][] ReadBlocks(byte[] answer, bool check, bool split)
    {
        // With the check "OK\n0,0" becomes "0,0", and a bare "OK" becomes an empty block. Without
        // it nothing is cut off.
        answer = answer[GetBegin(answer, check)..];
        if (!split)
            return [answer];
        var (blocks, stream) = (new List<byte[]>(), new ByteArrayInputStream(answer));
        try
        {
            // An empty answer gives no blocks at all when split, but one empty block when not.
            while (stream.Available() > 0)
                blocks.Add(StreamUtil.Read(stream, true));
        }
        catch (Exception e) when (e is IOException or OverflowException)
        {
            // ReadAnswer catches only IOException, so a nonsensical length has to arrive as one.
            throw new IOException("The blocks of the answer make no sense.", e);
        }
        return [.. blocks];
    }

    /// <summary>A line with the server's code, a line for the player with "|" between its lines.</summary>
    void ReadRefusal(string answer, string rest)
    {
        errorTextOrg_ = answer;
        var lines = rest.Split('\n');
        // "NG\n12\nFull|Try later" gives code 12 and the text "Full" and "Try later" on two lines.
        // If no number leads, as in an error page, the code is HTTP_NG and the rest becomes one
        // line, its angle brackets turned into round ones so that no tags remain.
        if (int.TryParse(lines[0], out errorCode_))
            errorText_ = lines.Length > 1 ? lines[1].Replace('|', '\n') : null;
        else
            (errorCode_, errorText_) = (Http.HTTP_NG, rest.Replace('<', '(').Replace('>', ')').Replace('\n', ' '));
        if (Config.PRINT)
            Log.Info($"Http\t\t[error]{errorCode_}:{errorText_}", null);
        error_ = new VantoException("http error", errorText_, null);
    }

    /// <summary>The server's time, so that nothing on the way answers from memory.</summary>
    public string GetTimeStampParam()
    {
        var now = JCalendar.GetInstance();
        now.SetTimeInMillis(ClockTime.GetTime());
        // The calendar counts months from 0, so March, its 2, is written as 03. The padding keeps
        // each part after the year two digits wide.
        return $"_ts={now.Get(JCalendar.YEAR)}{now.Get(JCalendar.MONTH) + 1:00}{now.Get(JCalendar.DAY_OF_MONTH):00}"
            + $"{now.Get(JCalendar.HOUR_OF_DAY):00}{now.Get(JCalendar.MINUTE):00}{now.Get(JCalendar.SECOND):00}";
    }
}
