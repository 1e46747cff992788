/*
 * Pins down the order in which the frame machinery calls its handlers: priority events, the
 * updater's moments, states, awaited routines and the event emitter. Handlers write words into one
 * list, and the tests compare the whole list, so a call too many fails as surely as a wrong order.
 * Time passes only when a test advances the stage.
 */
namespace Fair.Game.Tests.Online;

public sealed class FrameTests
{
    private readonly Stage stage = new();
    private readonly List<string> told = [];

    private enum Mood { Calm, Busy, Tired }

    [Fact]
    public void HandlersRunByPriorityAndChangesCountFromTheNextPass()
    {
        // The early handler removes one of the two late ones, yet the pass under way still runs
        // both: early, late, late. The second pass has one left: early, late.
        var moment = new PriorityEvent();
        Action late = () => told.Add("late");
        moment.Add(late, 5);
        moment.Add(() => { told.Add("early"); moment.Remove(late); }, 10);
        moment.Add(late, 5);
        moment.Invoke();
        moment.Invoke();
        Assert.Equal(["early", "late", "late", "early", "late"], told);
    }

    [Fact]
    public void TheFirstAndLastMomentsOfAFrameComeInOrder()
    {
        var updater = Updater.Instance;
        Assert.Same(updater, Updater.Instance);
        // An action queued during the first moment of the frame still waits until after the last
        // one.
        updater.OnPreUpdate.Add(() => updater.RunInMainThread(() => told.Add("queued")));
        updater.OnPreUpdate.Add(() => told.Add("first"));
        updater.OnPreFixedUpdate.Add(() => told.Add("fixed first"));
        updater.OnPostFixedUpdate.Add(() => told.Add("fixed last"));
        updater.OnPostUpdate.Add(() => told.Add("last"));
        updater.OnPostDestroy.Add(() => told.Add("end"));
        stage.Advance(0.02);
        Assert.Equal(["first", "fixed first", "fixed last", "last", "queued"], told);
        stage.TellQuitting();
        stage.Advance(0.001);
        Assert.Equal("end", told[^1]);
    }

    [Fact]
    public void AStateEndsBeforeTheNextBegins()
    {
        var machine = new StateMachine<Mood>();
        Assert.Equal("[cur:Calm] [pre:Calm]", machine.ToString());
        machine.Register(Mood.Calm, exit: () => told.Add("calm no more"), fixedUpdate: () => told.Add("calm")); // it has not begun
        machine.Register(Mood.Busy, () => told.Add("busy"), () => told.Add("done"), () => told.Add("work"), () => told.Add("step"));
        // The second request replaces the first, so Tired is never entered here. Nothing happens
        // before Update, and Calm, which has not begun, gets neither its fixed step nor its exit.
        machine.ChangeStateNextFrame(Mood.Tired);
        machine.ChangeStateNextFrame(Mood.Busy);
        machine.FixedUpdate();
        Assert.Empty(told);
        // Update enters Busy and works in the same call. Changing to Busy again is a real change,
        // which gives "done" and "busy", and leaving for Tired gives the last "done".
        machine.Update();
        machine.FixedUpdate();
        machine.ChangeState(Mood.Busy);
        machine.ChangeState(Mood.Tired); // nobody registered it
        machine.Update();
        Assert.Equal(["busy", "work", "step", "done", "busy", "done"], told);
        Assert.Equal("[cur:Tired] [pre:Busy]", machine.ToString());
    }

    [Fact]
    public void RoutinesCanBeAwaited()
    {
        var flow = Flow();
        stage.Run(() => flow);
        Assert.Equal(["step", "3", "oh"], told);

        async Task Flow()
        {
            await Steps(false);
            // Awaiting an enumerator gives its last value, here 3 of 1, 2, 3.
            told.Add($"{await Enumerable.Range(1, 3).GetEnumerator()}");
            await Step.NextFrame;
            told.Add((await Assert.ThrowsAsync<IOException>(async () => await Steps(true))).Message);
        }

        IEnumerable<Step> Steps(bool isFaulty)
        {
            yield return Step.Seconds(0.1);
            // Thrown after the first wait, so the fault has to travel from a later frame to
            // whoever awaits the routine.
            if (isFaulty) throw new IOException("oh");
            told.Add("step");
        }
    }

    [Fact]
    public void ListenersHearInOrderUntilOneKeepsTheEventToItself()
    {
        var emitter = new EventEmitter();
        // The first Emit gives once, first, new: "second" is switched off before its turn, and the
        // listener added on the way is heard in the same pass. In the next, three words are
        // already told, so nothing is added, and "new" cancels before "never" is reached.
        emitter.Once("a", _ => told.Add("once"));
        EventListener? second = null;
        emitter.On("a", _ =>
        {
            told.Add("first");
            second!.Off();
            if (told.Count < 3) emitter.On("a", args => { told.Add("new"); args.cancel = true; });
        });
        second = emitter.On("a", _ => told.Add("second"));
        emitter.Emit("b", null);
        emitter.Emit("a", null);
        emitter.On("a", _ => told.Add("never"));
        emitter.Emit("a", null);
        Assert.Equal(["once", "first", "new", "first", "new"], told);
        emitter.Clear("a");
        Assert.True(emitter.IsEmpty);
    }
}
