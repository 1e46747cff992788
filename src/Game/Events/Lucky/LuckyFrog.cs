/*
 * Moves the frog in two parts: the node itself travels along X, while the figure inside it rises
 * and sinks. HopTo, DiveTo and Crown are awaited by the claim, one after another, and swap the
 * picture through Show. Splash only notes the time, from which OnDraw works out the ring on the
 * water.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The dice frog who goes from stone to stone. Once he has reached the last one he is king for the day.</summary>
internal sealed class LuckyFrog : Node
{
    private const float HOP = 90, SIZE = 1.72f, SPLASH_SECONDS = 0.5f, UP = 0.2f, DOWN = 0.16f;

    /// <summary>Until he is in the water and swims off.</summary>
    public const float JUMP_IN = UP + DOWN;

    /// <summary>
    /// The negative width mirrors the figure; Crown must keep the sign when it scales, or he would
    /// turn round.
    /// </summary>
    private readonly Figure figure = new("lucky-frog") { Scale = new Vector2(-SIZE, SIZE) };
    /// <summary>
    /// Infinitely long ago, so no ring is drawn before the first splash.
    /// </summary>
    private double splash = double.NegativeInfinity;

    public LuckyFrog() => Add(figure);

    public bool IsKing
    {
        set => Show(value ? "lucky-frog-king" : "lucky-frog");
    }

    public async Task HopTo(float inX, float inSeconds)
    {
        Show("lucky-frog-walk");
        float from = X;
        await this.Count(0, 1, inSeconds, way =>
        {
            X = from + (inX - from) * way;
            // Half way the sine is 1 and he is 90 above the stone; at both ends he is back at 0.
            figure.Y = -HOP * MathF.Sin(way * MathF.PI);
        }, Ease.InOutSine).Done;
        Splash();
        Show("lucky-frog");
    }

    public async Task DiveTo(float inX, float inSeconds)
    {
        // Up 50 and down 90 leaves him 40 below the stone after JUMP_IN seconds, the same delay
        // the strip waits before it scrolls.
        await figure.Over(UP).MoveBy(new Vector2(0, -50), Ease.Out).Then(DOWN).MoveBy(new Vector2(0, 90), Ease.In).Done;
        Splash();
        Show("lucky-frog-swim");
        // The swimming picture has its own height in the water; the last move lifts him from here
        // to the stone.
        figure.Y = 16;
        await this.Count(X, inX, inSeconds, to => X = to, Ease.Linear).Done;
        Splash();
        Show("lucky-frog");
        await figure.Over(0.3f).MoveTo(Vector2.Zero, Ease.Back).Done;
    }

    /// <summary>A white flash, and he wears the crown.</summary>
    public async Task Crown()
    {
        await figure.Over(0.25f).Count(0, 1, white => figure.Wash = SKColors.White.At(white)).ScaleTo(new Vector2(-SIZE, SIZE) * 1.2f).Done;
        // The picture changes while he is wholly white, which hides the swap.
        Show("lucky-frog-king");
        await figure.Over(0.4f).Count(1, 0, white => figure.Wash = SKColors.White.At(white)).ScaleTo(new Vector2(-SIZE, SIZE), Ease.Back).Done;
        figure.Wash = null;
    }

    protected override void OnDraw(Painter inPainter)
    {
        float since = (float)(Clock.RealTime - splash) / SPLASH_SECONDS;
        // After a quarter of a second this is 0.5: the ring is drawn at scale 1.1 and half faded.
        if (since is < 0 or > 1) return;
        inPainter.Push(Matrix3x2.CreateScale(0.6f + since), 1 - since);
        new Ring().DrawWith(inPainter);
        inPainter.Pop();
    }

    private void Splash() => splash = Clock.RealTime;

    private void Show(string inPicture)
    {
        figure.Picture = inPicture;
        figure.Play("Idle");
    }

    private sealed record Ring() : Paint(new Vector2(1))
    {
        /// <summary>
        /// The paint measures only 1, and the outer ring reaches 166 to each side, plus its line.
        /// </summary>
        protected override float Overhang => 180;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.StrokePath("M-130 8A130 38 0 0 1 130 8A130 38 0 0 1-130 8Z", Colors.White.At(0.8f), 6);
            inCanvas.StrokePath("M-166 8A166 50 0 0 1 166 8A166 50 0 0 1-166 8Z", Colors.White.At(0.35f), 5);
        }
    }
}
