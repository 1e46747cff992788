using System.Numerics;
using Fair.Engine;
using SkiaSharp;

namespace Fair.TestKit;

/// <summary>One of a <see cref="Skirmish"/>: walks to the nearest enemy, strikes when its clip says so, falls and comes back.</summary>
public sealed class Fighter : Node
{
    private const float SPEED = 1.2f;
    private const int MOST_HEALTH = 400, BLOW = 52;

    private static readonly SKColor ink = SKColor.Parse("#2A1638");

    private static readonly ParticleStyle sparks = new()
    {
        Shape = eParticleShape.Spark, Colors = [SKColors.White, SKColor.Parse("#FFE27A"), SKColor.Parse("#FF8A3C")],
        Speed = (120, 320), Life = (0.2f, 0.45f), Size = (26, 4), Drag = 4, Spin = 200,
    };

    private static readonly FloatingStyle dealt = new(new TextStyle(30, SKColors.White, Outline: ink, OutlineWidth: 7));
    private static readonly FloatingStyle taken = new(new TextStyle(30, SKColor.Parse("#FF9C8A"), Outline: ink, OutlineWidth: 7));
    private static readonly StreakStyle shot = new(12, SKColor.Parse("#FFF1A8"), SKColors.White, Seconds: 0.15f, IsTapered: false);

    private readonly Skirmish field;
    private readonly Figure figure;
    private readonly Upright upright;
    private readonly float reach;
    private Fighter? enemy;

    public Fighter(Skirmish inField, string inFigure, bool isFriend)
    {
        (field, IsFriend) = (inField, isFriend);
        reach = inFigure.Contains("fox") || inFigure.Contains("owl") || inFigure.Contains("duck") ? 3.5f : 1;
        Add(upright = new Upright { (figure = new Figure(inFigure)) });
        Add(new CircleBody(0.3f, isFriend ? 1 : 2));
        figure.Animator.EventFired += _ => Strike();
    }

    public bool IsFriend { get; }

    public int Health { get; private set; }

    protected override void OnUpdate()
    {
        DrawOrder = Field.OrderAt(Y);
        if (Health <= 0)
        {
            if (figure.Animator.NormalizedTime >= 1) Return();
            return;
        }
        Position += field.CrowdingAt(this) * (3 * Clock.Delta);
        if (figure.Animator.State is "Spawn" or "Attack_1" && figure.Animator.NormalizedTime < 1) return;
        enemy = field.FindNearest(this);
        if (enemy == null) return;
        var way = enemy.Position - Position;
        upright.Scale = new Vector2(way.X > 0 ? -1 : 1, 1); // figures look left
        if (way.Length() <= reach) figure.Play("Attack_1");
        else
        {
            if (figure.Animator.State != "Walk") figure.Play("Walk");
            Position += Vector2.Normalize(way) * (SPEED * Clock.Delta);
        }
    }

    private void Return()
    {
        Health = MOST_HEALTH;
        Position = field.PlaceFor(IsFriend);
        figure.Play("Spawn");
    }

    private void Strike()
    {
        if (enemy is not { Health: > 0 }) return;
        var heart = enemy.Position + new Vector2(0, 0.5f);
        if (reach > 1) field.Streaks.Beam(shot, Position + new Vector2(0, 0.4f), heart).End();
        field.Particles.Burst(sparks, heart, 6);
        field.Texts.Show("52", enemy.Position + new Vector2(0, 1.2f), enemy.IsFriend ? taken : dealt);
        enemy.Suffer(BLOW);
    }

    private void Suffer(int inDamage)
    {
        Health -= inDamage;
        if (Health > 0) figure.Flinch();
        else figure.Play("Dead");
    }
}
