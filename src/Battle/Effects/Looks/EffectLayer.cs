namespace Fair.Game.Battle.Effects;

/// <summary>Paints all effects of the fight in a few strokes: one layer below the units, one above them.</summary>
internal sealed class EffectLayer(BattleManager inBattle, bool isGround) : Upright("EffectLayer")
{
    private readonly EffectBrush brush = new(isGround);

    protected override void OnDraw(Painter inPainter)
    {
        brush.Begin(inPainter);
        foreach (var unit in inBattle.UnitViewContainerTrans.Children)
            if (unit.IsLive) Paint(unit.Children);
        Paint(inBattle.EffectViewContainerTrans.Children);
        brush.End();
    }

    private void Paint(IReadOnlyList<Node> inNodes)
    {
        for (int i = 0; i < inNodes.Count; i++)
            if (inNodes[i] is IPainted painted && inNodes[i].IsLive) painted.Paint(brush);
    }
}
