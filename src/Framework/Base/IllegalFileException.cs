namespace vanto.nexa.util;

/// <summary>The file is damaged, or not one of ours.</summary>
public class IllegalFileException : IOException
{
    public IllegalFileException() { }
    public IllegalFileException(string msg) : base(msg) { }
}
