using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The kettle hamster: a full gauge winds up some of its family, who fight until the wave is over. The weakest make room for new ones.</summary>
public sealed class Unit_105201 : MythUnitBase
{
    private static readonly Vector2 summonPivot = new(0.6f, 0);

    public Unit_105201() => SpSkill = new(99, 1, SummonFamily);

    /// <summary>The uncles come in place of the nephews.</summary>
    protected override UnitAbilitySet? SpSkillData => Skill(11) ?? base.SpSkillData;

    protected override void AttackDefault() => ShootPulse(statData.AttackValue);

    private void SummonFamily(int[] inValues)
    {
        var (botId, most, count) = (inValues[0], inValues[1], inValues[2] + (Skill(2)?.SkillValues[0] ?? 0));
        var alive = Battle.Unit.SpawnedConsumablePlayerUnits.Where(bot => bot.UnitId == botId && bot.statData.CurrentHp > 0)
            .OrderBy(bot => bot.statData.CurrentHp).OfType<PlayerSummonUnitBase>().ToList();
        foreach (var bot in alive.Take(Math.Max(0, alive.Count + count - most))) bot.CallDead();
        for (int i = 0; i < count; i++) SkillSummonMechaBot(botId).Forget();
    }

    /// <summary>Between two fights they wait for the next; a hamster that has left by then brings nobody.</summary>
    private async Task SkillSummonMechaBot(int inUnitId)
    {
        int self = spawnId;
        await Waits.Until(() => Battle.Scene.IsSimulatePhase || spawnId != self, Ended);
        if (spawnId != self || !IsLive) return;
        var place = WorldPosition + summonPivot + new Vector2(Battle.Chance.Range(-0.8f, 0.4f), Battle.Chance.Range(-0.8f, 0.4f));
        if (Battle.Unit.SpawnConsumablePlayerUnit(inUnitId, unitLevel, place) is not Unit_101101 bot) return;
        bot.SetSummoner(this);
        bot.SetMechaAbility(Skill(98));
        bot.PlayUnitBodyEffect(1, "Effect_10520100");
    }
}
