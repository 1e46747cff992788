namespace Fair.Game.Battle.Effects;

/// <summary>Something that an <see cref="EffectLayer"/> paints.</summary>
internal interface IPainted
{
    void Paint(EffectBrush inBrush);
}
