using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.system;

// The requests of one start are remembered, and the next start asks for them all at once. Whoever then makes such a request
// finds its answer waiting.
partial class VantoBase
{
    const string BATCH_PREF = "BATCH_CONNECTION";

    /// <summary>The request stays on the list, also in a start that did not make it.</summary>
    const int KeepCommand = 1;

    public class ConnectCommand(string url, string decodeUrl, byte[] send)
    {
        public readonly string url_ = url, decodeUrl_ = decodeUrl;
        public readonly byte[] send_ = send;
        /// <summary>The answer, until somebody takes it.</summary>
        public byte[] result_;

        public bool Equals(string url, byte[] send) =>
            url_ == url && (send == null ? send_ == null : send_ != null && send_.AsSpan().SequenceEqual(send));
    }

    /// <summary>Requests worth remembering. Flags may stand in front, with a tab behind them.</summary>
    static readonly string[] batchingCgis =
    [
        @"login\.php\?userid=[0-9]+",
        @"counter\.php\?values=boot\+1&",
        @"appli\.php\?mode=update",
        @"regist_friend\.php",
        @"friend_get\.php",
        @"arena_log\.php\?mode=list",
        @"gamedata\.php\?mode=get",
        "1\t" + @"lineup\.php\?mode=list",
        @"friend_random\.php",
    ];

    static (int Flags, Regex Pattern)[] connectBatchingCgiList_ = [];
    /// <summary>From the last start, with their answers. Locked while any of the lists is read or changed.</summary>
    static readonly List<ConnectCommand> connectBatching_ = [];
    /// <summary>Of this start.</summary>
    static readonly List<ConnectCommand> connectBatchingNew_ = [];
    /// <summary>What was asked for, for the log.</summary>
    static readonly List<string> connectBatchingCgi_ = [];
    static volatile bool isStartConnectBatching_;

    /// <summary>Asks for all that the last start has asked for.</summary>
    /// <param name="extCgiList">Further requests worth remembering, or null.</param>
    public void StartConnectBatching(string[] extCgiList)
    {
        if (offlineMode_)
            return;
        connectBatchingCgiList_ = [.. batchingCgis.Concat(extCgiList ?? []).Select(ToPattern)];
        lock (connectBatching_)
        {
            connectBatching_.Clear();
            connectBatchingNew_.Clear();
            connectBatching_.AddRange(LoadCommands());
        }
        if (connectBatching_.Count > 0)
            FetchAnswers();
        isStartConnectBatching_ = true;
    }

    static (int, Regex) ToPattern(string entry)
    {
        var cells = entry.Split('\t');
        return (cells.Length > 1 ? int.Parse(cells[0]) : 0, new Regex($@"\b{cells[^1]}\b"));
    }

    void FetchAnswers()
    {
        var body = new ByteArrayOutputStream();
        StreamUtil.WriteInt(body, connectBatching_.Count);
        foreach (var command in connectBatching_)
        {
            StreamUtil.WriteString(body, command.url_);
            StreamUtil.Write(body, command.send_, true);
        }
        var start = JSystem.CurrentTimeMillis();
        var answers = CgiBatch(body.ToByteArray());
        var log = new StringBuilder($"通信バッチの実行結果({JSystem.CurrentTimeMillis() - start}ms)");
        foreach (var (i, (command, answer)) in connectBatching_.Zip(answers).Index())
        {
            command.result_ = answer;
            // Fields and answers hold the player's ids, and are none of the log's business.
            log.Append($"\n#{i + 1} {GetScript(command.decodeUrl_)}\n\t[{answer?.Length,3} bytes]");
        }
        Log.Info(log.ToString(), null);
    }

    static string GetScript(string url) => url.Split('?')[0];

    public byte[][] CgiBatch(byte[] post) => offlineMode_ ? null : HttpConnect(MakeUrl("batch.php", post), post, true, true);

    public byte[] RegistConnectBatching(string url, byte[] send, bool check) => RegistConnectBatching(url, send, check, false)?.FirstOrDefault();

    /// <summary>Remembers a request.</summary>
    /// <returns>The blocks of the answer that waits for it. Null: it must be sent.</returns>
    public byte[][] RegistConnectBatching(string url, byte[] send, bool check, bool split)
    {
        if (offlineMode_ || !isStartConnectBatching_ || url?.Contains(".php") != true)
            return null;
        lock (connectBatching_)
        {
            var known = connectBatching_.Find(command => command.result_ != null && command.Equals(url, send));
            if (!connectBatchingNew_.Exists(command => command.Equals(url, send)))
            {
                var decoded = DecodeUrl(url);
                var isWorthIt = Array.Exists(connectBatchingCgiList_, entry => entry.Pattern.IsMatch(decoded));
                if (isWorthIt)
                    connectBatchingNew_.Add(new ConnectCommand(url, decoded, send));
                connectBatchingCgi_.Add((isWorthIt ? "○\t" : "×\t") + GetScript(decoded));
            }
            if (known == null)
                return null;
            var answer = known.result_;
            known.result_ = null;
            return !check || HttpObject.IsAccepted(answer) ? HttpObject.ReadBlocks(answer, check, split) : null;
        }
    }

    /// <summary>The address of a request as a person reads it, without what changes from start to start.</summary>
    public static string DecodeUrl(string url)
    {
        if (url.IndexOf("_1=") is >= 0 and var begin)
        {
            var end = url.IndexOf('&', begin);
            if (end < 0)
                end = url.Length;
            var query = Base64.Decode(URLDecoder.Decode(url[(begin + 3)..end]));
            ScrambleQuery(query);
            url = url[..begin] + Encoding.UTF8.GetString(query) + url[end..];
        }
        var parts = URLDecoder.Decode(url).Split('?', 2);
        var fields = parts[^1].Split('&').Distinct()
            .Where(field => !field.StartsWith("_2=") && !field.StartsWith("hl=") && !field.StartsWith("log="));
        return parts[0] + "?" + string.Join('&', fields);
    }

    /// <summary>The start is over: keeps its requests for the next one.</summary>
    public void EndConnectBatching()
    {
        if (!isStartConnectBatching_)
            return;
        isStartConnectBatching_ = false;
        string stored;
        lock (connectBatching_)
        {
            foreach (var (flags, pattern) in connectBatchingCgiList_)
                if ((flags & KeepCommand) != 0 && !connectBatchingNew_.Exists(command => pattern.IsMatch(command.decodeUrl_)))
                    connectBatchingNew_.AddRange(connectBatching_.Where(command => pattern.IsMatch(command.decodeUrl_)));
            stored = Store(connectBatchingNew_);
            if (connectBatchingCgi_.Count > 0)
                Log.Info("バッチ記録\t接続先\n" + string.Join('\n', connectBatchingCgi_), null);
        }
        UiThread.Run(() =>
        {
            PreferenceStore.SetString(BATCH_PREF, stored);
            PreferenceStore.Save();
        });
    }

    static string Store(List<ConnectCommand> commands)
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, commands.Count);
        foreach (var command in commands)
        {
            StreamUtil.WriteString(os, command.url_);
            StreamUtil.WriteString(os, command.decodeUrl_);
            StreamUtil.Write(os, command.send_, true);
        }
        return Base64.Encode(os.ToByteArray());
    }

    /// <summary>Damaged ones count as none.</summary>
    static List<ConnectCommand> LoadCommands()
    {
        try
        {
            var commands = new List<ConnectCommand>();
            if ((string)UiThread.Run(() => PreferenceStore.GetString(BATCH_PREF)) is { Length: > 0 } stored)
            {
                var stream = new ByteArrayInputStream(Base64.Decode(stored));
                for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
                    commands.Add(new ConnectCommand(StreamUtil.ReadString(stream), StreamUtil.ReadString(stream), StreamUtil.Read(stream, true)));
            }
            return commands;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(BATCH_PREF, e);
            return [];
        }
    }
}
