/*
 * Shows the last five held cards with their levels, in the order in which the dictionary yields
 * them.
 */
namespace Fair.Game.Battle.Hud;

/// <summary>The cards of this run, the last ones at the right.</summary>
public sealed class UpgradeSmallView : Row
{
    private const int MOST = 5;

    /// <summary>
    /// The sum of levels changes with a new card as well as with a higher level of a held one.
    /// </summary>
    public UpgradeSmallView() : base(gap: Space.M, pack: eAlign.End) => this.Follow(static () => Held.Sum(static card => card.Value), _ => Refresh());

    private static IReadOnlyDictionary<eUpgradeType, int> Held => BattleManager.Instance.Upgrade.PermanentUpgradeDic;

    private void Refresh()
    {
        Clear();
        foreach (var (type, level) in Held.TakeLast(MOST))
        {
            var row = BattleManager.Instance.LocalSheet.Upgrade.InfoDic[type];
            Add(new GradeCell(row.Grade, 58, AssetIcons.OfCard(row.ResId)) { Amount = $"{level}" });
        }
    }
}
