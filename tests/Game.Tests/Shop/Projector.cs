namespace Fair.Game.Tests.Shop;

/// <summary>Shows every video to its end, at once.</summary>
internal sealed class Projector : IRewardedVideo
{
    public int Shown { get; private set; }

    public Task Preload(string inId) => Task.CompletedTask;

    public Task<eVideoEnd> Show(string inId)
    {
        Shown++;
        return Task.FromResult(eVideoEnd.Finished);
    }
}
