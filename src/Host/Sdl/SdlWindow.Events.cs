/*
 * Turns SDL's events into input for the game and into the state of the window. Pump empties the
 * queue and Handle sorts each event: window events change flags and size, keys, text, mouse and
 * fingers go to Machine.Input, and those of game pads go on to HandlePad. Positions are turned on
 * the way into framebuffer pixels with y up. A wish to quit or close is only noted in a property
 * here, for others to act on.
 */
using SDL;
using static SDL.SDL3;

namespace Larkmoor.Host.Sdl;

public sealed unsafe partial class SdlWindow
{
    /// <summary>The key that copies and pastes together with C and V.</summary>
    static readonly SDL_Keymod EditModifier = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;

    /// <summary>Left, right, middle, as the game counts them.</summary>
    static int ButtonIndex(SDLButton button) => button switch
    {
        SDLButton.SDL_BUTTON_LEFT => 0,
        SDLButton.SDL_BUTTON_RIGHT => 1,
        SDLButton.SDL_BUTTON_MIDDLE => 2,
        _ => -1,
    };

    /// <summary>
    /// Belongs to the thread that started SDL's video, as SDL demands. It takes all that is
    /// waiting, in order, and returns without waiting for more.
    /// </summary>
    public void Pump()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Handle(ref e);
    }

    void Handle(ref SDL_Event e)
    {
        var input = Machine.Input;
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                QuitRequested = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                CloseRequested = true;
                break;

            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                // The next Present passes this on to the graphics device and then clears it.
                hasLostPicture = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                IsFocused = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                IsFocused = false;
                // Keys let go while another window has the focus are not reported here, so one
                // that was held would stay down for the game.
                input.ReleaseAll();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                IsMinimised = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                // Has to come before ReadSize, which returns at once while the window counts as
                // minimised.
                IsMinimised = false;
                ReadSize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                // The scale can change while the size stays, for instance on another screen;
                // ReadSize reads both.
                ReadSize();
                break;

            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                var key = KeyCode(e.key.scancode, e.key.key);
                // Alt and Return switch full screen on the first press; repeats are swallowed.
                // Letting go of Return doesn't match here and goes on to SetKey as an ordinary
                // release. A key that KeyCode doesn't know is 0 and passes both branches by.
                if (key == Key.Return && e.key.down && (e.key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0)
                {
                    // The game must not take this for an OK.
                    if (!e.key.repeat)
                        IsFullScreen = !IsFullScreen;
                }
                else if (key > 0)
                {
                    // SetKey hears of both down and up, and so follows what is held. Press comes
                    // only for down, but also for the repeats of a held key, which lets a held key
                    // act again and again.
                    input.SetKey(key, e.key.down);
                    if (e.key.down)
                        input.Press(key, (e.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, (e.key.mod & EditModifier) != 0);
                }
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                // Text comes apart from the keys, because the layout, dead keys and input methods
                // decide what is typed.
                input.Type(PtrToStringUTF8(e.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                // An input method is still working on this text, so it is not yet typed.
                input.Compose(PtrToStringUTF8(e.edit.text) ?? "", e.edit.start);
                break;

            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveMouse(e.motion.x, e.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                // The position goes first, so that the click counts where it happened, even if no
                // motion was reported before it.
                MoveMouse(e.button.x, e.button.y);
                var button = ButtonIndex(e.button.Button);
                // Other buttons, such as those on the side of a mouse, give -1 and are dropped;
                // the pointer has moved all the same.
                if (button >= 0)
                    input.SetButton(button, e.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // With natural scrolling SDL may mark the values as flipped. The minus turns them
                // back, so the same turn of the wheel has the same sign on either setting.
                input.TurnWheel(e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -e.wheel.y : e.wheel.y);
                break;

            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                // Fingers come as fractions of the window with y down, so the pixel density plays
                // no part. In 800 x 600 pixels, (0.25, 0.1) becomes (200, 540).
                input.TouchDown((long)e.tfinger.fingerID, e.tfinger.x * Width, (1 - e.tfinger.y) * Height);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                input.TouchMove((long)e.tfinger.fingerID, e.tfinger.x * Width, (1 - e.tfinger.y) * Height);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                // A finger that the system takes away also has to end its touch; the flag tells it
                // from one that was lifted.
                input.TouchUp((long)e.tfinger.fingerID, e.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED);
                break;

            // SDL numbers the events for axes, buttons and pads that come or go in one row, which
            // this range relies on. HandlePad ignores those it has no case for.
            case >= SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION and <= SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                HandlePad(ref e);
                break;
        }
    }

    /// <summary>From window units with y down to framebuffer pixels with y up.</summary>
    void MoveMouse(float x, float y)
    {
        // Asked for each time, as the window may have moved to a screen with another density. At
        // density 2 and a height of 1200 pixels, (100, 50) becomes (200, 1100).
        var density = SDL_GetWindowPixelDensity(window);
        Machine.Input.MoveMouse(x * density, Height - y * density);
    }

    /// <summary>Printable keys go by what they type, all others by their place on the keyboard. 0: a key we don't know.</summary>
    static int KeyCode(SDL_Scancode place, SDL_Keycode typed) => place switch
    {
        SDL_Scancode.SDL_SCANCODE_KP_0 => Key.Keypad0,
        >= SDL_Scancode.SDL_SCANCODE_KP_1 and <= SDL_Scancode.SDL_SCANCODE_KP_9 =>
            Key.Keypad0 + 1 + (place - SDL_Scancode.SDL_SCANCODE_KP_1),
        SDL_Scancode.SDL_SCANCODE_KP_PERIOD => Key.KeypadPeriod,
        SDL_Scancode.SDL_SCANCODE_KP_DIVIDE => Key.KeypadDivide,
        SDL_Scancode.SDL_SCANCODE_KP_MULTIPLY => Key.KeypadMultiply,
        SDL_Scancode.SDL_SCANCODE_KP_MINUS => Key.KeypadMinus,
        SDL_Scancode.SDL_SCANCODE_KP_PLUS => Key.KeypadPlus,
        SDL_Scancode.SDL_SCANCODE_KP_ENTER => Key.KeypadEnter,
        SDL_Scancode.SDL_SCANCODE_KP_EQUALS => Key.KeypadEquals,
        SDL_Scancode.SDL_SCANCODE_UP => Key.Up,
        SDL_Scancode.SDL_SCANCODE_DOWN => Key.Down,
        SDL_Scancode.SDL_SCANCODE_RIGHT => Key.Right,
        SDL_Scancode.SDL_SCANCODE_LEFT => Key.Left,
        SDL_Scancode.SDL_SCANCODE_INSERT => Key.Insert,
        SDL_Scancode.SDL_SCANCODE_HOME => Key.Home,
        SDL_Scancode.SDL_SCANCODE_END => Key.End,
        SDL_Scancode.SDL_SCANCODE_PAGEUP => Key.PageUp,
        SDL_Scancode.SDL_SCANCODE_PAGEDOWN => Key.PageDown,
        >= SDL_Scancode.SDL_SCANCODE_F1 and <= SDL_Scancode.SDL_SCANCODE_F12 =>
            Key.F1 + (place - SDL_Scancode.SDL_SCANCODE_F1),
        SDL_Scancode.SDL_SCANCODE_RSHIFT => Key.RightShift,
        SDL_Scancode.SDL_SCANCODE_LSHIFT => Key.LeftShift,
        SDL_Scancode.SDL_SCANCODE_RCTRL => Key.RightControl,
        SDL_Scancode.SDL_SCANCODE_LCTRL => Key.LeftControl,
        SDL_Scancode.SDL_SCANCODE_RALT => Key.RightAlt,
        SDL_Scancode.SDL_SCANCODE_LALT => Key.LeftAlt,
        _ => (uint)typed < 128 ? (int)typed : 0,
    };
}
