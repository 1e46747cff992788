namespace Fair.Game.Shop;

/// <summary>Asks for the next day of the shop as soon as this one is over. After a failure it waits longer each time.</summary>
public sealed class ShopDay : Node
{
    private const double SOONEST = 1, LATEST = 60;

    private Task? asking;
    private double next, pause = SOONEST;

    /// <summary>Until new goods come; never below zero.</summary>
    public static TimeSpan Left
    {
        get
        {
            var left = Shop.GetRefreshTargetTime() - TimeStandard.Utc;
            return left > TimeSpan.Zero ? left : TimeSpan.Zero;
        }
    }

    private static IContentsPartShop Shop => ContentsPartSystem.Instance.Shop;

    /// <summary>Ends when the server has answered; whoever asks meanwhile waits for the same answer.</summary>
    public Task Check()
    {
        if (Left > TimeSpan.Zero) return Task.CompletedTask;
        return asking is { IsCompleted: false } ? asking : asking = Ask();
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime >= next && !Till.IsServing) Check().Forget("the new day of the shop");
    }

    private async Task Ask()
    {
        next = Clock.RealTime + pause;
        pause = Math.Min(2 * pause, LATEST);
        using (ScenebaseSystem.CurrentScene?.Busy()) await Shop.CheckDailyUpdate();
        if (Left > TimeSpan.Zero) pause = SOONEST;
    }
}
