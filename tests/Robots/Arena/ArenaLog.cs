/*
 * Keeps three running sums per spawn id, fed through the log calls that it overrides, so a test
 * can read what a unit did after a fight. A unit without an entry starts from 0, and sums are long
 * because many int values add up.
 */
namespace Fair.Robots;

/// <summary>Adds up what each unit did, whoever it is.</summary>
public sealed class ArenaLog(BattleManager inBattle) : BattleLogControl(inBattle)
{
    public Dictionary<int, long> Dealt { get; } = [];

    public Dictionary<int, long> Taken { get; } = [];

    public Dictionary<int, long> Healed { get; } = [];

    public override void UpdateAddAttackValue(int inSpawnId, int inAddValue) => Add(Dealt, inSpawnId, inAddValue);

    public override void UpdateAddDamagedValue(int inSpawnId, int inAddValue) => Add(Taken, inSpawnId, inAddValue);

    public override void UpdateAddHealedValue(int inSpawnId, int inAddValue) => Add(Healed, inSpawnId, inAddValue);

    private static void Add(Dictionary<int, long> inSums, int inSpawnId, int inValue) =>
        inSums[inSpawnId] = inSums.GetValueOrDefault(inSpawnId) + inValue;
}
