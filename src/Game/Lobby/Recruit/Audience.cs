/*
 * Seats a row of figures below the visible edge and moves the whole overlay to bring them in or
 * out. Come activates and raises it, Leave lowers and then deactivates it, and Cheer animates the
 * single figures on top of that.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Friends who watch the weighing from the lower edge. They come when it begins, hold their breath, and cheer.</summary>
public sealed class Audience : Overlay
{
    private const float GROUND = 1876, HIDDEN = 320, ARRIVAL = 0.35f, STEP = 0.05f;

    private static readonly (string Figure, float X, float Scale)[] seats =
        [("103003", 92, 1.4f), ("102006", 284, 1.4f), ("101007", 452, 1.4f), ("101006", 624, 1.4f), ("104007", 800, 1.4f), ("102002", 980, 1.4f)];

    private readonly FigureImage[] friends;

    public Audience() : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        // The pivot at the feet keeps them on the ground while Cheer squashes and stretches.
        Add(friends = [.. seats.Select(static seat => new FigureImage(seat.Figure, scale: seat.Scale, isOurs: seat.X < Stage.Width / 2) { Pivot = new Vector2(0.5f, 1) }
            .At(seat.X - 55 * seat.Scale, GROUND + HIDDEN - 122 * seat.Scale))]);
        IsActive = false;
    }

    public void Come()
    {
        IsActive = true;
        Move(-HIDDEN, Ease.Back);
    }

    public void Leave()
    {
        // It stays active until the way down is over, or the friends would vanish at once.
        if (IsActive) Move(0, Ease.In).Then(() => IsActive = false);
    }

    /// <summary>Everybody jumps, not quite at once.</summary>
    public void Cheer(int inTimes)
    {
        // With six friends the delay alternates between 0 and 3 * 0.05 = 0.15 seconds. Each jump
        // goes 58 up and 58 down, so repeats don't drift.
        for (int i = 0; i < friends.Length; i++)
            friends[i].Over(0.08f).ScaleTo(new Vector2(1.08f, 0.9f)).Then(0.16f).ScaleTo(new Vector2(0.95f, 1.08f)).MoveBy(new Vector2(0, -58), Ease.Out)
                .Then(0.14f).MoveBy(new Vector2(0, 58), Ease.In).ScaleTo(1).Delay(i * 3 % friends.Length * STEP).Loop(inTimes);
    }

    private Tween Move(float inTo, Ease inEase)
    {
        this.StopTweens();
        return this.Over(ARRIVAL).MoveYTo(inTo, inEase);
    }
}
