namespace Fair.Game.Shell;

/// <param name="CloseCallback">Told when the toast has gone by itself, not when another one took its place.</param>
/// <param name="ToastData">The words in the player's language and, if wanted, an icon; or the row of the card.</param>
public sealed record ToastShowData(eToastType ToastType, Action? CloseCallback = null, params object[] ToastData);
