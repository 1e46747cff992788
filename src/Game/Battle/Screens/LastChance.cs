using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>All but the last reel step back: it grows in the light, over its neighbour, and may still bring more.</summary>
public sealed class LastChance : Node
{
    private const float GROWN = 1.5f, RIGHT_EDGE = 1056;

    private readonly Dimming dark = new(0.62f);
    private readonly Rays rays = new(2600, Colors.Of(0xFFE9A8).At(0.3f)) { Speed = 40 };
    private readonly Reel reel = new(BattleMachine.Strip);

    public LastChance()
    {
        IsActive = false;
        dark.IsTouchable = false;
        Add(dark, new ScreenBox(align: eAlign.Start) { rays, reel });
    }

    /// <summary>Game seconds.</summary>
    public async Task Play(Reel inReel, float inSeconds)
    {
        var place = inReel.StageCenter;
        reel.Position = place - inReel.Size / 2;
        rays.Position = place - new Vector2(1300);
        reel.Run();
        IsActive = true;
        float aside = MathF.Min(0, RIGHT_EDGE - place.X - GROWN / 2 * inReel.Size.X);
        dark.FadeIn(0.08f);
        rays.FadeIn(0.1f);
        try
        {
            await reel.Over(0.7f * inSeconds).OnGameTime().ScaleTo(GROWN, Ease.InOutSine).MoveXTo(reel.X + aside, Ease.InOutSine)
                .Then(0.2f * inSeconds)
                .Then(0.1f * inSeconds).ScaleTo(1, Ease.InSine).MoveXTo(reel.X, Ease.InSine).Done.WaitAsync(BattleManager.Instance.RunEnded);
        }
        finally
        {
            IsActive = false;
            (reel.Scale, dark.Alpha) = (Vector2.One, 1);
        }
    }
}
