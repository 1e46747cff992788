namespace Fair.Server;

/// <summary>What achievements ask for, as the sheet numbers it.</summary>
public enum eDeed
{
    CLEAR_NORMAL_WAVE = 1,
    CLEAR_HARD_WAVE = 2,
    PLAY_RUN = 3,
    SPIN = 4,
    SUMMON_UNIT = 5,
    SUMMON_MYTH = 6,
    BEAT_BOSS = 7,
    RECRUIT = 8,
    LEVEL_UP_UNIT = 9,
    OWN_ARTIFACT = 10,
    COMBINE_ITEM = 11,
    FULFIL_MISSION = 12,
    BEAT_GOLEM = 13,
    REACH_LEVEL = 14,
}
