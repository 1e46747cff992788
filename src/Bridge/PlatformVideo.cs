/*
 * Turns the platform's three video callbacks into one task, so that whoever gives the reward can
 * await how the video ended.
 */
namespace Fair.Game.Bridge;

/// <summary>The platform's videos, for those who give rewards for them.</summary>
public sealed class PlatformVideo : IRewardedVideo
{
    public Task Preload(string inId) => Platform.PreloadRewardedVideoAd(new PreloadRewardedVideoAdOption(inId));

    public Task<eVideoEnd> Show(string inId)
    {
        var end = new TaskCompletionSource<eVideoEnd>(TaskCreationOptions.RunContinuationsAsynchronously);
        // SetResult throws on a second call, so this relies on exactly one callback coming once.
        // The Error is dropped and only Failed remains.
        Platform.ShowRewardedVideoAd(new ShowRewardedVideoAdOption(
            inId, _ => end.SetResult(eVideoEnd.Failed), () => end.SetResult(eVideoEnd.Finished), () => end.SetResult(eVideoEnd.Quit)));
        return end.Task;
    }
}
