namespace Fair.Game.Battle.Effects;

/// <summary>The orb beside a unit that wears it. It stays until the item goes.</summary>
public sealed class FieldEffectEquip2017(FieldEffectRow inRow) : FieldEffectBase(inRow)
{
    protected override void OnComplete() { }
}
