/*
 * Builds a row with a unit's figure, its number for one kind of log value and a bar, which stays
 * empty until the row is shown.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>What a unit did in the whole run, as a part of the best.</summary>
public sealed class UnitBattleTotalLogItem : Row
{
    /// <summary>
    /// Indexed directly by the type, so a type above 1 needs a further shade here or the
    /// constructor throws.
    /// </summary>
    private static readonly Shade[] shades = [Shade.Of(0xFFB27A, 0xF0703A), Shade.Of(0x8FD0FF, 0x3A9BE8)];

    private readonly Gauge gauge;
    private readonly float fill, delay;

    /// <param name="delay">Seconds until its bar grows.</param>
    public UnitBattleTotalLogItem(BattleUnitLogData log, int type, float fill, float delay) : base(gap: 12)
    {
        (this.fill, this.delay) = (fill, delay);
        // A unit that the sheet does not know is framed as grade 1.
        int grade = GameControl.LocalSheet.UnitInfo.UnitDic.Values.FirstOrDefault(unit => unit.ResId == log.UnitResId)?.Grade ?? 1;
        Add(new FigureCell(log.UnitResId, grade, 82), new Column(gap: 0, align: eAlign.Fill)
        {
            new Label(StringUtil.ParsingNumberToString(log[type]), Lettering.Counter.At(36).In(Colors.Ink), eTextAlign.Right),
            (gauge = new Gauge(shades[type], 30, 0)),
        }.Growing());
    }

    protected override void OnShow() => gauge.Over(delay).Then(() => gauge.Count(0, fill, Motion.Slow, gauge.Reset));
}
