/*
 * Plays six days on a server that loses answers, and checks that each deed has counted exactly
 * once. The way to a deed is walked while the server is reliable; then the sum due is worked out,
 * losses are switched on and Do presses until the matter is settled. Losses are switched off and
 * the connection awaited before the sums are compared. The seed sets both the order of the deeds
 * and the server's chance.
 */
namespace Fair.Game.Tests.Mischief;

/// <summary>
/// Days of somebody who wants each thing once, on a server whose answers get lost. He believes what he reads: what he bought arrives as soon
/// as the connection is back; what had no answer he asks for again. In the end he has what he has counted.
/// </summary>
public sealed class ForgetfulDays : IDisposable
{
    private const int DAYS = 6;
    private const double GLANCE = 0.25, IMPATIENCE = 3, NIGHT = 20;

    private readonly GrownFair fair = new(isDoorUsed: true);
    /// <summary>
    /// What was to be read since the last deliberate press; Do decides by it whether to ask again.
    /// </summary>
    private readonly HashSet<string> read = [];
    private readonly List<string> diary = [];

    private TestKit.Player Player => fair.Days.Player;

    public void Dispose()
    {
        TestContext.Current.TestOutputHelper?.WriteLine(string.Join('\n', diary.Concat(fair.Faults)));
        fair.Dispose();
    }

    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    public void WhatHePaidAndGotIsWhatHeHasCounted(int inSeed)
    {
        fair.GrowUp();
        var server = new ForgetfulServer(fair.Days, inSeed);
        var deeds = new Deeds(fair).All;
        var order = new Random(inSeed);
        for (int day = 0; day < DAYS; day++)
        {
            foreach (string name in Deeds.Names.OrderBy(_ => order.Next()))
            {
                var deed = deeds[name];
                deed.GoThere();
                // With 5000 and 200 counted, and changes of -100 and 500, 4900 and 700 are due.
                int[] after = [.. deed.Counted().Zip(deed.Once(), static (one, change) => one + change)];
                server.IsOn = true;
                Do(deed, server);
                fair.Keeper.ComeHome();
                server.IsOn = false;
                // Both must be over, the silence and the game's own view of being away, or the
                // sums would be compared too early.
                Player.WaitUntil(() => !server.IsSilent && !Sender.Default.conn.IsAway.Value, "the server can be relied on");
                fair.Keeper.ComeHome();
                diary.Add($"{Player.Stage.Clock.RealTime,8:0} {name}: {string.Join(' ', deed.Counted())}, {server.Silences} silences");
                Assert.True(after.SequenceEqual(deed.Counted()), $"{name}: {string.Join(' ', after)} were due, {string.Join(' ', deed.Counted())} are there.");
            }
            fair.Days.AssertInStep();
            fair.Days.Pass(NIGHT);
        }
        // Without this the test could pass although hardly anything was put to the proof.
        Assert.True(server.Silences >= 3, "Hardly an answer was lost.");
    }

    private void Do(Deeds.Deed inDeed, ForgetfulServer inServer)
    {
        // Asks again only if no answer was read and the game has not said that the order is still
        // open or the run is kept; otherwise a second request could pay twice.
        do
        {
            read.Clear();
            Player.WaitUntil(() => fair.Keeper.CanPress(inDeed.Button) || !Player.Sees(inDeed.Button), "the button is free again, or has led on");
            if (!Player.Sees(inDeed.Button)) return;
            Player.Press(inDeed.Button);
            double next = Player.Stage.Clock.RealTime + IMPATIENCE;
            do
            {
                Player.Watch(GLANCE);
                read.UnionWith(fair.Keeper.Captions);
                // Here continue leads to the loop's condition, not past it. He presses again only
                // during a silence, after three seconds, and while no order is announced.
                if (!inServer.IsSilent || read.Contains(Texts.OnlineOrderHere) || Player.Stage.Clock.RealTime < next || !Player.Sees(inDeed.Button)) continue;
                Player.Press(Player.Find(inDeed.Button).StageCenter);
                next = Player.Stage.Clock.RealTime + IMPATIENCE;
            }
            while (inServer.IsSilent || Sender.Default.IsWaiting);
        }
        while (read.Contains(Texts.OnlineNoAnswer) && !read.Contains(Texts.OnlineOrderOpen) && !read.Contains(Texts.OnlineRunKept) && Player.Sees(inDeed.Button));
    }
}
