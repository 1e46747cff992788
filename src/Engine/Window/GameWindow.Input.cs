using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

public sealed unsafe partial class GameWindow
{
    private SDL_Cursor* hand;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set
        {
            if (!SDL_SetClipboardText(value)) Log.Warning($"The clipboard took nothing: {SDL_GetError()}");
        }
    }

    public bool OpenWeb(string inAddress) => WebAddress.IsSafe(inAddress) && SDL_OpenURL(inAddress);

    public void StartText(SKRect inArea)
    {
        var corner = ToWindow(new Vector2(inArea.Left, inArea.Top));
        var size = ToWindow(new Vector2(inArea.Right, inArea.Bottom)) - corner;
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(window, &area, 0);
        if (!SDL_TextInputActive(window)) SDL_StartTextInput(window);
    }

    public void ShowHand(bool isHand)
    {
        if (hand == null) hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        SDL_SetCursor(isHand ? hand : SDL_GetDefaultCursor());
    }

    public void StopText() => SDL_StopTextInput(window);

    private void ReadEvents()
    {
        SDL_Event read;
        if (stage.IsMinimised && SDL_WaitEventTimeout(&read, MINIMISED_WAIT)) Handle(read);
        while (SDL_PollEvent(&read)) Handle(read);
    }

    private void Handle(in SDL_Event inEvent)
    {
        switch (inEvent.Type)
        {
            case SDL_EventType.SDL_EVENT_TERMINATING: Close(); break; // nobody waits for an answer
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED: stage.TellClosing(); break; // Command and Q, or the window's X
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: Resize(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: stage.TellMinimised(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED: stage.TellMinimised(false); break;
            default:
                if (Read(inEvent) is { } input) stage.Input.Post(input);
                break;
        }
    }

    /// <summary>The first finger comes as the left button of a mouse of its own, and any further one not at all.</summary>
    private InputEvent? Read(in SDL_Event inEvent) => inEvent.Type switch
    {
        SDL_EventType.SDL_EVENT_MOUSE_MOTION => new PointerMoved(ToScreen(inEvent.motion.x, inEvent.motion.y)) { Hand = HandOf(inEvent.motion.which) },
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when inEvent.button.Button == SDLButton.SDL_BUTTON_LEFT => new PointerPressed(PlaceOf(inEvent.button)) { Hand = HandOf(inEvent.button.which) },
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when inEvent.button.Button == SDLButton.SDL_BUTTON_LEFT => new PointerReleased(PlaceOf(inEvent.button)) { Hand = HandOf(inEvent.button.which) },
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL => new WheelTurned(ToScreen(inEvent.wheel.mouse_x, inEvent.wheel.mouse_y), new Vector2(inEvent.wheel.x, inEvent.wheel.y)),
        SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE => new PointerLeft(),
        SDL_EventType.SDL_EVENT_KEY_DOWN => new KeyPressed(
            KeyNames.Of(inEvent.key.key),
            (inEvent.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
            (inEvent.key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0,
            inEvent.key.repeat),
        SDL_EventType.SDL_EVENT_TEXT_INPUT => new TextTyped(inEvent.text.GetText() ?? ""),
        SDL_EventType.SDL_EVENT_TEXT_EDITING => new TextComposed(inEvent.edit.GetText() ?? ""),
        _ => null,
    };

    private Vector2 PlaceOf(in SDL_MouseButtonEvent inButton) => ToScreen(inButton.x, inButton.y);

    /// <summary>Mice are not told apart: some systems give the moves of one mouse another number than its buttons.</summary>
    private static eHand HandOf(SDL_MouseID inMouse) => inMouse == SDL_TOUCH_MOUSEID ? eHand.Finger : eHand.Mouse;

    /// <summary>The window may count in larger units than pixels.</summary>
    private Vector2 ToScreen(float inX, float inY) => stage.Viewport.ToScreen(new Vector2(inX, inY) * SDL_GetWindowPixelDensity(window));

    private Vector2 ToWindow(Vector2 inPlace) => Vector2.Transform(inPlace, stage.Viewport.Matrix) / SDL_GetWindowPixelDensity(window);
}
