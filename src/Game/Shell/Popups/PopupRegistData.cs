namespace Fair.Game.Shell;

/// <summary>A wish to open a popup.</summary>
/// <param name="CloseCallback">
/// Told once, with what the popup was closed with, while it still counts as open. It gets nothing when the popup could not open or show anything.
/// </param>
public sealed record PopupRegistData(ePopupType PopupType, Action<object[]>? CloseCallback = null, params object[] PopupData);
