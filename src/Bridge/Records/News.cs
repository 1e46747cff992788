/*
 * Holds what is asked and told about notices, and which page or app to open.
 */
namespace Fair.Game.Bridge;

/// <summary>
/// The numbers add up like bits: Text 1 and Scroll 4 make TextAndScroll 5, and all three make 7.
/// </summary>
public enum NoticeType
{
    Text = 1,
    Image = 2,
    TextAndImage = 3,
    Scroll = 4,
    TextAndScroll = 5,
    ImageAndScroll = 6,
    TextAndImageAndScroll = 7,
}

/// <summary>
/// Asks for texts and images unless told otherwise; PlatformController.GetGmV2NoticeText asks for
/// Text only.
/// </summary>
public sealed record GetNoticeOption(
    NoticeType type = NoticeType.TextAndImage, string? param1 = null, string? param2 = null, string? param3 = null, string? version = null);

/// <summary>The record is the list.</summary>
public sealed class GetNoticeResult : List<NoticeItem>;

/// <summary>
/// The type is a bare number here, not a NoticeType.
/// </summary>
public sealed record NoticeItem(
    int type = 0, string? title = null, string? content = null, long startTime = 0, long endTime = 0, int sort = 0, string? status = null,
    int interval = 0, int speed = 0, string? param1 = null, string? param2 = null, string? param3 = null);

/// <summary>Where a page is: one of the two policies, or any address.</summary>
public sealed record OpenWebviewOption(bool userProtocol = false, bool userPrivacy = false, string url = "");

public sealed record OpenAppOption(string? schemeUrl = null, string? httpUrl = null);
