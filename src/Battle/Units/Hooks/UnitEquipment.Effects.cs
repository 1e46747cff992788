/*
 * Turns the worn items into effects during the fight. The hooks walk Acting() and choose by item
 * id, except OnDealDamage, which reads a plain row value from Mounted. Acting() hands out alike
 * items that merge once, with their number as level, so a case that does not use the level gains
 * nothing from a second one. Timers, counters and the once-per-wave mark live on the item itself.
 * RefreshEquipment clears them and rebuilds the levels, so it has to run after a change of items
 * and before these hooks.
 */
namespace Fair.Game.Battle.Units;

public sealed partial class UnitEquipment
{
    /// <summary>
    /// The switches compare these with item.Id, so they must match the ids in the equipment sheet.
    /// An item with another id still gives its plain row values through UpdateEquipmentApply.
    /// </summary>
    private const int KILL_ATTACK = 2001, HIT_CURRENT_HP = 2002, SP_PER_ATTACK = 2003, LAST_STRENGTH = 2004, CRITICAL_SKILL = 2005;
    private const int ATTACK_SPEED = 2006, CHAIN = 2007, SP_SPEED = 2008, FAR_SHOT = 2009, SP_COST = 2010, HEALING = 2011, KILL_SP = 2012;
    private const int WAVE_HP = 2013, SHARED_HP = 2014, LENDER = 2015, LAST_SHIELD = 2016, ORB = 2017, SHARED_ATTACK = 2018;
    private const int CROWD_ARMOUR = 2019, WEAKENING = 2020, IMMUNITY = 2021;

    /// <summary>
    /// Plain attacks 1 and 2 are counted, attack 3 shoots.
    /// </summary>
    private const int CHAIN_EVERY = 3;

    /// <summary>After all other families have heard of the start.</summary>
    public void OnBattleStartFromEquipment()
    {
        foreach (var item in Mounted) ChargeSp(item.EquipData.ChargeSp);
        // Helps just those units that already gain SP from attacks. It sums over Mounted, so two
        // alike give their value twice even if they do not merge.
        if (Owner is SkillPointUnitBase { SpValuePerAttack: > 0 } owner)
            owner.SpValuePerAttack += Mounted.Where(item => item.Id == SP_PER_ATTACK).Sum(item => item.V(0));
        foreach (var (item, level) in Acting())
        {
            switch (item.Id)
            {
                case FAR_SHOT:
                    // The value is in 1/10000: 15000 adds 1.5 to the range.
                    Stat.attackRange = Stat.AttackRange + ShareOf(item.V(0));
                    break;
                case SP_COST:
                    Stat.spValue -= item.V(0);
                    break;
                case WAVE_HP:
                    // The wave is merely counted here; UpdateEquipmentApply turns the stack into
                    // health when it next runs.
                    item.StackCount++;
                    break;
                case SHARED_HP:
                    // The share is taken from each receiver's own original health, not from the
                    // wearer's. With V(0) 1000 and level 2, a neighbour with 5000 gets 2 * 500 =
                    // 1000, and its health is filled as well.
                    foreach (var unit in WithNeighbours(slot => [slot.LeftSlot, slot.RightSlot]))
                        unit.Equipment.RaiseHpAndFill(level * Ratio.Of(unit.statData.hpOriginValue, item.V(0)));
                    break;
                case SHARED_ATTACK:
                    foreach (var unit in WithNeighbours(slot => [slot.UpperSlot, slot.BottomSlot]))
                        unit.statData.attackValue += level * Ratio.Of(unit.statData.attackOriginValue, item.V(0));
                    break;
                case IMMUNITY:
                    BecomeImmune(item, item.V(0));
                    break;
            }
        }
    }

    public override void OnUpdate(float inSeconds)
    {
        // Leaves before Acting() builds its set and its copy, which would otherwise happen in each
        // frame for units without items.
        if (isBare) return;
        foreach (var (item, level) in Acting())
        {
            if (item.Id is not (SP_SPEED or HEALING or WEAKENING)) continue;
            // While time is left it runs down and nothing else happens. Reset sets it to 0, so
            // healing comes in the first frame of the fight and then about every V(0) seconds.
            // SP_SPEED uses the same time as the length of its bonus and drops the bonus when it
            // is over. WEAKENING sets no time and so acts in each frame.
            if (item.CoolTime > 0) item.CoolTime -= inSeconds;
            else if (item.Id == SP_SPEED) Stat.atkSpdAddValues.Remove(item.Name);
            else if (item.Id == WEAKENING) Weaken(item);
            else
            {
                item.CoolTime = item.V(0);
                Owner.OnHealed(level * Ratio.Of(Stat.HpValue, item.V(1)));
            }
        }
    }

    public override void EnterAttack(bool isSp, bool isSkill)
    {
        foreach (var (item, level) in Acting())
        {
            switch (item.Id)
            {
                case ATTACK_SPEED when !isSp && !isSkill:
                    // TryAdd keeps the first entry under this name, so further attacks do not pile
                    // the bonus up.
                    AddAttackSpeed(item.Name, Stat.AtkSpdValue * ShareOf(item.V(0)));
                    break;
                // The guard itself counts, and does so for plain attacks alone. If ShootChain
                // finds no target, the count is not cleared, so the next plain attack tries again.
                case CHAIN when !isSp && !isSkill && ++item.AttackCount >= CHAIN_EVERY:
                    if (!ShootChain(item, level)) return;
                    item.AttackCount = 0;
                    break;
                case SP_SPEED when isSp:
                    // Another SP attack restarts the time, while the speed bonus stays as first
                    // added until OnUpdate removes it.
                    item.CoolTime = item.V(0);
                    AddAttackSpeed(item.Name, Stat.AtkSpdValue * ShareOf(item.V(1)));
                    break;
                case IMMUNITY when isSkill:
                    BecomeImmune(item, item.V(1));
                    break;
            }
        }
    }

    public override void OnAttack(UnitDamageData inApplyDamageData)
    {
        foreach (var (item, level) in Acting())
        {
            switch (item.Id)
            {
                case HIT_CURRENT_HP when inApplyDamageData.TargetUnit is { } target:
                    // Measured on the health the target has now, so it shrinks as the target
                    // weakens: V(0) 200 on 20000 health adds 400, with two alike 800.
                    inApplyDamageData.FixedDamage += level * Ratio.Of(target.statData.CurrentHp, item.V(0));
                    break;
                case CRITICAL_SKILL:
                    SharpenSkill(inApplyDamageData);
                    break;
                // The level is the number of shots here, not a factor on the damage. The target of
                // the triggering hit is passed along to be left out.
                case ORB when !inApplyDamageData.isSkill:
                    ShootOrb(item, level, inApplyDamageData.TargetUnit);
                    break;
            }
        }
        Owner.UpdateSpBar();
    }

    public override void OnDealDamage(eDamageType inDamageType, int inDamage)
    {
        // Goes item by item, so several heal one after another. A StealHp of 5 becomes 500 in
        // 1/10000, and 200 damage heals 10.
        foreach (var item in Mounted)
            if (item.EquipData.StealHp >= 1) Owner.OnHealed(Ratio.Of(inDamage, Percent(item.EquipData.StealHp)));
    }

    public override void OnDamaged(UnitDamageData inDamageData)
    {
        foreach (var (item, level) in Acting())
        {
            // Grows with the enemies in battle: V(0) 100, ten enemies and level 2 take 0.01 * 10 *
            // 2 = 0.2 off the weight.
            if (item.Id == CROWD_ARMOUR) inDamageData.DamageWeight -= ShareOf(item.V(0)) * CountEnemies() * level;
            // isActive lets these two act once; Reset arms them again for the next wave.
            if (item.Id is not (LAST_STRENGTH or LAST_SHIELD) || item.isActive) continue;
            // Looks at the health before this hit is taken off, so a hit that crosses the
            // threshold does not set the item off, but the next one does.
            if (Stat.CurrentHp > Ratio.Of(Stat.HpValue, item.V(0))) continue;
            item.isActive = true;
            if (item.Id == LAST_SHIELD) Owner.AddShield(Ratio.Of(Stat.HpValue, item.V(1)));
            else
            {
                Stat.attackValue += Ratio.Of(Stat.attackValue, item.V(1));
                // Current and greatest health grow by the same ratio, so the bar stays equally
                // full: 2000 of 10000 with V(1) 5000 becomes 3000 of 15000.
                int gain = Ratio.Of(Stat.CurrentHp, item.V(1));
                Stat.hpValue = Stat.HpValue + Ratio.Of(Stat.HpValue, item.V(1));
                Stat.currentHp += gain;
                Owner.ShowHpBar(true);
            }
        }
    }

    public override void OnKill()
    {
        foreach (var (item, _) in Acting())
        {
            if (item.Id == KILL_SP) ChargeSp(item.V(0));
            if (item.Id != KILL_ATTACK) continue;
            // The attack rises at once for the running fight; the stack lets UpdateEquipmentApply
            // give the same gain again later.
            item.StackCount++;
            Stat.attackValue += Ratio.Of(Stat.attackOriginValue, item.V(0));
        }
    }

    private static int CountEnemies() =>
        Battle.Unit.SpawnedEnemyUnits.Count(unit => unit.isInBattle) + Battle.Unit.SpawnedConsumableEnemyUnits.Count(unit => unit.isInBattle);

    private void ChargeSp(int inPoints)
    {
        // The battle start calls this for each worn item, so a row without a charge has to end
        // here, before text and effect appear.
        if (inPoints <= 0) return;
        if (Owner is SkillPointUnitBase owner) owner.AddSP(inPoints, false);
        Owner.ShowSpChargeText(inPoints);
        Show(eBodyEffectType.SP_CHARGE);
    }

    private void BecomeImmune(UnitMountEquipData inItem, int inSeconds)
    {
        var immunity = new UnitBuffData(inItem.Name);
        immunity.SetActiveSec(inSeconds);
        Owner.OnActiveBuff(eBuffType.IMMUNED, immunity);
    }

    private void Weaken(UnitMountEquipData inItem)
    {
        // OnUpdate sends this in each frame, so one second is enough: a target that leaves the
        // reach loses it soon after. V(0) is the reach and V(1) the strength, both in 1/10000.
        var weakness = new UnitDebuffData(inItem.Id) { Value = ShareOf(inItem.V(1)) };
        weakness.SetActiveSec(1);
        float reach = ShareOf(inItem.V(0));
        foreach (var target in Battle.Unit.FindTargets(Owner.WorldPosition, Owner.OtherSide).Targets)
            if (target.Distance <= reach) target.TargetUnit.OnActiveDebuff(eDebuffType.ATK_DOWN, weakness);
    }

    /// <summary>Skills may be critical too, and whatever is more than certain strikes harder.</summary>
    private void SharpenSkill(UnitDamageData inHit)
    {
        // The roll stays below Ratio.ONE, so a chance of ONE or more passes without fail. What
        // lies above it is added to the critical weight, for plain hits too: 12500 adds 0.25.
        int prob = Stat.CriProbValue;
        if (inHit is { isSkill: true, DamageType: eDamageType.NORMAL } && Battle.Well512.Next(0, Ratio.ONE) < prob)
        {
            inHit.DamageType = eDamageType.CRITICAL;
            inHit.CriDmgWeight += Stat.criValue;
        }
        if (prob > Ratio.ONE) inHit.CriDmgWeight += ShareOf(prob - Ratio.ONE);
    }

    /// <summary>
    /// False means that nothing was shot, and the caller then keeps its attack count.
    /// </summary>
    private bool ShootChain(UnitMountEquipData inItem, int inLevel)
    {
        if (Owner.MainTarget?.TargetUnit is not { } first || !first.IsTargetAble()) return false;
        var hit = NewHit(false);
        // Grows with the wave: V(1) 100, V(2) 10, wave 12 and level 2 make 2 * (100 + 120) = 440.
        hit.SetDamage(inLevel * (inItem.V(1) + inItem.V(2) * Battle.Wave.CurrentWave));
        Battle.LaunchBeam("projectile_equip_2007", Owner.WorldPosition, hit, Battle.Unit.FindChain(first, inItem.V(0)));
        return true;
    }

    private void ShootOrb(UnitMountEquipData inItem, int inShots, UnitBase? inHitAlready)
    {
        // One hit object serves all shots of this volley, so changing it for one target would
        // change it for the others.
        var hit = NewHit(true);
        hit.SetDamage(Ratio.Of(Stat.attackValue, inItem.V(0)));
        var from = inItem.Orb?.WorldPosition ?? Owner.WorldPosition;
        foreach (var target in EnemiesFromNearest().Where(target => target.TargetUnit != inHitAlready).Take(inShots))
            Battle.Launch("projectile_equip_2017", from, hit, target.TargetUnit);
    }

    /// <summary>
    /// The wearer comes first and is included even when it stands on no slot; neighbours need one.
    /// </summary>
    private IEnumerable<PlayerUnitBase> WithNeighbours(Func<PlayerUnitSlot, PlayerUnitSlot?[]> inWhich)
    {
        yield return Owner;
        if (Owner.Stone is not { } own) yield break;
        foreach (var unit in inWhich(own).SelectMany(PlayerUnitBase.UnitsOn)) yield return unit;
    }
}
