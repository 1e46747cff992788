using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>A thing on a dish: an animal on the ring of its grade, or a currency with its amount.</summary>
public sealed class PickUpItem : Overlay
{
    private const float WIDTH = 110, HEIGHT = 130, FEET = 122;

    /// <param name="isTurned">It looks the other way.</param>
    public PickUpItem(PickUpData data, bool isTurned) : base(align: eAlign.Start)
    {
        Data = data;
        (Width, Height, Pivot) = (WIDTH, HEIGHT, new Vector2(0.5f, FEET / HEIGHT));
        if (data.IsOverLegend) Add(new TierHalo(data.selectIdx), new Twinkle(8, 24, 40), new Twinkle(104, 84, 32));
        if (data.Asset is { } asset) Add(
            new Panel(static size => new BoxPaint(size, 12, Colors.Night.At(0.35f))).At(15, 108, 80, 24),
            new Image(AssetIcons.Of(asset), 100).At(5, 20),
            new Label($"x{data.pickUpValue}", Lettering.Small).Anchored(eAlign.Center, eAlign.Start, 0, 104));
        else if (data.pickTargetId > 0) Add(new FigureStand($"{data.pickTargetId}", data.selectIdx + 1, isOurs: !isTurned));
    }

    public PickUpData Data { get; }

    /// <summary>On its dish.</summary>
    public Vector2 Feet { get; private set; }

    /// <summary>Where lights meet it, on the screen.</summary>
    public Vector2 Heart => Vector2.Transform(new Vector2(WIDTH / 2, HEIGHT / 2), StageMatrix);

    public void Stand(Vector2 inFeet, float inScale)
    {
        (Feet, Scale) = (inFeet, new Vector2(inScale));
        this.At(inFeet.X - WIDTH / 2, inFeet.Y - FEET);
    }

    /// <summary>Lands flat and springs up.</summary>
    public void Appear()
    {
        IsActive = true;
        var rest = Scale;
        Scale = rest * new Vector2(1.2f, 0.7f);
        this.Over(0.22f).ScaleTo(rest, Ease.Back);
    }
}
