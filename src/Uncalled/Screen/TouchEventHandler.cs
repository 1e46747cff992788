/*
 * Turns the input of the whole stage into events for the parent widget. Presses and clicks arrive
 * through Input while the node is shown; entering, leaving, dragging and release are found by
 * looking at the pointer in each OnUpdate. isDown and isDragged follow one press, which LetGo
 * ends.
 */
using System.Numerics;
using static Fair.Game.Shell.TouchEventHandleExtension;

namespace Fair.Game.Shell;

/// <summary>Tells of every touch of the widget that it was added to, which goes on answering them itself.</summary>
public sealed class TouchEventHandler : Node
{
    private readonly Action<Pointer>?[] actions = new Action<Pointer>?[Enum.GetValues<Event>().Length];
    private bool isOver, isDown, isDragged;
    private Vector2 place;

    public ref Action<Pointer>? OnPointEnterAction => ref this[Event.Enter];
    public ref Action<Pointer>? OnPointExitAction => ref this[Event.Exit];
    public ref Action<Pointer>? OnPointDownAction => ref this[Event.PointerDown];
    public ref Action<Pointer>? OnClickAction => ref this[Event.Click];
    public ref Action<Pointer>? OnPointUpAction => ref this[Event.PointerUp];
    public ref Action<Pointer>? OnBeginDragAction => ref this[Event.BeginDrag];
    public ref Action<Pointer>? OnDragAction => ref this[Event.Drag];
    public ref Action<Pointer>? OnEndDragAction => ref this[Event.EndDrag];

    /// <summary>
    /// Returned by reference, so a caller can assign or add straight into the array.
    /// </summary>
    internal ref Action<Pointer>? this[Event inType] => ref actions[(int)inType];

    protected override void OnShow()
    {
        if (Parent is Widget target) target.IsTouchable = true;
        Input.Pressed += Press;
        Input.Clicked += Click;
    }

    protected override void OnHide()
    {
        Input.Pressed -= Press;
        Input.Clicked -= Click;
        // Hiding in mid-press still tells PointerUp, and EndDrag after a drag, so no listener is
        // left waiting.
        if (isDown) LetGo();
    }

    protected override void OnUpdate()
    {
        var pointer = Input.Pointer;
        // Only the parent itself counts; a different widget found under the pointer means Exit.
        // The flag flips before the listener runs.
        if (isOver != (Input.Find(pointer.Place) == Parent)) Tell((isOver = !isOver) ? Event.Enter : Event.Exit);
        // Release is checked first, so a lifted pointer drags no further.
        if (isDown && !pointer.IsDown) LetGo();
        if (isDown && pointer.IsDrag && pointer.Place != place) Drag(pointer.Place);
    }

    private void Press(Widget? inPressed)
    {
        if (inPressed != Parent) return;
        isDown = true;
        Tell(Event.PointerDown);
    }

    private void Click(Widget inClicked)
    {
        if (inClicked != Parent) return;
        // Ends the press first, so PointerUp comes before Click.
        LetGo();
        Tell(Event.Click);
    }

    private void Drag(Vector2 inPlace)
    {
        place = inPlace;
        // The first move tells BeginDrag and Drag together.
        if (!isDragged) Tell(Event.BeginDrag);
        isDragged = true;
        Tell(Event.Drag);
    }

    private void LetGo()
    {
        isDown = false;
        Tell(Event.PointerUp);
        if (isDragged) Tell(Event.EndDrag);
        isDragged = false;
    }

    private void Tell(Event inType) => this[inType]?.Invoke(Input.Pointer);
}
