namespace Fair.Game.Battle.Popups;

/// <summary>A myth in the recipe book, with how much of its recipe stands on the board.</summary>
public sealed class LegendPopupUnitItem : FigureCell
{
    private const int MYTH = 5;

    /// <param name="completion">0 to 100.</param>
    public LegendPopupUnitItem(int unitId, float completion) : base(BattleManager.Instance.Templates.FigureOf(unitId), MYTH, 172)
    {
        (TargetLegendUnitId, Height, Name) = (unitId, 194, $"Recipe {unitId}");
        bool isComplete = completion >= 100;
        Add(new Gauge(isComplete ? Shade.Mint : Shade.Sun, 42, completion / 100) { Text = $"{completion:0}%", Width = 156 }.Anchored(eAlign.Center, eAlign.End, 0, -8));
        if (isComplete) Add(new Tick(44).Anchored(eAlign.End, eAlign.Start, 8, -8));
    }

    public int TargetLegendUnitId { get; }
}
