namespace vanto.nexa.util;

/// <summary>Carries a text for the player beside the technical message.</summary>
public class VantoException : Exception
{
    readonly string displayMessage_;

    public VantoException(string displayMessage) => displayMessage_ = displayMessage;

    public VantoException(string message, string displayMessage, Exception exception) : base(message, exception) =>
        displayMessage_ = displayMessage;

    public string DisplayMessage => displayMessage_;
}
