using System.Numerics;

namespace Fair.Engine;

public partial class Widget
{
    /// <summary>It takes presses, and with that keeps them from what lies below.</summary>
    public bool IsTouchable { get; set; }

    /// <summary>Nothing of it shows or is touched outside its box.</summary>
    public bool IsClipping { get; set; }

    /// <summary>Widens the touched area beyond what is seen, for small things.</summary>
    public float Reach { get; set; }

    /// <summary>Whether a place, in its own measures, belongs to it.</summary>
    public virtual bool Covers(Vector2 inPlace) => new Area(Vector2.Zero, Size).Grown(Reach).Holds(inPlace);

    /// <summary>The pointer is over it, or no longer.</summary>
    protected internal virtual void OnHover(bool isOver) { }

    protected internal virtual void OnPress(Pointer inPointer) { }

    /// <summary>The press ended, here or elsewhere, or was taken away by a drag, a block or its hiding.</summary>
    protected internal virtual void OnRelease(Pointer inPointer) { }

    /// <summary>Pressed and released here.</summary>
    protected internal virtual void OnClick() { }

    /// <summary>Pressed for a while without moving. Answering true makes it a hold, so that no click follows.</summary>
    protected internal virtual bool OnHold() => false;

    /// <summary>Whether a drag that begins on it or on something in it is its own.</summary>
    protected internal virtual bool WantsDrag(Vector2 inDirection) => false;

    protected internal virtual void OnDrag(Pointer inPointer) { }

    protected internal virtual void OnDragEnd(Pointer inPointer) { }

    /// <summary>Answers whether it took the turn; otherwise what it stands in is asked.</summary>
    protected internal virtual bool OnWheel(Vector2 inNotches) => false;

    /// <summary>Keys and text reach the widget in focus, then what it stands in, until one takes them.</summary>
    protected internal virtual bool OnKey(KeyPressed inKey) => false;

    protected internal virtual void OnText(string inText) { }

    protected internal virtual void OnCompose(string inText) { }

    protected internal virtual void OnFocus(bool isFocused) { }
}
