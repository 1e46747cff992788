namespace Fair.Game.Common;

/// <summary>Keys of <see cref="SPlayerPrefs"/>: the name of the member is the key.</summary>
public enum PlayerPrefDefines
{
    NONE = 0,
    LANGUAGE = 1,
    NOTIFICATION = 2,
    VICTORY_COUNT = 100,
    SOUND_BGM = 200,
    SOUND_EFFECT = 201,
    CLEAR_50 = 300,
    LUCKY_RUN_INVITE = 400,
    SPIN_WHEEL_INVITE = 401,

    /// <summary>Followed by "_" and the StringId of the product.</summary>
    TRIGGER_RED_DOT = 500,
    UNPROCESSED_REWARD_ARTIFACT = 600,
    UNPROCESSED_REWARD_UNIT = 601,
    UNPROCESSED_REWARD_ASSET = 602,
    UNPROCESSED_REWARD_LEVEL_UP = 603,
    HARD_MODE_OPEN = 700,

    /// <summary>Followed by "_" and the id of the player.</summary>
    CONTENTS_TOLD = 701,
    HAS_PLAYED = 800,
    HAS_ARTIFACT = 801,
    END = 99999,
}
