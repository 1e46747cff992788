using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Effects;

/// <summary>Something that happens at a place for a while: only to be seen, or an area that strikes.</summary>
public abstract class FieldEffectBase : Node
{
    public virtual void Init() { }

    /// <summary>Lasts this long, then goes back to the pool.</summary>
    public virtual void SetField(float inDurationSec) { }

    /// <summary>Meanwhile strikes those in reach; without a side, the attacker's enemies.</summary>
    public virtual void SetField(float inDurationSec, UnitDamageData inDamageData, eUnitSide inSide = eUnitSide.NONE) { }
}
