namespace Fair.Game.Shell;

public static class Scenes
{
    /// <summary>The player waits behind the busy moon until the holder lets go: <c>using var busy = Scene.Busy();</c></summary>
    public static IDisposable Busy(this ISceneBase inScene)
    {
        inScene.SetActiveLoadingUI(true);
        return new Hold(() => inScene.SetActiveLoadingUI(false));
    }

    /// <summary>Rewards fly from where they were won to their counter, if the lobby is on show: <c>Scene.FlyReward(eAssetType.GOLD, 300, button)</c></summary>
    public static void FlyReward(this ISceneBase inScene, eAssetType inAssetType, uint inCount, Widget? inFrom = null) =>
        (inScene as LobbyScene)?.Attractor.Fly(inAssetType, inCount, inFrom?.StageCenter);

    /// <summary>Says where on the lobby a currency is counted: its rewards fly there.</summary>
    public static T CountsIn<T>(this T inCounter, ISceneBase inScene, eAssetType inAssetType) where T : Widget
    {
        (inScene as LobbyScene)?.Attractor.SetCounter(inAssetType, inCounter);
        return inCounter;
    }
}
