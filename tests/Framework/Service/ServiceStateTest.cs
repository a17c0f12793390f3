/*
 * Saves a service to bytes, restarts it from them and checks what comes back. Restart puts a
 * service loaded from the given bytes on the stage and returns it. xUnit makes a new instance of
 * the class for each test, so no stage is shared, and Dispose ends it.
 */
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class ServiceStateTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_flags_of_a_game_travel_with_the_game()
    {
        // Sets two flags at once, 1 and 0x10000. Write carries the low one and WriteGame the high
        // one, so 0x10000 is off after the restart until LoadGame brings it, and NewGame clears it
        // again.
        stage.Service.On(0x10001);
        var (state, game) = (stage.Service.Write(), stage.Service.WriteGame());
        var service = stage.Restart(state);
        Assert.Equal((true, false), (service.Check(1), service.Check(0x10000)));
        service.LoadGame(game);
        Assert.Equal((true, true), (service.Check(1), service.Check(0x10000)));
        service.NewGame(false);
        Assert.Equal((true, false), (service.Check(1), service.Check(0x10000)));
    }

    [Fact]
    public void A_damaged_state_changes_nothing()
    {
        stage.Service.Start();
        for (var i = 0; i < 200; i++)
            stage.Service.AccessCounter(VantoBase.ACCESSCOUNT_USER, "thing " + i, 1, false);
        VantoBase.ConnectAsync("gift.php?pw=LARK", [1, 2, 3]);
        var state = stage.Service.Write();
        var service = stage.Restart(state);
        Assert.Equal(1, service.GetAsyncConnectNum());
        // Cuts after 1, 8, 15 bytes and so on stop the load at many places. Each gets a fresh
        // service, so anything kept from a half-done load would show.
        for (var length = 1; length < state.Length; length += 7)
        {
            service = new TestService();
            Assert.ThrowsAny<IOException>(() => service.Load(state[..length]));
            Assert.Equal(("", 0), (service.GetUserId(), service.GetAsyncConnectNum()));
        }
    }

    [Fact]
    public void A_reserved_save_waits_while_it_is_off_and_is_tried_three_times()
    {
        using var frames = new App.Stage(new App.Probe());
        var service = stage.Service;
        var before = service.Saves;
        service.SetReserveSaveEnable(false);
        service.SetReserveSave(true);
        service.SetReserveSave(false);
        frames.Frame();
        Assert.Equal(before, service.Saves);

        service.SavesToFail = 2;
        service.SetReserveSaveEnable(true);
        frames.Frames(2);
        Assert.Equal(before + 3, service.Saves);
        // Nine failures outlast the three attempts, so the count goes from before + 3 to before +
        // 6. SetReserveSave(false) reserves a save too, or nothing would be tried here.
        service.SavesToFail = 9;
        service.SetReserveSave(false);
        frames.Frames(2);
        Assert.Equal(before + 6, service.Saves);
    }
}
