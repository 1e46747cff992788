/*
 * Keeps the running buffs of one unit, grouped by type, and writes their gains straight into the
 * unit's stats. Add stores an entry and applies it once; Update lets time pass, applies it again
 * on every beat and takes it back when it is over. Additive gains are tallied on the entry itself,
 * in Applied or AppliedPoints, and the end subtracts that tally rather than working the gain out
 * again. When statData is replaced in mid-fight, Keep has to run on the new stats before any buff
 * ends.
 */
namespace Fair.Game.Battle.Units;

/// <summary>The good things that last on a unit. What one gives it takes back in the end, from this unit as much as it got.</summary>
internal sealed class UnitBuffs(UnitBase inUnit)
{
    private const float CLOAKED_ALPHA = 0.5f;

    /// <summary>
    /// A type's key stays when its last buff has run out and only the list is empty. HadAny relies
    /// on that, so Update must not remove empty lists.
    /// </summary>
    private readonly OrderedDictionary<eBuffType, List<UnitBuffData>> activeBuffDic = [];

    /// <summary>
    /// Read from the unit at each use, so after statData is replaced the next gain or loss lands in
    /// the new stats.
    /// </summary>
    private UnitStat Stat => inUnit.statData;

    /// <summary>It has one of these now.</summary>
    public bool Has(eBuffType inType) => activeBuffDic.TryGetValue(inType, out var buffs) && buffs.Count > 0;

    /// <summary>It has had one since the fight began.</summary>
    public bool HadAny(eBuffType inType) => activeBuffDic.ContainsKey(inType);

    /// <summary>The same source again only renews the time.</summary>
    public void Add(eBuffType inActiveBuff, UnitBuffData inBuffData)
    {
        if (!activeBuffDic.TryGetValue(inActiveBuff, out var buffs)) activeBuffDic[inActiveBuff] = buffs = [];
        // A held buff with the same Id is only renewed. Applying it again here would raise the
        // stats a second time.
        if (buffs.Find(buff => buff.Id == inBuffData.Id) is { } held)
        {
            held.Renew(inBuffData);
            return;
        }
        // The tally of what this unit gained is written to the entry that ForOneUnit returns, so
        // that one is stored, not the one passed in.
        var own = inBuffData.ForOneUnit();
        buffs.Add(own);
        ActiveBuff(inActiveBuff, own);
    }

    public void Update(float inSeconds)
    {
        // An index instead of foreach, because applying a buff calls into the unit, and a type
        // added meanwhile would break an enumerator.
        for (int i = 0; i < activeBuffDic.Count; i++)
        {
            var (type, buffs) = activeBuffDic.GetAt(i);
            // Backwards, so that RemoveAt shifts only entries already visited.
            for (int at = buffs.Count - 1; at >= 0; at--)
            {
                var buff = buffs[at];
                // Beats come before the check for the end, so those that fall in the last stretch
                // of time are applied and tallied before the buff is taken back.
                for (int beats = buff.Pass(inSeconds); beats > 0; beats--) ActiveBuff(type, buff);
                if (!buff.IsOver) continue;
                DeactiveBuff(type, buff);
                buffs.RemoveAt(at);
            }
        }
    }

    /// <summary>Forgets them all; the stats are no longer needed.</summary>
    public void Forget() => activeBuffDic.Clear();

    /// <summary>Ends them all.</summary>
    public void Reset()
    {
        // Takes the gains back first; clearing alone, as Forget does, would leave them in the
        // stats.
        foreach (var (type, buffs) in activeBuffDic)
            foreach (var buff in buffs) DeactiveBuff(type, buff);
        activeBuffDic.Clear();
    }

    private void ActiveBuff(eBuffType inType, UnitBuffData inBuff)
    {
        switch (inType)
        {
            case eBuffType.ATK_UP:
                // Worked out anew at each beat. Gains of 10 and then 11 leave 21 in AppliedPoints,
                // and the end subtracts 21 at once.
                int attack = inBuff.FixedValue + Ratio.Share(Stat.AttackValue, inBuff.PerValue);
                Stat.attackValue += attack;
                inBuff.AppliedPoints += attack;
                break;
            case eBuffType.ATK_SPD_UP:
                // Set under the buff's Id, so a further beat overwrites the same entry instead of
                // adding to it.
                Stat.atkSpdAddValues[inBuff.Id] = inBuff.Value;
                break;
            case eBuffType.HP_UP:
                // Nothing is tallied, and DeactiveBuff has no case for it: the added health
                // outlasts the buff.
                inUnit.Health.Grow(inBuff.FixedValue + Ratio.Share(Stat.HpValue, inBuff.PerValue));
                break;
            case eBuffType.MOV_SPD_UP:
                // A share of moveSpeedOrigin, not of the present speed, so buffs add up and do not
                // compound: with an origin of 2, two buffs of 0.5 give 1 each.
                float speed = Stat.moveSpeedOrigin * inBuff.Value;
                Stat.moveSpeed += speed;
                inBuff.Applied += speed;
                break;
            case eBuffType.DODGE_PROB_UP:
                // The fraction is cut off both here and in the tally, so the two stay equal.
                Stat.dodgeProb += (int)inBuff.Value;
                inBuff.AppliedPoints += (int)inBuff.Value;
                break;
            case eBuffType.DURATION_HEALING:
                inUnit.OnHealed((int)inBuff.Value);
                break;
            case eBuffType.CLOAKING:
                inUnit.unitGO.StopTweens();
                inUnit.unitGO.FadeTo(CLOAKED_ALPHA, 0.3f);
                break;
            case eBuffType.DEF_WEIGHT:
                float before = Stat.DefWeight;
                Stat.defWeight = before + inBuff.Value;
                // Tallies the change as DefWeight shows it, not inBuff.Value, so that the end
                // takes back only what could be seen.
                inBuff.Applied += Stat.DefWeight - before;
                break;
            case eBuffType.CRI_PROB_UP:
                Stat.criProbAddValues[inBuff.Id] = (int)inBuff.Value;
                break;
        }
        // Immunity shows its effect for its own EnableActiveSec; the other types with an effect
        // pass 1.
        if (inType == eBuffType.IMMUNED && inBuff.EnableActiveSec > 0)
            inUnit.bodyEffectController.ActivateEffect(eBodyEffectType.IMMUNE, inBuff.EnableActiveSec);
        else if (EffectOf(inType) is { } effect) inUnit.bodyEffectController.ActivateEffect(effect, 1);
    }

    private void DeactiveBuff(eBuffType inType, UnitBuffData inBuff)
    {
        switch (inType)
        {
            case eBuffType.ATK_UP:
                Stat.attackValue -= inBuff.AppliedPoints;
                break;
            case eBuffType.ATK_SPD_UP:
                Stat.atkSpdAddValues.Remove(inBuff.Id);
                break;
            case eBuffType.MOV_SPD_UP:
                Stat.moveSpeed -= inBuff.Applied;
                break;
            case eBuffType.DODGE_PROB_UP:
                Stat.dodgeProb -= inBuff.AppliedPoints;
                break;
            case eBuffType.CLOAKING:
                inUnit.unitGO.StopTweens();
                inUnit.unitGO.FadeTo(1, 0.1f);
                break;
            case eBuffType.DEF_WEIGHT:
                Stat.defWeight = Stat.DefWeight - inBuff.Applied;
                break;
            case eBuffType.CRI_PROB_UP:
                Stat.criProbAddValues.Remove(inBuff.Id);
                break;
        }
    }

    /// <summary>Stats built anew in the middle of a fight take over what still works, so that its end takes no more than it gave.</summary>
    public void Keep()
    {
        // Expects fresh stats: on the old ones the sums would count twice. It adds the tallies as
        // they stand and does not work out shares of the new values. HP_UP is left out, as it has
        // no tally.
        foreach (var (type, buffs) in activeBuffDic)
            foreach (var buff in buffs)
            {
                if (type == eBuffType.ATK_UP) Stat.attackValue += buff.AppliedPoints;
                if (type == eBuffType.DODGE_PROB_UP) Stat.dodgeProb += buff.AppliedPoints;
                if (type == eBuffType.MOV_SPD_UP) Stat.moveSpeed += buff.Applied;
                if (type == eBuffType.DEF_WEIGHT) Stat.defWeight += buff.Applied;
                if (type == eBuffType.ATK_SPD_UP) Stat.atkSpdAddValues[buff.Id] = buff.Value;
                if (type == eBuffType.CRI_PROB_UP) Stat.criProbAddValues[buff.Id] = (int)buff.Value;
            }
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
