using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>One moon dish of the balance with the things that lie on it and their number.</summary>
public sealed class Dish : Overlay
{
    public const float WIDTH = 516, HEIGHT = 576;

    private const float FADED = 0.72f;

    private static readonly Vector2 middle = new(258, 302);

    private readonly Widget glow = new Halo().At(middle.X - 380, middle.Y - 380), gold = new Image("scenery/balance-dish-gold"), shade;
    private readonly Overlay things = new(align: eAlign.Start);
    private readonly Widget goldPill;
    private readonly Label number = new("0", Lettering.Title);
    private Tween? lamp;
    private int count;

    public Dish() : base(align: eAlign.Start)
    {
        (Width, Height) = (WIDTH, HEIGHT);
        Add(
            glow,
            new Image("scenery/balance-dish"),
            gold,
            shade = new Panel(static size => new BoxPaint(size, 230, Colors.Dusk.At(0.38f))).At(middle.X - 230, middle.Y - 230, 460, 460),
            things.Filling(),
            new Overlay
            {
                new Panel(static size => new BoxPaint(size, 40, Shade.Of(0x8A6BD0, 0x4A2F8C), Colors.Ink)).Filling(),
                (goldPill = new Panel(static size => new BoxPaint(size, 40, Shade.Of(0xFFD97A, 0xF0962E), Colors.Ink))).Filling(),
                number,
            }.At(196, 502, 124, 80));
        shade.Alpha = 0;
        Shine(0);
    }

    /// <summary>The things on it, in the order in which they came.</summary>
    public IReadOnlyList<PickUpItem> Things => [.. things.Children.OfType<PickUpItem>()];

    public int Count
    {
        get => count;
        set
        {
            count = value;
            number.Text = $"{value}";
        }
    }

    /// <summary>How brightly the hare's lamp shines on it.</summary>
    public void Shine(float inPart) => gold.Alpha = glow.Alpha = goldPill.Alpha = inPart;

    /// <summary>The lamp comes to it, or leaves it.</summary>
    public void Shine(bool isOn, float inSeconds)
    {
        lamp?.Stop();
        lamp = this.Over(inSeconds).Count(gold.Alpha, isOn ? 1 : 0, Shine);
    }

    /// <summary>It has lost.</summary>
    public void Fade()
    {
        shade.FadeTo(1, Motion.Slow);
        things.FadeTo(FADED, Motion.Slow);
    }

    /// <summary>Lays a thing at its place among this many; it shows when its light has arrived.</summary>
    public void Lay(PickUpItem inItem, int inPlace, int inOf, Vector2 inShift)
    {
        var (feet, scale) = DishPlaces.Of(inPlace, inOf);
        inItem.Stand(middle + feet + inShift, scale);
        inItem.DrawOrder = (int)inItem.Feet.Y;
        inItem.IsActive = false;
        things.Add(inItem);
        Count++;
        Hop();
    }

    /// <summary>Its number hops.</summary>
    public void Hop()
    {
        number.StopTweens(isCompleting: true);
        number.Over(Motion.Instant).ScaleTo(1.3f).Then(Motion.Quick).ScaleTo(1);
    }

    public void Empty()
    {
        things.Clear();
        things.StopTweens();
        shade.StopTweens();
        (things.Alpha, shade.Alpha, Count) = (1, 0, 0);
    }

    private sealed class Halo : Widget
    {
        public Halo() => (Width, Height) = (760, 760);

        protected override void OnDraw(Painter inPainter) => new HaloPaint(Size).DrawWith(inPainter);
    }

    private sealed record HaloPaint(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, Size.X / 2, Colors.Of(0xFFD45E).At(0.6f));
    }
}
