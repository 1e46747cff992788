/*
 * Builds the title's backdrop out of children added from back to front: fairground, friends,
 * fireflies, veil, hedge. SplashUI wakes these children one at a time, and TitleUICommon fades the
 * whole in.
 */
using System.Numerics;

namespace Fair.Game.Startup;

/// <summary>The fair in the evening with friends on its meadow, as the title shows it.</summary>
internal sealed class EveningFair : Node
{
    /// <summary>
    /// Ordered by Y, so that friends further down, who stand nearer, are painted over those behind
    /// them.
    /// </summary>
    private static readonly (string Figure, int X, int Y, float Scale, bool IsLookingRight)[] troupe =
    [
        ("103001-mage-owl", 408, 1012, 1, true), ("104007-gunner-duck", 690, 1012, 1, false),
        ("105208-healer-sheep", 214, 1080, 1.2f, true), ("105201-mecha-hamster", 880, 1080, 1.25f, false),
        ("105209-poison-toad-king", 176, 1300, 1.5f, true), ("105007-ninja-cat", 908, 1300, 1.55f, false),
        ("105106-dragon-rider-mouse", 552, 1330, 2, false),
    ];

    public EveningFair()
    {
        Add(new Fairground());
        Add(troupe.Select(Stand));
        Add(new Fireflies(), new Veil(1400, 520, (0, Colors.Dusk.WithAlpha(0)), (0.5f, Colors.Dusk.At(0.3f)), (0.8f, Colors.Dusk.At(0.65f)), (1, Colors.Dusk)), new Hedge());
    }

    private static Figure Stand((string Figure, int X, int Y, float Scale, bool IsLookingRight) inFriend)
    {
        var (picture, x, y, scale, isLookingRight) = inFriend;
        // A negative X scale mirrors the figure: the owl gets (-1, 1), the duck (1, 1).
        var figure = new Figure(picture) { Position = new Vector2(x, y), Scale = new Vector2(isLookingRight ? -scale : scale, scale) };
        figure.Play("Idle");
        return figure;
    }
}
