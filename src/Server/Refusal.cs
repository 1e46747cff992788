/*
 * Carries an error code out of a rule as an exception and maps such codes to text ids for the
 * player. The exception's own message is only the code's name, so the readable text has to be
 * looked up separately through TextOf. That lookup is static and needs no exception, so it works
 * for any code, and one without an entry gets a general text.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Thrown by a rule that says no. Nothing the rule did stays; the player reads the text that belongs to the code.</summary>
public sealed class Refusal(GameServerError inCode) : Exception(inCode.ToString())
{
    /// <summary>
    /// Written with one row per text and turned round into one entry per code: the ui_32 row
    /// becomes three entries that share a text. A code may stand in one row only, since
    /// ToDictionary throws on a second and the class could then not be initialised. A new code that
    /// is left out still works, but the player reads online_refused.
    /// </summary>
    private static readonly Dictionary<GameServerError, string> texts = new (string Text, GameServerError[] Codes)[]
    {
        ("lobby_ui_103", [PURCHASE_ALREADY_REWARDED, PURCHASE_FIRST_PAY_ALREADY_REWARDED, RANK_ALREADY_REACHED_LUCKY_RANK, RANK_SAME_RANK,
            ROTATE_EVENT_SPIN_ALREADY_REWARDED_MAX, BATTLE_GET_FIRST_REWARD_ALREADY_HAS, BATTLEPASS_ALREADY_REWARDED_ALL,
            BATTLEPASS_ALREADY_REWARDED_LEVEL, QUEST_GAUGE_ALREADY_REWARDED, QUEST_REWARD_ALREADY_REWARDED,
            ACHIEVEMENT_REWARD_ALREADY_REWARDED]),
        ("ui_33", [ARTIFACT_LEVEL_UP_COUNT_FAIL, ARTIFACT_NOT_ENOUGH_ARTIFACT_KEY, SHOP_NOT_ENOUGH_COST, RANK_SAME_LUCKY_POINT,
            RANK_LUCKY_RANK_NOT_ENOUGH_POINT, ROTATE_EVENT_RUN_NOT_ENOUGH_RANK, ROTATE_EVENT_RUN_NOT_MATCH_COUNT, BATTLEPASS_NONE_REWARD, UNIT_LEVEL_UP_NOT_ENOUGH_MATERIAL,
            QUEST_GAUGE_NOT_ENOUGH, QUEST_REWARD_NOT_ENOUGH, ACHIEVEMENT_POINT_NOT_ENOUGH]),
        ("ui_32", [ARTIFACT_LEVEL_UP_GOLD_COST_FAIL, SHOP_REFRESH_NOT_ENOUGH_GOLD, UNIT_LEVEL_UP_NOT_ENOUGH_GOLD]),
        ("ui_58", [UNIT_ADD_NOT_ENOUGH_DIA]),
        ("ui_25", [PICKUP_NOT_ENOUGH_TOKEN]),
        ("ui_96", [ROTATE_EVENT_SPIN_NOT_ENOUGH_COST]),
        ("common_sold_out", [SHOP_NOT_PURCHASE]),
        ("shop_subscription_active", [TRIGGER_ALREADY_ACTIVATED]),
        ("refused_name_length", [ACCOUNT_NICKNAME_LENGTH_ERROR]),
        ("lobby_ui_125", [ACCOUNT_NICKNAME_REGEX_ERROR]),
        ("refused_name_same", [ACCOUNT_NICKNAME_NOT_CHANGED_ERROR]),
        ("refused_name_taken", [ACCOUNT_NICKNAME_DUPLICATED_ERROR, ACCOUNT_NICKNAME_BAN_WORD_ERROR]),
        ("refused_highest", [ARTIFACT_LEVEL_UP_MAX_FAIL, UNIT_LEVEL_UP_ALREADY_MAX, COLLECTION_MONSTER_MAX_LEVEL]),
        ("refused_refresh", [SHOP_REFRESH_FAIL]),
        ("refused_day", [SHOP_FAIL_BUY_BY_REFRESH, QUEST_RESET_BEFORE_SET]),
        ("refused_soon", [RANK_LAST_REWARD_NOT_YET, ARTIFACT_ADD_FAIL]),
        ("refused_event", [ROTATE_EVENT_INVALID_TYPE, ROTATE_EVENT_NONE_SPIN_WHEEL]),
        ("refused_stamina", [BATTLE_START_NOT_ENOUGH_STAMINA]),
        ("refused_boost", [BATTLE_START_NOT_VALIDATE_STAMINA_BOOST]),
        ("refused_wave", [BATTLE_WRONG_WAVE]),
        ("refused_wave_pass", [BATTLE_NO_WAVE_PASS]),
        ("refused_unknown", [ARTIFACT_LEVEL_UP_MIN_FAIL, UNIT_NOT_FOUND, COLLECTION_MONSTER_NOT_DISCOVERED]),
    }.SelectMany(row => row.Codes.Select(code => (code, row.Text))).ToDictionary();

    /// <summary>
    /// The code the rule gave, kept as a value so that a handler need not parse the message.
    /// </summary>
    public GameServerError Code => inCode;

    /// <summary>The id of the text that tells a player what a code means.</summary>
    public static string TextOf(GameServerError inCode) => texts.GetValueOrDefault(inCode, "online_refused");
}
