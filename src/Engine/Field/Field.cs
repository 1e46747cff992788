using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// A place with units of its own and y upwards, seen by a camera. Lower on the field is nearer: <see cref="OrderAt"/> gives the number to draw by.
/// </summary>
public partial class Field : Node, ISpace
{
    private const int ORDERS_PER_UNIT = 100;

    public Field(string inName = "Field") : base(inName) => Add(Camera);

    public Camera Camera { get; } = new();

    /// <summary>The room on the screen that the camera fills.</summary>
    public Area View { get; set; } = new(0, 0, Fair.Engine.Stage.Width, Fair.Engine.Stage.Height);

    /// <summary>Pixels of the screen for one unit.</summary>
    public float UnitPixels => View.Size.Y * Camera.Zoom / (2 * Camera.Size);

    public override Matrix3x2 LocalMatrix
    {
        get
        {
            float scale = UnitPixels;
            var seen = Camera.Position + Camera.Aside + Camera.ShakeOffset;
            var middle = View.Corner + View.Size / 2;
            return new Matrix3x2(scale, 0, 0, -scale, middle.X - seen.X * scale, middle.Y + seen.Y * scale) * base.LocalMatrix;
        }
    }

    /// <summary>The drawing order of something whose feet stand at this height.</summary>
    public static int OrderAt(float inY) => -(int)(inY * ORDERS_PER_UNIT);

    public Vector2 WorldToScreen(Vector2 inWorld) => Vector2.Transform(inWorld, StageMatrix);

    public Vector2 ScreenToWorld(Vector2 inScreen)
    {
        Matrix3x2.Invert(StageMatrix, out var inverse);
        return Vector2.Transform(inScreen, inverse);
    }

    protected override void OnLateUpdate() => TellMeetings();
}
