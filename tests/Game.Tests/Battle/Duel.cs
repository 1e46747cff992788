/*
 * Sets up a fight in which a unit's skills can be measured by the health its target loses. The
 * constructor makes the unit and the target, and further units may be added before the fight is
 * begun. Beginning resets the units and then overwrites their stats, so a unit added later keeps
 * its own numbers. Only after that are the blows read, frame by frame.
 */
using System.Numerics;

namespace Fair.Game.Tests.Battle;

/// <summary>One unit of ours with round numbers (100 attack, 1000 health, never critical by chance) and just the skills it is given, against a target that only stands there.</summary>
internal sealed class Duel
{
    /// <summary>
    /// Large enough that no test need fear the target dying.
    /// </summary>
    public const int HEALTH = 1_000_000_000;

    /// <param name="inSkills">"99: 20000|3|350" or, rolled at every attack, "1 always: 15000|80".</param>
    public Duel(int inId, params string[] inSkills)
    {
        Skirmish = new Skirmish(1, inId);
        Unit = Add(inId, inSkills);
        Target = Skirmish.AddTheirs(1.2f);
    }

    public Skirmish Skirmish { get; }

    public PlayerUnitBase Unit { get; }

    public UnitBase Target { get; }

    public PlayerUnitBase Add(int inId, string[] inSkills, Vector2 inPlace = default)
    {
        var unit = Skirmish.Arena.AddUnit(inId, 1, inPlace)!;
        var known = unit.abilityData.activeAbilityDic;
        // The unit's own skills go first, so only the listed ones can act. A repeated index
        // replaces the earlier skill.
        known.Clear();
        foreach (string skill in inSkills)
        {
            string[] words = skill.Split(": ");
            // "1 always: 15000|80" gives index 1, chance 100 and the values 15000 and 80. Without
            // "always" the chance is 0.
            int index = int.Parse(words[0].Split(' ')[0]);
            known[index] = new UnitAbilitySet
            {
                Id = inId * 1000 + index, SkillIndex = index, SkillProb = words[0].EndsWith("always", StringComparison.Ordinal) ? 100 : 0,
                SkillValues = [.. words[1].Split('|').Select(int.Parse)],
            };
        }
        return unit;
    }

    public void Begin(bool isGaugeFull = false)
    {
        foreach (var unit in Skirmish.Battle.Unit.SpawnedPlayerUnits) unit.BattleReset();
        Skirmish.Begin();
        foreach (var unit in Skirmish.Battle.Unit.SpawnedPlayerUnits)
        {
            var stat = unit.statData;
            stat.attackValue = stat.attackOriginValue = 100;
            stat.hpValue = stat.hpOriginValue = stat.currentHp = 1000;
            (stat.criProbOriginValue, stat.criValue) = (0, 2);
        }
        if (isGaugeFull) Unit.statData.currentSp = Unit.statData.SpValue;
        Target.statData.hpValue = Target.statData.currentHp = HEALTH;
        Target.ChangeState(StunState.Instance, 1000);
    }

    /// <summary>What the target loses, blow by blow.</summary>
    public int[] Blows(int inCount, double inMostSeconds = 30)
    {
        // Health is compared once a frame, so blows landing in the same frame appear as one sum.
        // If time runs out first, the array is shorter than asked.
        var blows = new List<int>();
        for (double time = 0; blows.Count < inCount && time < inMostSeconds; time += Skirmish.FRAME)
        {
            int before = Target.statData.CurrentHp;
            Skirmish.Run(Skirmish.FRAME);
            if (Target.statData.CurrentHp != before) blows.Add(before - Target.statData.CurrentHp);
        }
        return [.. blows];
    }
}
