/*
 * Answers questions about the machine and asks the desktop for small services, through SDL and
 * .NET. It holds no state of its own. Web pages, folders and mail all become addresses and end in
 * Open, which passes them to the system and reports a failure on the error stream. ShowMessage
 * stands apart: it copies its strings to native memory and blocks until the player has answered.
 */
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Larkmoor.Host.Sdl;

/// <summary>The machine under the real window. Belongs to the thread of the window.</summary>
public sealed unsafe class SdlSystem : ISystem
{
    public (string Language, string Country) Locale
    {
        get
        {
            using var locales = SDL_GetPreferredLocales();
            if (locales == null || locales.Count == 0)
                return SystemLocale.Default;
            var first = locales[0];
            // The strings belong to the native list, so they are copied before it is freed on
            // return. A locale without a country passes null here.
            return SystemLocale.Parse(PtrToStringUTF8(first.language), PtrToStringUTF8(first.country));
        }
    }

    public string TimeZone => TimeZones.LocalId;
    public TimeSpan UtcOffset => TimeZoneInfo.Local.GetUtcOffset(DateTimeOffset.UtcNow);

    public (bool IsCharging, int Percent) Battery
    {
        get
        {
            int seconds, percent;
            var state = SDL_GetPowerInfo(&seconds, &percent);
            var isOnBattery = state == SDL_PowerState.SDL_POWERSTATE_ON_BATTERY;
            // Every state but "on battery" counts as charging, also that of a machine without a
            // battery. The percentage is used only while the battery drains or charges, and SDL
            // gives -1 if it doesn't know it; otherwise it is 100. On battery at 40 gives (false,
            // 40), no battery gives (true, 100).
            return (!isOnBattery, percent >= 0 && (isOnBattery || state == SDL_PowerState.SDL_POWERSTATE_CHARGING) ? percent : 100);
        }
    }

    public bool HasNetwork => System.Net.NetworkInformation.NetworkInterface.GetIsNetworkAvailable();

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public bool OpenWebPage(string address) => WebAddress.CheckLink(address) is { } page && Open(page);

    /// <summary>
    /// The path is made absolute first, because Uri throws on a relative one.
    /// </summary>
    public bool OpenFolder(string path) => Directory.Exists(path) && Open(new Uri(Path.GetFullPath(path)).AbsoluteUri);

    /// <summary>
    /// Both texts are escaped, since a bare &amp; would end the field it stands in.
    /// </summary>
    public bool WriteMail(string subject, string text) =>
        Open("mailto:?subject=" + Uri.EscapeDataString(subject) + "&body=" + Uri.EscapeDataString(text));

    static bool Open(string address)
    {
        if (SDL_OpenURL(address))
            return true;
        Console.Error.WriteLine("Could not open " + WebAddress.WithoutQuery(address) + ": " + SDL_GetError());
        return false;
    }

    /// <summary>
    /// Returns the index of the pressed button. Needs at least one button, and selected must be the
    /// index of one. A closed box or a failure counts as the last button, so put the harmless
    /// answer there.
    /// </summary>
    public int ShowMessage(string title, string text, string[] buttons, int selected = 0)
    {
        // Title and text take the first two places, so the text of button i is at i + 2. Places
        // not yet filled are 0, which FreeCoTaskMem ignores, so the cleanup also works after a
        // failure halfway.
        var texts = new nint[buttons.Length + 2];
        var data = stackalloc SDL_MessageBoxButtonData[buttons.Length];
        try
        {
            texts[0] = Marshal.StringToCoTaskMemUTF8(title);
            texts[1] = Marshal.StringToCoTaskMemUTF8(text);
            for (var i = 0; i < buttons.Length; i++)
            {
                texts[i + 2] = Marshal.StringToCoTaskMemUTF8(buttons[i]);
                data[i] = new SDL_MessageBoxButtonData { buttonID = i, text = (byte*)texts[i + 2] };
            }
            data[selected].flags |= SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT;
            // The flags are added, not set, as one button may answer to both Return and Escape.
            data[buttons.Length - 1].flags |= SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT;

            var box = new SDL_MessageBoxData
            {
                flags = SDL_MessageBoxFlags.SDL_MESSAGEBOX_BUTTONS_LEFT_TO_RIGHT,
                title = (byte*)texts[0],
                message = (byte*)texts[1],
                numbuttons = buttons.Length,
                buttons = data,
            };
            var pressed = -1;
            if (!SDL_ShowMessageBox(&box, &pressed))
                Console.Error.WriteLine(title + "\n" + text);
            return pressed >= 0 ? pressed : buttons.Length - 1;
        }
        finally
        {
            foreach (var t in texts)
                Marshal.FreeCoTaskMem(t);
        }
    }
}
