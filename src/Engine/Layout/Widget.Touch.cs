using System.Numerics;

namespace Fair.Engine;

public partial class Widget
{
    /// <summary>A press that began sooner was meant for what was there before. It is too short to be noticed by anybody who reads.</summary>
    public const float UNREAD = 0.35f;

    private double readableAt = double.NegativeInfinity, hiddenAt = double.NegativeInfinity;

    /// <summary>It takes presses, and with that keeps them from what lies below.</summary>
    public bool IsTouchable { get; set; }

    /// <summary>A press does something now: the pointer shows it as a hand.</summary>
    public virtual bool IsInviting => false;

    /// <summary>Nothing in it is touched outside its box. Who hides what is there clips as he draws.</summary>
    public bool IsClipping { get; set; }

    /// <summary>Widens the touched area beyond what is seen, for small things.</summary>
    public float Reach { get; set; }

    /// <summary>It and all it stands in have been what they are for long enough to be pressed on purpose.</summary>
    public bool IsReadable
    {
        get
        {
            for (Node? node = this; node != null; node = node.Parent)
                if (node is Widget widget && Clock.RealTime < widget.readableAt) return false;
            return true;
        }
    }

    /// <summary>
    /// From now on a press on it, or on something in it, does something else: none is taken until that can be read.
    /// What appears, and a button that is free again after an answer, needs no telling.
    /// </summary>
    public void Renew(float inUnread = UNREAD) => readableAt = Math.Max(readableAt, Clock.RealTime + inUnread);

    /// <summary>How long it takes no press after it has come, and nothing in it does.</summary>
    protected virtual float Unread => (Parent as Widget)?.Unread ?? UNREAD;

    /// <summary>Whether a place, in its own measures, belongs to it.</summary>
    public virtual bool Covers(Vector2 inPlace) => new Area(Vector2.Zero, Size).Grown(Reach).Holds(inPlace);

    /// <summary>The pointer is over it, or no longer.</summary>
    protected internal virtual void HandleHover(bool isOver) { }

    protected internal virtual void HandlePress(Pointer inPointer) { }

    /// <summary>The press ended, here or elsewhere, or was taken away by a drag, a block or its hiding.</summary>
    protected internal virtual void HandleRelease(Pointer inPointer) { }

    /// <summary>Pressed and released here.</summary>
    protected internal virtual void HandleClick() { }

    /// <summary>Whether a drag that begins on it or on something in it is its own.</summary>
    protected internal virtual bool WantsDrag(Vector2 inDirection) => false;

    protected internal virtual void HandleDrag(Pointer inPointer) { }

    protected internal virtual void HandleDragEnd(Pointer inPointer) { }

    /// <summary>Answers whether it took the turn; otherwise what it stands in is asked.</summary>
    protected internal virtual bool HandleWheel(Vector2 inNotches) => false;

    /// <summary>Keys and text reach the widget in focus, then what it stands in, until one takes them.</summary>
    protected internal virtual bool HandleKey(KeyPressed inKey) => false;

    protected internal virtual void HandleText(string inText) { }

    protected internal virtual void HandleCompose(string inText) { }

    protected internal virtual void HandleFocus(bool isFocused) { }

    /// <summary>Rows that a list puts aside and takes again within a frame were never gone.</summary>
    private protected sealed override void NoteLive()
    {
        if (!IsLive) hiddenAt = Clock.RealTime;
        else if (Clock.RealTime > hiddenAt) Renew(Unread);
    }
}
