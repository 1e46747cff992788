/*
 * Hands out the one-time rewards of a wave, the free one and the one of the premium pass.
 * ConfirmFirstReward checks what is still due, marks it as taken, merges the goods by kind and id,
 * and then books and shows them kind by kind. Each popup is awaited, so they come one after
 * another.
 */
using Fair.Game.Shell;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Game.Player;

/// <summary>What a wave gives once.</summary>
public sealed partial class ContentsPartBattle
{
    /// <summary>
    /// False means that nothing was due or the mode or wave is unknown; nothing has changed then.
    /// </summary>
    public async Task<bool> ConfirmFirstReward(int inRewardingWave, eBattleMode inMode)
    {
        if (ModeOf(inMode) is not { } mode || !waves.GetWaveData(inMode)!.TryGetValue(inRewardingWave, out var wave)) return false;
        bool hasPremium = Hub.Purchase.HasPurchased(inMode == eBattleMode.HARD ? "shop_wave_pass_hard" : "shop_wave_pass_normal");
        // The two rewards are tracked apart: a player who took the free one and bought the pass
        // later comes back for the premium one alone.
        bool isDue = !mode.getFirstRewardWave.Contains(inRewardingWave);
        bool isPremiumDue = hasPremium && !mode.getFirstPremiumRewardWave.Contains(inRewardingWave);
        if (!isDue && !isPremiumDue) return false;

        // Taken before anything shows: whoever presses again meanwhile gets nothing twice.
        if (isDue) mode.getFirstRewardWave.Add(inRewardingWave);
        if (isPremiumDue) mode.getFirstPremiumRewardWave.Add(inRewardingWave);
        // OfType drops the nulls, and the lookup gives an empty row for a kind that is missing, so
        // no kind needs a check of its own.
        var goods = new[]
        {
            isDue ? FirstClearReward.Read(wave.FirstReward) : null,
            isPremiumDue ? FirstClearReward.Read(wave.FirstPremiumReward) : null,
        }.OfType<(eGoodsType Goods, int Id, int Amount)>().ToLookup(static one => one.Goods);

        ArtifactRewardLocalData[] artifacts = [.. Sum(eGoodsType.ARTIFACT, static (id, count) => new ArtifactRewardLocalData(id, count))];
        if (artifacts.Length > 0)
        {
            // Confirmed before the popup opens, so the reward doesn't hang on the popup or on
            // there being a scene.
            Hub.Reward.AddArtifactReward(artifacts);
            Hub.Reward.ConfirmArtifactReward();
            if (ScenebaseSystem.CurrentScene is { } scene) await scene.PopupSystem.Show(ePopupType.LOBBY_ARTIFACT_REWARD, artifacts, false);
        }
        UnitRewardLocalData[] units = [.. Sum(eGoodsType.UNIT, static (id, count) => new UnitRewardLocalData(id, count))];
        if (units.Length > 0)
        {
            Hub.Reward.AddUnitReward(units);
            Hub.Reward.ConfirmUnitReward();
            await Hub.Reward.ShowUnits(units);
        }
        AssetRewardLocalData[] assets = [.. Sum(eGoodsType.ASSET, static (id, count) => new AssetRewardLocalData(id, count))];
        if (assets.Length > 0) await Hub.Reward.ShowAssets(assets);
        return true;

        // Adds up equal ids: 100 free and 200 premium of one asset show as a single row of 300.
        IEnumerable<TRow> Sum<TRow>(eGoodsType inGoods, Func<int, uint, TRow> inMake) =>
            goods[inGoods].GroupBy(static one => one.Id).Select(rows => inMake(rows.Key, (uint)rows.Sum(static row => row.Amount)));
    }
}
