namespace vanto.nexa.ui;

/// <summary>
/// Says which button of a game pad stands for which key while the game runs inside an editor. A text file in the
/// developer's own folder, one "name = number" a line; the first button is number 1.
/// </summary>
public class EditorPad
{
    const string FileName = "nexa_joystick.ini";
    static readonly string[] Names =
    [
        "Up", "Right", "Down", "Left", "A", "B", "L", "R", "Mode",
        "Num0", "Num1", "Num2", "Num3", "Num4", "Num5", "Num6", "Num7", "Num8", "Num9",
    ];

    readonly Dictionary<string, string> buttons = [];

    /// <summary>The button of the game pad that this name stands for, null = none.</summary>
    public string this[string name] => buttons.GetValueOrDefault(name);

    public void LoadFile()
    {
        var path = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), FileName);
        if (File.Exists(path))
            Load(File.ReadAllText(path));
    }

    public void Load(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is not [var name, { Length: > 0 } value] || !Names.Contains(name))
                continue;
            if (!int.TryParse(value, out var number))
                buttons[name] = value;
            else if (number != 0)
                buttons[name] = (number - 1).ToString();
        }
    }

    public static bool GetKey(string name) => FindKey(name) is var key and not 0 && Machine.Input.IsHeld(key);
    public static bool GetKeyDown(string name) => FindKey(name) is var key and not 0 && Machine.Input.WentDown(key);
    public static bool GetKeyUp(string name) => FindKey(name) is var key and not 0 && Machine.Input.WentUp(key);

    static int FindKey(string name) =>
        int.TryParse(name, out var number) && number >= 0 && Key.PadA + number < Key.Count ? Key.PadA + number : 0;

    /// <summary>The button for the keyboard row that reports this code is held.</summary>
    internal bool IsHeld(int code) => GetKey(this[GetName(code)]);

    static string GetName(int code) => code switch
    {
        >= Key.Keypad0 and <= Key.Keypad0 + 9 => "Num" + (code - Key.Keypad0),
        Key.Up => "Up",
        Key.Right => "Right",
        Key.Down => "Down",
        Key.Left => "Left",
        Key.KeypadEnter => "A",
        Key.Backspace => "B",
        'z' or Key.LeftShift or Key.LeftControl => "L",
        'x' or Key.RightShift or Key.RightControl => "R",
        _ => "",
    };
}
