/*
 * Moves crowding units apart through their Aside offset and leaves Position alone. Each late
 * update gathers the units in battle, lets Part add up the pushes of every pair, and then shifts
 * each Aside by its push and a pull back to zero. An index means the same unit in crowd and
 * pushes, so crowd must not change between these steps.
 */
using System.Numerics;
using Fair.Game.Battle.Control;

namespace Fair.Game.Battle.Units;

/// <summary>Shows units that crowd on one spot a little beside each other, so that each of them is seen. Where they stand for the fight does not change.</summary>
public sealed class ElbowRoom(BattleManager inBattle) : Node("ElbowRoom")
{
    private const float PART_OF_SIZE = 0.75f;
    private const float FARTHEST = 0.7f;
    private const float PUSH = 5, RETURN = 1.5f;
    private const float SAME_SPOT = 0.01f;

    private readonly List<UnitBase> crowd = [];
    private Vector2[] pushes = [];

    protected override void OnLateUpdate()
    {
        if (inBattle.isPause) return;
        crowd.Clear();
        foreach (var unit in inBattle.Unit.SpawnedAllUnits)
        {
            // An active unit outside the battle meets neither case and keeps the Aside it has.
            if (unit.activeSimulation && unit.isInBattle) crowd.Add(unit);
            else if (!unit.activeSimulation) unit.Aside = Vector2.Zero;
        }
        if (pushes.Length < crowd.Count) pushes = new Vector2[2 * crowd.Count];
        Array.Clear(pushes);
        for (int i = 0; i < crowd.Count; i++)
            for (int other = 0; other < i; other++) Part(i, other);
        for (int i = 0; i < crowd.Count; i++)
        {
            var aside = crowd[i].Aside;
            aside += (pushes[i] * PUSH - aside * RETURN) * Clock.Delta;
            float length = aside.Length();
            crowd[i].Aside = length > FARTHEST ? aside * (FARTHEST / length) : aside;
        }
    }

    private void Part(int inOne, int inOther)
    {
        UnitBase one = crowd[inOne], other = crowd[inOther];
        float room = (one.UnitAreaSize + other.UnitAreaSize) * PART_OF_SIZE;
        var way = one.Position + one.Aside - other.Position - other.Aside;
        float squared = way.LengthSquared();
        if (squared >= room * room) return;
        float distance = MathF.Sqrt(squared);
        // With sizes of 0.4 each, room is 0.6; at a distance of 0.5 both are pushed by 0.1, in
        // opposite ways. Almost on one spot there is no usable direction between them, so the
        // spawnId gives a steady one.
        var push = (distance < SAME_SPOT ? AnyWay(one.spawnId) : way / distance) * (room - distance);
        pushes[inOne] += push;
        pushes[inOther] -= push;
    }

    private static Vector2 AnyWay(int inNumber)
    {
        var (y, x) = MathF.SinCos(inNumber * 2.4f);
        return new Vector2(x, y);
    }
}
