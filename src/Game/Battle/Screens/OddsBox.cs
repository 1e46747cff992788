/*
 * Lists the chances of the four grades at the current spin level. The constructor builds one row
 * for each grade and keeps the number labels in odds; ShowSlotLevelPopup only writes their texts
 * and must be called again after the level changes.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>How often the machine shows how many alike, at its present level.</summary>
public sealed class OddsBox : Column
{
    private readonly Label[] odds = [.. Enumerable.Range(1, 4).Select(static _ => new Label("", Lettering.Name.At(36).Plain(), eTextAlign.Right) { Width = 150 })];

    public OddsBox() : base(gap: 14, padding: new Sides(24, 26, 24, 26))
    {
        (Width, IsTouchable, Pivot) = (476, true, new Vector2(0.3f, 1));
        for (int i = 0; i < odds.Length; i++)
        {
            Add(new Row(gap: 22)
            {
                new Image(Icons.Grade(i + 1), 52),
                new Label(Texts.Grade(i + 1), Lettering.Name.At(36).Plain().In(i == 0 ? Colors.Of(0xE9E9E9) : Shade.Grade(i + 1).Top), eTextAlign.Left).Growing(),
                odds[i],
            }.Sized(428, 60));
        }
    }

    public void ShowSlotLevelPopup()
    {
        var battle = BattleManager.Instance;
        var row = battle.Table.SpinGradeSet.GetData(battle.Spin.CurrentSpinLevel)!;
        // The order must match the rows built in the constructor, where index 0 is grade 1.
        int[] weights = [row.Normal, row.Rare, row.Epic, row.Unique];
        // Weights are hundredths of a percent: 1250 becomes 12.50%, with a point in every culture.
        for (int i = 0; i < odds.Length; i++) odds[i].Text = FormattableString.Invariant($"{weights[i] * 0.01f:F2}%");
    }

    protected override void OnShow() => this.ScaleFrom(0.7f, 0.18f, Ease.Back);

    protected override void OnDraw(Painter inPainter) => BoxPaint.Plum(Size, 40).DrawWith(inPainter);
}
