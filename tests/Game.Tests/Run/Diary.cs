/*
 * Plays one fixed wave in its constructor and writes down figures of the battle after every
 * moment. See takes the snapshot, Turn hands it to Pages under the name of the moment, and Compare
 * sets these pages against those of a plain run. Draws are forced before the spin and the sale, so
 * that a difference comes from the rule or the growth and not from chance. The order of the
 * moments is part of the comparison, so both diaries must go through the same steps.
 */
using Fair.Game.Tests.Battle;
using Fair.Robots;

namespace Fair.Game.Tests.Run;

/// <summary>
/// One wave of a run, always the same: a spin, a sale, a golem, the next ready phase, the march, a victory. Lived with a card or a rule and
/// without, or by somebody who owns an artifact, it tells in which of these moments that made a difference, and to what.
/// </summary>
internal sealed class Diary
{
    /// <summary>
    /// The plain run is played once, at the first comparison, and shared by all later ones.
    /// </summary>
    private static readonly Lazy<Diary> plain = new(() => new Diary(static _ => { }));

    private readonly HandRun run;
    private readonly Pages pages = new();
    /// <summary>
    /// Kept in a field because See also reads it long after the spin was reset. It is 0 until the
    /// first spin.
    /// </summary>
    private int reels;

    private Diary(Action<HandRun> inRule, Growth? inGrowth = null)
    {
        run = new HandRun(inGrowth: inGrowth);
        // Taken before any preparation, so that what an artifact gives from the beginning has a
        // page of its own.
        Turn("start");
        run.Choose = static _ => null; // an offer is enough
        run.MakeMyth();
        run.Battle.Slot.MoveSlotUnit(0, 15);
        run.Battle.Asset.AddCoin(1000, 1);
        run.Battle.Equipment.AddEquipment([.. Enumerable.Repeat(1001, 5)]);
        run.Take(eUpgradeType.ALL_ATK_BUFF_NORMAL);
        run.Wait(1);
        // The preparations are over and the rule has not begun, so this snapshot holds neither its
        // effects nor anything still to come.
        pages.Begin(See());
        inRule(run);
        run.Wait(0.2);
        Turn("now");
        // Raises the counter by four, which saves playing four spins.
        run.Battle.BattleLog.AddTotalSpinCount(4);
        Spin(); // the fifth
        Turn("spin");
        run.Battle.Well512.Force(0); // a lucky one
        run.Battle.SellUnit(1);
        Turn("sale");
        run.Battle.Challenge.SetChallengeWave(run.Battle.LocalSheet.ChallengeWave.AssetChallengeDic[eBattleMode.NORMAL][0]);
        // The golem is settled directly, without a fight.
        run.Battle.Challenge.ConfirmChallenge(true);
        Turn("golem");
        run.Battle.ReadyWave();
        run.Wait(0.2);
        Turn("next");
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(0.05);
        Turn("march");
        run.WinWave();
        Turn("victory");
    }

    /// <summary>Like "now: coins+; next: items+".</summary>
    public static string Compare(Action<HandRun> inRule) => Pages.Compare(plain.Value.pages, new Diary(inRule).pages);

    /// <summary>
    /// No rule is applied here, so the growth alone makes the difference.
    /// </summary>
    public static string Compare(Growth inGrowth) => Pages.Compare(plain.Value.pages, new Diary(static _ => { }, inGrowth).pages);

    /// <summary>Three units, unless a card knows better.</summary>
    private void Spin()
    {
        run.Battle.Well512.Force(0, 0, 0);
        run.Battle.Spin.TrySpin();
        // Read after TrySpin and before ResetSpin, while the result of this spin still stands.
        reels = run.Battle.Spin.GetHighMatchCount();
        run.Do(run.Battle.ResultSpin());
        run.Battle.ResetSpin();
    }

    private void Turn(string inMoment) => pages.Turn(inMoment, See());

    private Dictionary<string, double> See()
    {
        var battle = run.Battle;
        var items = battle.Equipment.InventoryEquipDic.Values;
        var units = battle.Unit.SpawnedPlayerUnits;
        var bonuses = battle.Upgrade.ActiveStatUpgradeDic;
        // The keys are the words a comparison prints. Items are sorted by whole thousands of their
        // id: 1001 / 1000 is 1, so it is neither finished nor a tool. The average of the ids shows
        // an exchange that leaves the number of items the same. DefaultIfEmpty gives 0 where Max
        // and Average would throw on an empty list, and the sums use long because Sum over int
        // throws on overflow.
        return new Dictionary<string, double>
        {
            ["coins"] = battle.Asset.CurrentCoin, ["cost"] = battle.Spin.CurrentSpinCost, ["level"] = battle.Spin.CurrentSpinLevel, ["reels"] = reels,
            ["free"] = battle.Spin.IsFreeSpin ? 1 : 0, ["price"] = battle.Slot.PlayerSlotDic.Values.Where(slot => slot.UnitGrade == 1).Select(slot => slot.UnitSellCost).DefaultIfEmpty().Max(),
            ["items"] = items.Count(), ["finished"] = items.Count(id => id / 1000 == 2), ["tools"] = items.Count(id => id / 1000 == 3), ["kinds"] = items.DefaultIfEmpty().Average(),
            ["common"] = units.Count(unit => unit.UnitGrade == 1), ["rare"] = units.Count(unit => unit.UnitGrade == 2), ["epic"] = units.Count(unit => unit.UnitGrade == 3),
            ["legends"] = units.Count(unit => unit.UnitGrade == 4), ["myths"] = units.Count(unit => unit.UnitGrade == 5),
            ["health"] = bonuses.GetValueOrDefault(eUnitStatType.HP), ["attack"] = bonuses.GetValueOrDefault(eUnitStatType.ATK_VALUE),
            ["speed"] = bonuses.GetValueOrDefault(eUnitStatType.ATK_SPEED), ["critical"] = bonuses.GetValueOrDefault(eUnitStatType.CRI_PROB),
            ["stones"] = battle.Slot.PlayerSlotDic.Values.Sum(slot => slot.ActiveSlotUpgradeDic.Count), ["picks"] = run.Shown.Count(what => what.StartsWith("pick", StringComparison.Ordinal)),
            ["places"] = battle.Unit.MythUnitSlot.Count, ["wait"] = battle.Challenge.ChallengeWaveCooltime,
            ["strength"] = units.Sum(unit => (long)unit.statData.AttackValue), ["life"] = units.Sum(unit => (long)unit.statData.HpValue),
            ["myth"] = units.FirstOrDefault(unit => unit.UnitGrade == 5)?.Upgrades.ApplyUpgradeDic.Count ?? 0,
            ["others"] = units.Where(unit => unit.UnitGrade < 5).Sum(unit => unit.Upgrades.ApplyUpgradeDic.Count),
        };
    }
}
