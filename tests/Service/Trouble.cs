namespace Larkmoor.Service;

/// <summary>What a server may do instead of answering well.</summary>
public enum Trouble
{
    /// <summary>Answers after half a second.</summary>
    Slow,
    /// <summary>Takes the request and never answers.</summary>
    Silent,
    /// <summary>Breaks off in the middle of the answer.</summary>
    BreakOff,
    /// <summary>Ends the answer in its middle, as if that were all.</summary>
    Half,
    /// <summary>Sends the browser to another page, which takes nothing that was posted.</summary>
    Moved,
    /// <summary>404 Not Found.</summary>
    NotFound,
    /// <summary>NG with code 1.</summary>
    Refuse,
    /// <summary>NG with code 2: maintenance.</summary>
    Maintenance,
    /// <summary>Never stops sending.</summary>
    Endless,
}
