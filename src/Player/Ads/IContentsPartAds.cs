namespace Fair.Game.Player;

/// <summary>Videos that the player watches for a reward.</summary>
public interface IContentsPartAds
{
    /// <summary>Things that videos are watched for, besides those that the shop names.</summary>
    const string ARTIFACT = "an artifact", NEW_GOODS = "the goods of the day";

    bool isRewardAdsReady { get; }

    /// <summary>Nothing needs to be prepared: a video is loaded when it is asked for.</summary>
    Task InitAdsAsync();

    /// <summary>Shows a video; whoever holds a card against them has the reward at once.</summary>
    /// <param name="inPlacement">Where in the game the player asked for it.</param>
    /// <param name="onRewardedAction">Gets whether the reward was earned, before this ends.</param>
    Task<bool> ShowRewardAds(string inPlacement, Action<bool>? onRewardedAction = null);

    /// <summary>
    /// Shows a video for something. One that was watched for it and has brought nothing yet still counts: call <see cref="Spend(string)"/> when the thing has come.
    /// </summary>
    Task<bool> Watch(string inPlacement, string inThing);

    void Spend(string inThing);

    /// <summary>An order was carried out after nobody waited for it any more: what paid for it is spent.</summary>
    void Spend(ReqBase inOrder);

    /// <summary>Videos watched to the end.</summary>
    int GetAdCompleteCount();
}
