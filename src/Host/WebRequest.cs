using System.Net;
using System.Net.Http;

namespace Larkmoor.Host;

/// <summary>A request to a web server. It runs by itself; whoever made it looks at it until it is done, and disposes it.</summary>
public sealed class WebRequest : IDisposable
{
    /// <summary>Bytes of the longest answer: all saves of a player and as much again. Some server may never stop sending.</summary>
    public const int LongestAnswer = 8 << 20;

    // There is no time limit here: who waits knows how long.
    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestAnswer };

    readonly CancellationTokenSource cancel = new();
    readonly Task<(byte[] Answer, string Error)> transfer;

    /// <param name="body">Null asks for a page; else it is posted.</param>
    public WebRequest(string address, byte[]? body) => transfer = Task.Run(() => Transfer(address, body));

    public bool IsDone => transfer.IsCompleted;

    /// <summary>"" when all went well; an answer without a page tells its code and reason, as in "404 Not Found".</summary>
    public string Error => transfer.IsCompletedSuccessfully ? transfer.Result.Error : "";

    public byte[] Answer => transfer.IsCompletedSuccessfully ? transfer.Result.Answer : [];

    /// <summary>Ends the transfer when it still runs.</summary>
    public void Dispose() => cancel.Cancel();

    async Task<(byte[], string)> Transfer(string address, byte[]? body)
    {
        if (WebAddress.Check(address) is not { } page)
            return ([], "not a web address");
        try
        {
            using var request = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, page);
            request.Content = body == null ? null : new ByteArrayContent(body);
            using var answer = await client.SendAsync(request, cancel.Token).ConfigureAwait(false);
            // Whoever has moved may ask for a page in place of what was posted. That page knows nothing of it.
            if (body != null && request.Method != HttpMethod.Post)
                return ([], "moved: what was posted has not arrived");
            if (answer.StatusCode == HttpStatusCode.OK)
                return (await answer.Content.ReadAsByteArrayAsync(cancel.Token).ConfigureAwait(false), "");
            return ([], $"{(int)answer.StatusCode} {answer.ReasonPhrase}");
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or IOException or InvalidOperationException)
        {
            return ([], e.Message is "" ? e.GetType().Name : e.Message);
        }
    }
}
