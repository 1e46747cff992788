/*
 * Runs one combatant as a small state machine driven by its animation clips. OnUpdate picks an
 * enemy through the Skirmish and then walks, waits or attacks, but damage is dealt only when the
 * clip fires its event and Strike runs. Health starts at 0, so a new fighter enters through Return
 * just like a fallen one.
 */
using System.Globalization;
using System.Numerics;
using Fair.Engine;
using SkiaSharp;

namespace Fair.TestKit;

/// <summary>One of a <see cref="Skirmish"/>: holds its place in the line, strikes when its clip says so, falls and marches in again.</summary>
public sealed class Fighter : Node
{
    private const float SPEED = 1.6f, MARCH = 2.5f, STRIKE = 1, SHOT = 8, BLOW_EVERY = 0.9f;

    /// <summary>How far it leaves its place to reach an enemy.</summary>
    private const float LEASH = 1;

    private const int FRIEND_HEALTH = 600, MONSTER_HEALTH = 3000;

    private static readonly SKColor ink = SKColor.Parse("#2A1638");

    private static readonly ParticleStyle sparks = new()
    {
        Shape = eParticleShape.Spark, Colors = [SKColors.White, SKColor.Parse("#FFE27A"), SKColor.Parse("#FF8A3C")],
        Speed = (120, 320), Life = (0.2f, 0.45f), Size = (26, 4), Drag = 4, Spin = 200,
    };

    private static readonly FloatingStyle dealt = new(new TextStyle(30, SKColors.White, Outline: ink, OutlineWidth: 7));
    private static readonly FloatingStyle taken = new(new TextStyle(30, SKColor.Parse("#FF9C8A"), Outline: ink, OutlineWidth: 7));

    private readonly Skirmish field;
    private readonly Figure figure;
    private readonly Upright upright;
    private readonly Vector2 post;
    private readonly float reach;
    private Fighter? enemy;
    /// <summary>
    /// While set, enemies are ignored until the post is reached.
    /// </summary>
    private bool isMarching;
    private float rest;

    public Fighter(Skirmish inField, string inFigure, Vector2 inPost, bool isFriend, bool isShooting)
    {
        (field, post, IsFriend, reach) = (inField, inPost, isFriend, isShooting ? SHOT : STRIKE);
        Add(upright = new Upright { (figure = new Figure(inFigure)) });
        Add(new CircleBody(0.3f));
        figure.Animator.EventFired += _ => Strike();
    }

    public bool IsFriend { get; }

    public int MostHealth => IsFriend ? FRIEND_HEALTH : MONSTER_HEALTH;

    public int Health { get; private set; }

    protected override void OnUpdate()
    {
        DrawOrder = Field.OrderAt(Y);
        if (Health <= 0)
        {
            // The fallen figure stays until its clip has ended.
            if (figure.Animator.NormalizedTime >= 1) Return();
            return;
        }
        Position += field.CrowdingAt(this) * (3 * Clock.Delta);
        rest -= Clock.Delta;
        // Until the clip ends the enemy is not chosen anew, so the blow lands on the one it was
        // aimed at.
        if (figure.Animator.State is "Spawn" or "Attack_1" && figure.Animator.NormalizedTime < 1) return;
        enemy = field.FindNearest(this);
        if (enemy == null || isMarching)
        {
            // Having no enemy also starts a march, which is then finished even if one turns up on
            // the way.
            isMarching = !GoTo(post);
            return;
        }
        upright.Scale = new Vector2(enemy.X > X ? -1 : 1, 1);
        if (Vector2.Distance(enemy.Position, Position) <= reach) Attack();
        else GoTo(Vector2.Distance(enemy.Position, post) <= reach + LEASH ? enemy.Position : post);
    }

    private void Attack()
    {
        if (rest > 0)
        {
            if (figure.Animator.State != "Idle") figure.Play("Idle");
            return;
        }
        // Counted from the start of the blow, so the clip's own length is part of the 0.9 seconds.
        rest = BLOW_EVERY;
        figure.Play("Attack_1");
    }

    /// <summary>True when it is there.</summary>
    private bool GoTo(Vector2 inPlace)
    {
        var way = inPlace - Position;
        // The margin also keeps a zero vector away from Normalize, which would make the position
        // NaN.
        bool isThere = way.Length() < 0.2f;
        string state = isThere ? "Idle" : "Walk";
        if (figure.Animator.State != state) figure.Play(state);
        if (!isThere) Position += Vector2.Normalize(way) * (SPEED * Clock.Delta);
        return isThere;
    }

    private void Return()
    {
        Health = MostHealth;
        Position = post + new Vector2(IsFriend ? -MARCH : MARCH, 0);
        upright.Scale = new Vector2(IsFriend ? -1 : 1, 1); // figures look left
        isMarching = true;
        figure.Play("Spawn");
    }

    private void Strike()
    {
        // The enemy may have fallen to someone else since the attack began.
        if (enemy is not { Health: > 0 }) return;
        var heart = enemy.Position + new Vector2(0, 0.5f);
        field.Particles.Burst(sparks, heart, 6);
        int blow = field.RollBlow();
        field.Texts.Show(blow.ToString(CultureInfo.InvariantCulture), enemy.Position + new Vector2(0, 1.2f), enemy.IsFriend ? taken : dealt);
        enemy.Suffer(blow);
    }

    /// <summary>
    /// Strike is the only caller and passes over the fallen, so Dead is played once for each fall.
    /// </summary>
    private void Suffer(int inDamage)
    {
        Health -= inDamage;
        if (Health > 0) figure.Flinch();
        else figure.Play("Dead");
    }
}
