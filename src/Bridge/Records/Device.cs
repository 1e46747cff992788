/*
 * Holds the options and results for the clipboard and the modal dialog.
 */
namespace Fair.Game.Bridge;

/// <summary>
/// BridgeJson.Tell masks members by name; renaming text would put the copied text into the log.
/// </summary>
public sealed record SetClipboardTextOption(string text = "");

public sealed record GetClipboardTextResult(string text = "", string errMsg = "");

public sealed record ShowModalOption(
    string? cancelColor = null, string cancelText = "取消", string? confirmColor = null, string confirmText = "确定", string content = "   ",
    bool? editable = null, string? placeholderText = null, bool? showCancel = false, string title = "  ");

public sealed record ShowModalResult(bool cancel = false, bool confirm = false, string content = "", string errMsg = "");
