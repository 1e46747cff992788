/*
 * Plays small fights to check how a unit passes between idling, attacking, stun, freeze and death,
 * and what is left of it after despawning or falling. Meet puts one unit on each side and begins
 * the fight. A test then changes stats or states directly, lets Run carry the fight forward by
 * some seconds and looks at the state, the recorded Attacks or the position.
 */
namespace Fair.Game.Tests.Battle;

public sealed class StateTests
{
    private readonly Skirmish skirmish = new();

    [Fact]
    public void OutOfReachItWalksAndTheTargetsSizeCounts()
    {
        var (ours, theirs) = Meet(2.9f);
        // The gap of 2.9 is wider than this reach, and only the size of the target closes it. Ours
        // must therefore attack from where it stands, with X still 0.
        ours.statData.attackRange = 2.6f;
        // The foe hardly moves and has a long cooldown, so it neither closes the gap itself nor
        // disturbs the four frames with a blow.
        theirs.statData.moveSpeed = 0.1f;
        theirs.attackCoolTime = 100;
        skirmish.Run(4 * Skirmish.FRAME);
        Assert.Equal(AttackState.Instance, ours.CurrentState);
        Assert.Equal(0, ours.X);
    }

    [Theory]
    [InlineData(1f, 6)]
    [InlineData(2f, 12)]
    public void AttackSpeedSetsThePace(float speed, int expected)
    {
        var (ours, theirs) = Meet(1);
        // With this much health the target outlasts the ten seconds; if it died, the count would
        // stop early.
        theirs.statData.hpValue = theirs.statData.currentHp = int.MaxValue;
        theirs.attackCoolTime = 1000;
        ours.statData.atkSpdOrigin = speed;
        // Without abilities, Attacks counts plain strikes alone: 0.6 a second over 10 seconds is
        // 6, and 12 at double speed.
        ours.abilityData.activeAbilityDic.Clear();
        skirmish.Run(10);
        Assert.InRange(ours.Attacks.Count, expected - 1, expected); // 0.6 a second, less the frames in which it looks up
    }

    [Theory]
    [InlineData("Stun", 0)]
    [InlineData("Frozen", 0)]
    [InlineData("Dead", 0)]
    [InlineData("Attack", 1)]
    public void OnlyWhoeverCanActStrikes(string state, int strikes)
    {
        var (ours, theirs) = Meet(1);
        var clip = new Clip("strikes", 0.5f, false, new Dictionary<string, PartMoves>(), [new ClipEvent(0.2f, "Attack_1")]);
        // The same clip, strike event included, serves for stun, death and idling too. A count of
        // 0 thus comes from the state of the unit and not from a clip that lacks the event.
        ours.unitGO.Animator.Clips = new ClipSet(new[] { "Stun", "Dead", "Idle", "Attack_1" }.ToDictionary(name => name, _ => clip));
        ours.MainTarget = new(theirs, default);
        // The strike lands 0.2 seconds into the clip, so the state changes below fall between the
        // swing and its event, and a run of 0.3 goes past it.
        ours.PlayAttack();
        if (state == "Stun") ours.ChangeState(StunState.Instance, 9);
        if (state == "Frozen") ours.ChangeState(FrozenState.Instance, 9);
        if (state == "Dead") ours.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        skirmish.Run(0.3);
        Assert.Equal(strikes, ours.Attacks.Count);
        if (state == "Dead") Assert.False(ours.isInBattle);
    }

    [Fact]
    public void AStrikeAtNobodyLooksForSomebodyElse()
    {
        var (ours, theirs) = Meet(1);
        ours.MainTarget = new(theirs, default);
        ours.PlayAttack();
        // The target dies after the swing has begun but before its event at the strike.
        theirs.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        skirmish.Run(0.3);
        Assert.Empty(ours.Attacks);
        // A cooldown of zero or less lets the unit attack again as soon as it has found a new
        // target; the missed strike costs it no wait.
        Assert.Equal((IdleState.Instance, true, null), (ours.CurrentState, ours.attackCoolTime <= 0, ours.MainTarget));
    }

    [Fact]
    public void AFreezeBreaksWithTheNextBlowAndAStunDoesNot()
    {
        var (_, theirs) = Meet(9);
        theirs.ChangeState(FrozenState.Instance, 3);
        theirs.OnDamaged(null, eDamageType.NORMAL, 1, true);
        Assert.Equal(IdleState.Instance, theirs.CurrentState);
        theirs.ChangeState(StunState.Instance, 1);
        theirs.OnDamaged(null, eDamageType.NORMAL, 1, true);
        // The stun lasts 1 second: 0.9 is still inside it despite the blow, and the further 0.2
        // leads past its end.
        skirmish.Run(0.9);
        Assert.Equal(StunState.Instance, theirs.CurrentState);
        skirmish.Run(0.2);
        Assert.NotEqual(StunState.Instance, theirs.CurrentState);
    }

    [Fact]
    public void WhereStunsAreForbiddenNobodyIsStunned()
    {
        var (_, theirs) = Meet(9);
        skirmish.AddModifier(eBattleEffectType.ALL_STUN_IMMUNITY);
        theirs.ChangeState(StunState.Instance, 2);
        Assert.Equal(IdleState.Instance, theirs.CurrentState);
    }

    [Fact]
    public void APooledUnitKeepsNothingFromItsFormerLife()
    {
        var (ours, theirs) = Meet(1);
        skirmish.Run(2);
        // From here on the unit is loaded with leftovers: a buff, a damage hook, a skill callback,
        // skill points and a forced jump. Each would show up below if the pool handed it on.
        ours.OnActiveBuff(eBuffType.IMMUNED, new UnitBuffData("bell"));
        ours.OnDamageFuncDic["shield"] = _ => 5;
        ours.SkillAction += _ => { };
        ours.statData.currentSp = 7;
        ours.ForceAction(eForceActionType.ForceJump, "Walk", new(5, 0), 2);
        int oldId = ours.spawnId;
        skirmish.Battle.UnitControl.DespawnPlayerUnit(oldId);
        var next = skirmish.AddOurs(-3);
        Assert.Same(ours, next);
        // The object is the same but its number is new, so an old spawnId does not point to the
        // new life.
        Assert.True(next.spawnId > oldId);
        Assert.Equal((0, null, null, null), (next.statData.currentSp, next.MainTarget, next.DeadCallback, next.SkillAction));
        Assert.Empty(next.OnDamageFuncDic);
        Assert.False(next.CheckApplyBuff(eBuffType.IMMUNED));
        // Three seconds are longer than the forced jump of 2, so a jump that had survived the
        // despawn would have had its time to move the unit.
        skirmish.Run(3);
        Assert.True(next.IsTargetAble()); // it came in the middle of the fight
        Assert.Equal(0, next.Y);
    }

    [Fact]
    public void AUnitTakenBackDuringAPauseMovesInItsNextLife()
    {
        var (ours, _) = Meet(1);
        skirmish.Battle.BattlePause(true);
        skirmish.Battle.UnitControl.DespawnPlayerUnit(ours.spawnId);
        skirmish.Battle.BattlePause(false);
        // The pause ended while the unit was out of play, so its animator has to be back at speed
        // 1 by the time it is spawned again.
        Assert.Equal(1, skirmish.AddOurs().unitGO.Animator.Speed);
    }

    [Fact]
    public void TheFallenStandAgainInTheNextWave()
    {
        var (ours, theirs) = Meet(1);
        ours.OnDamaged(theirs, eDamageType.NORMAL, int.MaxValue, true);
        // The fallen unit is given time to leave the field; it is inactive, not despawned, which
        // is why WaveReady can raise the same object.
        skirmish.Run(3);
        Assert.False(ours.IsActive);
        skirmish.Arena.EndWave();
        skirmish.Battle.UnitControl.WaveReady();
        Assert.True(ours.IsActive);
        skirmish.Begin();
        Assert.Equal((true, ours.statData.HpValue), (ours.IsTargetAble(), ours.statData.CurrentHp));
    }

    /// <summary>
    /// Ours stands at 0 and theirs at inDistance, so the argument is the gap between their centres.
    /// Both are in place before Begin.
    /// </summary>
    private (Bruiser Ours, Brute Theirs) Meet(float inDistance)
    {
        var pair = (skirmish.AddOurs(), skirmish.AddTheirs(inDistance));
        skirmish.Begin();
        return pair;
    }
}
