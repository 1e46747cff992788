/*
 * Keeps the running debuffs of one unit, grouped by type, and turns them into lost stats, a forced
 * target or damage. Add stores or renews an entry, Update lets time pass, applies the beats and
 * ends what is over, and Keep carries the losses into newly built stats. Losses of attack and
 * movement speed are tallied on the entry and given back from there, while attack speed and
 * healing use named entries in the stats' tables. A beat can kill the unit, so Update checks after
 * each one whether it is still in battle.
 */
namespace Fair.Game.Battle.Units;

/// <summary>The bad things that last on a unit: weakness, slowness, poison.</summary>
internal sealed class UnitDebuffs(UnitBase inUnit)
{
    private readonly OrderedDictionary<eDebuffType, List<UnitDebuffData>> activeDebuffDic = [];

    /// <summary>
    /// The live dictionary with its lists, not a copy: readers see changes at once.
    /// </summary>
    public IReadOnlyDictionary<eDebuffType, List<UnitDebuffData>> All => activeDebuffDic;

    private static BattleManager Battle => BattleManager.Instance;

    private UnitStat Stat => inUnit.statData;

    /// <summary>The same source again renews the time and adds its stacks.</summary>
    public void Add(eDebuffType inActiveDebuff, UnitDebuffData inDebuffData)
    {
        if (!activeDebuffDic.TryGetValue(inActiveDebuff, out var debuffs)) activeDebuffDic[inActiveDebuff] = debuffs = [];
        if (debuffs.Find(debuff => debuff.Id == inDebuffData.Id) is { } held)
        {
            held.Renew(inDebuffData);
            held.StackCount += inDebuffData.StackCount;
            // Only this kind is applied again on renewal, and its new loss comes on top of the
            // earlier ones. For POISON_MUSHROOM the added stacks count from the next tick.
            if (inActiveDebuff == eDebuffType.MOV_SPD_DOWN_STK) ActiveDebuff(inActiveDebuff, held);
            return;
        }
        var own = inDebuffData.ForOneUnit();
        debuffs.Add(own);
        if (inActiveDebuff is eDebuffType.POISON or eDebuffType.POISON_MUSHROOM) return; // they begin with their first tick
        ActiveDebuff(inActiveDebuff, own);
        // If MoveSpeed reads 2 and Value is 0.1 with one stack, the first pass takes 0.2 and the
        // second 0.18 of what is left; Applied then holds 0.38, which the end gives back.
        if (inActiveDebuff == eDebuffType.MOV_SPD_DOWN_STK) ActiveDebuff(inActiveDebuff, own); // the first one counts twice
    }

    /// <summary>Forgets them all; the stats are no longer needed.</summary>
    public void Forget() => activeDebuffDic.Clear();

    /// <summary>Ends them all.</summary>
    public void Reset()
    {
        foreach (var (type, debuffs) in activeDebuffDic)
            foreach (var debuff in debuffs) DeactiveDebuff(type, debuff);
        activeDebuffDic.Clear();
    }

    /// <summary>A mushroom poison that bears it leaps on to the nearest of its own side.</summary>
    public void OnEnterDeadFromDebuff()
    {
        // Needs the entries still in place, so it must run before Forget or Reset. With no such
        // poison it loops over an empty list.
        foreach (var debuff in activeDebuffDic.GetValueOrDefault(eDebuffType.POISON_MUSHROOM) ?? [])
            if (debuff.PoisonBomb > 0) SpreadPoison(debuff);
    }

    private void SpreadPoison(UnitDebuffData inPoison)
    {
        inUnit.PlayUnitBodyEffect(1, "Effect_105209_1");
        // Reset before it goes into the packet, which carries this same entry and not a new one.
        inPoison.Reset();
        var packet = new UnitDamageData(true);
        packet.Init();
        packet.Ready(inUnit, true);
        packet.DebuffEffectDic[eDebuffType.POISON_MUSHROOM] = inPoison;
        // Searches the unit's own side, since the poison spreads among its companions.
        var near = Battle.Unit.FindTargets(inUnit.WorldPosition, inUnit.UnitSide).GetTargetsFromAcendingDistance(inUnit.WorldPosition);
        if (near.Count > 0) Battle.Scene.PlaySFX("ingame_units_myth_mushking_skill_infect");
        // PoisonBomb is the number of targets: with 2 and five companions near, the first two of
        // the list get a projectile. They share one packet.
        foreach (var target in near.Take(inPoison.PoisonBomb)) Battle.Launch("projectile_105209_1", inUnit.WorldPosition, packet, target.TargetUnit);
    }

    public void Update(float inSeconds)
    {
        for (int i = 0; i < activeDebuffDic.Count; i++)
        {
            var (type, debuffs) = activeDebuffDic.GetAt(i);
            for (int at = debuffs.Count - 1; at >= 0; at--)
            {
                var debuff = debuffs[at];
                // Immunity takes away the remaining time before Pass and IsOver are asked, so the
                // entry goes through the normal end below and its losses are given back.
                if (debuff.IsImmunable && inUnit.CheckApplyBuff(eBuffType.IMMUNED)) debuff.ActiveSec = 0;
                for (int beats = debuff.Pass(inSeconds); beats > 0; beats--)
                {
                    ActiveDebuff(type, debuff);
                    // The tick may have killed the unit. Nothing more is applied, ended or removed
                    // in this pass, as the death may have changed the debuffs already.
                    if (!inUnit.isInBattle) return;
                }
                if (!debuff.IsOver) continue;
                DeactiveDebuff(type, debuff);
                debuffs.RemoveAt(at);
            }
        }
    }

    /// <summary>Stats built anew in the middle of a fight take over what still works.</summary>
    public void Keep()
    {
        foreach (var (type, debuffs) in activeDebuffDic)
            foreach (var debuff in debuffs)
            {
                // The type is not tested here, because in this class only ATK_DOWN adds to
                // AppliedPoints and only SlowDown adds to Applied.
                Stat.attackValue -= debuff.AppliedPoints;
                Stat.moveSpeed -= debuff.Applied;
                // Name and sign have to match those in ActiveDebuff, or DeactiveDebuff would not
                // find the entry or the effect would turn round.
                if (type == eDebuffType.ATK_SPD_DOWN) Stat.atkSpdAddValues[NameOf(debuff)] = -debuff.Value;
                if (type == eDebuffType.HEAL_REDUCTION) Stat.healWeightAddValues[NameOf(debuff)] = debuff.Value;
            }
    }

    private void ActiveDebuff(eDebuffType inType, UnitDebuffData inDebuff)
    {
        switch (inType)
        {
            case eDebuffType.ATK_DOWN:
                // A share of the attack as it is now, buffs included. Two debuffs of a tenth on
                // 1000 take 100 and then 90; each gives back its own tally, so the order in which
                // they end does not matter.
                int attack = Ratio.Share(Stat.attackValue, inDebuff.Value);
                Stat.attackValue -= attack;
                inDebuff.AppliedPoints += attack;
                break;
            case eDebuffType.ATK_SPD_DOWN:
                // Negative, because buffs write to the same table. TryAdd leaves an existing entry
                // alone, so further beats do not deepen it.
                Stat.atkSpdAddValues.TryAdd(NameOf(inDebuff), -inDebuff.Value);
                break;
            case eDebuffType.MOV_SPD_DOWN:
                SlowDown(inDebuff, 1);
                break;
            case eDebuffType.MOV_SPD_DOWN_STK:
                // Stacks above MaxStackCount are still counted on the entry but slow no further.
                SlowDown(inDebuff, Math.Min(inDebuff.StackCount, inDebuff.MaxStackCount));
                break;
            case eDebuffType.TAUNTED:
                // Without an attacker the target stays as it was. The end of the taunt does not
                // bring the former target back.
                if (inDebuff.Attacker is { } taunter) inUnit.MainTarget = new FindTargetData(taunter, inUnit.WorldPosition);
                break;
            case eDebuffType.POISON:
                inUnit.OnDamaged(inDebuff.Attacker, eDamageType.NORMAL, inDebuff.PoisonDamage, false);
                break;
            case eDebuffType.POISON_MUSHROOM:
                // With PoisonStack 5, StackCount 7 and PoisonDamage 20 the stacks deal 100; a
                // share of the unit's full health comes on top.
                int poison = Math.Min(inDebuff.PoisonStack, inDebuff.StackCount) * inDebuff.PoisonDamage;
                inUnit.OnDamaged(inDebuff.Attacker, eDamageType.NORMAL, poison + Ratio.Share(Stat.HpValue, inDebuff.PoisonHp), false);
                break;
            case eDebuffType.HEAL_REDUCTION:
                Stat.healWeightAddValues.TryAdd(NameOf(inDebuff), inDebuff.Value);
                break;
        }
        // Asked after the switch, because poison may just have taken the unit out of battle; then
        // no effect is started.
        if (!inUnit.isInBattle || EffectOf(inType) is not { } effect) return;
        // These three show their effect for the time they have left, the others pass 1.
        bool isAsLongAsItself = inType is eDebuffType.MOV_SPD_DOWN_STK or eDebuffType.POISON or eDebuffType.POISON_MUSHROOM;
        inUnit.bodyEffectController.ActivateEffect(effect, isAsLongAsItself ? inDebuff.ActiveSec : 1);
    }

    private void DeactiveDebuff(eDebuffType inType, UnitDebuffData inDebuff)
    {
        switch (inType)
        {
            case eDebuffType.ATK_DOWN:
                Stat.attackValue += inDebuff.AppliedPoints;
                break;
            case eDebuffType.ATK_SPD_DOWN:
                Stat.atkSpdAddValues.Remove(NameOf(inDebuff));
                break;
            case eDebuffType.MOV_SPD_DOWN or eDebuffType.MOV_SPD_DOWN_STK:
                Stat.moveSpeed += inDebuff.Applied;
                break;
            case eDebuffType.HEAL_REDUCTION:
                Stat.healWeightAddValues.Remove(NameOf(inDebuff));
                break;
        }
        // Unlike buffs, debuffs switch their effect off when they end.
        if (EffectOf(inType) is { } effect) inUnit.bodyEffectController.DeActivateEffect(effect);
    }

    private void SlowDown(UnitDebuffData inDebuff, int inStacks)
    {
        // A share of the present speed, so repeated slowing compounds. The exact loss is tallied,
        // because it could not be worked out again later.
        float loss = Stat.MoveSpeed * inDebuff.Value * inStacks;
        Stat.moveSpeed -= loss;
        inDebuff.Applied += loss;
    }

    /// <summary>
    /// The prefix keeps a debuff apart from a buff with the same Id, as both write to
    /// atkSpdAddValues.
    /// </summary>
    private static string NameOf(UnitDebuffData inDebuff) => $"debuff_{inDebuff.Id}";

    private static eBodyEffectType? EffectOf(eDebuffType inType) => inType switch
    {
        eDebuffType.ATK_DOWN => eBodyEffectType.ATK_DOWN,
        eDebuffType.ATK_SPD_DOWN => eBodyEffectType.ATK_SPEED_DOWN,
        eDebuffType.MOV_SPD_DOWN or eDebuffType.MOV_SPD_DOWN_STK => eBodyEffectType.MOVE_SPEED_DOWN,
        eDebuffType.TAUNTED => eBodyEffectType.TAUNT,
        eDebuffType.POISON => eBodyEffectType.POISON,
        eDebuffType.POISON_MUSHROOM => eBodyEffectType.POISON_MUSHROOM,
        eDebuffType.HEAL_REDUCTION => eBodyEffectType.HEAL_DOWN,
        _ => null,
    };
}
