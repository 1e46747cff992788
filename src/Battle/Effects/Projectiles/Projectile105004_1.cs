namespace Fair.Game.Battle.Effects;

/// <summary>A pulse beam, which flickers as fast as whoever shoots it moves.</summary>
public sealed class Projectile105004_1(ProjectileRow inRow) : LineProjectile(inRow)
{
    private float aniSpeed = 1;

    protected override float Speed => aniSpeed;

    public override void Init()
    {
        base.Init();
        aniSpeed = 1;
    }

    public void SetAniSpeed(float inSpeed) => aniSpeed = Math.Max(1, inSpeed);
}
