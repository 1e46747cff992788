namespace Fair.Game.Battle.Effects;

/// <summary>The crane's pulse beam, which flickers as fast as the crane attacks.</summary>
public sealed class Projectile105004_1(ProjectileRow inRow) : LineProjectile(inRow)
{
    public float AniSpeed { get; private set; } = 1;

    public override void Init()
    {
        base.Init();
        AniSpeed = 1;
    }

    public void SetAniSpeed(float inSpeed) => AniSpeed = Math.Max(1, inSpeed);
}
