/*
 * Keeps the modifiers that rule a run, one list for the starting one and one for the chosen one,
 * and answers whether a given type is in force. OfferStart draws a starting row by weight and
 * CheckBattleMode lets the player pick from a small offer; both act only in hard mode and end in
 * AddBattleEffect. That method replaces the old entry of the same kind before it tells the
 * controllers, so they already find the new one through GetBattleEffect. Init has to empty this
 * state before another run.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IBattleEffectControl"/>
public sealed partial class BattleEffectControl(BattleManager inBattle) : IngameControlBase(inBattle), IBattleEffectControl
{
    /// <summary>
    /// Compared with EffectType of the table rows. A row with another value is neither drawn nor
    /// applied.
    /// </summary>
    private const int STARTING = 1, CHOSEN = 2;
    private const int OFFER_COUNT = 3;

    /// <summary>The player reads the rule of his run before it begins.</summary>
    private const float READ_SECONDS = 0.5f;

    /// <summary>Each wave offers a choice once, however often it is begun.</summary>
    private readonly HashSet<int> applyBattleEffectWave = [];

    private readonly List<ActiveBattleEffectData> activeStartBattleEffect = [];
    private readonly List<ActiveBattleEffectData> activeSelectBattleEffect = [];

    public IReadOnlyList<ActiveBattleEffectData> ActiveStartBattleEffect => activeStartBattleEffect;

    public IReadOnlyList<ActiveBattleEffectData> ActiveSelectBattleEffect => activeSelectBattleEffect;

    /// <summary>
    /// Copied from both lists at each reading, so a held result does not follow later changes,
    /// unlike the two properties above.
    /// </summary>
    public IReadOnlyList<ActiveBattleEffectData> ActiveTotalBattleEffect => [.. activeStartBattleEffect, .. activeSelectBattleEffect];

    /// <summary>The arena sets them by hand.</summary>
    internal List<ActiveBattleEffectData> SelectedEffects => activeSelectBattleEffect;

    public override void Init()
    {
        applyBattleEffectWave.Clear();
        activeStartBattleEffect.Clear();
        activeSelectBattleEffect.Clear();
    }

    public override void Dispose() => Init();

    /// <summary>
    /// The starting modifier is searched first and wins if both lists hold the same type.
    /// </summary>
    public bool GetBattleEffect(eBattleEffectType inGetBattleEffectType, [NotNullWhen(true)] out ActiveBattleEffectData? outData) =>
        (outData = Find(activeStartBattleEffect, inGetBattleEffectType) ?? Find(activeSelectBattleEffect, inGetBattleEffectType)) != null;

    /// <summary>A hard run begins with a rule of its own.</summary>
    public async Task OfferStart()
    {
        // The mode is tested before the draw, so other modes use up no chance.
        if (Battle.CurBattleMode != eBattleMode.HARD || PickStartingBattleEffect() is not { } row) return;
        await Battle.Popups.ShowFirstBattleEffect(row);
        await Battle.Wait(READ_SECONDS);
        await AddBattleEffect(row);
    }

    /// <summary>Some waves of a hard run offer a choice of rules.</summary>
    public async Task CheckBattleMode()
    {
        // The wave is marked in AddBattleEffect when a choice is applied, not here when it is
        // offered. An empty offer opens no popup.
        int wave = Battle.Wave.CurrentWave;
        if (Battle.CurBattleMode != eBattleMode.HARD || applyBattleEffectWave.Contains(wave)) return;
        if (Battle.CurrentWaveData is not { isBattleEffect: true }) return;
        var offer = GetSelectBattleEffectDataList();
        if (offer.Count > 0 && await Battle.Popups.PickBattleEffect(offer) is { } row) await AddBattleEffect(row);
    }

    public async Task AddBattleEffect(BattleEffectInfo inAddBattleEffectData)
    {
        switch (inAddBattleEffectData.EffectType)
        {
            case STARTING:
                activeStartBattleEffect.Clear();
                activeStartBattleEffect.Add(new ActiveBattleEffectData(inAddBattleEffectData));
                break;
            case CHOSEN:
                // Must come before Clear, because the reward is read from the row that is being
                // replaced.
                foreach (var old in activeSelectBattleEffect)
                    if (old.TableData.EffectId == eBattleEffectType.COIN_DECREASE_GET_EQUIP) PayForLeanWaves(old.TableData);
                activeSelectBattleEffect.Clear();
                activeSelectBattleEffect.Add(new ActiveBattleEffectData(inAddBattleEffectData));
                applyBattleEffectWave.Add(Battle.Wave.CurrentWave);
                break;
            // An unknown kind changes nothing, and the controllers do not hear of it.
            default:
                return;
        }
        await Battle.ActiveBattleEffectToController(inAddBattleEffectData);
    }

    /// <summary>Every hit asks, so it gathers nothing.</summary>
    private static ActiveBattleEffectData? Find(List<ActiveBattleEffectData> inActive, eBattleEffectType inType)
    {
        foreach (var active in inActive)
            if (active.TableData.EffectId == inType) return active;
        return null;
    }

    private BattleEffectInfo? PickStartingBattleEffect() => Draw([.. RowsOf(STARTING)]);

    /// <summary>
    /// Draws without putting back, so no row lies in the offer twice. With two pickable rows the
    /// offer holds at most two, with none it is empty.
    /// </summary>
    private List<BattleEffectInfo> GetSelectBattleEffectDataList()
    {
        var pool = RowsOf(CHOSEN).Where(isPickableBattleEffect).ToList();
        var offer = new List<BattleEffectInfo>();
        while (offer.Count < OFFER_COUNT && Draw(pool) is { } row)
        {
            pool.Remove(row);
            offer.Add(row);
        }
        return offer;
    }

    /// <summary>
    /// Both ends of the span count: a row open from 5 to 10 can come in wave 5 and in wave 10. A
    /// row already in force is left out.
    /// </summary>
    private bool isPickableBattleEffect(BattleEffectInfo inRow) =>
        inRow.OpenWave <= Battle.Wave.CurrentWave && Battle.Wave.CurrentWave <= inRow.CloseWave
        && !ActiveTotalBattleEffect.Any(active => active.TableData.Id == inRow.Id);

    private IEnumerable<BattleEffectInfo> RowsOf(int inEffectType) =>
        Battle.Table.BattleEffectInfo.Values.Where(row => row.isUse && row.EffectType == inEffectType);

    private BattleEffectInfo? Draw(List<BattleEffectInfo> inRows) => Lottery.Draw(inRows, row => row.SelectWeight, Battle.Chance.Below);

    /// <summary>While it ruled, the waves paid less. Whoever bore with it is rewarded in the end.</summary>
    private void PayForLeanWaves(BattleEffectInfo inRow) => Battle.Equipment.OfferEquipment(Battle.Equipment.AnyNormal(inRow.UpgradeValues[1])).Forget();
}
