using System.Numerics;
using static Fair.Game.Shell.TouchEventHandleExtension;

namespace Fair.Game.Shell;

/// <summary>Tells of every touch of the widget that it was added to. It lies over that one and takes its touches for itself.</summary>
public sealed class TouchEventHandler : Node
{
    private readonly Action<Pointer>?[] actions = new Action<Pointer>?[Enum.GetValues<Event>().Length];

    public TouchEventHandler() => Add(new Surface(this));

    public ref Action<Pointer>? OnPointEnterAction => ref this[Event.Enter];
    public ref Action<Pointer>? OnPointExitAction => ref this[Event.Exit];
    public ref Action<Pointer>? OnPointDownAction => ref this[Event.PointerDown];
    public ref Action<Pointer>? OnClickAction => ref this[Event.Click];
    public ref Action<Pointer>? OnPointUpAction => ref this[Event.PointerUp];
    public ref Action<Pointer>? OnBeginDragAction => ref this[Event.BeginDrag];
    public ref Action<Pointer>? OnDragAction => ref this[Event.Drag];
    public ref Action<Pointer>? OnEndDragAction => ref this[Event.EndDrag];

    internal ref Action<Pointer>? this[Event inType] => ref actions[(int)inType];

    /// <summary>Has no size of its own, so that no list makes room for it.</summary>
    private sealed class Surface : Widget
    {
        private readonly TouchEventHandler handler;
        private bool isDragged;

        public Surface(TouchEventHandler handler) => (this.handler, IsTouchable) = (handler, true);

        public override bool Covers(Vector2 inPlace) => handler.Parent is Widget target && target.Covers(inPlace);

        protected override void HandleHover(bool isOver) => Tell(isOver ? Event.Enter : Event.Exit);

        protected override void HandlePress(Pointer inPointer) => Tell(Event.PointerDown);

        protected override void HandleRelease(Pointer inPointer) => Tell(Event.PointerUp);

        protected override void HandleClick() => Tell(Event.Click);

        protected override bool WantsDrag(Vector2 inDirection) => (handler.OnBeginDragAction ?? handler.OnDragAction ?? handler.OnEndDragAction) != null;

        protected override void HandleDrag(Pointer inPointer)
        {
            if (!isDragged) Tell(Event.BeginDrag);
            isDragged = true;
            Tell(Event.Drag);
        }

        protected override void HandleDragEnd(Pointer inPointer)
        {
            isDragged = false;
            Tell(Event.EndDrag);
        }

        private void Tell(Event inType) => handler[inType]?.Invoke(Stage!.Input.Pointer);
    }
}
