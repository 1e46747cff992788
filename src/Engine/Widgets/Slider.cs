using System.Numerics;

namespace Fair.Engine;

/// <summary>A value from 0 to 1 that follows the finger.</summary>
public class Slider : Widget
{
    private float value;

    public Slider() => IsTouchable = true;

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            this.value = value;
            OnChange?.Invoke(value);
        }
    }

    public Action<float>? OnChange { get; set; }

    /// <summary>The finger let go: the moment to keep the value.</summary>
    public Action<float>? OnDone { get; set; }

    /// <summary>How far the ends of the way lie inside the box.</summary>
    public float Inset { get; set; }

    protected internal override void HandlePress(Pointer inPointer) => Follow(inPointer);

    protected internal override void HandleRelease(Pointer inPointer) => OnDone?.Invoke(value);

    protected internal override bool WantsDrag(Vector2 inDirection) => true;

    protected internal override void HandleDrag(Pointer inPointer) => Follow(inPointer);

    private void Follow(Pointer inPointer) => Value = (inPointer.In(this).X - Inset) / MathF.Max(1, Size.X - 2 * Inset);
}
