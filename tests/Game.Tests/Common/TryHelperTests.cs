/*
 * Pins how TryHelper repeats a failing call: which failures earn another try, how long it waits
 * and what it reports at the end. The tests on TryCatchDo go through Try, which counts the calls
 * in a field, while TryDo is called directly.
 */
namespace Fair.Game.Tests;

public sealed class TryHelperTests
{
    private readonly Stage stage = new();
    private int tries;

    [Fact]
    public void ItTriesOnAfterKnownFaultsEvenWhileTheGameStands()
    {
        // Game time stands still, so the waits between tries must run on real time.
        stage.Clock.Scale = 0;
        int came = -1;
        stage.Run(async () => came = await Try(() => tries switch
        {
            1 => throw new InvalidOperationException("socket: connect failed (111)"),
            2 => Task.FromResult(false),
            _ => Task.FromResult(true),
        }));
        // The result is the index of the try that succeeded, counted from 0. Two waits of one
        // second came before it.
        Assert.Equal(2, came);
        Assert.InRange(stage.Clock.RealTime, 2, 2.2);
    }

    [Fact]
    public void AnUnknownFaultEndsItAtOnce()
    {
        var fault = Assert.Throws<IOException>(() => stage.Run(() => Try(() => throw new InvalidOperationException("banned"))));
        // The message matches none of the known ones, so there is no second try, and it is passed
        // on in an IOException.
        Assert.Equal(("banned", 1), (fault.Message, tries));
    }

    [Fact]
    public void AfterTheLastTryItFails()
    {
        var fault = Assert.Throws<IOException>(() => stage.Run(() => Try(() => Task.FromResult(false))));
        Assert.Equal(("连接失败", 3), (fault.Message, tries));
    }

    [Fact]
    public void TryDoBearsEveryFault()
    {
        var failed = new List<int>();
        bool isDone = false;
        // Throws at first, then gives false, then true. Both kinds of failure hand their index to
        // the callback, here 0 and 1.
        stage.Run(async () => isDone = await TryHelper.TryDo(3, 1, () => failed.Count == 0 ? throw new IOException() : Task.FromResult(failed.Count == 2), failed.Add));
        Assert.True(isDone);
        Assert.Equal([0, 1], failed);
    }

    private Task<int> Try(Func<Task<bool>> inTry) => TryHelper.TryCatchDo(["connect failed", "-1"], 3, 1, () =>
    {
        // Counted before the call, so the function sees 1 on its first try.
        tries++;
        return inTry();
    });
}
