/*
 * Draws a group of units together into one point with copies of their figures. The constructor
 * takes pictures and places from the living units and keeps each copy with its starting offset;
 * Start puts the effect on the field. The update in ShortEffect then moves Share, has OnPlay pose
 * the copies, and destroys the effect before it runs the callback.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>Friends hop together and are squashed into one light. Made while they still stand on their stone; a pause ends it at once.</summary>
public sealed class Gathering : ShortEffect
{
    private const float SECONDS = 0.24f, HOP = 0.7f, HEIGHT = 66, NEAR = 0.22f;

    private readonly List<(Figure Figure, Vector2 From)> friends = [];

    public Gathering(IEnumerable<UnitBase> inFriends)
    {
        var units = inFriends.ToArray();
        // Nobody to gather: this avoids dividing by 0, and Start still runs its time and calls
        // back.
        if (units.Length == 0) return;
        WorldPlace = units.Aggregate(Vector2.Zero, static (sum, unit) => sum + unit.WorldPosition) / units.Length;
        foreach (var unit in units.OrderBy(static unit => unit.DrawOrder))
        {
            var from = (unit.WorldPosition - WorldPlace) * new Vector2(PIXELS_PER_UNIT, -PIXELS_PER_UNIT);
            var figure = new Figure(unit.unitGO.Picture) { Position = from, IsShadowShown = false };
            friends.Add((figure, from));
            Add(figure);
        }
    }

    /// <summary>On the field, in their middle.</summary>
    public Vector2 WorldPlace { get; }

    private static BattleManager Battle => BattleManager.Instance;

    protected override bool IsCut => Battle.isPause;

    public void Start(Action inBecomeLight)
    {
        Battle.EffectViewContainerTrans.Add(this);
        WorldPosition = WorldPlace;
        foreach (var (figure, _) in friends) figure.Play("Idle");
        // Share is still 0 here, so the copies get their mirrored first pose before any update.
        OnPlay();
        Play(SECONDS, inBecomeLight);
    }

    protected override void OnPlay()
    {
        // The hop fills the first 0.7 of the time, the press the rest: at Share 0.85 hop is 1 and
        // press 0.5, which gives a scale of -1.2 by 0.69.
        float hop = Math.Min(1, Share / HOP), press = Math.Max(0, (Share - HOP) / (1 - HOP));
        float height = HEIGHT * 4 * hop * (1 - hop), stretch = 0.16f * MathF.Sin(hop * MathF.PI);
        foreach (var (figure, from) in friends)
        {
            figure.Position = from * (1 - (1 - NEAR) * Ease.InOutSine.At(hop)) - new Vector2(0, height);
            figure.Scale = new Vector2(-(1 - stretch + 0.4f * press), 1 + stretch - 0.62f * press);
            if (press > 0) figure.Wash = Colors.White.At(0.7f);
        }
    }

    protected override void GoBack() => Destroy();
}
