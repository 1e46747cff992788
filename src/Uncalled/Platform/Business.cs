/*
 * Names the events, request kinds and log kinds exchanged with the platform, and turns two enums
 * into the platform's text. Events are looked up in a table by their number, whereas vibration
 * types derive the text from the member name, so changing either enum changes what comes out.
 */
namespace Fair.Game.Bridge;

public enum BusinessEventName
{
    GameCharacterCreatedFistTime = 0,
    GameCharacterCreatedNotFirstTime = 1,
    TutorialFinish = 2,
    PaySuccess = 3,
    LevelUp = 4,
    ViewContentMall = 5,
    ViewContentActivity = 6,
}

public enum HttpRequestType
{
    GET = 0,
    POST = 1,
    POST_QUERY = 2,
    FORM_URLENCODED = 3,
}

public enum WallPostLogType
{
    Other = 1,
    Launch = 2,
    Logined = 3,
    ShowPanelTask = 4,
    GoSucc = 5,
    Online = 6,
    ShowBannerTask = 7,
    JumpBack = 8,
}

public sealed record BusinessOption(BusinessEventName eventName)
{
    public BusinessData data { get; init; } = new();
}

public sealed record BusinessData(string? roleId = null, string orderId = "", int level = 0, int power = 0);

/// <summary>The platform's own names.</summary>
public static class BusinessEventNameExtensions
{
    /// <summary>
    /// Indexed by the number of the event, so the order must follow BusinessEventName: PaySuccess
    /// is 3 and gives "pay_success". A number outside the table throws.
    /// </summary>
    private static readonly string[] business =
    [
        "game_character_created_first_time", "game_character_created_not_first_time", "tutorial_finish", "pay_success", "level_up",
        "view_content_mall", "view_content_activity",
    ];

    public static string GetStringValue(this BusinessEventName eventName) => business[(int)eventName];
}

/// <summary>The platform's own names.</summary>
public static class VibrateShortTypeExtensions
{
    /// <summary>
    /// Medium becomes "medium"; the invariant culture keeps the result independent of the player's
    /// language.
    /// </summary>
    public static string GetStringValue(this VibrateShortType type) => type.ToString().ToLowerInvariant();
}
