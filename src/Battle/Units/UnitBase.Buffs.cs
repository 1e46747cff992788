/*
 * Keeps the buffs at work on a unit, grouped by type, and changes its stats as they come, repeat
 * and end. OnActiveBuff adds or renews one, UpdateBuffs runs the clocks, and ResetBuff ends them
 * all. What a buff really gave is noted in the buff itself, so DeactiveBuff can take back just
 * that and KeepEffects can give it again after the stats were rebuilt. A new type that alters a
 * stat therefore needs its place in ActiveBuff, DeactiveBuff and KeepEffects alike.
 */
using Fair.Game.Battle.Effects;
using Fair.Rules;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private const float CLOAKED_ALPHA = 0.5f;

    /// <summary>
    /// A list stays here when its last buff has ended, so having the key does not mean having the
    /// buff; CheckApplyBuff counts.
    /// </summary>
    private readonly OrderedDictionary<eBuffType, List<UnitBuffData>> activeBuffDic = [];

    public void OnActiveBuff(eBuffType inActiveBuff, UnitBuffData inBuffData)
    {
        if (!isInBattle) return;
        if (!activeBuffDic.TryGetValue(inActiveBuff, out var buffs)) activeBuffDic[inActiveBuff] = buffs = [];
        // The same id under the same type only renews the times. It is not applied again, so the
        // stat does not rise twice.
        if (buffs.Find(buff => buff.Id == inBuffData.Id) is { } held)
        {
            (held.EnableActiveSec, held.ActiveSec) = (inBuffData.EnableActiveSec, inBuffData.ActiveSec);
            held.EnableCoolTime = inBuffData.EnableCoolTime;
            return;
        }
        var own = inBuffData.ForOneUnit();
        buffs.Add(own);
        ActiveBuff(inActiveBuff, own);
    }

    public bool CheckApplyBuff(eBuffType inType) => activeBuffDic.TryGetValue(inType, out var buffs) && buffs.Count > 0;

    private void UpdateBuffs(float inSeconds)
    {
        for (int i = 0; i < activeBuffDic.Count; i++)
        {
            var (type, buffs) = activeBuffDic.GetAt(i);
            // Backwards, so that RemoveAt moves only buffs already seen.
            for (int at = buffs.Count - 1; at >= 0; at--)
            {
                var buff = buffs[at];
                // An EnableActiveSec of zero means no end of its own: such a buff works until
                // ResetBuff.
                if (buff.EnableActiveSec > 0 && IsOver(ref buff.ActiveSec, inSeconds))
                {
                    DeactiveBuff(type, buff);
                    buffs.RemoveAt(at);
                    continue;
                }
                if (buff.EnableCoolTime <= 0 || !IsOver(ref buff.CoolTime, inSeconds)) continue;
                // The full wait starts again, and the buff is applied once more on top of what it
                // gave before.
                buff.CoolTime = buff.EnableCoolTime;
                ActiveBuff(type, buff);
            }
        }
    }

    /// <summary>Lets a time run. It is over in the first frame that finds nothing left.</summary>
    private static bool IsOver(ref float inLeft, float inSeconds)
    {
        // With 0.5 left and frames of 0.25, the first two bring it to 0 and the third finds it
        // over.
        if (inLeft <= 0) return true;
        inLeft -= inSeconds;
        return false;
    }

    private void ResetBuff()
    {
        // Each buff gives back its share before the lists go, as the amounts are noted only there.
        foreach (var (type, buffs) in activeBuffDic)
            foreach (var buff in buffs) DeactiveBuff(type, buff);
        activeBuffDic.Clear();
    }

    private void ActiveBuff(eBuffType inType, UnitBuffData inBuff)
    {
        switch (inType)
        {
            case eBuffType.ATK_UP:
                int attack = inBuff.FixedValue + Ratio.Share(statData.AttackValue, inBuff.PerValue);
                statData.attackValue += attack;
                // Summed, because a repeating buff comes here again: 20 and then 22 make 42, and
                // its end takes 42.
                inBuff.AppliedPoints += attack;
                break;
            case eBuffType.ATK_SPD_UP:
                // Entered under the buff's id, so a repeat replaces the value instead of adding to
                // it.
                statData.atkSpdAddValues[inBuff.Id] = inBuff.Value;
                break;
            case eBuffType.HP_UP:
                // DeactiveBuff has no case for this: the health outlasts the buff.
                Grow(inBuff.FixedValue + Ratio.Share(statData.HpValue, inBuff.PerValue));
                break;
            case eBuffType.MOV_SPD_UP:
                // A share of the origin, so each repeat adds the same: 4 at 0.25 gives 1 every
                // time.
                float speed = statData.moveSpeedOrigin * inBuff.Value;
                statData.moveSpeed += speed;
                inBuff.Applied += speed;
                break;
            case eBuffType.DODGE_PROB_UP:
                statData.dodgeProb += (int)inBuff.Value;
                inBuff.AppliedPoints += (int)inBuff.Value;
                break;
            case eBuffType.DURATION_HEALING:
                OnHealed((int)inBuff.Value);
                break;
            case eBuffType.CLOAKING:
                unitGO.StopTweens();
                unitGO.FadeTo(CLOAKED_ALPHA, 0.3f);
                break;
            case eBuffType.DEF_WEIGHT:
                float before = statData.DefWeight;
                statData.defWeight = before + inBuff.Value;
                // Notes what DefWeight gained as read back, not what was asked for.
                inBuff.Applied += statData.DefWeight - before;
                break;
            case eBuffType.CRI_PROB_UP:
                statData.criProbAddValues[inBuff.Id] = (int)inBuff.Value;
                break;
        }
        // Immunity with a time shows its effect for that long; without one it shows none, as
        // EffectOf knows no effect for it.
        if (inType == eBuffType.IMMUNED && inBuff.EnableActiveSec > 0)
            bodyEffectController.ActivateEffect(eBodyEffectType.IMMUNE, inBuff.EnableActiveSec);
        else if (EffectOf(inType) is { } effect) bodyEffectController.ActivateEffect(effect, 1);
    }

    private void DeactiveBuff(eBuffType inType, UnitBuffData inBuff)
    {
        switch (inType)
        {
            case eBuffType.ATK_UP:
                statData.attackValue -= inBuff.AppliedPoints;
                break;
            case eBuffType.ATK_SPD_UP:
                statData.atkSpdAddValues.Remove(inBuff.Id);
                break;
            case eBuffType.MOV_SPD_UP:
                statData.moveSpeed -= inBuff.Applied;
                break;
            case eBuffType.DODGE_PROB_UP:
                statData.dodgeProb -= inBuff.AppliedPoints;
                break;
            case eBuffType.CLOAKING:
                unitGO.StopTweens();
                unitGO.FadeTo(1, 0.1f);
                break;
            case eBuffType.DEF_WEIGHT:
                statData.defWeight = statData.DefWeight - inBuff.Applied;
                break;
            case eBuffType.CRI_PROB_UP:
                statData.criProbAddValues.Remove(inBuff.Id);
                break;
        }
    }

    /// <summary>Stats built anew in the middle of a fight take over what still works, so that its end takes no more than it gave.</summary>
    protected void KeepEffects()
    {
        // HP_UP is left out, so health gained by a buff is lost when the stats are rebuilt.
        foreach (var (type, buffs) in activeBuffDic)
            foreach (var buff in buffs)
            {
                if (type == eBuffType.ATK_UP) statData.attackValue += buff.AppliedPoints;
                if (type == eBuffType.DODGE_PROB_UP) statData.dodgeProb += buff.AppliedPoints;
                if (type == eBuffType.MOV_SPD_UP) statData.moveSpeed += buff.Applied;
                if (type == eBuffType.DEF_WEIGHT) statData.defWeight += buff.Applied;
                if (type == eBuffType.ATK_SPD_UP) statData.atkSpdAddValues[buff.Id] = buff.Value;
                if (type == eBuffType.CRI_PROB_UP) statData.criProbAddValues[buff.Id] = (int)buff.Value;
            }
        foreach (var (type, debuffs) in activeDebuffDic)
            foreach (var debuff in debuffs)
            {
                statData.attackValue -= debuff.AppliedPoints;
                statData.moveSpeed -= debuff.Applied;
                // A slowdown is entered with its sign turned: 0.3 becomes -0.3 among the added
                // values.
                if (type == eDebuffType.ATK_SPD_DOWN) statData.atkSpdAddValues[NameOf(debuff)] = -debuff.Value;
                if (type == eDebuffType.HEAL_REDUCTION) statData.healWeightAddValues[NameOf(debuff)] = debuff.Value;
            }
    }

    /// <summary>More health, had at once; it stays until the stats are built anew.</summary>
    protected void Grow(int inHp)
    {
        // Read before the maximum changes; then both rise alike, so 60 of 100 grown by 20 is 80 of
        // 120.
        int health = statData.CurrentHp;
        statData.hpValue = statData.HpValue + inHp;
        statData.currentHp = health + inHp;
        ShowHpBar(true);
    }

    private static eBodyEffectType? EffectOf(eBuffType inType) => inType switch
    {
        eBuffType.ATK_UP => eBodyEffectType.ATK_UP,
        eBuffType.ATK_SPD_UP => eBodyEffectType.ATK_SPEED_UP,
        eBuffType.HP_UP => eBodyEffectType.HP_UP,
        eBuffType.MOV_SPD_UP => eBodyEffectType.MOVE_SPEED_UP,
        eBuffType.DODGE_PROB_UP => eBodyEffectType.DODGE_PROB_UP,
        eBuffType.CRI_PROB_UP => eBodyEffectType.CRI_PROB_UP,
        _ => null,
    };
}
