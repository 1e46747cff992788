using System.Numerics;
using Fair.Engine;
using SkiaSharp;

namespace Fair.TestKit;

/// <summary>
/// An endless fight with everything the engine has to move at its busiest: two lines that hold against each other, strike, shoot and fall,
/// numbers, sparks and leaves. It knows none of the game's rules.
/// </summary>
public sealed class Skirmish : Field
{
    private const float HALF_WIDTH = 5.8f, HALF_HEIGHT = 4.9f, ELBOW_ROOM = 0.6f;

    /// <summary>Who stands in the first third, and who shoots from behind.</summary>
    private static readonly string[][]
        friends =
        [
            ["101005-bandit-raccoon", "105007-ninja-cat", "102006-digger-mole", "104003-bear", "101007-hedgehog", "105106-dragon-rider-mouse"],
            ["102001-archer-fox", "103001-mage-owl", "104007-gunner-duck", "105208-healer-sheep", "103003-otter", "105201-mecha-hamster"],
        ],
        monsters = [["201001-soot", "201004-bone-imp", "201017-thistle"], ["201006-lost-lantern", "201009-bat", "201001-soot", "201006-lost-lantern", "201009-bat", "202006-moon-moth"]];

    private static readonly Vector2 across = new(1, 3);

    private static readonly ParticleStyle drift = new()
    {
        Shape = eParticleShape.Leaf, Colors = [SKColor.Parse("#FFF6CF"), SKColor.Parse("#F7B7D2")],
        Speed = (10, 50), Life = (2, 4), Size = (12, 8), Drag = 0, Spin = 120,
    };

    private readonly Random random = new(1);

    public Skirmish(int inFriends = 66, int inMonsters = 16, float inDriftPerSecond = 90)
    {
        Camera.Size = Fair.Engine.Stage.Height / 2 / 90;
        Camera.Position = new Vector2(0, -0.5f);
        LineUp(friends, inFriends, isFriend: true);
        LineUp(monsters, inMonsters, isFriend: false);
        var wind = new Emitter(Particles, drift, inDriftPerSecond);
        Add(wind);
        wind.MoveAlong([new(-HALF_WIDTH, HALF_HEIGHT), new(HALF_WIDTH, 0), new(0, -HALF_HEIGHT), new(-HALF_WIDTH, 0), Vector2.Zero], 3, Ease.Linear).Loop();
        foreach (var layer in (Node[])[Particles, Texts])
        {
            layer.DrawOrder = int.MaxValue;
            Add(layer);
        }
    }

    public List<Fighter> Fighters { get; } = [];

    public Particles Particles { get; } = new();

    public FloatingTexts Texts { get; } = new();

    public int RollBlow() => random.Next(35, 75);

    /// <summary>Those straight across count as nearer: so everybody has somebody, and no crowd forms round one.</summary>
    public Fighter? FindNearest(Fighter inFor)
    {
        Fighter? nearest = null;
        float least = float.MaxValue;
        foreach (var other in Fighters)
        {
            if (other.IsFriend == inFor.IsFriend || other.Health <= 0) continue;
            float distance = ((other.Position - inFor.Position) * across).LengthSquared();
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

    /// <summary>In columns from the middle outwards, each a little askew; the fewer they are, the wider they stand.</summary>
    private void LineUp(string[][] inKinds, int inCount, bool isFriend)
    {
        int columns = (int)MathF.Ceiling(MathF.Sqrt(inCount / 2f)), rows = (inCount + columns - 1) / columns;
        for (int i = 0; i < inCount; i++)
        {
            int column = i / rows, row = i % rows;
            float x = 0.5f + (HALF_WIDTH - 0.6f) * column / columns + 0.3f * (row % 2) + 0.2f * random.NextSingle();
            float y = HALF_HEIGHT * (2 * (row + 0.25f + 0.5f * (column % 2)) / rows - 1) + 0.2f * random.NextSingle();
            string[] kinds = inKinds[i < inCount / 3 ? 0 : 1];
            var fighter = new Fighter(this, kinds[i % kinds.Length], new Vector2(isFriend ? -x : x, y), isFriend, isShooting: kinds == inKinds[1]);
            Fighters.Add(fighter);
            Add(fighter);
        }
    }
}
