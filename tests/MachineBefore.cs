namespace Larkmoor.Tests;

/// <summary>The machine as a test found it. It gets that one back.</summary>
sealed class MachineBefore : IDisposable
{
    readonly (IClock, IWindow, ISystem, Input, IGpu, IAudio, string) parts =
        (Machine.Clock, Machine.Window, Machine.System, Machine.Input, Machine.Gpu, Machine.Audio, Machine.ContentFolder);

    public void Dispose() =>
        (Machine.Clock, Machine.Window, Machine.System, Machine.Input, Machine.Gpu, Machine.Audio, Machine.ContentFolder) = parts;
}
