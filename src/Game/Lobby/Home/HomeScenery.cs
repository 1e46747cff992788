using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>The fair by evening with friends on its meadow.</summary>
public sealed class HomeScenery : Node
{
    private static readonly (string Figure, int X, int Y, float Scale, bool IsLookingRight)[] troupe =
    [
        ("103001-mage-owl", 410, 1024, 1, true), ("104007-gunner-duck", 690, 1024, 1, false),
        ("105208-healer-sheep", 222, 1066, 1.12f, true), ("105201-mecha-hamster", 872, 1066, 1.18f, false),
        ("105209-poison-toad-king", 156, 1246, 1.3f, true), ("105007-ninja-cat", 916, 1246, 1.4f, false),
        ("105106-dragon-rider-mouse", 552, 1262, 1.72f, false),
    ];

    public HomeScenery()
    {
        Add(Backdrop.Fair());
        Add(troupe.Select(static friend =>
        {
            var figure = new Figure(friend.Figure) { Position = new Vector2(friend.X, friend.Y), Scale = new Vector2(friend.IsLookingRight ? -friend.Scale : friend.Scale, friend.Scale) };
            figure.Play("Idle");
            return figure;
        }));
        Add(new Veil(1270, 460, (0, Colors.Of(0x2A1748).WithAlpha(0)), (0.32f, Colors.Of(0x2A1748).At(0.6f)), (1, Colors.Of(0x2A1748))));
    }
}
