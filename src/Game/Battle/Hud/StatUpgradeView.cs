/*
 * Keeps one pill for each of four stats, visible while its bonus is not zero. The pills follow the
 * bonuses by themselves, and the upgrade event only adds the show: a large icon pops up, flies to
 * its pill and makes it pulse. The event is listened to only while the row is shown.
 */
using System.Numerics;

namespace Fair.Game.Battle.Hud;

/// <summary>What the stat cards add to every unit. A new bonus shows large in the middle and flies into its pill.</summary>
public sealed class StatUpgradeView : Row
{
    private const float ARRIVE = 0.3f, FLY = 0.2f, LARGE = 180;

    /// <summary>
    /// The order counts: UpdateStatUpgrade uses the index found here for the pill as well.
    /// </summary>
    private static readonly (eUnitStatType Stat, string Icon, Func<string> Name)[] stats =
    [
        (eUnitStatType.ATK_VALUE, Icons.Sword, static () => Texts.CommonStatAttack), (eUnitStatType.ATK_SPEED, Icons.Speed, static () => Texts.CommonStatAttackSpeed),
        (eUnitStatType.CRI_PROB, Icons.Critical, static () => Texts.CommonStatCritical), (eUnitStatType.HP, Icons.Heart, static () => Texts.CommonStatHealth),
    ];

    private readonly Overlay[] pills;

    public StatUpgradeView() : base(gap: Space.S, pack: eAlign.Start)
    {
        pills = [.. stats.Select(static one => Pill(one.Stat, one.Icon, one.Name()))];
        Add(pills);
    }

    private static IUpgradeControl Upgrade => BattleManager.Instance.Upgrade;

    protected override void OnShow() => Upgrade.UpdateStatUpgradeAction += UpdateStatUpgrade;

    protected override void OnHide() => Upgrade.UpdateStatUpgradeAction -= UpdateStatUpgrade;

    /// <summary>Says its name when it is touched.</summary>
    private static Overlay Pill(eUnitStatType inStat, string inIcon, string inName)
    {
        var chip = new Chip("", inIcon);
        var pill = new Overlay { chip, new ToolTipHandler($"{inName}\n{Texts.BonusesOfRun}") { Name = $"{inStat}", Reach = 4 }.Filling() };
        // Bonuses are hundredths of a percent: 1250 reads "+12.5%", and 12345 reads "+123%" since
        // decimals are dropped from 10000 on.
        return pill.Follow(() => Upgrade.ActiveStatUpgradeDic.GetValueOrDefault(inStat), (holder, bonus) => (holder.IsActive, chip.Text) = (bonus != 0, Percent(bonus)));
    }

    /// <summary>Nobody counts the tenths of hundreds.</summary>
    private static string Percent(int inBonus) => Math.Abs(inBonus) < 100_00 ? $"{inBonus / 100f:+0.##;-0.##}%" : $"{inBonus / 100:+0;-0}%";

    private void UpdateStatUpgrade(eUnitStatType inStat)
    {
        int index = Array.FindIndex(stats, one => one.Stat == inStat);
        // Stats without a pill have nowhere to fly to.
        if (index < 0 || !IsLive) return;
        var picture = new Image(stats[index].Icon, LARGE) { AlignX = eAlign.Start, AlignY = eAlign.Start, DrawOrder = 1, Position = new Vector2(540 - LARGE / 2, 600) };
        // The picture belongs to the parent, so its position is in the parent's space and not in
        // this row's.
        Parent!.Add(picture);
        picture.Over(ARRIVE).ScaleFrom(0.3f, Ease.Back).Then(() =>
        {
            BattleManager.Instance.Scene.PlaySFX("ingame_ui_upgrade_absorb");
            // Read when the flight starts, so that a pill which has moved meanwhile is still met.
            // The two halves of LARGE cancel out, which leaves the distance from centre to centre.
            var goal = pills[index].StageCenter - new Vector2(LARGE / 2);
            picture.Over(FLY).MoveBy(goal - picture.StageCenter + new Vector2(LARGE / 2)).ScaleTo(0.25f).Then(() =>
            {
                picture.Destroy();
                // Finishes a pulse that is still running, so that two quick bonuses do not work on
                // the same scale at once.
                pills[index].StopTweens(isCompleting: true);
                pills[index].Over(0.1f).ScaleTo(1.25f).Then(0.2f).ScaleTo(1, Ease.Back);
            });
        });
    }
}
