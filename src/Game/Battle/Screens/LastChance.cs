/*
 * Plays a short close-up of one reel over a darkened screen. The reel passed in lends only its
 * place and size; a second reel owned by this node is laid over it, runs, grows, holds and shrinks
 * back. The node stays inactive except while PlayLastChanceAction is being awaited.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>All but the last reel step back: it grows in the light, over its neighbour, and may still bring more.</summary>
public sealed class LastChance : Node
{
    private const float GROWN = 1.5f, RIGHT_EDGE = 1056;

    /// <summary>From the middle of the reel, and their sizes.</summary>
    private static readonly Vector3[] sparks = [new(-180, -265, 68), new(70, -315, 80), new(-240, 235, 52), new(20, 275, 68)];

    private readonly Dimming dark = new(0.62f);
    private readonly Rays rays = new(2600, Colors.Lantern.At(0.12f)) { Speed = 40 };
    private readonly Halo halo = new(0, 0, 420, Colors.GoldText.At(0.75f));
    private readonly Twinkle[] stars = [.. sparks.Select(static spark => new Twinkle(0, 0, spark.Z))];
    private readonly Reel reel = new(BattleMachine.Strip);

    public LastChance()
    {
        IsActive = false;
        dark.IsTouchable = false;
        Add(dark, new ScreenBox(align: eAlign.Start) { rays, halo, reel, stars });
    }

    /// <summary>Game seconds.</summary>
    public async Task PlayLastChanceAction(Reel inReel, float inSeconds)
    {
        var place = inReel.StageCenter;
        reel.Position = place - inReel.Size / 2;
        rays.Position = place - new Vector2(1300);
        halo.Position = place - new Vector2(420);
        // Positions are top left corners, so half of each star's size (Z) comes off its offset
        // from the middle.
        for (int i = 0; i < stars.Length; i++) stars[i].Position = place + new Vector2(sparks[i].X - sparks[i].Z / 2, sparks[i].Y - sparks[i].Z / 2);
        reel.Run();
        IsActive = true;
        // Zero or negative: a reel 200 wide centred at 960 would reach 1110 when grown, so it
        // moves 54 to the left.
        float aside = MathF.Min(0, RIGHT_EDGE - place.X - GROWN / 2 * inReel.Size.X);
        dark.FadeIn(0.08f);
        foreach (var light in (Node[])[rays, halo, .. stars]) light.FadeIn(0.1f);
        try
        {
            // The three parts add up to inSeconds. The last reel.X is read while the chain is
            // built, so it means the starting place.
            await reel.Over(0.7f * inSeconds).OnGameTime().ScaleTo(GROWN, Ease.InOutSine).MoveXTo(reel.X + aside, Ease.InOutSine)
                .Then(0.2f * inSeconds)
                .Then(0.1f * inSeconds).ScaleTo(1, Ease.InSine).MoveXTo(reel.X, Ease.InSine).Done.OrUntil(BattleManager.Instance.RunEnded);
        }
        finally
        {
            // Runs also when the run ends early or the wait throws, so the next call starts from
            // normal scale and full darkness.
            IsActive = false;
            (reel.Scale, dark.Alpha) = (Vector2.One, 1);
        }
    }
}
