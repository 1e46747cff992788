namespace Fair.Game.Player;

/// <summary>A run may begin.</summary>
public sealed class BattleStartResponse
{
    public int userStaminaCount;
    public int staminaBoostCount;
}
