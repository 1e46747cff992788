namespace Fair.Game.Player;

/// <summary>The player's state between battles, a part for each feature. Before the log-in the parts are missing.</summary>
public sealed class ContentsPartSystem
{
    public static ContentsPartSystem Instance { get; } = new();

    public IContentsPartTutorial? Tutorial { get; set; }

    public IContentsPartReward? Reward { get; set; }

    public IContentsPartAssets? Assets { get; set; }

    public IContentsPartSubscribe? Subscribe { get; set; }
}
