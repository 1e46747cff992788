/*
 * Turns the stat cards held into one bonus per stat, which others read from ActiveStatUpgradeDic.
 * UpdateUpgrade sends stat cards to UpdateUpgradeStat and binding cards to UpdateFixedUpgradeStat.
 * Both compute the bonus anew from the held levels instead of adding to it, so applying a card
 * twice at the same level counts once. The card must therefore be in ActiveUpgradeValue, with its
 * level settled, before the sum is made.
 */
namespace Fair.Game.Battle.Control;

/// <summary>Eight cards strengthen everybody: a common and a rare one for each of four stats. Another one binds them all to a single stat.</summary>
public sealed partial class UpgradeControl
{
    /// <summary>
    /// Each stat or binding type that UpdateUpgrade sends here needs its place in this table, or
    /// the First lookups throw.
    /// </summary>
    private static readonly (eUnitStatType Stat, eUpgradeType Common, eUpgradeType Rare, eUpgradeType Binding)[] statCards =
    [
        (eUnitStatType.HP, eUpgradeType.ALL_HP_BUFF_NORMAL, eUpgradeType.ALL_HP_BUFF_RARE, eUpgradeType.FIXED_STAT_UPGRADE_HP),
        (eUnitStatType.ATK_VALUE, eUpgradeType.ALL_ATK_BUFF_NORMAL, eUpgradeType.ALL_ATK_BUFF_RARE, eUpgradeType.FIXED_STAT_UPGRADE_ATK),
        (eUnitStatType.ATK_SPEED, eUpgradeType.ALL_ATKSPD_BUFF_NORMAL, eUpgradeType.ALL_ATKSPD_BUFF_RARE, eUpgradeType.FIXED_STAT_UPGRADE_ATKSPD),
        (eUnitStatType.CRI_PROB, eUpgradeType.ALL_CRIRATE_BUFF_NORMAL, eUpgradeType.ALL_CRIRATE_BUFF_RARE, eUpgradeType.FIXED_STAT_UPGRADE_CRIPROB),
    ];

    private readonly Dictionary<eUnitStatType, int> activeStatUpgradeDic = [];

    public IReadOnlyDictionary<eUnitStatType, int> ActiveStatUpgradeDic => activeStatUpgradeDic;

    /// <summary>The arena sets them by hand.</summary>
    internal Dictionary<eUnitStatType, int> StatUpgrades => activeStatUpgradeDic;

    private void UpdateUpgradeStat(SelectUpgradeData inCard)
    {
        var type = inCard.TableData.FunctionType;
        ActiveUpgradeValue[type] = inCard;
        foreach (var bound in statCards)
        {
            // While a binding is held, the card shown is the bound stat's one of the same grade: a
            // common HP card under an ATK binding shows the common ATK card.
            if (!ActiveUpgradeValue.TryGetValue(bound.Binding, out var binding)) continue;
            UpdateFixedUpgradeStat(binding);
            Show(inCard.TableData.Grade == 1 ? bound.Common : bound.Rare);
            return;
        }
        var (stat, common, rare, _) = statCards.First(cards => type == cards.Common || type == cards.Rare);
        // With 500 per common level and 1000 per rare, two common levels and one rare give 2000.
        activeStatUpgradeDic[stat] = ValueOf(common) * HeldLevel(common) + ValueOf(rare) * HeldLevel(rare);
        Show(type);
        UpdateStatUpgradeAction?.Invoke(stat);
    }

    /// <summary>All stat cards, whatever their stat, count for the one that this card names.</summary>
    private void UpdateFixedUpgradeStat(SelectUpgradeData inBinding)
    {
        var (stat, common, rare, _) = statCards.First(cards => cards.Binding == inBinding.TableData.FunctionType);
        int share = inBinding.TableData.UpgradeValues[0];
        // Zeroing comes first; afterwards it would wipe the bound stat's new sum too.
        foreach (var other in activeStatUpgradeDic.Keys.ToArray()) activeStatUpgradeDic[other] = 0;
        // Levels of all four stats are added up, but valued by the bound stat's own cards: two
        // common HP levels and one common ATK level at 500 make 1500 before the share is taken.
        activeStatUpgradeDic[stat] =
            Ratio.Of(ValueOf(common) * statCards.Sum(cards => HeldLevel(cards.Common)), share)
            + Ratio.Of(ValueOf(rare) * statCards.Sum(cards => HeldLevel(cards.Rare)), share);
        UpdateStatUpgradeAction?.Invoke(stat);
    }

    private int HeldLevel(eUpgradeType inType) => ActiveUpgradeValue.TryGetValue(inType, out var card) ? card.Level : 0;

    private int ValueOf(eUpgradeType inType) => Battle.LocalSheet.Upgrade.InfoDic[inType].UpgradeValues[0];

    /// <summary>
    /// Not awaited, so the bonus does not wait for the popup to close.
    /// </summary>
    private void Show(eUpgradeType inType) => Battle.Popups.ShowUpgrade(Battle.LocalSheet.Upgrade.InfoDic[inType]).Forget();
}
