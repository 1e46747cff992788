using System.Globalization;

namespace Fair.Game.Battle.Screens;

/// <summary>What is told once in a run about how it is played.</summary>
public static class BattleEvents
{
    public static void TellOnce(string inEvent) => GameControl.AppLog.SendCustomAppEventOnceInBattle(
        inEvent, new Dictionary<string, object> { ["stage"] = BattleManager.Instance.Wave.CurrentWave.ToString(CultureInfo.InvariantCulture) });
}
