using System.Numerics;

namespace Fair.Game.Shell;

/// <summary>The layer on which rewards fly to their counters.</summary>
public sealed class AttractorPage : Node
{
    private const int MOST = 12;

    private readonly ISceneBase scene;
    private readonly List<(eAssetType Asset, Widget Counter)> counters = [];
    private readonly Node rewardView = new() { Position = new Vector2(Stage.Width, Stage.Height) / 2 };
    private int flights;

    public AttractorPage(ISceneBase inScene)
    {
        scene = inScene;
        Add(rewardView);
        scene.EventHandler.GetRewardAsset += (asset, count) => Fly(asset, count);
    }

    /// <summary>Rewards are on their way.</summary>
    public bool IsFlying => flights > 0;

    /// <summary>From now on this currency flies to this counter while it shows. Several screens may have one.</summary>
    public void SetCounter(eAssetType inAssetType, Widget inCounter)
    {
        counters.RemoveAll(static one => one.Counter.IsDestroyed);
        counters.Add((inAssetType, inCounter));
    }

    /// <summary>A handful flies to the counter of its currency; nothing happens while none is on show.</summary>
    /// <param name="inFrom">By itself the middle of the screen.</param>
    public void Fly(eAssetType inAssetType, uint inCount, Vector2? inFrom = null)
    {
        if (inCount > 0 && counters.FindLast(one => one.Asset == inAssetType && one.Counter.IsLive).Counter is { } counter)
            PlayAttractor(inAssetType, inCount, counter, inFrom).Forget("a reward's flight");
        else scene.EventHandler.SetRewardAsset?.Invoke(inAssetType);
    }

    /// <summary>One reward flies from the middle of the screen to its counter, if the lobby is on show.</summary>
    /// <param name="inTarget">On the screen.</param>
    public static void AttractAction(eAssetType inAssetType, Vector2 inTarget) =>
        (ScenebaseSystem.CurrentScene as LobbyScene)?.Attractor.PlayAttractor(inAssetType, inTarget);

    /// <inheritdoc cref="AttractAction"/>
    public void PlayAttractor(eAssetType inAssetType, Vector2 inTarget)
    {
        var reward = GetRewardUIEffect.Template.SpawnObject(rewardView);
        reward.PlayEffect(inAssetType, inTarget, () =>
        {
            reward.DespawnObject();
            scene.EventHandler.SetRewardAsset?.Invoke(inAssetType);
        });
    }

    /// <summary>A handful of them bursts out and flies. Ends when they have arrived; the counters hear of it through <see cref="ScenebaseHandler.SetRewardAsset"/>.</summary>
    /// <param name="inFrom">By itself the middle of the screen.</param>
    public async Task PlayAttractor(eAssetType inAssetType, uint inCount, Widget inTo, Vector2? inFrom = null)
    {
        scene.SoundSystem.PlaySFX("outgame_reward_appear");
        var from = inFrom ?? new Vector2(Stage.Width, Stage.Height) / 2;
        flights++;
        try
        {
            await RewardFlight.Fly(this, AssetIcons.Of(inAssetType), (int)Math.Min(inCount, MOST), from, inTo, () => Luck.Chance.Value);
        }
        finally
        {
            flights--;
        }
        scene.SoundSystem.PlaySFX("outgame_reward_absorb");
        scene.EventHandler.SetRewardAsset?.Invoke(inAssetType);
    }
}
