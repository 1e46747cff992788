using System.Numerics;
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Effects;

/// <summary>Carries a hit to its target. <c>Init</c>, <c>SetProjectile</c>, then one of the <c>SetTarget</c>, which launches it.</summary>
public abstract class ProjectileBase : Node
{
    public virtual void Init() { }

    /// <summary>It takes a copy.</summary>
    public virtual void SetProjectile(UnitDamageData inDamageData) { }

    public virtual void SetTarget(UnitBase inTarget) { }

    /// <summary>A beam from a place through all of these.</summary>
    public virtual void SetTarget(Vector2 inStartPos, List<UnitBase> inTargets) { }

    /// <summary>At a place; the side is whom an area there strikes.</summary>
    public virtual void SetTarget(Vector2 inTargetPos, eUnitSide inSide) { }
}
