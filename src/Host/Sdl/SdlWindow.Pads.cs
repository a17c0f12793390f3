/*
 * Brings game pads into the same input as the keyboard. After UsePads, pads and what is done with
 * them come as events through Pump and Handle to HandlePad. Three lookups there turn SDL's buttons
 * and axes into key or axis numbers, with 0 for whatever has no use.
 */
using SDL;
using static SDL.SDL3;

namespace Larkmoor.Host.Sdl;

public sealed unsafe partial class SdlWindow
{
    /// <summary>Worn sticks never rest at quite 0.</summary>
    const float DeadZone = 0.2f;

    /// <summary>
    /// A failure is only reported, and the game goes on without pads.
    /// </summary>
    public void UsePads()
    {
        // Each pad that is there comes as an event, like those that are plugged in later.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_GAMEPAD))
            Console.Error.WriteLine("Game pads: " + SDL_GetError());
    }

    static void HandlePad(ref SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                // SDL sends buttons and axes only of pads that have been opened.
                SDL_OpenGamepad(e.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (PadKey(e.gbutton.Button) is > 0 and var key)
                    Machine.Input.SetKey(key, e.gbutton.down);
                else if (CrossAxis(e.gbutton.Button) is > 0 and var cross)
                    Machine.Input.SetPadAxis(cross, e.gbutton.down ? 1 : 0);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                // SDL's range is -32768 to 32767, so one end comes out a hair beyond -1.
                var value = e.gaxis.value / 32767f;
                // Values outside the dead zone are passed as they are, not stretched: 6000 is
                // about 0.18 and becomes 0, while 8000 stays at about 0.24.
                if (StickAxis(e.gaxis.Axis) is > 0 and var axis)
                    Machine.Input.SetPadAxis(axis, Math.Abs(value) < DeadZone ? 0 : value);
                break;
        }
    }

    /// <summary>
    /// Goes by the place of the button, not by the letter printed on it: the lowest of the four is
    /// PadA on any pad.
    /// </summary>
    static int PadKey(SDL_GamepadButton button) => button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH => Key.PadA,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST => Key.PadB,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST => Key.PadX,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH => Key.PadY,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => Key.PadL,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => Key.PadR,
        _ => 0,
    };

    /// <summary>
    /// Each direction of the cross is an axis of its own, either 0 or 1, where a stick has one
    /// signed axis for two directions.
    /// </summary>
    static int CrossAxis(SDL_GamepadButton button) => button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => 12,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => 13,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => 14,
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => 15,
        _ => 0,
    };

    /// <summary>
    /// The signs stay as SDL has them, so a stick pulled down gives a positive y, unlike the
    /// positions of mouse and fingers.
    /// </summary>
    static int StickAxis(SDL_GamepadAxis axis) => axis switch
    {
        SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFT_TRIGGER => 8,
        SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHT_TRIGGER => 9,
        SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTX => 16,
        SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY => 17,
        SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTX => 20,
        SDL_GamepadAxis.SDL_GAMEPAD_AXIS_RIGHTY => 21,
        _ => 0,
    };
}
