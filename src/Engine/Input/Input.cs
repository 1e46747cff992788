using System.Numerics;

namespace Fair.Engine;

/// <summary>Brings what the player does to the widget it is meant for. Blocked by anyone, it brings nothing.</summary>
public sealed partial class Input
{
    private readonly Stage stage;
    private readonly Queue<InputEvent> records = new();
    private readonly Aim aim;
    private int blocks;
    private eHand hand;

    /// <summary>Somebody's other hand has pressed after the first.</summary>
    private bool isOtherDown;

    internal Input(Stage inStage)
    {
        stage = inStage;
        aim = new Aim(stage.Clock, Find);
        stage.InputDue += Handle;
    }

    public Pointer Pointer { get; } = new();

    /// <summary>Someone holds a block.</summary>
    public bool IsBlocked => blocks > 0;

    /// <summary>The widget that keys and text go to.</summary>
    public Widget? Focus { get; private set; }

    /// <summary>A press began; what took it is told along. For whatever closes itself when something else is touched.</summary>
    public event Action<Widget?>? Pressed;

    /// <summary>Something was clicked and is about to answer.</summary>
    public event Action<Widget>? Clicked;

    /// <summary>Keys that no widget took.</summary>
    public event Action<KeyPressed>? KeyPressed;

    /// <summary>To be handled in the next frame.</summary>
    public void Post(InputEvent inRecord) => records.Enqueue(inRecord);

    /// <summary>Blocks all input until the holder lets go: <c>using var block = Input.Block();</c></summary>
    public IDisposable Block()
    {
        blocks++;
        Guard(LetGo);
        return new Hold(() => blocks--);
    }

    public void SetFocus(Widget? inWidget)
    {
        if (Focus == inWidget) return;
        var old = Focus;
        Focus = inWidget;
        old?.HandleFocus(false);
        inWidget?.HandleFocus(true);
    }

    /// <summary>The widget that a press at this place would reach.</summary>
    public Widget? Find(Vector2 inPlace) => HitTest.Find(stage.Root, inPlace);

    /// <summary>A press here and now would be taken as meant for what it meets, if there is anything.</summary>
    public bool IsMeant(Vector2 inPlace) => Find(inPlace) is not { } widget || aim.IsMeantFor(widget, inPlace);

    private void Handle()
    {
        if (Focus is { IsLive: false }) SetFocus(null);
        Pointer.IsNew = false;
        while (records.TryDequeue(out var record)) Guard(() => Handle(record));
        Guard(Follow);
    }

    private void Handle(InputEvent inRecord)
    {
        switch (inRecord)
        {
            case PointerEvent other when Pointer.IsDown && other.Hand != hand: LeaveAside(other); break;
            case PointerMoved(var place): Move(place); break;
            case PointerPressed pressed: hand = pressed.Hand; Press(pressed.At); break;
            case PointerReleased(var place): Release(place); break;
            case PointerLeft: if (!Pointer.IsDown) Move(new Vector2(float.NegativeInfinity)); break;
            case var _ when IsBlocked: break;
            case WheelTurned(var place, var notches): Ask(Find(place), widget => widget.HandleWheel(notches)); break;
            case KeyPressed key: if (!Ask(Focus, widget => widget.HandleKey(key))) KeyPressed?.Invoke(key); break;
            case TextTyped(var text): Focus?.HandleText(text); break;
            case TextComposed(var text): Focus?.HandleCompose(text); break;
        }
    }

    /// <summary>Whoever has pressed first is not disturbed. Some systems tell both releases in the name of one hand, so the second is his.</summary>
    private void LeaveAside(PointerEvent inOther)
    {
        if (inOther is PointerReleased && !isOtherDown) LetGo();
        else if (inOther is not PointerMoved) isOtherDown = inOther is PointerPressed;
    }

    /// <summary>Asks a widget, then what it stands in, until one says yes.</summary>
    private static bool Ask(Widget? inWidget, Func<Widget, bool> inQuestion)
    {
        for (Node? node = inWidget; node != null; node = node.Parent)
            if (node is Widget widget && inQuestion(widget)) return true;
        return false;
    }

    private static void Guard(Action inAction)
    {
        try
        {
            inAction();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, "the answer to an input");
        }
    }
}
