using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>Shows close fighters so far apart that each face and each gauge is seen. Where they stand for the fight does not change.</summary>
public sealed class ElbowRoom(BattleManager inBattle) : Node("ElbowRoom")
{
    /// <summary>For each unit of their sizes, beside each other.</summary>
    private const float ROOM = 1.5f;

    /// <summary>One behind another they need less: the nearer one hides no more than the other's feet.</summary>
    private const float DEPTH = 1.25f;

    private const float FARTHEST = 1.3f;
    private const float PUSH = 6, RETURN = 0.8f, RETURN_AFTERWARDS = 6;
    private const float SAME_SPOT = 0.01f;

    private readonly List<UnitBase> crowd = [];
    private Vector2[] places = [], pushes = [];
    private float[] sizes = [];
    private bool isLooking;

    protected override void OnLateUpdate()
    {
        if (inBattle.isPause) return;
        isLooking = !isLooking; // every other frame is enough to see who is in whose way
        if (isLooking) LookRound();
        for (int i = 0; i < crowd.Count; i++)
        {
            var (unit, aside, push) = (crowd[i], crowd[i].Aside, pushes[i]);
            if (!unit.activeSimulation || (aside == Vector2.Zero && push == Vector2.Zero)) continue;
            aside += (push * PUSH - aside * RETURN) * Clock.Delta;
            float length = aside.Length();
            if (length > FARTHEST) aside *= FARTHEST / length;
            var place = unit.Position;
            unit.Aside = Meadow.Inside(place + aside) - Meadow.Inside(place);
        }
    }

    private void LookRound()
    {
        crowd.Clear();
        foreach (var unit in inBattle.Unit.SpawnedAllUnits)
        {
            if (unit.activeSimulation && unit.isInBattle) crowd.Add(unit);
            else if (!unit.activeSimulation) unit.Aside *= Math.Max(0, 1 - 2 * RETURN_AFTERWARDS * Clock.Delta);
        }
        Measure();
        for (int i = 1; i < crowd.Count; i++)
            for (int other = 0; other < i; other++) Part(i, other);
    }

    private void Measure()
    {
        if (sizes.Length < crowd.Count) (places, pushes, sizes) = (new Vector2[2 * crowd.Count], new Vector2[2 * crowd.Count], new float[2 * crowd.Count]);
        Array.Clear(pushes);
        for (int i = 0; i < crowd.Count; i++)
        {
            var unit = crowd[i];
            places[i] = (unit.Position + unit.Aside) * new Vector2(1, DEPTH);
            sizes[i] = unit.UnitAreaSize * unit.Scale.X;
        }
    }

    /// <summary>The smaller one steps aside for the greater.</summary>
    private void Part(int inOne, int inOther)
    {
        float size = sizes[inOne] + sizes[inOther], room = size * ROOM;
        var way = places[inOne] - places[inOther];
        float squared = way.LengthSquared();
        if (squared >= room * room) return;
        float distance = MathF.Sqrt(squared);
        var push = (distance < SAME_SPOT ? AnyWay(crowd[inOne].spawnId) : way / distance) * (2 * (room - distance) / size);
        pushes[inOne] += push * sizes[inOther];
        pushes[inOther] -= push * sizes[inOne];
    }

    private static Vector2 AnyWay(int inNumber)
    {
        var (y, x) = MathF.SinCos(inNumber * 2.4f);
        return new Vector2(x, y);
    }
}
