namespace Fair.Game.Tests.Mischief;

/// <summary>
/// The server does what the player asked for, and then its answer is lost for longer than the game waits.
/// The player reads why, presses again and again, and is let in again in the end: what was done is his, and was paid, once.
/// </summary>
public sealed class TroubleTests : IDisposable
{
    private const double SILENCE = 90, IMPATIENCE = 3;

    private readonly GrownFair fair = new(isDoorUsed: true);
    private readonly HashSet<string> read = [];

    public static TheoryData<string> Names => [.. Deeds.Names];

    private TestKit.Player Player => fair.Days.Player;

    public void Dispose() => fair.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void WhatWasDoneUnheardIsThePlayersOnce(string inDeed)
    {
        fair.GrowUp();
        var (goThere, button, counted, once) = new Deeds(fair).All[inDeed];
        goThere();
        int[] after = [.. counted().Zip(once(), static (one, change) => one + change)];
        fair.Days.Door.HoldAnswers();
        Player.Press(button);
        Player.Watch(0.5); // the request leaves, and the server does it
        fair.Days.IsNothingExpected = true;
        Wait(button);
        fair.Days.IsNothingExpected = false;
        fair.Days.Door.GoOn();
        Assert.Contains(Texts.OnlineConnecting, read);
        Assert.Contains(inDeed switch
        {
            "the start of a run" or "a gift" => Texts.OnlineNoAnswer, // which takes nothing when asked for again
            "the result of a run" => Texts.OnlineRunKept,
            _ => Texts.OnlineOrderOpen,
        }, read);

        Player.WaitUntil(static () => !Sender.Default.conn.IsAway.Value, "the player is in again");
        fair.Keeper.ComeHome();
        fair.Days.AssertInStep();
        Assert.Equal(after, counted());
        if (inDeed != "the start of a run") return;
        fair.Keeper.BeginRun();
        Assert.Equal(after, counted()); // the run was paid already
    }

    private void Wait(string inButton)
    {
        double next = 0;
        for (double end = Player.Stage.Clock.RealTime + SILENCE; Player.Stage.Clock.RealTime < end; Player.Watch(0.25))
        {
            read.UnionWith(fair.Keeper.Captions);
            if (Player.Stage.Clock.RealTime < next || !Player.Sees(inButton)) continue;
            Player.Press(Player.Find(inButton).StageCenter);
            next = Player.Stage.Clock.RealTime + IMPATIENCE;
        }
    }
}
