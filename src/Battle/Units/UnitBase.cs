namespace Fair.Game.Battle.Units;

/// <summary>
/// Everybody who fights, on either side. A kind says only what it does differently: which clip an attack plays,
/// and what happens when that clip strikes (<see cref="OnAttack"/>). How it thinks, bleeds and is seen are parts of its own.
/// </summary>
public abstract partial class UnitBase : Node, IUnitKind
{
    public const int MYTH_GRADE = 5;

    public const string ANIMATION_NAME_IDLE = "Idle";
    public const string ANIMATION_NAME_STUN = "Stun";
    public const string ANIMATION_NAME_MOVE = "Walk";
    public const string ANIMATION_NAME_ATTACK_01 = "Attack_1";
    public const string ANIMATION_NAME_SKILL_01 = "Skill_1";
    public const string ANIMATION_NAME_SKILL_02 = "Skill_2";
    public const string ANIMATION_NAME_SKILL_03 = "Skill_3";
    public const string ANIMATION_NAME_SPAWN = "Spawn";
    public const string ANIMATION_NAME_DEAD = "Dead";

    /// <summary>The stats are open to every effect of the fight.</summary>
    public UnitStat statData = new();

    /// <summary>The speed that the next attack clip plays at.</summary>
    protected float unitAnimatorSpeed = 1;

    /// <summary>The hit it strikes with; prepared anew for each attack.</summary>
    protected readonly UnitDamageData attackDamageData = new(false);

    private const float USUAL_RADIUS = 0.4f;

    private readonly CircleBody circleCollider = new(USUAL_RADIUS) { IsActive = false };

    protected UnitBase()
    {
        (Buffs, Debuffs, Numbers, Body) = (new(this), new(this), new(this), new(this));
        Health = new(this, killed => OnInvolvedKill(killed));
        Mind = new(this);
        ForceActionController = new(this);
        Add(circleCollider);
        Add(shadowTrans);
        Add(Body.Direction);
        Add(bodyEffectController);
    }

    public abstract int UnitId { get; }

    public abstract int UnitGrade { get; }

    /// <summary>Whom it likes to attack: 0 anybody, 1 the nearest, 2 the farthest, 3 the weakest, 4 the strongest.</summary>
    public abstract int UnitTargetType { get; }

    public abstract eUnitSide UnitSide { get; }

    public eUnitSide OtherSide => UnitSide == eUnitSide.ENEMY ? eUnitSide.PLAYER : eUnitSide.ENEMY;

    /// <summary>Its number in this battle; no other unit gets it again.</summary>
    public int spawnId { get; private set; }

    public int unitLevel { get; private set; } = 1;

    /// <summary>It fights: without this it neither acts nor takes damage.</summary>
    public bool activeSimulation { get; protected set; }

    protected string NoSkill(int inKey) => $"{UnitId} : {Name}이 스킬 {inKey} 가 사용 가능한 스킬 목록에 없습니다.";

    /// <summary>Whom it is after.</summary>
    public FindTargetData? MainTarget
    {
        get => Mind.MainTarget;
        set => Mind.MainTarget = value;
    }

    /// <summary>Seconds, at an attack speed of 0.6, until it may attack again.</summary>
    public float attackCoolTime
    {
        get => Mind.AttackCoolTime;
        set => Mind.AttackCoolTime = value;
    }

    public IUnitStateMachine<IStatMachineOnly> StateMachine => Mind.Machine;

    public State<IStatMachineOnly>? CurrentState => Mind.Machine.CurrentState;

    public ForceActionController ForceActionController { get; }

    /// <summary>What rides on it: smoke, stars, hearts.</summary>
    public BodyEffectController bodyEffectController { get; } = new();

    /// <summary>At its weapon, where shots start. It turns with the unit.</summary>
    public Node dirTargetTrans => Body.Weapon;

    /// <summary>The ring on the ground.</summary>
    public UnitShadow shadowTrans => Body.Shadow;

    /// <summary>Told when it dies; each fight starts without listeners.</summary>
    public Action<UnitBase>? DeadCallback { get; set; }

    /// <summary>Told when its health is gone, before death is settled: health given here changes nothing.</summary>
    public Action<UnitBase>? ResurrectionCallback
    {
        get => Health.ResurrectionCallback;
        set => Health.ResurrectionCallback = value;
    }

    /// <summary>By name, those who take a part of each hit upon themselves: they get what it can lose and return their part.</summary>
    public Dictionary<string, Func<int, int>> OnDamageFuncDic => Health.OnDamageFuncDic;

    public IUnitState StatData => statData;

    /// <summary>Not dead.</summary>
    public bool isInBattle => CurrentState != DeadState.Instance;

    /// <summary>How wide it stands.</summary>
    public float UnitAreaSize => circleCollider.Radius;

    internal UnitBuffs Buffs { get; }

    internal UnitDebuffs Debuffs { get; }

    internal UnitHealth Health { get; }

    internal UnitBody Body { get; }

    internal UnitMind Mind { get; }

    internal UnitNumbers Numbers { get; }

    protected static BattleManager Battle => BattleManager.Instance;

    /// <summary>Others may choose it, and hit it.</summary>
    public virtual bool IsTargetAble() =>
        isInBattle && activeSimulation && !CheckApplyBuff(eBuffType.CLOAKING) && ForceActionController.CurrentActionBase?.TargetAble != false;

    public void ChangeState(State<IStatMachineOnly> inNext) => Mind.Machine.ChangeState(inNext);

    /// <summary>For stuns and freezes.</summary>
    public void ChangeState(State<IStatMachineOnly> inNext, float inSeconds) => Mind.Machine.ChangeState(inNext, inSeconds);

    /// <summary>Rebuilds the stats from the sheets and everything that lasts.</summary>
    public abstract void RefreshStat();

    /// <summary>Each frame of the fight, before its buffs.</summary>
    protected abstract void OnUnitUpdater();

    /// <summary>Chooses the clip of an attack and starts it with <see cref="ForceEnterAttack"/>.</summary>
    protected abstract void OnEnterAttack();

    protected virtual void OnExitAttack() { }

    /// <summary>The clip strikes: 0 for the plain attack, 1 to 3 for the skills.</summary>
    protected abstract void OnAttack(int inAttackId);

    protected abstract void OnEnterDead();

    /// <summary>Comes to rest between two deeds.</summary>
    protected virtual void UpdateIdleFromEffect() { }

    void IUnitKind.EnterIdle() => UpdateIdleFromEffect();

    void IUnitKind.EnterAttack() => OnEnterAttack();

    void IUnitKind.ExitAttack() => OnExitAttack();

    void IUnitKind.EnterDead()
    {
        Debuffs.OnEnterDeadFromDebuff();
        Health.ForgetAll();
        ShowHpBar(false);
        spBar.IsActive = false;
        SkillAction = null;
        attackDamageData.Init();
        ClearUnitCoroutine();
        Buffs.Reset();
        Debuffs.Reset();
        ForceActionController.Clear();
        bodyEffectController.ResetAllEffect();
        bodyEffectController.DeActivateEffect(eBodyEffectType.SMOKE);
        Body.ResetColor();
        shadowTrans.IsActive = false; // last: what ends here may have brought it back
        OnEnterDead();
        DeadCallback?.Invoke(this);
    }

    void IUnitKind.LeaveField() => activeSimulation = IsActive = false;
}
