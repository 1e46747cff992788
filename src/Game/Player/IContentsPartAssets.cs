namespace Fair.Game.Player;

/// <summary>What the player owns.</summary>
public interface IContentsPartAssets
{
    /// <summary>Lets stamina grow with the time.</summary>
    void UpdateStaminaTicks();
}
