using System.Collections.Concurrent;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Web;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Larkmoor.Service;

/// <summary>
/// Speaks the protocol of the game's online services on a free port of this machine, and keeps everything in memory.
/// Scripts are in <see cref="ScriptGroup"/>s; here every request is unwrapped and its checksums are tried.
/// </summary>
public sealed class StandInServer : IDisposable
{
    static readonly byte[] queryKey = [0x4C, 0x91, 0xB3];
    static readonly byte[] endMark = [0x49, 0x96, 0x02, 0xD2];

    readonly WebApplication application;
    readonly Dictionary<Type, ScriptGroup> groups = [];
    readonly List<(string Script, Func<Request, byte[]> Answer)> scripts = [];
    readonly List<(string Script, Trouble Kind, int Times)> troubles = [];

    public StandInServer()
    {
        FindScripts();
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls("http://127.0.0.1:0").ConfigureKestrel(kestrel => kestrel.Limits.MaxRequestBodySize = null);
        application = builder.Build();
        application.MapGet("/trouble", (string script, Trouble kind, int? times) => MakeTrouble(script, kind, times ?? 1));
        application.MapFallback("{*path}", Serve);
        application.Start();
        Address = application.Services.GetRequiredService<Microsoft.AspNetCore.Hosting.Server.IServer>()
            .Features.Get<IServerAddressesFeature>()!.Addresses.First() + "/";
    }

    /// <summary>Ends in "/".</summary>
    public string Address { get; }

    /// <summary>All requests that were in order, the first one first.</summary>
    public ConcurrentQueue<Request> Received { get; } = [];

    /// <summary>What the server has to say while it runs.</summary>
    public Action<string> Log { get; set; } = _ => { };

    /// <summary>The game's service settings for this server.</summary>
    public string Settings => $"""
        PORTAL_ROOT = {Address.TrimEnd('/')}
        SUPPORT_ROOT = {Address.TrimEnd('/')}
        ACCOUNT_ROOT = {Address.TrimEnd('/')}
        NOTIFICATION_ROOT = {Address.TrimEnd('/')}
        SERVICE_PUB = {Address}
        SERVICE_DEV = {Address}
        COM_PUB = {Address}
        COM_DEV = {Address}
        PAYMENT_PUB = {Address}
        PAYMENT_DEV = {Address}
        SAVE_PUB = {Address}
        SAVE_DEV = {Address}
        COIN_PUB = {Address}
        QUERY_KEY = {Convert.ToHexString(queryKey)}
        EXCHANGE_KEY = {new string('7', 88)}
        """;

    /// <summary>The group of scripts, to look at what it remembers or to prepare it.</summary>
    public T Get<T>() where T : ScriptGroup => (T)groups[typeof(T)];

    /// <summary>The next requests to this script meet trouble.</summary>
    public void MakeTrouble(string script, Trouble kind, int times = 1)
    {
        lock (troubles)
            troubles.Add((script, kind, times));
    }

    public void Dispose()
    {
        // Somebody may still wait for an answer that never comes.
        using var atOnce = new CancellationTokenSource();
        atOnce.Cancel();
        application.StopAsync(atOnce.Token).ContinueWith(_ => { }).Wait();
        ((IDisposable)application).Dispose();
    }

    void FindScripts()
    {
        foreach (var type in typeof(StandInServer).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(ScriptGroup)) && !type.IsAbstract))
        {
            var group = groups[type] = (ScriptGroup)Activator.CreateInstance(type)!;
            group.Server = this;
            foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            {
                foreach (var script in method.GetCustomAttributes<ScriptAttribute>())
                    scripts.Add((script.Name, method.CreateDelegate<Func<Request, byte[]>>(group)));
            }
        }
        // "cgi/time.php" before "time.php".
        scripts.Sort((a, b) => b.Script.Length - a.Script.Length);
    }

    async Task Serve(HttpContext context)
    {
        var body = new MemoryStream();
        await context.Request.Body.CopyToAsync(body);
        var posted = context.Request.Method == "POST" ? body.ToArray() : null;
        var answer = Answer(context.Request, posted, out var request);
        if (answer == null)
        {
            context.Response.StatusCode = 404;
            return;
        }
        Log($"{request!.Script} {request.Body?.Length}");
        await Send(context, answer, TakeTrouble(request.Script));
    }

    /// <summary>Null: there is no such script.</summary>
    byte[]? Answer(HttpRequest http, byte[]? posted, out Request? request)
    {
        request = null;
        var path = http.Path.Value ?? "/";
        if (!scripts.Exists(script => path.EndsWith("/" + script.Script)))
            return null;
        request = new Request(path, HttpUtility.ParseQueryString(http.QueryString.Value ?? ""), posted);
        if (http.HasFormContentType)
        {
            // The account server is asked by forms, without any marks.
            request.Fields.Add(HttpUtility.ParseQueryString(Encoding.UTF8.GetString(posted!)));
        }
        else
        {
            try
            {
                request = Unwrap(request);
            }
            catch (FormatException fault)
            {
                return ScriptGroup.Refuse(3, fault.Message);
            }
        }
        return Run(request);
    }

    /// <summary>Answers a request that came inside another one. Null: there is no such script.</summary>
    public byte[]? Run(Request request)
    {
        Received.Enqueue(request);
        // The longest name: there may be scripts of the same name in several folders.
        return scripts.Where(script => request.Path.EndsWith("/" + script.Script)).MaxBy(script => script.Script.Length).Answer?.Invoke(request);
    }

    /// <summary>What a script would read from this address.</summary>
    public static Request Read(string url) => Unwrap(new(new Uri(url).AbsolutePath, HttpUtility.ParseQueryString(new Uri(url).Query), null));

    /// <summary>A request with a wrong mark or checksum is a FormatException.</summary>
    static Request Unwrap(Request request)
    {
        // Where devices tell their tokens, nothing protects the body.
        if (request.Body is { } body && !request.Path.EndsWith("/notification/cgi/notification.php"))
        {
            if (!body.AsSpan().EndsWith(endMark))
                throw new FormatException("The end of the body is missing.");
            request = request with { Body = body = body[..^endMark.Length] };
            if (request.Fields["_3"] is { } sum && sum != Checksum(body))
                throw new FormatException("The checksum of the body is wrong.");
        }
        if (request.Fields["_1"] is not { } scrambled)
            return request;
        if (request["_2"] != Checksum(Encoding.UTF8.GetBytes(scrambled)))
            throw new FormatException("The checksum of the query is wrong.");
        var query = Convert.FromBase64String(scrambled);
        for (var i = 0; i < query.Length; i++)
            query[i] ^= queryKey[i % queryKey.Length];
        return request with { Fields = new(HttpUtility.ParseQueryString(Encoding.UTF8.GetString(query))) { request.Fields } };
    }

    static string Checksum(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    Trouble? TakeTrouble(string script)
    {
        lock (troubles)
        {
            var i = troubles.FindIndex(trouble => trouble.Script == script);
            if (i < 0)
                return null;
            var (_, kind, times) = troubles[i];
            if (times > 1)
                troubles[i] = (script, kind, times - 1);
            else
                troubles.RemoveAt(i);
            return kind;
        }
    }

    static async Task Send(HttpContext context, byte[] answer, Trouble? trouble)
    {
        var response = context.Response;
        switch (trouble)
        {
            case Trouble.Slow:
                await Task.Delay(500);
                break;
            case Trouble.Silent:
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(_ => { });
                return;
            case Trouble.BreakOff:
                response.ContentLength = answer.Length + 1;
                await response.Body.WriteAsync(answer.AsMemory(0, answer.Length / 2));
                await response.Body.FlushAsync();
                context.Abort();
                return;
            case Trouble.Half:
                answer = answer[..(answer.Length / 2)];
                break;
            case Trouble.Moved:
                response.Redirect("/time.php");
                return;
            case Trouble.NotFound:
                response.StatusCode = 404;
                return;
            case Trouble.Refuse:
                answer = ScriptGroup.Refuse(1, "Not today.");
                break;
            case Trouble.Maintenance:
                answer = ScriptGroup.Refuse(2, "The service is being looked after.|Come back later.");
                break;
            case Trouble.Endless:
                while (!context.RequestAborted.IsCancellationRequested)
                    await response.Body.WriteAsync(new byte[1 << 16]);
                return;
        }
        await response.Body.WriteAsync(answer);
    }
}
