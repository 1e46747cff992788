using System.Numerics;
using Fair.Game.Common;
using Fair.Game.Look;
using Fair.Tables;

namespace Fair.Game.Shell;

/// <summary>The layer on which rewards fly to their counters.</summary>
public sealed class AttractorPage(ISceneBase inScene) : Node
{
    private const int MOST = 12;

    /// <summary>Ends when they have arrived; the counters hear of it through <see cref="ScenebaseHandler.SetRewardAsset"/>.</summary>
    /// <param name="inFrom">By itself the middle of the screen.</param>
    public async Task PlayAttractor(eAssetType inAssetType, uint inCount, CounterPill inTo, Vector2? inFrom = null)
    {
        inScene.SoundSystem.PlaySFX("outgame_reward_appear");
        var from = inFrom ?? new Vector2(Stage.Width, Stage.Height) / 2;
        await RewardFlight.Fly(this, AssetIcons.Of(inAssetType), (int)Math.Min(inCount, MOST), from, inTo, () => Luck.Chance.Value);
        inScene.SoundSystem.PlaySFX("outgame_reward_absorb");
        inScene.EventHandler.SetRewardAsset?.Invoke(inAssetType);
    }
}
