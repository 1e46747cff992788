/*
 * Checks how rules enter a run, replace one another and leave it. Tests act through a HandRun,
 * then compare the texts it collects in run.Shown with the rules that BattleEffect holds as
 * active. xUnit builds a new instance per case, so the hard run in the field starts fresh, while
 * the test of replaced rules builds further runs of its own.
 */
using System.Text.Json;

namespace Fair.Game.Tests.Run;

/// <summary>How rules come into a hard run.</summary>
public sealed class RuleOfferTests
{
    private readonly HandRun run = new(eBattleMode.HARD);

    private IBattleEffectControl Rules => run.Battle.BattleEffect;

    [Fact]
    public void AHardRunBeginsWithARuleAndChoosesAnotherOnceBeforeSomeWaves()
    {
        var first = Assert.Single(Rules.ActiveStartBattleEffect).TableData;
        Assert.Equal([$"rule {first.EffectId}"], run.Shown);
        Assert.Empty(Rules.ActiveSelectBattleEffect);
        // Emptied so that the offer found below can only come from CheckBattleMode or the waves
        // confirmed on the way.
        run.Shown.Clear();
        while (!run.Battle.CurrentWaveData!.Value.isBattleEffect) run.Battle.Wave.ConfirmWave();
        run.Do(Rules.CheckBattleMode());
        string offer = Assert.Single(run.Shown, what => what.StartsWith("rules", StringComparison.Ordinal));
        // The word "rules" counts as one, so four distinct words mean three different ids; an id
        // offered twice would give three.
        Assert.Equal(4, offer.Split(' ').Distinct().Count());
        var chosen = Assert.Single(Rules.ActiveSelectBattleEffect).TableData;
        Assert.StartsWith($"rules {chosen.EffectId} ", offer);
        Assert.Equal([first, chosen], Rules.ActiveTotalBattleEffect.Select(rule => rule.TableData));
        run.Shown.Clear();
        // A second check before the same wave must neither offer nor show anything.
        run.Do(Rules.CheckBattleMode());
        Assert.Empty(run.Shown);
    }

    /// <summary>An offer ends when there is nothing left to draw.</summary>
    [Theory]
    [InlineData("3 0 2", 2, 0)]
    [InlineData("3 0 2", 3, 2)]
    [InlineData("0 0", 0, -1)]
    [InlineData("", 0, -1)]
    public void WeightsDecideAndNothingIsDrawnFromNothing(string weights, int roll, int expected)
    {
        string[] tickets = weights.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // With "3 0 2" a roll of 2 is still below 3 and picks index 0; a roll of 3 passes the
        // first two weights and picks index 2.
        Assert.Equal(expected, Array.IndexOf(tickets, Lottery.Draw(tickets, int.Parse, _ => roll)));
    }

    [Fact]
    public void NobodyFeelsARuleThatWasReplaced()
    {
        // The baseline also goes through two rules, so both sides have fought the same number of
        // waves.
        string usual = StatsAfter(eBattleEffectType.ALL_STUN_IMMUNITY);
        foreach (var rule in run.Battle.Table.BattleEffectInfo.Values.Where(static row => row.EffectType == 2).Select(static row => row.EffectId))
            Assert.True(usual == StatsAfter(rule), $"{rule} leaves something behind");

        static string StatsAfter(eBattleEffectType inRule)
        {
            var run = new HandRun();
            run.MakeMyth();
            run.Battle.Unit.AddUnit([101006, 102002, 103001, 103003], eArrival.None);
            foreach (var rule in (eBattleEffectType[])[inRule, eBattleEffectType.ALL_STUN_IMMUNITY])
            {
                run.Rule(rule);
                run.StartWave();
                run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
                if (run.Battle.Wave.CurrentWave == 1) run.WinWave();
            }
            // The serializer skips fields by default; without IncludeFields, a leftover held in a
            // field would go unnoticed.
            return JsonSerializer.Serialize(run.Battle.Unit.SpawnedPlayerUnits.Select(static unit => unit.statData), new JsonSerializerOptions { IncludeFields = true });
        }
    }

    [Fact]
    public void WhoeverBoreLeanWavesIsPaidWhenTheRuleEnds()
    {
        run.Rule(eBattleEffectType.COIN_DECREASE_GET_EQUIP, 3000, 4);
        Assert.Empty(run.Battle.Equipment.InventoryEquipDic);
        run.Rule(eBattleEffectType.EXECUTION);
        Assert.Equal(4, run.Battle.Equipment.InventoryEquipDic.Count);
        Assert.False(Rules.GetBattleEffect(eBattleEffectType.COIN_DECREASE_GET_EQUIP, out _));
    }
}
