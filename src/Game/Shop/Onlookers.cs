using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>Friends in rows who look on from the lower edge of a stall, as far as the cards above leave them room. Now and then one cannot sit still.</summary>
public sealed class Onlookers : Node
{
    private const float FIGURE_HEIGHT = 134;

    private static readonly (string Figure, float X)[] back = [("104004", 96), ("105208", 276), ("103003", 452), ("105007", 630), ("105209", 806), ("103005", 970)],
        middle = [("101005", 120), ("103001", 330), ("101007", 540), ("102001", 750), ("104003", 956)],
        front = [("102006", 164), ("102002", 412), ("104007", 676), ("101006", 916)];

    private readonly List<FigureImage> friends = [];
    private readonly Func<float> end;
    private readonly Shade ground;
    private readonly SKColor light;

    /// <param name="end">Where the lowest card ends on the screen.</param>
    /// <param name="ground">What they stand on: its edge, and what is below.</param>
    /// <param name="light">The light that falls on everybody.</param>
    public Onlookers(Func<float> end, Shade ground, SKColor light)
    {
        (this.end, this.ground, this.light) = (end, ground, light);
        Add(Row(back, 1316, 1.25f, 0.5f), Row(middle, 1566, 1.6f, 0.75f), Row(front, 1856, 2.1f, 1));
    }

    protected override void OnShow() => StartRoutine(Fidget());

    private Node Row((string Figure, float X)[] inFriends, float inFeet, float inScale, float inBrightness)
    {
        var seats = inFriends.Select(one => new FigureImage(one.Figure, scale: inScale, isOurs: one.X < Stage.Width / 2)
        {
            Pivot = new Vector2(0.5f, 1),
            Tone = new Tone(Tint: Colors.Night.Towards(light, inBrightness)),
        }.At(one.X - 55 * inScale, inFeet - 122 * inScale)).ToList();
        friends.AddRange(seats);
        var (edge, below) = (Colors.Night.Towards(ground.Top, inBrightness), Colors.Night.Towards(ground.Bottom, inBrightness));
        return new Node
        {
            new Veil(inFeet - 22, 300, (0, edge), (0.13f, edge), (0.131f, below), (1, below.Towards(Colors.Night, 0.6f))),
            new ScreenBox(align: eAlign.Start) { seats },
        }.ShowWhile(() => end() < inFeet - FIGURE_HEIGHT * inScale);
    }

    private IEnumerable<Step> Fidget()
    {
        while (true)
        {
            yield return Step.RealSeconds(0.8 + 2 * Luck.Chance.Value);
            var friend = friends.GetRandomValue()!;
            if (friend.IsLive) friend.Over(0.08f).ScaleTo(new Vector2(1.06f, 0.92f)).Then(0.15f).ScaleTo(new Vector2(0.96f, 1.06f)).MoveBy(new Vector2(0, -34), Ease.Out)
                .Then(0.13f).MoveBy(new Vector2(0, 34), Ease.In).ScaleTo(1);
        }
    }
}
