using System.Numerics;
using Fair.TestKit;
using SDL;

namespace Fair.Walkthrough;

/// <summary>Somebody who has never seen the game: reads what stands there, moves the mouse and presses. Knows nothing else.</summary>
internal sealed class Stranger(Stage inStage, int inSitting, string inLanguage)
{
    /// <summary>In seconds of the game.</summary>
    private const double PATIENCE = 60;

    private readonly Eyes eyes = new(inStage);

    public Hands Hands { get; } = new(inStage);

    private int PictureCount { get; set; }

    public bool Sees(string inWords) => eyes.Look(inWords) != null;

    public bool CanPress(string inWords) => Reachable(inWords) != null;

    /// <summary>Waits until it can be pressed, and presses it.</summary>
    public async Task Press(string inWords)
    {
        Widget? control = null;
        var place = Vector2.Zero;
        await Until(() => (control = Reachable(inWords)) != null && IsResting(control.StageCenter, ref place), $"\"{inWords}\" can be pressed");
        await Press(control!.StageCenter);
    }

    public Task Press(Vector2 inPlace) => Press(inPlace, static _ => true);

    /// <summary>He looks at what has come before he presses it, and leaves it when it is no longer what he meant.</summary>
    private async Task Press(Vector2 inPlace, Func<Widget?, bool> inIsMeant)
    {
        Hands.Move(inPlace);
        await inStage.Waits.Until(() => inStage.Input.Find(inPlace) is not { IsReadable: false });
        await inStage.Waits.Frames(2);
        if (!inIsMeant(inStage.Input.Find(inPlace))) return;
        Hands.Button(inPlace, isDown: true);
        await inStage.Waits.Frames(3);
        Hands.Button(inPlace, isDown: false);
        await inStage.Waits.Frames(3);
    }

    public async Task Drag(Vector2 inFrom, Vector2 inTo)
    {
        const int STEPS = 12;
        Hands.Move(inFrom);
        await inStage.Waits.Frames(2);
        Hands.Button(inFrom, isDown: true);
        for (int i = 1; i <= STEPS; i++)
        {
            await inStage.Waits.Frames(2);
            Hands.Move(Vector2.Lerp(inFrom, inTo, i / (float)STEPS));
        }
        await inStage.Waits.Frames(3);
        Hands.Button(inTo, isDown: false);
        await inStage.Waits.Frames(3);
    }

    /// <summary>Presses the first of these that can be pressed now, and tells whether there was one.</summary>
    public async Task<bool> PressAny(params IEnumerable<string> inWords)
    {
        if (inWords.Select(Reachable).FirstOrDefault(static control => control != null) is not { } found) return false;
        await Press(found.StageCenter, front => front == found);
        return true;
    }

    /// <summary>When nothing else helps: what is large wants to be pressed.</summary>
    public async Task PressLargest()
    {
        var button = inStage.Root.FindAll<FairButton>().Where(button => button.IsLive && inStage.Input.Find(button.StageCenter) == button).MaxBy(static button => button.Size.X * button.Size.Y);
        if (button != null) await Press(button.StageCenter);
    }

    /// <summary>Presses the front-most thing of this kind, if there is one within reach.</summary>
    public async Task<bool> Press<T>() where T : Widget
    {
        if (inStage.Root.FindAll<T>().LastOrDefault(widget => widget.IsLive && inStage.Input.Find(widget.StageCenter) is { } front && IsPartOf(front, widget)) is not { } found) return false;
        await Press(found.StageCenter, front => IsPartOf(front, found));
        return true;
    }

    /// <summary>Does what the paw shows, or reads on, once. False when there is nothing to follow.</summary>
    public async Task<bool> FollowThePaw()
    {
        if (inStage.Root.Find<TutorialPage>() is not { IsLive: true } lesson) return false;
        var page = lesson.Page;
        if (page.TutorialType.IsDrag) await Drag(page.DragStart, page.DragTarget);
        else await Press(page.Position);
        return true;
    }

    public async Task Escape()
    {
        Hands.Key(SDL_Keycode.SDLK_ESCAPE);
        await inStage.Waits.Frames(4);
    }

    public async Task Type(string inText)
    {
        Hands.Type(inText);
        await inStage.Waits.Frames(4);
    }

    public Task WaitFor(string inWords) => Until(() => Sees(inWords), $"\"{inWords}\" shows");

    /// <summary>Also while the game stands still.</summary>
    public Task Rest(double inSeconds)
    {
        double end = inStage.Clock.RealTime + inSeconds;
        return inStage.Waits.Until(() => inStage.Clock.RealTime >= end);
    }

    public async Task Until(Func<bool> inCondition, string inWhat)
    {
        double end = inStage.Clock.RealTime + PATIENCE;
        await inStage.Waits.Until(() => inCondition() || inStage.Clock.RealTime > end);
        if (inCondition()) return;
        Picture("in-vain");
        throw new TimeoutException($"Waited in vain until {inWhat}. There are: {string.Join(", ", eyes.Captions)}.");
    }

    /// <summary>Keeps what is to be seen now, for those who want to look at every screen.</summary>
    public void Picture(string inName)
    {
        var viewport = inStage.Viewport;
        OffscreenView.Save(inStage, $"walkthrough/{inSitting}-{++PictureCount:000}-{inName}.{inLanguage}", (int)Stage.Width / 2, (int)Stage.Height / 2);
        inStage.Viewport = viewport;
        inStage.LayOut();
    }

    /// <summary>Nobody presses what still flies in.</summary>
    private static bool IsResting(Vector2 inPlace, ref Vector2 refLast)
    {
        bool isResting = inPlace == refLast;
        refLast = inPlace;
        return isResting;
    }

    private static bool IsPartOf(Node? inPart, Node inWhole)
    {
        for (; inPart != null; inPart = inPart.Parent)
            if (inPart == inWhole) return true;
        return false;
    }

    private Widget? Reachable(string inWords)
    {
        if (eyes.Look(inWords) is not { } found) return null;
        var control = Eyes.Touched(found);
        return inStage.Input.Find(control.StageCenter) == control ? control : null;
    }
}
