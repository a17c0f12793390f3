namespace main;

/// <summary>Why a save can't be read or written, in words for the player.</summary>
static class SaveTrouble
{
    // What the systems say when no room is left.
    const int UnixFull = 28, WindowsFull = unchecked((int)0x80070070), WindowsHandleFull = unchecked((int)0x80070027);

    public static string Explain(Exception e) => Language.LT(e switch
    {
        NotPermitException => "アクセスが拒否されました",
        IOException { HResult: UnixFull or WindowsFull or WindowsHandleFull } => "ディスクの空きがありません",
        IOException and not (IllegalFileException or EndOfStreamException) => "ディスクの読み書きができません",
        _ => "データが壊れています",
    });
}
