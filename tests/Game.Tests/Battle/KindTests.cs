using System.Numerics;
using Fair.Game.Battle.Arena;
using Fair.Game.Battle.Units;

namespace Fair.Game.Tests.Battle;

public sealed class KindTests
{
    private const double MOST_SECONDS = 120;

    /// <summary>Everybody who can fight, of both sides.</summary>
    public static TheoryData<int> Everybody
    {
        get
        {
            var sheets = new Arena().Battle.LocalSheet;
            return [.. sheets.MonsterInfo.MonsterDic.Keys, .. sheets.UnitInfo.UnitDic.Keys];
        }
    }

    /// <summary>Against a fixed opponent, without a word of complaint, with sounds that exist, and twice the same way.</summary>
    [Theory]
    [MemberData(nameof(Everybody))]
    public void EachFightsUntilOneFalls(int inId)
    {
        var told = new List<string>();
        var sink = Log.Sink;
        Log.Sink = told.Add;
        try
        {
            string first = Fight(inId);
            Assert.Equal(first, Fight(inId));
        }
        finally
        {
            Log.Sink = sink;
        }
        Assert.Empty(told);
    }

    private static string Fight(int inId)
    {
        var skirmish = new Skirmish(3, inId);
        bool isMonster = inId / 100000 == 2;
        UnitBase unit = isMonster ? skirmish.Arena.AddMonster(inId, 3, new Vector2(3, 0))! : skirmish.Arena.AddUnit(inId, 12, new Vector2(-3, 0))!;
        UnitBase opponent = isMonster ? skirmish.AddOurs(-3) : skirmish.AddTheirs(3);
        var unknown = new List<string>();
        skirmish.Arena.Scene.SoundPlayed += sound =>
        {
            if (SoundLibrary.Shared.Find(sound) == null) unknown.Add(sound);
        };
        skirmish.Begin();
        opponent.statData.hpValue = opponent.statData.currentHp = unit.statData.AttackValue * 40;
        opponent.statData.attackValue = unit.statData.HpValue / 20;
        double seconds = 0;
        for (; unit.isInBattle && opponent.isInBattle && seconds < MOST_SECONDS; seconds += 0.5) skirmish.Run(0.5);
        Assert.True(seconds < MOST_SECONDS, $"{inId} has {unit.statData.CurrentHp}, its opponent {opponent.statData.CurrentHp} left.");
        Assert.True(opponent.statData.CurrentHp < opponent.statData.HpValue, "It did no harm.");
        skirmish.Run(3);
        Assert.Empty(unknown);
        return string.Join(' ', skirmish.Battle.Unit.SpawnedAllUnits.Select(one => $"{one.UnitId} {one.WorldPosition} {one.statData.CurrentHp}")) + seconds;
    }
}
