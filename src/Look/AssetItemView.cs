/*
 * Lays an icon and a number over a painted pill whose proportions come from the height. The
 * constructor keeps room for icon and plus in the padding, and measuring, HasRoomFor and the
 * icon's place all count on it. The constructor with a reactive number builds on the other one and
 * then sets Text at each change.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>What the player owns of something, with a green plus where more can be had.</summary>
public sealed class AssetItemView : TouchArea
{
    private readonly Label number;

    public AssetItemView(string icon, string text = "", bool hasPlus = false, float height = 58)
    {
        Height = height;
        // At a height of 58 this keeps 64.96 at the left for the icon, and at the right 52.2 for
        // the plus or 16 without it.
        Padding = new Sides(1.12f * height, 0, hasPlus ? 0.9f * height : 16, 0);
        HasPlus = hasPlus;
        Add(number = new Label(text, height > 60 ? Lettering.Counter.At(36) : Lettering.Counter));
        Icon = new Image(icon, height * 1.16f);
        // The offset leads back out of the padding and a tenth of the height further, so the icon
        // juts out over the pill's left end.
        Icon.Position = new Vector2(-Padding.Left - 0.1f * height, 0);
        Icon.AlignX = eAlign.Start;
        Add(Icon);
    }

    /// <summary>Shows a number that changes elsewhere.</summary>
    public AssetItemView(string icon, Reactive<int> inNumber, bool hasPlus = false, float height = 58) : this(icon, "", hasPlus, height) =>
        this.Follow(inNumber, number => Text = $"{number:N0}");

    /// <summary>Where rewards fly to.</summary>
    public Image Icon { get; }

    public bool HasPlus { get; }

    public string Text
    {
        get => number.Text;
        set => number.Text = value;
    }

    public override string? Caption => Text;

    /// <summary>Its letters need not shrink for this.</summary>
    public bool HasRoomFor(string inText) => new TextBlock(inText, number.Style).Size.X <= Width - Padding.Sum.X;

    /// <summary>
    /// The minimum keeps short numbers from making narrow pills; a number 120 wide with a plus at
    /// height 58 needs 120 + 117.16 = 237.16. The constructor has set Height, so it is not null
    /// here.
    /// </summary>
    protected override Vector2 MeasureContent(Vector2 inRoom) => new(MathF.Max(HasPlus ? 214 : 182, number.Measure(inRoom).X + Padding.Sum.X), Height!.Value);

    protected override void OnDraw(Painter inPainter) => new Pill(Size, HasPlus).DrawWith(inPainter);

    private sealed record Pill(Vector2 Size, bool HasPlus) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, Size.Y / 2, Colors.Night.At(0.72f));
            inCanvas.StrokeBox(Box, Size.Y / 2, Colors.Haze.At(0.35f), 2);
            if (!HasPlus) return;
            var center = new Vector2(Size.X - Size.Y / 2, Size.Y / 2);
            inCanvas.FillCircle(center, 0.4f * Size.Y, Shade.Mint);
            inCanvas.StrokeCircle(center, 0.4f * Size.Y, Colors.Ink, 4);
            // Invariant, because a decimal comma would split one coordinate into two in the path.
            inCanvas.StrokePath(FormattableString.Invariant($"M{center.X} {center.Y - 11}v22M{center.X - 11} {center.Y}h22"), Colors.White, 7);
        }
    }
}
