/*
 * Chooses a clip name by the wave's boss level first, then by the battle mode.
 */
namespace Fair.Game.Battle;

/// <summary>The piece that accompanies each wave of a run.</summary>
public static class BattleMusic
{
    public const string GOLEM = "bgm_velkarun_ingame_golem";

    public static string Of(BattleManager inBattle, int inWave)
    {
        // A wave without data does not match and gets the mode's piece.
        if (inBattle.CurBattleWaveData.GetValueOrDefault(inWave) is { BossLevel: > 0 }) return "bgm_velkarun_ingame_boss";
        return inBattle.CurBattleMode == eBattleMode.NORMAL ? "bgm_velkarun_ingame" : "bgm_velkarun_ingame_hard";
    }
}
