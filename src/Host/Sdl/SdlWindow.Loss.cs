using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Larkmoor.Host.Sdl;

public sealed unsafe partial class SdlWindow
{
    static Action? beforeLoss;

    /// <summary>
    /// Whoever logs out may end the X server before the game. The server's library then ends the program in the midst of a call,
    /// with no signal and no event.
    /// </summary>
    /// <param name="action">
    /// Comes before that, on the window's thread. Pictures and events are what misses the server, so no update is half done.
    /// </param>
    public static void BeforeLoss(Action action)
    {
        if (SDL_GetCurrentVideoDriver() != "x11")
            return;
        beforeLoss = action;
        XSetIOErrorHandler(&Lose);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Lose(nint display)
    {
        beforeLoss?.Invoke();
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
