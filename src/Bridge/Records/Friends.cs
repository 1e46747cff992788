/*
 * Holds the options for sharing a message or a mini game card, and the question and answer for a
 * group's QR code. Parameter names become the JSON names when BridgeJson writes a record, so
 * renaming one changes the message.
 */
namespace Fair.Game.Bridge;

/// <summary>
/// BridgeJson writes the number, so the values must stay as they are.
/// </summary>
public enum WXMicroAppType
{
    Release = 0,
    Development = 1,
    Experience = 2,
}

public sealed record ShareMsgOption(
    string? id = null, string? title = null, string? imgUrl = null, string? imagePath = null, string? query = null,
    string path = "/pages/index/index",
    string wechatId = "", string qqAppId = "", string? link = null, bool isDisableForward = false, bool isWithShareTicket = true,
    WXMicroAppType miniprogramType = WXMicroAppType.Release, string from = "", string? webpageUrl = null, bool isSuccessNoWX = false);

/// <summary>
/// Here the share ticket is off unless asked for, while ShareMsgOption has it on.
/// </summary>
public sealed record ShareWxMiniGameCardOption(
    string userName = "", string miniPath = "", string webpageUrl = "", string imagePath = "", string title = "", string description = "",
    string from = "",
    bool disableForward = false, bool withShareTicket = false, WXMicroAppType miniprogramType = WXMicroAppType.Release);

public sealed record GetWechatGroupQrCodeOption(string attr = "");

public sealed record GetWechatGroupQrCodeResult(string? activeQrCode);
