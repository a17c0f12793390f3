namespace Larkmoor.Host.Sdl;

static class WindowSize
{
    /// <summary>Pictures are drawn for this height, and are sharpest at a whole multiple of it.</summary>
    const int Step = 240;

    /// <summary>How much of the room may be taken. The rest is for the frame and the title.</summary>
    const float Share = .95f;

    /// <summary>
    /// The size at which a new window looks as large as it should, in the system's own units. Some systems count dots, and scale nothing.
    /// </summary>
    /// <param name="scale">How much larger than normal the system shows things: 1, 1.25, 2 ...</param>
    /// <param name="room">Width and height of the screen without task bars. It may shrink the window, but never below the given size.</param>
    public static (int Width, int Height) Fit(int width, int height, float scale, (int Width, int Height) room)
    {
        var largest = Math.Min(scale, Math.Min(room.Width * Share / width, room.Height * Share / height));
        var scaled = Math.Max(height, (int)(height * largest / Step + .01f) * Step);
        return (width * scaled / height, scaled);
    }
}
