namespace Fair.Game.Common;

/// <summary>The review window of the store a copy came from.</summary>
public interface IStoreReview
{
    /// <summary>Asks whether a review can be given now; the name of what is in the way, or null.</summary>
    Task<string?> RequestReviewFlow();

    /// <summary>Shows the window; ends when the player is done with it.</summary>
    Task LaunchReviewFlow();
}
