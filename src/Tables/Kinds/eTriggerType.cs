namespace Fair.Tables;

/// <summary>Moments that bring up a special offer.</summary>
public enum eTriggerType
{
    NONE = 0,
    RECRUIT_HEROES = 10,
    LEVEL_3_ARRIVAL = 20,
    LEVEL_6_ARRIVAL = 21,
    LEVEL_12_ARRIVAL = 22,
    TAVORA_1 = 30,
    TAVORA_2 = 31,
    TAVORA_3 = 32,
    RANDOM_MYTHIC_UNIT = 40,
    ALL_IN_ONE = 50,
}
