namespace Fair.Game.Common;

/// <summary>Tells the makers of the game how it is played. Nothing that goes wrong here reaches the game.</summary>
public interface IAppLogManager
{
    /// <summary>What was told once in this battle.</summary>
    IReadOnlyList<string> SendBattleOnceAppEvent { get; }

    /// <summary>A new battle begins.</summary>
    void ResetOnceEvent();

    void SendCustomAppEventOnceInBattle(string inEventKey, IReadOnlyDictionary<string, object> inParams);

    /// <param name="inBattleInfo">A record of the run; it is told as JSON.</param>
    void SendAppEventBattleResult(int inUserLevel, object inBattleInfo, object inBattleResult);

    void SendAppEventShopImpression(string placement, IReadOnlyList<string> shopIds);

    /// <param name="inTutorialId">The tutorial's id by hundreds, and the step.</param>
    void SendAppEventTutorial(int inTypeId, int inTutorialId);

    /// <summary>Tells it together with how the player stands.</summary>
    void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, object> inParams);
}
