using System.Numerics;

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

    /// <summary>Spends the gauge; the hit being prepared is one of the SP skill.</summary>
    protected void SpendSp(int inSkillIndex)
    {
        statData.currentSp = 0;
        attackDamageData.isSpAttackIdx = inSkillIndex;
        UpdateSpBar();
    }

    /// <summary>More health, had at once; it stays until the stats are built anew.</summary>
    protected void Grow(int inHp) => Health.Grow(inHp);

    /// <summary>A blow that would leave it no more than this share of its health, in 1/10000, leaves it exactly that.</summary>
    protected bool HoldsOut(int inDamage, int inShare) => Health.HoldsOut(inDamage, inShare);

    /// <summary>Dies without anybody's doing.</summary>
    protected void FallDown() => Health.Fall();

    /// <summary>Any direction.</summary>
    protected static Vector2 AnyWay()
    {
        var (y, x) = MathF.SinCos(Battle.Chance.Range(0, 2 * MathF.PI));
        return new Vector2(x, y);
    }

    /// <summary>To the same place on the other side of what is seen.</summary>
    protected void CrossOver() => WorldPosition = WorldPosition with { X = 2 * Battle.Field.Camera.WorldPosition.X - WorldPosition.X };
}
