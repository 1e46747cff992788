/*
 * Translates SDL key codes into the game's keys, counting the function keys from F1 and looking up
 * the rest in a table.
 */
using SDL;

namespace Fair.Engine;

/// <summary>The keys of the window library in the game's words.</summary>
internal static class KeyNames
{
    /// <summary>
    /// Several codes may share a meaning: both Enter keys give Enter, and the back key gives
    /// Escape.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, eKey> keys = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = eKey.Escape,
        [SDL_Keycode.SDLK_AC_BACK] = eKey.Escape,
        [SDL_Keycode.SDLK_RETURN] = eKey.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = eKey.Enter,
        [SDL_Keycode.SDLK_TAB] = eKey.Tab,
        [SDL_Keycode.SDLK_SPACE] = eKey.Space,
        [SDL_Keycode.SDLK_BACKSPACE] = eKey.Backspace,
        [SDL_Keycode.SDLK_DELETE] = eKey.Delete,
        [SDL_Keycode.SDLK_LEFT] = eKey.Left,
        [SDL_Keycode.SDLK_RIGHT] = eKey.Right,
        [SDL_Keycode.SDLK_UP] = eKey.Up,
        [SDL_Keycode.SDLK_DOWN] = eKey.Down,
        [SDL_Keycode.SDLK_HOME] = eKey.Home,
        [SDL_Keycode.SDLK_END] = eKey.End,
        [SDL_Keycode.SDLK_PAGEUP] = eKey.PageUp,
        [SDL_Keycode.SDLK_PAGEDOWN] = eKey.PageDown,
        [SDL_Keycode.SDLK_A] = eKey.A,
        [SDL_Keycode.SDLK_C] = eKey.C,
        [SDL_Keycode.SDLK_V] = eKey.V,
        [SDL_Keycode.SDLK_X] = eKey.X,
    };

    /// <summary>
    /// SDLK_F3 lies 2 beyond SDLK_F1 and so gives eKey.F1 + 2; eKey must therefore keep F1 to F12
    /// in sequence. A code missing from the table gives the eKey whose value is 0.
    /// </summary>
    public static eKey Of(SDL_Keycode inKey) =>
        inKey is >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 ? eKey.F1 + (int)(inKey - SDL_Keycode.SDLK_F1) : keys.GetValueOrDefault(inKey);
}
