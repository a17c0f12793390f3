using System.Text;

namespace vanto.nexa.system;

/// <summary>
/// Fetches what the support has put under a code, piece by piece. After an error, the next <see cref="Run"/> goes on with
/// the piece that failed.
/// </summary>
/// <param name="code">Empty: the file that is there for everybody.</param>
/// <param name="piece">Bytes of one request.</param>
public sealed class SupportDownload(string code, int piece)
{
    /// <summary>The support's code for "there is nothing".</summary>
    const int NotFound = -200;

    readonly string file_ = string.IsNullOrEmpty(code) ? "save.bin" : URLEncoder.Encode(code + ".bin");
    byte[] data_;
    volatile int position_;

    public int Percent => data_ is not { Length: > 0 } data ? 0 : (int)(position_ * 100L / data.Length);

    /// <summary>Waits for all of it. Empty: there is nothing under this code.</summary>
    public byte[] Run(Progress progress = null)
    {
        data_ ??= new byte[GetSize()];
        while (position_ < data_.Length)
        {
            var length = Math.Min(piece, data_.Length - position_);
            var answer = Ask($"&pos={position_}&len={length}");
            // A refusal is shorter too.
            if (answer.Length != length)
                throw new IOException($"{answer.Length} bytes came in place of {length}.");
            answer.CopyTo(data_, position_);
            position_ += length;
            progress?.Value = Percent;
        }
        return data_;
    }

    int GetSize()
    {
        var answer = Encoding.UTF8.GetString(Ask("&size=1"));
        if (answer.Split('\n') is ["NG", var reason, ..] && int.TryParse(reason, out var number) && number == NotFound)
            return 0;
        return int.TryParse(answer, out var size) && size is >= 0 and <= WebRequest.LongestAnswer ? size
            : throw new IOException("The size makes no sense.");
    }

    byte[] Ask(string fields) => Http.Connect($"{VantoBase.GetSupportScript()}&load={file_}{fields}", null, false);

    /// <summary>Tells the support that its copy is no longer needed.</summary>
    public void Delete() => Http.Connect($"{VantoBase.GetSupportScript()}&delete={file_}", null, true);
}
