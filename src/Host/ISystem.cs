namespace Larkmoor.Host;

/// <summary>What the machine knows about its owner, and what it does for a program beside the window.</summary>
public interface ISystem
{
    /// <summary>Language and country that the player prefers, as in ("ja", "JP").</summary>
    (string Language, string Country) Locale { get; }

    /// <summary>IANA name of the machine's time zone.</summary>
    string TimeZone { get; }

    /// <summary>Present distance from UTC, summer time included.</summary>
    TimeSpan UtcOffset { get; }

    /// <summary>A machine on mains power charges and is full.</summary>
    (bool IsCharging, int Percent) Battery { get; }

    /// <summary>Some way out of this machine, whether or not anybody answers.</summary>
    bool HasNetwork { get; }

    string Clipboard { get; set; }

    /// <summary>
    /// Opens an absolute http or https address in the player's browser. Everything else is refused: texts from servers
    /// and language packs end up here, and the system would start programs as willingly as it opens pages.
    /// </summary>
    bool OpenWebPage(string address);

    /// <summary>Shows a folder of this machine in its file browser.</summary>
    bool OpenFolder(string path);

    /// <summary>Opens the player's mail program with a new mail.</summary>
    bool WriteMail(string subject, string text);

    /// <summary>
    /// Shows a message in the system's own look and waits for the answer, the number of a button. Closing the message
    /// counts as the last one. For times when nothing can be drawn.
    /// </summary>
    /// <param name="selected">The button that Return presses.</param>
    int ShowMessage(string title, string text, string[] buttons, int selected = 0);
}
