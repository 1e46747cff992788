using System.Numerics;
using Fair.Engine;
using SkiaSharp;

namespace Fair.TestKit;

/// <summary>
/// An endless fight with everything the engine has to move at its busiest: two crowds that walk, strike and fall,
/// numbers, sparks, arrows and beams. It knows none of the game's rules.
/// </summary>
public sealed class Skirmish : Field
{
    private const float HALF_WIDTH = 5.4f, HALF_HEIGHT = 4.2f, ELBOW_ROOM = 0.8f;

    private static readonly string[] friends =
    [
        "101005-bandit-raccoon", "102001-archer-fox", "103001-mage-owl", "104007-gunner-duck", "102006-digger-mole", "105007-ninja-cat",
        "105208-healer-sheep", "104003-bear", "103003-otter", "101007-hedgehog", "105106-dragon-rider-mouse", "105201-mecha-hamster",
    ];

    private static readonly string[] monsters = ["201001-soot", "201004-bone-imp", "201017-thistle", "201006-lost-lantern", "201009-bat", "202006-moon-moth"];

    private static readonly ParticleStyle drift = new()
    {
        Shape = eParticleShape.Leaf, Colors = [SKColor.Parse("#FFF6CF"), SKColor.Parse("#F7B7D2")],
        Speed = (10, 50), Life = (2, 4), Size = (12, 8), Drag = 0, Spin = 120,
    };

    private readonly Random random = new(1);

    public Skirmish(int inFriends = 66, int inMonsters = 16, float inDriftPerSecond = 100)
    {
        Camera.Size = Fair.Engine.Stage.Height / 2 / 90;
        Camera.Position = new Vector2(0, -2.6f);
        for (int i = 0; i < inFriends; i++) Stand(friends[i % friends.Length], isFriend: true);
        for (int i = 0; i < inMonsters; i++) Stand(monsters[i % monsters.Length], isFriend: false);
        var wind = new Emitter(Particles, drift, inDriftPerSecond);
        Add(wind);
        wind.MoveAlong([new(-HALF_WIDTH, HALF_HEIGHT), new(HALF_WIDTH, 0), new(0, -HALF_HEIGHT), new(-HALF_WIDTH, 0), Vector2.Zero], 3, Ease.Linear).Loop();
        foreach (var layer in (Node[])[Streaks, Particles, Texts])
        {
            layer.DrawOrder = int.MaxValue;
            Add(layer);
        }
    }

    public List<Fighter> Fighters { get; } = [];

    public Particles Particles { get; } = new();

    public Streaks Streaks { get; } = new();

    public FloatingTexts Texts { get; } = new();

    public Vector2 PlaceFor(bool isFriend) =>
        new((isFriend ? -1 : 1) * random.NextSingle() * HALF_WIDTH, (random.NextSingle() * 2 - 1) * HALF_HEIGHT);

    public Fighter? FindNearest(Fighter inFor)
    {
        Fighter? nearest = null;
        float least = float.MaxValue;
        foreach (var other in Fighters)
        {
            if (other.IsFriend == inFor.IsFriend || other.Health <= 0) continue;
            float distance = Vector2.DistanceSquared(other.Position, inFor.Position);
            if (distance < least) (least, nearest) = (distance, other);
        }
        return nearest;
    }

    /// <summary>Keeps a crowd apart, so that each of them is seen.</summary>
    public Vector2 CrowdingAt(Fighter inFor)
    {
        var away = Vector2.Zero;
        foreach (var other in Fighters)
        {
            var way = inFor.Position - other.Position;
            float distance = way.Length();
            if (other != inFor && other.Health > 0 && distance is > 0 and < ELBOW_ROOM) away += way / distance * (ELBOW_ROOM - distance);
        }
        return away;
    }

    private void Stand(string inFigure, bool isFriend)
    {
        var fighter = new Fighter(this, inFigure, isFriend);
        Fighters.Add(fighter);
        Add(fighter);
    }
}
