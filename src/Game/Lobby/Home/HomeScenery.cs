/*
 * Sets the background of the lobby's home: two fairgrounds, one per look, with idle figures,
 * fireflies and a veil in front. It follows the battle mode, and Show fades the hard fairground in
 * or out over the normal one, which stays active underneath.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>The fair as it waits for the next run, with friends on its meadow. Another mode fades in.</summary>
public sealed class HomeScenery : Node
{
    private const float FADE = 0.4f;

    /// <summary>
    /// Ordered from back to front: a larger Y stands nearer, is drawn later and is mostly scaled
    /// larger.
    /// </summary>
    private static readonly (string Figure, int X, int Y, float Scale, bool IsLookingRight)[] troupe =
    [
        ("103001", 410, 1024, 1, true), ("104007", 690, 1024, 1, false), ("105208", 222, 1066, 1.12f, true), ("105201", 872, 1066, 1.18f, false),
        ("105209", 156, 1246, 1.3f, true), ("105007", 916, 1246, 1.4f, false), ("105106", 552, 1262, 1.72f, false),
    ];

    private readonly Fairground normal = new(), hard = new(isHard: true);

    public HomeScenery()
    {
        Add(normal, hard);
        Add(troupe.Select(Stand));
        Add(new Fireflies(), new Veil(1270, 460, (0, Colors.Of(0x2A1748).WithAlpha(0)), (0.32f, Colors.Of(0x2A1748).At(0.6f)), (1, Colors.Of(0x2A1748))));
        // Set before following starts, so that a first call with the current mode returns early in
        // Show and nothing fades.
        hard.IsActive = IsHard;
        this.Follow(static () => IsHard, Show);
    }

    private static bool IsHard => ContentsPartSystem.Instance.Battle.CurBattleData.CurrentBattleMode == eBattleMode.HARD;

    private static Figure Stand((string Figure, int X, int Y, float Scale, bool IsLookingRight) inFriend)
    {
        var (picture, x, y, scale, isLookingRight) = inFriend;
        // A negative X scale mirrors the figure, since the pictures look left by themselves.
        var figure = new Figure(picture) { Position = new Vector2(x, y), Scale = new Vector2(isLookingRight ? -scale : scale, scale) };
        figure.Play("Idle");
        return figure;
    }

    /// <summary>The one below stays until the other covers it.</summary>
    private void Show(bool isHard)
    {
        if (hard.IsActive == isHard) return;
        hard.StopTweens();
        hard.IsActive = true;
        // Once faded out, the hard fairground is switched off and its alpha put back to 1, ready
        // for the next time.
        if (isHard) hard.FadeIn(FADE);
        else hard.Over(FADE).FadeTo(0).Then(() => (hard.IsActive, hard.Alpha) = (false, 1));
    }
}
