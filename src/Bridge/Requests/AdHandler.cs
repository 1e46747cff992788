namespace Fair.Game.Bridge;

/// <summary>Videos for a reward. The many things the platform tells about one become exactly one end.</summary>
public static class AdHandler
{
    private static State Own => Stage.Current.Get<State>();

    internal static readonly Request<ExtraDataAdResponse, string> PreloadRequest = new("preload_ad", static data =>
        data.callbackName is "onAdLoaded" or "yh_loadSuccess" ? "" : throw new PlatformException($"No video: {data.callbackName}."));

    internal static readonly Listener<ExtraDataAdResponse> ShowEvents = new("show_ad", HandleShowAdResponse);

    public static Task PreloadRewardedVideoAd(PreloadRewardedVideoAdOption opt) => PreloadRequest.Send(new ExtraDataAdRequest(opt.id));

    public static void ShowRewardedVideoAd(ShowRewardedVideoAdOption opt)
    {
        if (Own.showings.Remove(opt.id, out var old)) old.Option.onFail?.Invoke(new Error("Another video took its place."));
        Own.showings[opt.id] = (opt, false);
        SDK.Send("show_ad", new ExtraDataAdRequest(opt.id));
    }

    private static void HandleShowAdResponse(MsgResponse<ExtraDataAdResponse> inEvent)
    {
        string id = inEvent.extra?.placementId ?? Own.showings.Keys.FirstOrDefault(""); // a fault names no place
        if (!Own.showings.TryGetValue(id, out var showing))
        {
            Console.Log($"No video is shown at {id}.");
            return;
        }
        int code = inEvent.meta.errCode;
        switch (inEvent.extra?.callbackName)
        {
            case var name when code != 0 || name is "onInterstitialAdVideoError" or "onRewardedVideoAdPlayFailed" or "yh_adPlayError":
                Own.showings.Remove(id);
                showing.Option.onFail?.Invoke(new Error(BridgeJson.Write(inEvent), code));
                break;
            case "onReward" or "yh_adReward" or "onVideoReward":
                Own.showings[id] = showing with { HasReward = true };
                break;
            case "onRewardedVideoAdClosed" or "yh_adClose":
                Own.showings.Remove(id);
                (showing.HasReward ? showing.Option.onFinishClose : showing.Option.onQuitClose)?.Invoke();
                break;
        }
    }

    private sealed class State
    {
        /// <summary>What is being shown, by its place. A reward belongs to the showing that earned it.</summary>
        public Dictionary<string, (ShowRewardedVideoAdOption Option, bool HasReward)> showings = [];
    }
}

public sealed record ExtraDataAdRequest(string placementId);

/// <param name="callbackName">What happened, in the words of one of the video networks.</param>
public sealed record ExtraDataAdResponse(string? callbackName, string? placementId);
