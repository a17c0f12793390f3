/*
 * Checks the thread wrapper and the array copy that stand in for their Java namesakes. The static
 * abort_ makes Sleep end a worker by an exception, while the thread that called EnterUiThread goes
 * on. Since abort_ holds for all threads, the test must reset it even when it fails.
 */
using java.lang;

namespace Larkmoor.Tests.Framework.Base;

public class JThreadTest
{
    [Fact]
    public void Once_the_program_ends_a_sleep_ends_workers_but_never_the_drawing_thread()
    {
        JThread.EnterUiThread();
        using var workerLeft = new ManualResetEventSlim();
        var worker = new JThread(() =>
        {
            try
            {
                // The loop has no exit of its own, so only an exception out of Sleep can lead to
                // the finally block.
                while (true)
                    JThread.Sleep(1);
            }
            finally
            {
                workerLeft.Set();
            }
        });
        worker.Start();
        Assert.False(workerLeft.Wait(20));
        JThread.abort_ = true;
        try
        {
            // This thread is the drawing thread, so the call returns although the program is
            // ending.
            JThread.Sleep(0);
            Assert.True(workerLeft.Wait(10_000));
        }
        finally
        {
            JThread.abort_ = false;
        }
    }

    [Fact]
    public void Every_thread_finds_its_own_wrapper()
    {
        var main = JThread.CurrentThread();
        Assert.Same(main, JThread.CurrentThread());
        Assert.True(JThread.IsCurrentThread(main));

        JThread other = null;
        var worker = new Thread(() => other = JThread.CurrentThread());
        worker.Start();
        // Join makes sure that other is set before it is read.
        worker.Join();
        Assert.True(other.Equals(worker));
        Assert.True(other != main);
        Assert.False(JThread.IsCurrentThread(other));
    }

    [Fact]
    public void Arraycopy_moves_a_range_within_one_array()
    {
        int[] numbers = [1, 2, 3, 4];
        // Source and target overlap. A plain forward copy would spread the first 1 over the whole
        // array.
        JSystem.Arraycopy(numbers, 0, numbers, 1, 3);
        Assert.Equal([1, 1, 2, 3], numbers);
        var bytes = new byte[2];
        // Signed and unsigned bytes may be mixed and keep their bits, so -1 becomes 255. Other
        // mixed types and ranges past the end throw.
        JSystem.Arraycopy(new sbyte[] { -1, 1 }, 0, bytes, 0, 2);
        Assert.Equal([255, 1], bytes);
        Assert.ThrowsAny<Exception>(() => JSystem.Arraycopy(new short[1], 0, numbers, 0, 1));
        Assert.ThrowsAny<ArgumentException>(() => JSystem.Arraycopy(numbers, 2, numbers, 0, 3));
    }
}
