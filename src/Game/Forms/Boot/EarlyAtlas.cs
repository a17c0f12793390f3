namespace form;

/// <summary>
/// The page with most of the game's pictures. To decode it takes about as long as to open the window, so both happen at the same time.
/// </summary>
public static class EarlyAtlas
{
    const string File = "atlas/ImageAtlas0.png";

    static Task<Picture> picture;

    /// <summary>Before the window opens.</summary>
    public static void Begin() => picture = Task.Run(Decode);

    static Picture Decode() => Storage.Read(Storage.MEDIA_RESOURCE, false, File) is { } data ? Picture.Decode(data) : null;

    /// <summary>Gives it away. Null when it is missing or damaged.</summary>
    public static Picture Take()
    {
        var taken = picture?.Result ?? Decode();
        picture = null;
        return taken;
    }
}
