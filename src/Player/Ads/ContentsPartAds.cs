/*
 * Shows rewarded videos and remembers which things a finished one has already paid for.
 * ShowRewardAds settles whether a reward is earned, by the ads-free product or by a video played
 * to its end. The public Watch looks into the memory of unspent videos first, and Spend clears an
 * entry once the thing has come. That memory belongs to this object, while the video player is
 * kept with the current stage.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartAds(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartAds
{
    private const string VIDEO = "fair_ad";

    private static State Own => Stage.Current.Get<State>();

    private readonly HashSet<string> unspent = [];
    private DbAd ads = new();

    /// <summary>The platform puts its videos here.</summary>
    public static IRewardedVideo? Video { get => Own.Video; set => Own.Video = value; }

    public bool isRewardAdsReady => true;

    public Task InitAdsAsync() => Task.CompletedTask;

    public void ConvertFromServer(DbAd inAds) => ads = inAds;

    public int GetAdCompleteCount() => ads.adCompletedCount;

    public async Task<bool> ShowRewardAds(string inPlacement, Action<bool>? onRewardedAction = null)
    {
        bool isFree = await Hub.Subscribe.HasAdsFreeProduct();
        bool isEarned = isFree || await Watch();
        if (isEarned) AdService.AddAdCompleteCount(new Ad_AddAdCompleteCount()).Forget("the report of a video");
        // A holder of the ads-free product is reported to the server as well, but only a video
        // really watched raises the local count.
        if (isEarned && !isFree) ads.adCompletedCount++;
        onRewardedAction?.Invoke(isEarned);
        return isEarned;
    }

    public async Task<bool> Watch(string inPlacement, string inThing)
    {
        if (!unspent.Contains(KeyOf(inThing)) && !await ShowRewardAds(inPlacement)) return false;
        unspent.Add(KeyOf(inThing));
        return true;
    }

    public void Spend(string inThing) => unspent.Remove(KeyOf(inThing));

    public void Spend(ReqBase inOrder)
    {
        // Only orders paid for with a video name a thing here. The names must equal those given to
        // Watch, or the video would stay unspent and pay once more.
        string? thing = inOrder switch
        {
            Shop_BuyProduct { usingCostType: (int)eShopCostType.AD } bought => bought.shopStringId,
            Shop_RefreshDailyShop { isAd: true } => IContentsPartAds.NEW_GOODS,
            Artifact_AddArtifact { isAds: true } => IContentsPartAds.ARTIFACT,
            _ => null,
        };
        if (thing != null) Spend(thing);
    }

    /// <summary>
    /// The role is part of the key, so that a video watched by one player does not pay for another
    /// on the same machine.
    /// </summary>
    private static string KeyOf(string inThing) => $"{Store.RoleId} {inThing}";

    /// <summary>The music is silent meanwhile.</summary>
    private async Task<bool> Watch()
    {
        // Stays Failed if there is no video player or if loading or showing throws, and the player
        // then reads VideoNone.
        var end = eVideoEnd.Failed;
        if (Video is { } video)
        {
            try
            {
                await video.Preload(VIDEO);
                Hub.Screen?.MuteMusic(true);
                end = await video.Show(VIDEO);
            }
            catch (Exception fault)
            {
                Log.Warning($"No video: {fault.Message}"); // the player is told below
            }
            finally
            {
                Hub.Screen?.MuteMusic(false);
            }
        }
        if (end != eVideoEnd.Finished) Hub.Screen?.Say(end == eVideoEnd.Quit ? Texts.VideoUnfinished : Texts.VideoNone);
        return end == eVideoEnd.Finished;
    }

    private sealed class State
    {
        public IRewardedVideo? Video;
    }
}
