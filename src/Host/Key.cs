namespace Larkmoor.Host;

/// <summary>Key codes. Printable keys have the ASCII code of what they type without Shift.</summary>
public static class Key
{
    public const int
        Backspace = 8, Tab = 9, Return = 13, Escape = 27, Space = 32, Delete = 127,
        Keypad0 = 256, KeypadPeriod = 266, KeypadDivide = 267, KeypadMultiply = 268, KeypadMinus = 269,
        KeypadPlus = 270, KeypadEnter = 271, KeypadEquals = 272,
        Up = 273, Down = 274, Right = 275, Left = 276,
        Insert = 277, Home = 278, End = 279, PageUp = 280, PageDown = 281,
        F1 = 282, F2 = 283, F3 = 284, F4 = 285, F5 = 286, F6 = 287,
        F7 = 288, F8 = 289, F9 = 290, F10 = 291, F11 = 292, F12 = 293,
        RightShift = 303, LeftShift = 304, RightControl = 305, LeftControl = 306, RightAlt = 307, LeftAlt = 308,
        PadA = 330, PadB = 331, PadY = 332, PadX = 333, PadL = 334, PadR = 335;

    /// <summary>All codes are below this.</summary>
    public const int Count = 336;
}
