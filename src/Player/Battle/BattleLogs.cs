/*
 * Carries plain values about a run for the log: ContentsPartBattle fills one struct with the
 * choices made before it and the other with its outcome, and converts both for its requests.
 */
namespace Fair.Game.Player;

/// <summary>How a run was started.</summary>
public struct BattleInfoLogData
{
    public int stamina_boost_level;
    public string battle_level;
    public string battle_mode;
}

/// <summary>What happened in a run.</summary>
public struct BattleResultLogData
{
    public int clear_wave;
    public int result_type;
    public int play_time;
    public int watch_reward_ad;
    public int spin_legend_count;
    public int spin_epic_count;
    public int upgrade_legend_count;
    public int upgrade_epic_count;
    public int myth_unit_count;
    public int get_equip_count;
    public int inventory_equip_count;
}
