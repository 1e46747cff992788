/*
 * Holds the options and results for the platform's social side: groups, the game club, user
 * details, live streams, protocol texts and login. The records only carry values. The two button
 * records carry delegates instead, through which their holder works the button.
 */
namespace Fair.Game.Bridge;

/// <summary>How the player is led from one small game to another.</summary>
public enum JumpTypes
{
    /// <summary>
    /// Counting starts at 1, so an unset JumpTypes is 0 and matches no member.
    /// </summary>
    Direct = 1,
    QRCode = 2,
    H5 = 3,
}

public sealed record JoinWechatGroupOption(string attr = "");

public sealed record CheckHasJoinedWechatGroupResult(bool hasJoined);

public sealed record OpenCustomerOption(string? playerId = null, string? playerName = null, int playerLevel = 0,
    int rechargeTotalAmount = 0);

public sealed record GameClubButtonStyle : ButtonStyle;

public sealed record CreateGameClubButtonOption(string? btnImgUrl = null, GameClubButtonStyle? gameClubButton = null);

public sealed record GameClubDataOption(string officialTopicId = "");

/// <summary>
/// Each field starts at -1, so a real count of 0 can be told from one that was never set.
/// </summary>
public sealed record WxGameClubDataResult(
    long joinDate = -1, int userBaned = -1, int commentNum = -1, int commentOfficialNum = -1, int likeCustomNum = -1,
    int likeOfficialNum = -1,
    int topicMsgNum = -1, int topicVidNum = -1);

/// <summary>
/// Any of these delegates may be null, so call them with a null check. OnTap takes no arguments
/// here, whereas that of UserInfoButton receives a result.
/// </summary>
public sealed record GameClubButton(Action? Destroy = null, Action? Hide = null, Action? Show = null, Action? OnTap = null,
    Action? OffTap = null);

public sealed record UserInfoButton(
    Action? Destroy = null, Action? Hide = null, Action? Show = null, Action<UserInfoButtonOnTapRes>? OnTap = null, Action? OffTap = null);

/// <summary>
/// No parameter has a default, so whoever makes one must state every field, even those that are
/// null.
/// </summary>
public sealed record UserInfoButtonOnTapRes(
    int errCode, string? signature, string? encryptedData, string? iv, string? cloudID, UserInfoDetail? userInfo, string? userInfoRaw,
    string? callbackId,
    string? errMsg);

public sealed record UserInfoDetail(
    string? nickName, string? avatarUrl, string? country, string? province, string? city, string? language, int gender);

public sealed record LiveHistoryDetails(string iv = "", string encryptedData = "", string cloudID = "")
{
    /// <summary>
    /// Empty instead of null by default. Record equality compares the array by reference, so equal
    /// ids in two separate arrays still make unequal records.
    /// </summary>
    public string[] feedIdList { get; init; } = [];
}

public sealed record GameLiveResult(
    string feedId = "", string? description = null, long startTime = 0, long endTime = 0, long totalCheerCount = 0,
    long totalAudienceCount = 0,
    long liveDurationInSeconds = 0);

public sealed record GetProtocolTextResult(string userPolicyText = "", string privacyPolicyText = "");

public sealed record DialogLoginResult(string? encryptCombUser, string? sign, int timestamp);
