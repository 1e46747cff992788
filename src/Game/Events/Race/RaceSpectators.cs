/*
 * Sets fourteen figures beside the race lanes and makes one of them hop at a time. The constructor
 * turns each row of crowd into an idle figure in its lane and keeps its resting height as Ground.
 * OnUpdate derives the whole motion from Clock.RealTime, so there is no state to carry from frame
 * to frame.
 */
using System.Numerics;

namespace Fair.Game.Events;

/// <summary>Friends on the hill. One at a time, somebody jumps for joy.</summary>
internal sealed class RaceSpectators : Node
{
    private const float SIZE = 0.62f, HOP_SECONDS = 0.45f, HOP = 14;

    private static readonly (string Figure, float X, float Below, int Lane, bool IsLookingRight)[] crowd =
    [
        ("101005-bandit-raccoon", 560, 118, 0, true), ("105208-healer-sheep", 900, 118, 0, false), ("103005-squirrel", 990, 118, 0, false),
        ("102006-digger-mole", 690, 118, 1, true), ("101007-hedgehog", 786, 118, 1, false),
        ("104003-bear", 634, 118, 2, true), ("102001-archer-fox", 880, 118, 2, false), ("103001-mage-owl", 960, 118, 2, false),
        ("101006-newt", 560, 118, 3, true), ("103003-otter", 800, 118, 3, true), ("105211-pup", 884, 118, 3, false),
        ("101102-guard-turtle", 600, 118, 4, true), ("105210-beaver", 700, 118, 4, true), ("104007-gunner-duck", 950, 118, 4, false),
    ];

    private readonly (Figure Figure, float Ground)[] friends;

    public RaceSpectators()
    {
        friends = [.. crowd.Select(static one =>
        {
            var place = RaceLane.At(one.X, one.Below) + new Vector2(0, RaceLane.FIRST + RaceLane.APART * one.Lane);
            var figure = new Figure(one.Figure) { Position = place, Scale = new Vector2(one.IsLookingRight ? -SIZE : SIZE, SIZE) };
            figure.Play("Idle");
            return (figure, place.Y);
        })];
        Add(friends.Select(static friend => friend.Figure));
    }

    protected override void OnUpdate()
    {
        float beat = (float)Clock.RealTime / HOP_SECONDS;
        // The step of 5 shares no factor with 14, so beats 0, 1, 2, 3 pick 0, 5, 10, 1 and
        // everybody has a turn before anybody repeats. A crowd of 10 or 15 would leave some out.
        int who = (int)beat * 5 % friends.Length;
        for (int i = 0; i < friends.Length; i++)
            friends[i].Figure.Y = friends[i].Ground - (i == who ? HOP * MathF.Sin(beat % 1 * MathF.PI) : 0);
    }
}
