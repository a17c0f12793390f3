/*
 * Checks Http.Connect against a real listener on the loopback address. The constructor finds a
 * free port and starts Serve on a worker, which notes each request and replies with whatever the
 * answer delegate gives. A test sets answer first, then connects, and may read received once the
 * call has returned. Http keeps its last error in static state, which the tests read after a
 * failure.
 */
using System.Net;
using System.Text;

namespace Larkmoor.Tests.Framework.Service;

/// <summary>Against a small server on this machine.</summary>
public sealed class HttpTest : IDisposable
{
    readonly HttpListener server;
    readonly string address;
    readonly List<(string Query, byte[] Body)> received = [];
    Func<(int Code, byte[] Answer)> answer = () => (200, []);

    public HttpTest()
    {
        for (var port = 42100; ; port++)
        {
            // One that finds its port taken can not be used again.
            server = new();
            server.Prefixes.Add(address = $"http://127.0.0.1:{port}/");
            try
            {
                server.Start();
                // Past port 42199 the filter no longer matches, so the exception leaves the
                // constructor instead of the search going on.
                break;
            }
            catch (HttpListenerException) when (port < 42200)
            {
            }
        }
        _ = Task.Run(Serve);
    }

    public void Dispose() => server.Close();

    void Serve()
    {
        try
        {
            while (true)
            {
                // Close makes this waiting call throw, which is how the loop ends.
                var context = server.GetContext();
                var body = new MemoryStream();
                context.Request.InputStream.CopyTo(body);
                received.Add((context.Request.Url!.Query, body.ToArray()));
                (context.Response.StatusCode, var page) = answer();
                context.Response.Close(page, true);
            }
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
        {
            // The test is over.
        }
    }

    byte[][] Ask(string reply, bool check, bool split, byte[]? send = null)
    {
        // Latin-1 turns each character below 256 into one byte, so replies can spell out binary
        // lengths.
        answer = () => (200, Encoding.Latin1.GetBytes(reply));
        return Http.Connect(address + "x.php?a=1", send, check, split);
    }

    [Fact]
    public void An_answer_comes_in_the_blocks_that_it_names()
    {
        // After the status line each block has a four-byte length, high byte first: 2 gives the
        // bytes 1 and 2, and 0 gives an empty block.
        Assert.Equal([[1, 2], []], Ask("OK\n\0\0\0\x02\x01\x02\0\0\0\0", true, true));
        Assert.Equal([[65]], Ask("OK?A", true, false));
        Assert.Equal([[]], Ask("OK", true, false));
        Assert.Empty(Ask("OK", true, true));
        // The block names nine bytes but only one follows.
        Assert.ThrowsAny<IOException>(() => Ask("OK\n\0\0\0\x09\x01", true, true));
        Assert.Equal(Http.HTTP_NG, Http.GetErrorCode());
    }

    [Fact]
    public void What_is_posted_ends_with_a_mark_and_the_address_with_the_time()
    {
        Ask("", false, false, [7, 8, 9]);
        Assert.Equal(Config.POST_MARK ? [7, 8, 9, 0x49, 0x96, 2, 0xD2] : [7, 8, 9], received[^1].Body);
        Assert.Matches(@"^\?a=1&_ts=20\d{12}$", received[^1].Query);
    }

    [Theory]
    [InlineData("NG\n5\nfull|try later", 5, "full\ntry later")]
    [InlineData("NG\n<b>Busy</b>\nnow", Http.HTTP_NG, "(b)Busy(/b) now")]
    public void A_refusal_tells_the_player_why(string reply, int code, string text)
    {
        Assert.ThrowsAny<Exception>(() => Ask(reply, true, false));
        // A number on the second line becomes the code and a bar breaks the line. Without a number
        // the code is HTTP_NG, angle brackets turn round and line breaks become spaces.
        Assert.Equal((code, text, reply), (Http.GetErrorCode(), Http.GetErrorText(), Http.GetErrorText2()));
        Assert.Equal(code, Http.PopErrorCode());
        Assert.Equal(Http.HTTP_OK, Http.GetErrorCode());
    }

    [Fact]
    public void A_missing_page_is_an_error_with_its_code_and_reason()
    {
        answer = () => (404, []);
        var error = Assert.ThrowsAny<IOException>(() => Http.Connect(address, null, false));
        Assert.StartsWith("404 Not Found", error.Message);
        Assert.StartsWith(address, Http.GetErrorUrl());
    }
}
