using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>Carries a hit to its target. <c>Init</c>, <c>SetProjectile</c>, then one of the <c>SetTarget</c>, which launches it.</summary>
public abstract class ProjectileBase(ProjectileRow inRow) : Node(inRow.Name), IPainted
{
    /// <summary>It starts at a weapon and is aimed at feet; it is seen to hit the body.</summary>
    protected const float BODY_HEIGHT = 0.45f;

    private const float VISUAL_SECONDS = 1;

    protected readonly UnitDamageData damageData = new(true);

    private readonly List<UnitBase> ownTargets = [];
    private float age;

    public ProjectileRow Row { get; } = inRow;

    /// <summary>From the launch until it arrives or has nobody left to reach.</summary>
    public bool isPlaying { get; protected set; }

    /// <summary>It flies at a place, not at somebody.</summary>
    public bool isNonTarget { get; private set; }

    protected static BattleManager Battle => BattleManager.Instance;

    protected Vector2 spawnPos { get; private set; }

    protected Vector2 targetPos { get; set; }

    protected eUnitSide targetSide { get; private set; }

    /// <summary>A beam keeps the list it was given, and so sees later changes to it.</summary>
    protected List<UnitBase> targetUnits { get; private set; } = [];

    /// <summary>The first of its targets that can still be hit.</summary>
    protected UnitBase? mainTarget
    {
        get
        {
            for (int i = 0; i < targetUnits.Count; i++)
                if (targetUnits[i].IsTargetAble()) return targetUnits[i];
            return null;
        }
    }

    public virtual void Init()
    {
        isPlaying = isNonTarget = false;
        age = 0;
        spawnPos = targetPos = WorldPosition;
        targetSide = eUnitSide.NONE;
        ownTargets.Clear();
        targetUnits = ownTargets;
        damageData.Init();
    }

    /// <summary>It takes a copy.</summary>
    public void SetProjectile(UnitDamageData inDamageData) => damageData.Copy(inDamageData);

    public virtual void SetTarget(UnitBase inTarget)
    {
        ownTargets.Clear();
        ownTargets.Add(inTarget);
        Launch(ownTargets);
    }

    /// <summary>A beam from a place through all of these; others fly at the first.</summary>
    public virtual void SetTarget(Vector2 inStartPos, List<UnitBase> inTargets) => Launch(inTargets);

    /// <summary>At a place; the side is whom an area there strikes.</summary>
    public virtual void SetTarget(Vector2 inTargetPos, eUnitSide inSide)
    {
        (isNonTarget, targetPos, targetSide) = (true, inTargetPos, inSide);
        PlayProjectile();
    }

    protected override void OnUpdate()
    {
        if (!isPlaying || Battle.isPause) return;
        age += Clock.Delta;
        if (isNonTarget || mainTarget != null) Fly(Clock.Delta);
        else OnComplete();
    }

    void IPainted.Paint(EffectBrush inBrush) => Paint(inBrush);

    internal virtual void Paint(EffectBrush inBrush)
    {
        float flown = Vector2.Distance(spawnPos, WorldPosition), left = Vector2.Distance(WorldPosition, targetPos);
        float share = flown == 0 ? 0 : flown / (flown + left);
        var aim = isNonTarget ? default : AsideOf(mainTarget) + new Vector2(0, BODY_HEIGHT);
        inBrush.Start(WorldPosition + Vector2.Lerp(AsideOf(damageData.AttackerUnit), aim, share), Scale.X, Rotation, age, float.PositiveInfinity, 0);
        ((damageData.isSkill ? Row.SkillLook : null) ?? Row.Look)(inBrush);
    }

    /// <summary>Shots are seen to begin and to end where the fighters are seen.</summary>
    protected static Vector2 AsideOf(UnitBase? inUnit) => inUnit?.Aside ?? default;

    /// <summary>One frame of its way.</summary>
    protected abstract void Fly(float inDelta);

    /// <summary>It has arrived, or lost its targets. It is back in the pool before the hit lands: that may launch it again.</summary>
    protected virtual void OnComplete()
    {
        var (target, place, side) = (mainTarget, WorldPosition, targetSide);
        Return();
        if (Row.Area is { } area) LayArea(area, Row.IsAreaScaled ? damageData.DamageRange : 0, place, 1, damageData, side);
        else if (target != null) Hit(target);
    }

    protected void Return()
    {
        isPlaying = false;
        Battle.Despawn(this);
    }

    protected void Hit(UnitBase inTarget)
    {
        if (Row.HitSound is { } sound) EffectSounds.Play(sound);
        if (Row.HitAtFeet is { } atFeet) inTarget.PlayUnitFieldEffect(VISUAL_SECONDS, 1, atFeet);
        if (Row.HitOnBody is { } onBody) inTarget.PlayUnitBodyEffect(VISUAL_SECONDS, onBody);
        damageData.Go(inTarget);
    }

    /// <summary>Without a range it is as large as it is drawn.</summary>
    protected static void LayArea(string inName, float inRange, Vector2 inPlace, float inSeconds, UnitDamageData inHit, eUnitSide inSide)
    {
        if (Battle.Spawn<FieldEffectHitBase>(inName, inPlace, inRange > 0 ? inRange : 1) is not { } area) return;
        area.Init();
        area.SetField(inSeconds, inHit, inSide);
    }

    private void Launch(List<UnitBase> inTargets)
    {
        isNonTarget = false;
        targetUnits = inTargets;
        PlayProjectile();
    }

    private void PlayProjectile()
    {
        isPlaying = true;
        foreach (string sound in Row.LaunchSounds) EffectSounds.Play(sound);
    }
}
