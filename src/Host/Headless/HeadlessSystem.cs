namespace Larkmoor.Host.Headless;

/// <summary>A machine as a test wants it: it answers what was set and remembers what it was asked to do.</summary>
public sealed class HeadlessSystem : ISystem
{
    public (string Language, string Country) Locale { get; set; } = SystemLocale.Default;
    public string TimeZone { get; set; } = "UTC";
    public TimeSpan UtcOffset { get; set; }
    public (bool IsCharging, int Percent) Battery { get; set; } = (true, 100);
    public bool HasNetwork { get; set; } = true;
    public string Clipboard { get; set; } = "";

    public List<string> OpenedPages { get; } = [];
    public List<string> OpenedFolders { get; } = [];
    public List<string> Mails { get; } = [];

    /// <summary>Title and text of every message shown.</summary>
    public List<(string Title, string Text)> Messages { get; } = [];

    /// <summary>Button numbers for the messages to come. Without one, the last button is pressed.</summary>
    public Queue<int> Answers { get; } = [];

    public bool OpenWebPage(string address)
    {
        if (WebAddress.CheckLink(address) is not { } page)
            return false;
        OpenedPages.Add(page);
        return true;
    }

    public bool OpenFolder(string path)
    {
        OpenedFolders.Add(path);
        return true;
    }

    public bool WriteMail(string subject, string text)
    {
        Mails.Add(subject);
        return true;
    }

    public int ShowMessage(string title, string text, string[] buttons, int selected = 0)
    {
        Messages.Add((title, text));
        return Answers.TryDequeue(out var answer) ? answer : Math.Max(0, buttons.Length - 1);
    }
}
