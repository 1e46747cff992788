/*
 * Leads through a store's review in two steps, asking first and showing the window second, and
 * notes in SPlayerPrefs that it was shown.
 */
namespace Fair.Game.Common;

/// <summary>Asks happy players for a review.</summary>
public static class InAppReviewManager
{
    private const string REVIEW = "Review";

    private static State Own => Stage.Current.Get<State>();

    /// <summary>None for copies that came from no store.</summary>
    public static IStoreReview? Store { get => Own.Store; set => Own.Store = value; }

    public static async Task LaunchReviewFlow()
    {
        if (Store == null) return;
        if (await Store.RequestReviewFlow() is { } error)
        {
            DebugUtil.LogError("인앱 리뷰 호출 실패 - " + error);
            return;
        }
        DebugUtil.Log("인앱 리뷰 호출 성공");
        await Store.LaunchReviewFlow();
        // Reached only after the window has ended without a fault; a reported error leaves the key
        // untouched.
        SPlayerPrefs.SetString(REVIEW, bool.TrueString);
    }

    private sealed class State
    {
        public IStoreReview? Store;
    }
}
