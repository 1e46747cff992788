using System.Numerics;

namespace Fair.Game.Look;

/// <summary>Rewards burst out of where they were won and fly to their counter.</summary>
public static class RewardFlight
{
    private const float BURST = 0.16f;

    /// <summary>Ends when the last one has arrived. <paramref name="inSpread"/> gives numbers from 0 to 1 by chance.</summary>
    public static async Task Fly(Node inLayer, string inIcon, int inCount, Vector2 inFrom, Widget inTo, Func<float> inSpread)
    {
        var flights = new List<Task>();
        inCount = Math.Clamp(inCount, 1, 12);
        for (int i = 0; i < inCount; i++)
        {
            float angle = (i + inSpread()) / inCount * MathF.Tau;
            var burst = inFrom + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (60 + 60 * inSpread());
            flights.Add(FlyOne(new Image(inIcon, 72), inLayer, inFrom, burst, inTo, 0.12f * inSpread()));
        }
        await Task.WhenAll(flights);
    }

    /// <summary>A copy of a picture leaves it for somewhere else and goes in there.</summary>
    public static async Task Send(Node inLayer, Image inPicture, Widget inTo)
    {
        var size = inPicture.Size;
        var sent = new Image(inPicture.Source, size.X).At(inPicture.StageCenter.X - size.X / 2, inPicture.StageCenter.Y - size.Y / 2);
        inLayer.Add(sent);
        await sent.Over(0.5f).MoveTo(inTo.StageCenter - size / 2, Ease.In).ScaleTo(0.3f, Ease.In).Then(0.2f).ScaleTo(0, Ease.Out).Done;
        sent.Destroy();
        inTo.Bump();
    }

    /// <summary>Something has arrived at it.</summary>
    public static void Bump(this Widget inTarget)
    {
        inTarget.StopTweens(isCompleting: true);
        inTarget.Over(0.06f).ScaleTo(1.12f).Then(0.06f).ScaleTo(1);
    }

    /// <summary>A number says that it has changed for the better.</summary>
    public static void Leap(this Label inNumber)
    {
        inNumber.StopTweens(isCompleting: true);
        inNumber.Over(0.1f).ScaleTo(1.28f, Ease.Out).Then(Motion.Normal).ScaleTo(1, Ease.Back);
    }

    private static async Task FlyOne(Image inReward, Node inLayer, Vector2 inFrom, Vector2 inBurst, Widget inTo, float inWait)
    {
        (inReward.AlignX, inReward.AlignY, inReward.Position) = (eAlign.Start, eAlign.Start, inFrom - new Vector2(36));
        inLayer.Add(inReward);
        var goal = (inTo is AssetItemView counter ? counter.Icon : inTo).StageCenter - new Vector2(36);
        var start = inBurst - new Vector2(36);
        var bend = new Vector2((start.X + goal.X) / 2 + (goal.X > start.X ? -140 : 140), (start.Y + goal.Y) / 2);
        await inReward.Over(BURST).MoveTo(start, Ease.Out).ScaleFrom(0.4f, Ease.Back)
            .Then(inWait)
            .Then(Motion.Slow).MoveAlong([bend, goal], Ease.In).ScaleTo(0.7f, Ease.In).Done;
        inReward.Destroy();
        inTo.Bump();
    }
}
