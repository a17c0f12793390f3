using System.Buffers.Binary;

namespace vanto.nexa.ui;

// Picture files: PNG, JPEG and GIF.
partial class Image
{
    [ThreadStatic] static int[] getAreaSize_result;

    /// <summary>Decodes at once; null when the file is damaged. Such a picture has no source and lives until it is disposed.</summary>
    /// <remarks>Decoding happens on the calling thread, so that a loader doesn't hold up the frame.</remarks>
    public static Image Load(byte[] data, Format format, Filter filterMode) =>
        DecodeWithTries(data) is { } picture ? Load(picture, format, filterMode) : null;

    /// <summary>A picture that was decoded before.</summary>
    public static Image Load(Picture picture, Format format, Filter filterMode)
    {
        format = ToFormat(format, DEFAULT_FORMAT);
        var alphaType = IsAlphaFormat(format) ? FindAlphaType(picture.Pixels) : ALPHATYPE_OPAQUE;
        return (Image)UiThread.Run(() => new Image(MakeTexture(picture, format, filterMode)) { textureFormat_ = format, alphaType_ = alphaType });
    }

    public static Image Load(InputStream stream, Format format, Filter filterMode) => Load(StreamUtil.Read(stream), format, filterMode);

    /// <param name="path">Of a file that is packaged with the game.</param>
    public static Image Load(string path, Format format, Filter filterMode) =>
        Load(Storage.Read(Storage.MEDIA_RESOURCE, false, path), format, filterMode);

    /// <summary>A texture with the picture of the file; null when it is damaged.</summary>
    public static ITexture DecodeByteArray(byte[] data, Format format, Filter filter) =>
        DecodeWithTries(data) is { } picture
            ? (ITexture)UiThread.Run(() => MakeTexture(picture, ToFormat(format, DEFAULT_FORMAT), filter))
            : null;

    static ITexture MakeTexture(Picture picture, Format format, Filter filter)
    {
        if (!IsAlphaFormat(format))
            SetAlpha(picture.Pixels, 255);
        var texture = Machine.Gpu.CreateTexture(picture.Width, picture.Height);
        texture.Write(0, 0, picture.Width, picture.Height, picture.Pixels);
        texture.IsSmooth = IsSmooth(filter);
        return texture;
    }

    /// <summary>"png", "jpg", "gif", or null.</summary>
    public static string GetFileFormat(byte[] data)
    {
        var start = data.AsSpan();
        return start.StartsWith("GIF"u8) ? "gif"
            : start.Length >= 8 && start[0] == 0x89 && start[1..].StartsWith("PNG\r\n\x1a\n"u8) ? "png"
            : start.Length >= 2 && start[0] == 0xFF && start[1] == 0xD8 ? "jpg"
            : null;
    }

    /// <summary>{width, height} as the file's header says, 0 for all that is no picture. The thread's next call reuses the array.</summary>
    public static int[] GetAreaSize(byte[] data)
    {
        getAreaSize_result ??= new int[2];
        (getAreaSize_result[0], getAreaSize_result[1]) = GetFileFormat(data) switch
        {
            "gif" => (BinaryPrimitives.ReadUInt16LittleEndian(data.AsSpan(6)), BinaryPrimitives.ReadUInt16LittleEndian(data.AsSpan(8))),
            "png" => (BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(16)), BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(20))),
            "jpg" => GetJpegSize(data),
            _ => (0, 0),
        };
        return getAreaSize_result;
    }

    static (int, int) GetJpegSize(byte[] data)
    {
        int ReadShort(int offset) => BinaryPrimitives.ReadUInt16BigEndian(data.AsSpan(offset));

        const int BaselineFrame = 0xFFC0;
        var segment = 2;
        while (ReadShort(segment) != BaselineFrame)
            segment += ReadShort(segment + 2) + 2;
        return (ReadShort(segment + 7), ReadShort(segment + 5));
    }

    /// <summary>What the kind of file tells about its pixels, -1: nothing.</summary>
    public static int GetAlphaType(byte[] data) => GetFileFormat(data) switch
    {
        "gif" => ALPHATYPE_ALPHATEST,
        "jpg" => ALPHATYPE_OPAQUE,
        _ => -1,
    };
}
