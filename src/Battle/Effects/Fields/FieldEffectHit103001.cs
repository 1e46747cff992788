namespace Fair.Game.Battle.Effects;

/// <summary>The owl's shock wave strikes once more when it breaks.</summary>
public sealed class FieldEffectHit103001(FieldEffectRow inRow) : FieldEffectHitBase(inRow)
{
    protected override void OnComplete()
    {
        StrikeAround();
        if (IsLive) base.OnComplete();
    }
}
