using System.Collections;
using vanto.nexa.system;

namespace vanto.nexa.ui;

// Work that goes on for several frames, and requests to servers.
partial class IApplication
{
    const int TIMEOUT_SEC = 10;

    /// <summary>Running routines; the top of each stack is the innermost one.</summary>
    readonly List<Stack<IEnumerator>> routines_ = [];

    JThread ExecuteAsyncConnectThread_;
    static string ret_ = "";

    /// <summary>
    /// Runs the routine up to its first <c>yield return</c>, and goes on behind it in the next frame. A routine that it
    /// yields runs to its end first.
    /// </summary>
    public void StartCoroutine(IEnumerator routine)
    {
        var stack = new Stack<IEnumerator>([routine]);
        if (StepRoutine(stack))
            routines_.Add(stack);
    }

    internal void StepRoutines()
    {
        for (var i = 0; i < routines_.Count; i++)
        {
            var stack = routines_[i];
            var goesOn = false;
            try
            {
                goesOn = StepRoutine(stack);
            }
            finally
            {
                if (!goesOn)
                    routines_.RemoveAt(i--);
            }
        }
    }

    /// <returns>False: the routine has ended.</returns>
    static bool StepRoutine(Stack<IEnumerator> stack)
    {
        while (stack.TryPeek(out var routine))
        {
            if (!routine.MoveNext())
                stack.Pop();
            else if (routine.Current is IEnumerator inner)
                stack.Push(inner);
            else
                return true;
        }
        return false;
    }

    /// <summary>What the last server procedure answered, "" when it failed.</summary>
    public static string GetRetOfSrvProc() => ret_;

    /// <summary>Posts the keys to a server as the form fields keyword1, keyword2 ...</summary>
    public IEnumerator DoProcOnSrv(string url, string[] keys)
    {
        ret_ = "";
        using var cancel = new CancellationTokenSource();
        using var http = new HttpClient { MaxResponseContentBufferSize = WebRequest.LongestAnswer };
        using var form = new FormUrlEncodedContent(keys.Select((key, i) => KeyValuePair.Create("keyword" + (i + 1), key)));
        var request = Post(http, Http.GetHttpsUrl(url), form, cancel.Token);
        yield return CheckTimeOut(request, TIMEOUT_SEC);
        // Also when it failed: another routine may have left its answer there meanwhile.
        ret_ = request.IsCompletedSuccessfully ? request.Result : "";
        if (!request.IsCompleted)
            cancel.Cancel();
    }

    static async Task<string> Post(HttpClient http, string url, HttpContent form, CancellationToken cancel)
    {
        try
        {
            using var answer = await http.PostAsync(url, form, cancel).ConfigureAwait(false);
            // Whoever has moved may have asked for a page without the form.
            return answer.IsSuccessStatusCode && answer.RequestMessage.Method == HttpMethod.Post ? await answer.Content.ReadAsStringAsync(cancel).ConfigureAwait(false) : "";
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or InvalidOperationException or IOException)
        {
            Log.Info(WebAddress.WithoutQuery(url), e);
            return "";
        }
    }

    /// <summary>Ends with the request, or when the time is up.</summary>
    public IEnumerator CheckTimeOut(Task request, float timeout)
    {
        var begin = JSystem.CurrentTimeMillis();
        while (!request.IsCompleted)
        {
            if (JSystem.CurrentTimeMillis() - begin >= timeout * 1000)
            {
                Log.Info("TimeOut", null);
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>Sends what the online service has queued, on a thread of its own.</summary>
    public void StartAsyncConnectThread()
    {
        if (VantoBase.GetInstance() is not { login_: true } service || ExecuteAsyncConnectThread_ is not null
            || service.GetAsyncConnectNum() == 0)
            return;
        ExecuteAsyncConnectThread_ = new JThread(() =>
        {
            using (service.ReadyConnection())
            {
                try
                {
                    VantoBase.ExecuteAsyncConnects();
                }
                catch (Exception e) when (e is not ThreadEnd)
                {
                    Log.Info("ExecuteAsyncConnects", e);
                }
                finally
                {
                    ExecuteAsyncConnectThread_ = null;
                }
            }
            RunOnUiThread(service.Save, true);
        });
        ExecuteAsyncConnectThread_.Start();
    }
}
