namespace Fair.Game.Battle.Hud;

/// <summary>Who does most in this fight, as it goes on.</summary>
public sealed class UnitBattleLogView : Widget
{
    private const int ROWS = 5;

    private readonly Tabs tabs = new([Texts.BattleStatisticsDealt, Texts.BattleStatisticsTaken, Texts.BattleStatisticsHealed]);
    private readonly List<LogRow> rows = [.. Enumerable.Range(1, ROWS).Select(static place => new LogRow(place))];

    public UnitBattleLogView()
    {
        Add(tabs.At(24, 26, 1032, 84));
        for (int i = 0; i < ROWS; i++) Add(rows[i].At(24, 124 + 74 * i, 1032, 66));
    }

    protected override void OnUpdate()
    {
        var log = BattleManager.Instance.BattleLog;
        var units = log.GetUnitLogDataFromDescending(tabs.Chosen) ?? [];
        int best = Math.Max(1, log.GetBestLogValue(tabs.Chosen));
        for (int i = 0; i < ROWS; i++) rows[i].Tell(i < units.Count ? units[i] : null, tabs.Chosen, best);
    }

    private sealed class LogRow : Row
    {
        private readonly Gauge gauge = new(Shade.Of(0xFFB27A, 0xF0703A), 32, 0);
        private readonly Label value = new("", Lettering.Small, eTextAlign.Right) { Width = 150 };

        public LogRow(int place) : base(gap: 20, padding: new Sides(24, 0)) => Add(new Label($"{place}", Lettering.Counter) { Width = 26 }, gauge.Growing(), value);

        public void Tell(BattleUnitLogData? inUnit, int inKind, int inBest)
        {
            int amount = inUnit == null ? 0 : inKind switch { 0 => inUnit.CurAttackValue, 1 => inUnit.CurDamagedValue, _ => inUnit.CurHealedValue };
            Alpha = inUnit == null ? 0 : 1;
            gauge.Reset(amount / (float)inBest);
            value.Text = StringUtil.ParsingNumberToString(amount);
        }

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 22, Colors.Plum.At(0.8f)).DrawWith(inPainter);
    }
}
