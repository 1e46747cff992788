using System.Numerics;

namespace Fair.Game.Tests.Week;

/// <summary>
/// Presses everything twice, taps on while the place changes, and hits Escape at any moment. What only such haste has pressed must never be another
/// button than the one that was meant, and a double press pays once.
/// </summary>
internal sealed class HastyHand(TestKit.Player inPlayer)
{
    private static readonly eAssetType[] purse = [eAssetType.GOLD, eAssetType.CASH, eAssetType.STAMINA, eAssetType.PICKUP_TOKEN, eAssetType.ARTIFACT_TOKEN, eAssetType.MYTH_STONE];

    private readonly Random mood = new(7);

    /// <summary>What follows a press that was meant. True if it has left again what that opened.</summary>
    public bool GoOn(Widget? inMeant, Vector2 inPlace)
    {
        var hit = new List<Widget>();
        inPlayer.Stage.Input.Clicked += hit.Add;
        int kind = mood.Next(4), payments = 0;
        int[] had = Count();
        try
        {
            switch (kind)
            {
                case < 2:
                    Wait(0.08 + 0.15 * mood.NextDouble());
                    inPlayer.Tap(inPlace);
                    Wait(0.4);
                    break;
                case 2:
                    for (int taps = mood.Next(2, 7); taps > 0; taps--)
                    {
                        Wait(0.1 + 0.3 * mood.NextDouble());
                        inPlayer.Tap(inPlace);
                    }
                    break;
                default:
                    Wait(0.3 * mood.NextDouble());
                    if (ScenebaseSystem.CurrentScene is not LobbyScene lobby) break; // a robot plays the runs, and knows no pause
                    var place = lobby.TaskSystem.CurrentSceneTask;
                    inPlayer.Hit(eKey.Escape);
                    Wait(0.2);
                    inPlayer.Hit(eKey.Escape);
                    if (lobby.TaskSystem.CurrentSceneTask != place) lobby.UpdateActiveTask(place); // he had not done yet what he came for
                    break;
            }
        }
        finally
        {
            inPlayer.Stage.Input.Clicked -= hit.Add;
        }
        if (hit.Find(one => one != inMeant && !IsGround(one) && !IsNextRow(one)) is { } wrong)
            throw new InvalidOperationException($"{inMeant} was meant, and haste has pressed {wrong} \"{wrong.Find<Label>()?.Caption}\".");
        if (kind < 2 && payments > 1) throw new InvalidOperationException($"A double press on {inMeant} was paid {payments} times.");

        return kind == 3;

        bool IsNextRow(Widget inOne) => inMeant?.Parent is DailySlot row && inOne.Parent is DailySlot next && row.Parent == next.Parent;

        void Wait(double inSeconds)
        {
            for (double end = inPlayer.Stage.Clock.RealTime + inSeconds; inPlayer.Stage.Clock.RealTime < end;)
            {
                inPlayer.Watch(0.001); // a frame
                int[] has = Count();
                if (has.Zip(had).Any(static one => one.First < one.Second)) payments++;
                had = has;
            }
        }
    }

    private static int[] Count() => [.. purse.Select(static asset => ContentsPartSystem.Instance.Assets.Live(asset).Value)];

    /// <summary>What fills the screen is tapped to go on.</summary>
    private static bool IsGround(Widget inWidget) => inWidget.Size is { X: >= Stage.Width, Y: >= Stage.Height / 2 };
}
