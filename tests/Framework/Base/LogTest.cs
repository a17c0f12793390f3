/*
 * Checks what the log returns, passes on and stores. The test object is itself the listener, which
 * is static, so Dispose takes it away again.
 */
namespace Larkmoor.Tests.Framework.Base;

public sealed class LogTest : LogListener, IDisposable
{
    readonly List<string> received = [];

    void LogListener.OnRecvLog(string log) => received.Add(log);

    public LogTest()
    {
        Config.PRINT = false;
        Log.SetListener(this);
    }

    public void Dispose() => Log.SetListener(null);

    [Fact]
    public void Errors_reach_the_listener_under_a_short_name()
    {
        var damaged = new IllegalFileException("record 5");
        // The short name is the type name without Exception. Given only an exception, Error
        // returns nothing but passes on its full text; Info passes on nothing here.
        Assert.Equal("IllegalFile:x", Log.Error("x", damaged));
        Assert.Equal("", Log.Error(damaged));
        Assert.Equal("IllegalFile", Log.Info(null, damaged));
        Assert.Equal("", Log.Info(null, null));
        Assert.Equal(["IllegalFile:x", damaged.ToString()], received);
    }

    [Fact]
    public void The_stored_log_keeps_one_entry_a_line()
    {
        Log.Delete();
        Log.Write("a");
        // A line end is added only where it is missing.
        Log.Write("b\n");
        Assert.Equal("a\nb\n", Log.Read());
        Log.Delete();
        Assert.Equal("", Log.Read());
    }
}
