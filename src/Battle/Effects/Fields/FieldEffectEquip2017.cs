namespace Fair.Game.Battle.Effects;

/// <summary>The orb beside a unit that wears it. It stays until the item goes.</summary>
public sealed class FieldEffectEquip2017(FieldEffectRow inRow) : FieldEffectBase(inRow)
{
    private float age;

    internal override void Paint(EffectBrush inBrush)
    {
        inBrush.Start(WorldPosition, 1, 0, age, float.PositiveInfinity, 0);
        Row.Look(inBrush);
    }

    protected override void OnUpdate()
    {
        if (!Battle.isPause) age += Clock.Delta;
    }
}
