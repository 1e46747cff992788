/*
 * Shows the four of ours with the highest sums in the arena log, for damage, taken or healing as
 * the tab says. OnUpdate counts next down, and when it runs out sorts the chosen sums afresh and
 * passes each place to its Line, which sets face, number and gauge.
 */
using System.Numerics;

namespace Fair.Gallery.Fights;

/// <summary>Who of ours dealt, took and healed the most.</summary>
public sealed class Reckoning : Column
{
    private const int ROWS = 4;
    private const float PERIOD = 0.25f;

    private readonly Tabs tabs = new([Words.Say("Damage", "피해", "ダメージ", "伤害", "傷害"), Words.Say("Taken", "받음", "被ダメージ", "承受", "承受"), Words.Say("Healing", "회복", "回復", "治疗", "治療")]);
    private readonly Line[] lines = [.. Enumerable.Range(1, ROWS).Select(static place => new Line(place))];
    private float next;

    public Reckoning() : base(gap: 6, align: eAlign.Fill)
    {
        Add(tabs);
        foreach (var line in lines) Add(line);
        // Zero makes the next update refresh at once instead of after the rest of the period.
        tabs.OnChoose = _ => next = 0;
    }

    public Fight? Fight { get; set; }

    protected override void OnUpdate()
    {
        // Without a fight the countdown stands still. Unscaled time keeps its pace the same when
        // the clock is scaled.
        if (Fight is not { } fight || (next -= Clock.UnscaledDelta) > 0) return;
        next = PERIOD;
        var log = fight.Arena.Log;
        var sums = tabs.Chosen switch { 0 => log.Dealt, 1 => log.Taken, _ => log.Healed };
        // Sums of zero are left out, so fewer than four may remain; the rows below them are
        // emptied.
        var best = sums.Where(static sum => sum.Value > 0).OrderByDescending(static sum => sum.Value).Take(ROWS).ToArray();
        for (int i = 0; i < ROWS; i++)
        {
            var unit = i < best.Length ? fight.Battle.Unit.GetSpawnedPlayerUnit(best[i].Key) : null;
            // The best sum is the full gauge: 300 and 150 give 1 and 0.5. It is above zero by the
            // filter, and an empty list passes 1, so Show does not divide by zero.
            lines[i].Show(unit, i < best.Length ? best[i].Value : 0, best.Length > 0 ? best[0].Value : 1);
        }
    }

    private sealed class Line : Row
    {
        private const float SIZE = 54;

        private readonly Gauge gauge = new(Shade.Of(0xFFB27A, 0xF0703A), 32, 0);
        private readonly Label amount = new("", Lettering.Small, eTextAlign.Right) { Width = 130 };
        private readonly Face face = new();

        public Line(int inPlace) : base(gap: 18, padding: new Sides(24, 0))
        {
            Height = 62;
            Add(new Label($"{inPlace}", Lettering.Small.In(inPlace == 1 ? Colors.GoldText : Colors.Haze)) { Width = 30 }, face, gauge.Growing(), amount);
        }

        /// <summary>
        /// A null unit clears the row: no face, no number, an empty gauge.
        /// </summary>
        public void Show(PlayerUnitBase? inUnit, long inValue, long inMost)
        {
            face.Unit = inUnit;
            amount.Text = inUnit == null ? "" : StringUtil.ParsingNumberToString(inValue);
            gauge.Reset(inUnit == null ? 0 : inValue / (float)inMost);
        }

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 20, Colors.Plum.At(0.9f)).DrawWith(inPainter);

        private sealed class Face : Widget
        {
            public Face() => this.Sized(SIZE, SIZE);

            public PlayerUnitBase? Unit { get; set; }

            protected override void OnDraw(Painter inPainter)
            {
                if (Unit == null) return;
                new BoxPaint(new Vector2(SIZE), 16, Shade.Grade(Unit.UnitGrade), Colors.Ink, 4).DrawWith(inPainter);
                new PortraitPaint(Pictures.Get("figures/" + Unit.unitGO.Picture), new Vector2(SIZE), SIZE / 2 - 4, 12).DrawWith(inPainter);
            }
        }
    }
}
