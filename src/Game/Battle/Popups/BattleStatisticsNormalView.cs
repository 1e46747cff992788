/*
 * Lays out the counts of the current run as tiles, two top lists, a row of spins and a grid of
 * numbers. All of it is read from the battle and its log once, during construction, so a later
 * change shows only in a new view. The caller says whether the run is over, which decides the wave
 * and the time; the battle mode decides whether missions and rules appear. It needs a living
 * battle, since everything goes through BattleManager.Instance.
 */
using System.Globalization;

namespace Fair.Game.Battle.Popups;

/// <summary>The run in numbers. During it, the present wave counts as not cleared yet, and there is no time.</summary>
public sealed class BattleStatisticsNormalView : Column
{
    /// <summary>
    /// DEALT and TAKEN serve twice: as the type asked of the log and as the index into a unit's
    /// values. TOP is the length of each list.
    /// </summary>
    private const int DEALT = 0, TAKEN = 1, TOP = 3;

    public BattleStatisticsNormalView(bool isOver) : base(gap: 16, padding: new Sides(24, 12, 24, 40), align: eAlign.Fill)
    {
        // Any mode but NORMAL brings the mission count and the list of rules.
        bool isHard = Battle.CurBattleMode != eBattleMode.NORMAL;
        // The formatter takes ticks, not seconds: 90 seconds are handed over as 900,000,000.
        string time = isOver ? StringUtil.ParsingLocalizedRemainTimeToMS(TimeSpan.FromSeconds(Battle.BattlePlaySec).Ticks) : "-";
        // While the run goes on, the wave being fought is left out: in wave 7 the tile says 6.
        // After the end the cleared wave is taken as it stands.
        Add(
            new Row(gap: 10)
            {
                new Tile(Icons.Race, Texts.BattleStatisticsWave, $"{(isOver ? Battle.Wave.ClearWave : Battle.Wave.CurrentWave - 1)}").Growing(),
                new Tile(Icons.Clock, Texts.BattleStatisticsTime, time).Growing(),
                new Tile(Icons.Star, Texts.BattleStatisticsMode, Battle.CurBattleMode == eBattleMode.HARD ? Texts.ModeHardShort : Texts.ModeNormalShort).Growing(),
            },
            new Row(gap: 24, align: eAlign.Start)
            {
                TopOf(DEALT, Icons.Sword, Texts.BattleStatisticsDealt).Growing(),
                TopOf(TAKEN, Icons.Shield, Texts.BattleStatisticsTaken).Growing(),
            },
            SpinRow(),
            new Grid(columns: 2, gap: 14, align: eAlign.Fill) { Numbers(isHard) });
        if (isHard) Add(new Label(Texts.BattleRules, Lettering.Button.Plain().In(Colors.Ink), eTextAlign.Left));
        // The rules stand in the order the battle keeps them, below their heading.
        if (isHard) Add(Battle.BattleEffect.ActiveTotalBattleEffect.Select(static rule => new RuleRow(rule.TableData)));
    }

    private static BattleManager Battle => BattleManager.Instance;

    private static IBattleLogControl Counts => Battle.BattleLog;

    /// <summary>
    /// Builds the heading and under it at most three units, strongest first. The order comes from
    /// the log; nothing is sorted here. With no damage logged only the heading remains.
    /// </summary>
    private static Column TopOf(int inType, string inIcon, string inTitle)
    {
        var column = new Column(gap: 10, align: eAlign.Fill) { new Row(gap: 10, pack: eAlign.Start) { new Image(inIcon, 52), new Label(inTitle, Lettering.Button.Plain().In(Colors.Ink)) } };
        // A float, so that the share below is not cut to a whole number: 50 against a best of 200
        // gives 0.25.
        float best = Counts.GetBestTotalLogValue(inType);
        // Counts the rows as they are added, so their last argument grows 0, 0.04, 0.08 down the
        // list.
        int place = 0;
        // A missing log counts as an empty one. Units with zero are dropped before Take, so they
        // neither use up a place nor reach the division.
        foreach (var unit in (Counts.GetUnitLogTotalDataFromDescending(inType) ?? []).Where(unit => unit[inType] != 0).Take(TOP))
            column.Add(new UnitBattleTotalLogItem(unit, inType, unit[inType] / best, 0.04f * place++));
        return column;
    }

    private static Panel SpinRow() => new(static size => new BoxPaint(size, 34, Colors.PaperRow), new Sides(12, 14))
    {
        new Row(gap: 10)
        {
            new Image(Icons.ReelLucky, 100),
            new Column(gap: 4, align: eAlign.Start) { new Label(Texts.BattleStatisticsSpins, Lettering.Sentence.At(32).In(Colors.Brown)),
                new Label(Text(Counts.TotalSpinCount), Lettering.Number.In(Colors.Ink)) }.Growing(),
            new SpinTile(1, Texts.BattleStatisticsSpinsCommon, Counts.NormalSpinCount),
            new SpinTile(2, Texts.BattleStatisticsSpinsRare, Counts.RareSpinCount),
            new SpinTile(3, Texts.BattleStatisticsSpinsEpic, Counts.EpicSpinCount),
            new SpinTile(4, Texts.BattleStatisticsSpinsLegendary, Counts.LegendarySpinCount),
        }.Filling(),
    };

    /// <summary>
    /// Yields the rows in the order in which the grid receives them. With missions there are 12 and
    /// both columns fill evenly; without them there are 11, and one cell stays empty.
    /// </summary>
    private static IEnumerable<Widget> Numbers(bool isHard)
    {
        yield return new Number(Icons.Units, Texts.BattleStatisticsUnits, Counts.TotalUnitSpinCount);
        yield return new Number(Icons.Sell, Texts.BattleStatisticsUnitsSold, Counts.UnitSellCount);
        yield return new Number(Icons.MythStone, Texts.BattleStatisticsUnitsMyth, Counts.MythUnitCount);
        yield return new Number(Icons.ReelUpgrade, Texts.BattleStatisticsCards, Counts.TotalUpgradeSpinCount);
        yield return new Number(Icons.Grade(3), Texts.BattleStatisticsCardsEpic, Counts.EpicUpgradeCount);
        yield return new Number(Icons.Grade(4), Texts.BattleStatisticsCardsLegendary, Counts.LegendaryUpgradeCount);
        yield return new Number(Icons.Boss, Texts.BattleStatisticsGolems, Counts.TotalChallengeCount);
        yield return new Number(Icons.Trophy, Texts.BattleStatisticsGolemsBeaten, Counts.SucceedChallengeCount);
        yield return new Number(Icons.Backpack, Texts.BattleStatisticsItems, Counts.TotalEquipCount);
        if (isHard) yield return new Number(Icons.Quest, Texts.BattleStatisticsMissions, Counts.MissionClearCount);
        yield return new Number(Icons.Coin, Texts.BattleStatisticsCoins, Counts.TotalGoldCount);
        yield return new Number(Icons.Coin, Texts.BattleStatisticsCoinsSpent, Counts.UseGoldCount);
    }

    /// <summary>
    /// Groups the digits the same way whatever the culture of the device: 12345 becomes 12,345.
    /// </summary>
    private static string Text(int inNumber) => inNumber.ToString("N0", CultureInfo.InvariantCulture);

    private sealed class Tile : Panel
    {
        public Tile(string icon, string name, string value) : base(static size => new BoxPaint(size, 36, Shade.Panel, Colors.Ink, 4), new Sides(18, 8))
        {
            Height = 132;
            Add(new Row(gap: 12)
            {
                new Image(icon, 84),
                new Column(gap: 0, align: eAlign.Start) { new Label(name, Lettering.Counter.At(26).In(Colors.Haze), eTextAlign.Left) { Width = 184 },
                    new Label(value, Lettering.Name, eTextAlign.Left) { Width = 184 } },
            }.Filling());
        }
    }

    private sealed class SpinTile : Panel
    {
        /// <summary>
        /// The grade colours only the ground; the caller passes 1 to 4 from common to legendary.
        /// </summary>
        public SpinTile(int grade, string name, int count) : base(size => new BoxPaint(size, 30, Shade.Grade(grade), Colors.Ink, 5), new Sides(6, 10))
        {
            (Width, Height) = (162, 120);
            Add(new Column(gap: 2) { new Label(name, Lettering.Tiny) { Width = 148 }, new Label(Text(count), Lettering.Name) });
        }
    }

    private sealed class Number : ListRow
    {
        public Number(string icon, string name, int count) : base(icon, name, isOnPaper: true, height: 72)
        {
            // Two rows and the grid's gap of 14 take 966, which fits the window of 1016 in which
            // the statistics lie. A wider row needs a look at both.
            Width = 476;
            Label!.Style = Lettering.Sentence.At(32).In(Colors.Brown);
            Add(new Label(Text(count), Lettering.Counter.At(34).In(Colors.Ink), eTextAlign.Right));
        }
    }

    /// <summary>The one that the run began with has a golden cell.</summary>
    private sealed class RuleRow : ListRow
    {
        /// <summary>
        /// EffectType 1 gets the cell of grade 4, every other type that of grade 3. The description
        /// wraps, while the height stays 136.
        /// </summary>
        public RuleRow(BattleEffectInfo rule) : base(null, isOnPaper: true, height: 136) => Add(
            new GradeCell(rule.EffectType == 1 ? 4 : 3, 104, rule.Icon, hasMoon: false),
            new Column(gap: 4, align: eAlign.Fill)
            {
                new Label(rule.Name, Lettering.Button.Plain().In(Colors.Ink), eTextAlign.Left),
                new Label(rule.Description, Lettering.Sentence.At(28).In(Colors.Brown), eTextAlign.Left, eTextFit.Wrap),
            }.Growing());
    }
}
