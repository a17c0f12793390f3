/*
 * Builds the static Machine out of headless parts and a hand-driven clock, then starts MainLoop
 * with a small Game. Frame runs one step of the loop and then its wait. Because all this is
 * static, only one stage can stand at a time, and Dispose has to clear it for the next test.
 */
using Larkmoor.Tests.Framework.Storage;

namespace Larkmoor.Tests.Framework.App;

/// <summary>An application in its main loop, on a machine without a window whose time moves by hand.</summary>
sealed class LoopStage : IDisposable
{
    internal sealed class Game : IApplication
    {
        public int Updates, Draws, Suspends;
        public Action Updating;

        public override void OnCreate() => new FormManagerBase().ChangeCurrentForm(new Probe { IsMain = true }, false);
        public override void OnSuspend() => Suspends++;
        public override void OnDraw() => Draws++;

        /// <summary>
        /// The count rises before Updating runs, so an action sees 1 in the first update; the forms
        /// come last.
        /// </summary>
        public override void OnUpdate()
        {
            Updates++;
            Updating?.Invoke();
            GetFormManager().Execute();
        }
    }

    /// <summary>
    /// Field initialisers run before the constructor body, so this exists before Machine is
    /// changed.
    /// </summary>
    readonly MachineBefore before = new();
    readonly PlayerFolder player = new();

    public readonly HandClock Clock = new();
    public readonly HeadlessWindow Window = new();
    public readonly HeadlessSystem System = new();
    public readonly Game App = new();

    public LoopStage()
    {
        (Machine.Clock, Machine.Window, Machine.System, Machine.Input) = (Clock, Window, System, new Input());
        // Empty: this game has no packs.
        Machine.ContentFolder = player.Path;
        MainLoop.TargetFrameRate = 20;
        IApplication.Init(App);
        MainLoop.Start(App);
    }

    public void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }

    public void Dispose()
    {
        // Static as well: a shutdown in one test would otherwise reach the workers of the next.
        java.lang.JThread.abort_ = false;
        FormManagerBase.instance_ = null;
        IApplication.Init(null);
        before.Dispose();
        player.Dispose();
    }
}
