/*
 * Hands out the rewards that a wave gives a single time, one for everybody and one for owners of
 * the wave pass. CanClaimFirstReward and ConfirmFirstReward both rely on Due, which compares the
 * wave with the lists of waves already claimed. The server decides on the claim; afterwards the
 * goods are only shown here, and the lists are read but not changed.
 */
namespace Fair.Game.Player;

/// <summary>What a wave gives once.</summary>
public sealed partial class ContentsPartBattle
{
    /// <summary>
    /// True while at least one of the two rewards is open. With a best wave of 12, wave 12 can be
    /// claimed and wave 13 cannot.
    /// </summary>
    public bool CanClaimFirstReward(int inWave, eBattleMode inMode) =>
        ModeOf(inMode) is { } mode && inWave >= 1 && inWave <= mode.bestWave && Due(mode, inWave, inMode) != (false, false);

    public async Task<bool> ConfirmFirstReward(int inRewardingWave, eBattleMode inMode)
    {
        if (ModeOf(inMode) is not { } mode || !waves.GetWaveData(inMode)!.TryGetValue(inRewardingWave, out var wave)) return false;
        // Settled before the request, so that a change of the lists during the wait cannot alter
        // which goods are shown.
        var (isDue, isPremiumDue) = Due(mode, inRewardingWave, inMode);
        var reply = await BattleService.ConfirmWaveItemFirstReward(new Battle_ConfirmWaveItemFirstReward { battleMode = (int)inMode, wave = inRewardingWave });
        if (reply.code != 0)
        {
            Hub.TellRefusal("OnTouchWaveItemAsync Error", reply.error);
            return false;
        }
        Hub.Trigger.ActivateTriggerProductsWithResponse(ContentsPartSystem.ConvertToETriggerTypeDict(reply.GetData()?.changedTriggers));
        // OfType drops the nulls, both for a reward that is not due and for one that Read gives as
        // null.
        var goods = new[]
        {
            isDue ? FirstClearReward.Read(wave.FirstReward) : null,
            isPremiumDue ? FirstClearReward.Read(wave.FirstPremiumReward) : null,
        }.OfType<(eGoodsType Goods, int Id, int Amount)>().ToLookup(static one => one.Goods);

        List<ArtifactRewardLocalData> artifacts = [.. Sum(eGoodsType.ARTIFACT, static (id, count) => new ArtifactRewardLocalData(id, count))];
        List<UnitRewardLocalData> units = [.. Sum(eGoodsType.UNIT, static (id, count) => new UnitRewardLocalData(id, count))];
        List<AssetRewardLocalData> assets = [.. Sum(eGoodsType.ASSET, static (id, count) => new AssetRewardLocalData(id, count))];
        List<Task> shown = []; // one after another, but on their way before the first is awaited
        if (artifacts.Count > 0) shown.Add(Hub.Reward.ShowArtifacts(artifacts));
        if (units.Count > 0) shown.Add(Hub.Reward.ShowUnits(units));
        if (assets.Count > 0) shown.Add(Hub.Reward.ShowAssets(assets));
        await Task.WhenAll(shown);
        return true;

        // Adds up equal ids, so 100 and 50 of the same asset appear as one row of 150.
        IEnumerable<TRow> Sum<TRow>(eGoodsType inGoods, Func<int, uint, TRow> inMake) =>
            goods[inGoods].GroupBy(static one => one.Id).Select(rows => inMake(rows.Key, (uint)rows.Sum(static row => row.Amount)));
    }

    /// <summary>
    /// The premium half also needs the pass of its own mode, so buying it later opens the premium
    /// rewards of waves passed long before.
    /// </summary>
    private (bool First, bool Premium) Due(DbBattleMode inRecord, int inWave, eBattleMode inMode) =>
        (!inRecord.getFirstRewardWave.Contains(inWave),
            !inRecord.getFirstPremiumRewardWave.Contains(inWave)
            && Hub.Purchase.HasPurchased(inMode == eBattleMode.HARD ? "shop_wave_pass_hard" : "shop_wave_pass_normal"));
}
