/*
 * Turns mouse moves, clicks, wheel turns, keys and text into SDL events and queues them, so the
 * game meets them in its ordinary event loop. Pointer positions arrive in stage units and pass
 * through the viewport's matrix first. Text lives in native memory that stays allocated until
 * Forget, which may run only after the game's loop has returned.
 */
using System.Numerics;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace Fair.Walkthrough;

/// <summary>Moves the mouse and presses keys in the game's own window, through the desktop's events.</summary>
internal sealed unsafe class Hands(Stage inStage)
{
    private readonly List<nint> typed = [];

    /// <param name="inPlace">On the screen of 1080 x 1920.</param>
    public void Move(Vector2 inPlace)
    {
        var (x, y) = ToWindow(inPlace);
        Push(new SDL_Event { motion = new SDL_MouseMotionEvent { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION, x = x, y = y } });
    }

    public void Button(Vector2 inPlace, bool isDown)
    {
        var (x, y) = ToWindow(inPlace);
        var type = isDown ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP;
        Push(new SDL_Event { button = new SDL_MouseButtonEvent { type = type, button = (byte)SDLButton.SDL_BUTTON_LEFT, down = isDown, x = x, y = y } });
    }

    public void Wheel(Vector2 inPlace, float inTurn)
    {
        var (x, y) = ToWindow(inPlace);
        Push(new SDL_Event { wheel = new SDL_MouseWheelEvent { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, mouse_x = x, mouse_y = y, y = inTurn } });
    }

    public void Key(SDL_Keycode inKey) =>
        Push(new SDL_Event { key = new SDL_KeyboardEvent { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = inKey, down = true } });

    public void Type(string inText)
    {
        // SDL reads the text up to a zero byte, so one is appended: "Mina" takes five bytes.
        byte[] bytes = [.. Encoding.UTF8.GetBytes(inText), 0];
        nint text = (nint)System.Runtime.InteropServices.NativeMemory.Alloc((nuint)bytes.Length);
        bytes.CopyTo(new Span<byte>((void*)text, bytes.Length));
        typed.Add(text); // the event only points at it
        Push(new SDL_Event { text = new SDL_TextInputEvent { type = SDL_EventType.SDL_EVENT_TEXT_INPUT, text = (byte*)text } });
    }

    /// <summary>
    /// Only queues the wish to quit; the loop still has to reach it behind the events pushed
    /// earlier.
    /// </summary>
    public void CloseWindow() => Push(new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT });

    /// <summary>Once the game has ended and nobody reads them any more.</summary>
    public void Forget()
    {
        foreach (nint text in typed) System.Runtime.InteropServices.NativeMemory.Free((void*)text);
        typed.Clear();
    }

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter is enough; the text it
    /// points at is not copied.
    /// </summary>
    private static void Push(SDL_Event inEvent) => SDL_PushEvent(&inEvent);

    /// <summary>
    /// Reads the matrix afresh on each call, so a viewport that has changed meanwhile is respected.
    /// </summary>
    private (float X, float Y) ToWindow(Vector2 inPlace)
    {
        var place = Vector2.Transform(inPlace, inStage.Viewport.Matrix);
        return (place.X, place.Y);
    }
}
