using System.Diagnostics;
using System.Numerics;
using Fair.Engine;

namespace Fair.TestKit;

/// <summary>
/// Plays as a person does: looks for what is written on the screen, moves the pointer there and presses.
/// A press that something else would catch fails and names what is in the way. Like a person he sees what he presses before he does it;
/// only <see cref="Tap"/> and <see cref="Hit"/> are thoughtless.
/// </summary>
public sealed class Player(Stage inStage)
{
    private const double FRAME = 1 / 60d;

    /// <summary>How long a person waits for what is still on its way, like a popup.</summary>
    private const double ARRIVING = 1.2;

    /// <summary>And for an answer that keeps it from him.</summary>
    private const double ANSWERING = 10;

    /// <summary>What he has seen for so long takes his press, or the game ignores him.</summary>
    private const double SEEING = 0.5;

    private const double MOST_GAME_SECONDS = 60;
    private static readonly TimeSpan mostRealTime = TimeSpan.FromMinutes(2);
    private readonly Eyes eyes = new(inStage);

    public Stage Stage { get; } = inStage;

    /// <summary>An answer from outside the game is due. Frames then take a little real time, so that it comes before the game gives up.</summary>
    public Func<bool> IsWaitingOutside { get; init; } = static () => false;

    /// <summary>Something with this text or name is on the screen.</summary>
    public bool Sees(string inWords) => eyes.Look(inWords) != null;

    /// <summary>The front-most thing on the screen with this text or name.</summary>
    public Widget Find(string inWords) => eyes.Find(inWords);

    /// <summary>Finds it, moves the pointer there, presses and lets go.</summary>
    public void Press(string inWords) => Press(Find(inWords));

    public void Press(Widget inWidget)
    {
        var control = Eyes.Touched(inWidget);
        Look(ARRIVING, () => Stage.Input.Find(control.StageCenter) == control);
        See(() => control.StageCenter);
        var place = control.StageCenter;
        var front = Stage.Input.Find(place);
        if (front != control) throw new InvalidOperationException(front == null ? $"{control} cannot be pressed." : $"{front} lies over {control}.");
        Touch(place);
        LetGo(control.IsLive ? control.StageCenter : place); // it may still be on its way
    }

    public void Press(Vector2 inPlace)
    {
        Hold(inPlace);
        LetGo(inPlace);
    }

    /// <summary>Presses without letting go.</summary>
    public void Hold(Vector2 inPlace)
    {
        See(() => inPlace);
        Touch(inPlace);
    }

    /// <summary>Presses at once, whatever is there by now.</summary>
    public void Tap(Vector2 inPlace)
    {
        Touch(inPlace);
        LetGo(inPlace);
    }

    public void LetGo(Vector2 inPlace) => Do(new PointerReleased(inPlace));

    /// <summary>Presses at one place and lets go at another, on the way there for some frames.</summary>
    public void Drag(Vector2 inFrom, Vector2 inTo, int inFrames = 10)
    {
        Hold(inFrom);
        for (int i = 1; i <= inFrames; i++) Do(new PointerMoved(Vector2.Lerp(inFrom, inTo, i / (float)inFrames)));
        LetGo(inTo);
    }

    public void Type(string inText) => Do(new TextTyped(inText));

    public void Press(eKey inKey, bool isShift = false, bool isControl = false)
    {
        if (inKey == eKey.Escape) Watch(Widget.UNREAD); // it leaves what is in front, so he looks what that is
        Hit(inKey, isShift, isControl);
    }

    /// <summary>Presses a key at once, whatever it means by now.</summary>
    public void Hit(eKey inKey, bool isShift = false, bool isControl = false) => Do(new KeyPressed(inKey, isShift, isControl));

    /// <summary>Hands the game one input and lets a frame pass.</summary>
    public void Do(InputEvent inRecord)
    {
        Stage.Input.Post(inRecord);
        NextFrame();
    }

    /// <summary>Lets the game run until something is true, or fails with what was awaited.</summary>
    public void WaitUntil(Func<bool> inCondition, string inWhat)
    {
        double end = Stage.Clock.RealTime + MOST_GAME_SECONDS;
        var watch = Stopwatch.StartNew();
        while (!inCondition())
        {
            if (Stage.Clock.RealTime > end && watch.Elapsed > mostRealTime) throw new TimeoutException($"Waited in vain until {inWhat}.");
            NextFrame();
            if (Stage.Clock.RealTime > end) Thread.Yield(); // only answers from other threads can still bring it
        }
    }

    public void WaitFor(string inWords) => WaitUntil(() => Sees(inWords), $"\"{inWords}\" shows");

    public void Watch(double inSeconds)
    {
        for (double end = Stage.Clock.RealTime + inSeconds; Stage.Clock.RealTime < end;) NextFrame();
    }

    private void Touch(Vector2 inPlace)
    {
        Do(new PointerMoved(inPlace));
        Do(new PointerPressed(inPlace));
    }

    private void See(Func<Vector2> inPlace)
    {
        if (!Look(SEEING, () => Stage.Input.IsMeant(inPlace()), () => Stage.Input.Find(inPlace()) is { IsReadable: true })) throw new InvalidOperationException($"A press on {Stage.Input.Find(inPlace())} is ignored.");
    }

    /// <param name="inCounts">What changes while he looks, like the page of a lesson, he has not seen yet.</param>
    private bool Look(double inSeconds, Func<bool> inIsReady, Func<bool>? inCounts = null)
    {
        double seen = 0;
        for (double waited = 0; !inIsReady(); waited += FRAME)
        {
            if (seen >= inSeconds || waited >= ANSWERING) return false;
            if (!IsWaitingOutside() && inCounts?.Invoke() != false) seen += FRAME;
            NextFrame();
        }
        return true;
    }

    private void NextFrame()
    {
        Stage.Advance(FRAME);
        if (IsWaitingOutside()) SpinWait.SpinUntil(static () => false, 1);
    }
}
