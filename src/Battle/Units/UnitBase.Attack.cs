using System.Numerics;
using Fair.Rules;

namespace Fair.Game.Battle.Units;

// What kinds strike with. The hit has been readied before, and may have been told to stun or poison.
public abstract partial class UnitBase
{
    /// <summary>Whom it is after, if that one can be hit now.</summary>
    protected UnitBase? Target => MainTarget is { TargetUnit: var unit } && unit.IsTargetAble() ? unit : null;

    /// <summary>Where its shots start.</summary>
    protected Vector2 Muzzle => dirTargetTrans.WorldPosition;

    /// <summary>The ground below that, where beams and blasts start that sweep over the field.</summary>
    protected Vector2 Front => new(Muzzle.X, WorldPosition.Y);

    /// <summary>Strikes its target with its own attack.</summary>
    /// <param name="inEffect">What is seen on the target.</param>
    protected void Hit(string? inEffect = null) => Hit(inEffect, statData.AttackValue);

    protected void Hit(string? inEffect, int inDamage)
    {
        if (Target is not { } target) return;
        attackDamageData.SetDamage(inDamage);
        if (inEffect != null) target.PlayUnitBodyEffect(1, inEffect);
        attackDamageData.Go(target);
    }

    /// <summary>Sends its own attack to its target.</summary>
    protected void Shoot(string inProjectile) => Shoot(inProjectile, statData.AttackValue);

    protected void Shoot(string inProjectile, int inDamage)
    {
        if (Target is { } target) Shoot(inProjectile, inDamage, target);
    }

    protected void Shoot(string inProjectile, int inDamage, UnitBase inTarget)
    {
        attackDamageData.SetDamage(inDamage);
        Battle.Launch(inProjectile, Muzzle, attackDamageData, inTarget);
    }

    /// <summary>A blow that would leave it no more than this share of its health, in 1/10000, leaves it exactly that.</summary>
    protected bool HoldsOut(int inDamage, int inShare)
    {
        if (!activeSimulation || !isInBattle) return false;
        int least = Ratio.Of(statData.HpValue, inShare);
        if (statData.CurrentHp - (inDamage - Ratio.Share(inDamage, statData.DefWeight)) > least) return false;
        statData.currentHp = least;
        ShowHpBar(true);
        Battle.Unit.UpdateTotalHp(UnitSide);
        return true;
    }

    /// <summary>Any direction.</summary>
    protected static Vector2 AnyWay()
    {
        var (y, x) = MathF.SinCos(Battle.Chance.Range(0, 2 * MathF.PI));
        return new Vector2(x, y);
    }

    /// <summary>To the same place on the other side of what is seen.</summary>
    protected void CrossOver() => WorldPosition = WorldPosition with { X = 2 * Battle.Field.Camera.WorldPosition.X - WorldPosition.X };

    /// <summary>Below the ground, high above it, or in a cloud of smoke: it casts no shadow, and its gauges are gone too, however often it is hit.</summary>
    protected void Disappear() => shadowTrans.IsActive = unitGO.IsShadowShown = false;

    /// <summary>It is back. A stun may cut its absence short.</summary>
    protected void Surface() => shadowTrans.IsActive = unitGO.IsShadowShown = true;
}
