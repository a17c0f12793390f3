namespace vanto.nexa.util;

/// <summary>How far a transfer is, 0 to 100. One thread writes it, the screen reads it.</summary>
public sealed class Progress
{
    public int Value { get; set; }
}
