/*
 * Combines a ButtonPaint with a label, an icon or other content. OnUpdate turns the button's state
 * into the running values sink and shake, and DrawInside uses them to place the face and what
 * stands on it. Measuring and arranging keep the content clear of the lip, whose height depends on
 * the button's.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>
/// The fair's button: <c>new FairButton(eButtonKind.Mint, "Go") { OnClick = Go }</c>. What is put into it stands on its face and sinks with it.
/// </summary>
public class FairButton : Button
{
    private const float STEPS = 4;
    private const float SHAKE_SECONDS = 0.25f;
    private static readonly SKColor offLabel = Colors.Of(0xE6E1EE);

    /// <summary>
    /// Null when the button was made without a text; Text then reads as empty and ignores what is
    /// set.
    /// </summary>
    private readonly Label? label;
    private readonly SKColor labelColor;
    private float sink, shake;
    private float? radius;

    public FairButton(eButtonKind kind, string? text = null, string? icon = null, TextStyle? style = null, float iconSize = 56)
    {
        Kind = kind;
        Padding = new Sides(20, 6, 20, ButtonPaint.LipOf(92));
        if (icon != null && text != null) Add(new Row(gap: MathF.Max(Space.M, 0.25f * iconSize)) { new Image(icon, iconSize), (label = new Label(text, style ?? Lettering.Button)) });
        else if (icon != null) Add(new Image(icon, iconSize));
        else if (text != null) Add(label = new Label(text, style ?? Lettering.Button));
        labelColor = label?.Color ?? default;
    }

    public eButtonKind Kind { get; set; }

    public string Text
    {
        get => label?.Text ?? "";
        set
        {
            if (label != null) label.Text = value;
        }
    }

    /// <summary>By itself it follows from the size.</summary>
    public float Radius
    {
        get => radius ?? RadiusOf(Size);
        set => radius = value;
    }

    /// <summary>
    /// Grows with the shorter side: 92 gives 30.36, 150 gives 44, and from about 214 on it stays at
    /// 58. Both formulas give 33 at 100, so there is no jump.
    /// </summary>
    public static float RadiusOf(Vector2 inSize)
    {
        float side = MathF.Min(inSize.X, inSize.Y);
        return side <= 100 ? 0.33f * side : MathF.Min(58, 33 + (side - 100) * 0.22f);
    }

    /// <summary>A small one is touched as if it were large enough for a finger.</summary>
    public override bool Covers(Vector2 inPlace) =>
        new Area(Vector2.Zero, Size).Grown(MathF.Max(Reach, (Space.Touch - MathF.Min(Size.X, Size.Y)) / 2)).Holds(inPlace);

    protected override Vector2 MeasureContent(Vector2 inRoom) => Vector2.Max(base.MeasureContent(inRoom), new Vector2(Space.Touch, 92));

    protected override void ArrangeContent()
    {
        // The final height is known only here, so the lip's padding is set anew before the content
        // is placed.
        Padding = Padding with { Bottom = ButtonPaint.LipOf(Size.Y) };
        base.ArrangeContent();
    }

    protected override void OnUpdate()
    {
        bool isDown = State == eButtonState.Pressed;
        // The divisor is negative once the button is let go, so the same line lowers sink again.
        // Unscaled time keeps it independent of the game's speed.
        sink = Math.Clamp(sink + Clock.UnscaledDelta / (isDown ? Motion.Instant : -Motion.Quick), 0, 1);
        shake = MathF.Max(0, shake - Clock.UnscaledDelta);
        if (label != null) label.Color = IsEnabled ? labelColor : offLabel;
    }

    protected override void HandleClick()
    {
        base.HandleClick();
        // A press on a disabled button is answered by a shake.
        if (!IsEnabled) shake = SHAKE_SECONDS;
    }

    protected override void DrawInside(Painter inPainter)
    {
        // Rounds up to quarters, so a sink of 0.3 is drawn as 0.5 and the first touch shows at
        // once.
        float depth = MathF.Ceiling(sink * STEPS) / STEPS;
        // The swing dies away because shake scales its width while it counts down to 0.
        inPainter.Push(Matrix3x2.CreateTranslation(10 * shake / SHAKE_SECONDS * MathF.Sin(shake * 60), 0), 1);
        new ButtonPaint(IsEnabled ? Kind : eButtonKind.Off, Size, Radius, depth, State == eButtonState.Hovered).DrawWith(inPainter);
        // The dots take the place of the content, which is not drawn while the button is busy.
        if (State == eButtonState.Busy) BusyDots.Draw(inPainter, Size / 2 - new Vector2(0, 4), Clock.RealTime);
        else
        {
            inPainter.Push(Matrix3x2.CreateTranslation(0, depth * ButtonPaint.DEPTH), 1);
            base.DrawInside(inPainter);
            inPainter.Pop();
        }
        inPainter.Pop();
    }
}
