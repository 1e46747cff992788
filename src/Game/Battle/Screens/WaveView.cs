/*
 * Draws the strip of wave discs and slides it when the current wave changes. OnUpdate moves shown
 * towards the current wave and hands each of the five items a wave and its distance from shown.
 * From that distance an item derives its place, size, opacity and kind of disc. The items are
 * reused: when shown passes a whole number, each takes over another wave.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>The wave that is on between the one before and the next two. When a wave is won, the strip moves on.</summary>
public sealed class WaveView : Widget
{
    /// <summary>
    /// In waves per second: a step of one wave takes about 0.42 s.
    /// </summary>
    private const float SPEED = 2.4f;

    /// <summary>Where a disc stands by its distance from the present wave, from -2 to 3.</summary>
    private static readonly float[] places = [-10, 50, 174, 310, 426, 500];

    private readonly WaveViewItem[] items = [.. Enumerable.Range(0, 5).Select(static _ => new WaveViewItem())];
    private float shown = Battle.Wave.CurrentWave;

    public WaveView()
    {
        (Width, Height) = (472, 100);
        Add(items);
    }

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnUpdate()
    {
        float goal = Battle.Wave.CurrentWave;
        // A gap above 1.5 waves is jumped. A smaller step forward glides, and one backward lands
        // at once, as the minimum picks the goal.
        shown = MathF.Abs(goal - shown) > 1.5f ? goal : MathF.Min(goal, shown + SPEED * Clock.UnscaledDelta);
        // With shown at 3.4 the items hold waves 2 to 6, at distances from -1.4 to 2.6.
        int first = (int)MathF.Floor(shown) - 1;
        for (int i = 0; i < items.Length; i++) items[i].Show(first + i, first + i - shown);
    }

    protected override void OnDraw(Painter inPainter)
    {
        // Centres the bar, 28 high, in the height of 100.
        inPainter.Push(Matrix3x2.CreateTranslation(0, 36), 1);
        new BoxPaint(new Vector2(472, 28), 14, Colors.Night.At(0.6f)).DrawWith(inPainter);
        inPainter.Pop();
    }

    private static float PlaceAt(float inDistance)
    {
        float at = Math.Clamp(inDistance + 2, 0, places.Length - 1);
        // Keeps left + 1 inside the table at its far end. Distance -0.5 gives at = 1.5, halfway
        // between 50 and 174, so 112.
        int left = Math.Min((int)at, places.Length - 2);
        return float.Lerp(places[left], places[left + 1], at - left);
    }

    private sealed class WaveViewItem : Widget
    {
        private const float SMALL = 0.7f;

        private readonly Label number = new(Lettering.Name);
        private readonly Image boss = new(Icons.Boss, 74);
        private DiscPaint paint = new(eDisc.Next);
        /// <summary>
        /// Differs from the waves that can be seen, so the first Show of one fills in the number or
        /// the boss.
        /// </summary>
        private int wave = -1;

        public WaveViewItem()
        {
            (Width, Height, AlignX, AlignY) = (100, 100, eAlign.Start, eAlign.Start);
            Add(number, boss);
        }

        public void Show(int inWave, float inDistance)
        {
            bool isGolem = MathF.Abs(inDistance) < 0.5f && Battle.Challenge.CurrentChallengeWave != null;
            if (wave != inWave) SetView(inWave);
            // 1 for the present wave, falling to 0 one wave away. It sets the size between 0.7 and
            // 1.
            float near = MathF.Max(0, 1 - MathF.Abs(inDistance));
            Position = new Vector2(PlaceAt(inDistance) - 50, 0);
            Scale = new Vector2(float.Lerp(SMALL, 1, near));
            // Waves below 1 or beyond the last are hidden. The others fade to 0 at distances -2
            // and 3, so an item changes its wave unseen.
            Alpha = inWave >= 1 && inWave <= Battle.Wave.MaxWave ? Math.Clamp(MathF.Min(inDistance + 2, 3 - inDistance), 0, 1) : 0;
            paint = new DiscPaint(isGolem ? eDisc.Golem : near > 0.5f ? eDisc.Present : inDistance < 0 ? eDisc.Past : eDisc.Next);
            DrawOrder = near > 0.5f ? 1 : 0;
        }

        protected override void OnDraw(Painter inPainter) => paint.DrawWith(inPainter);

        private void SetView(int inWave)
        {
            wave = inWave;
            // A wave without a row counts as one without a boss.
            bool isBoss = Battle.CurBattleWaveData.TryGetValue(inWave, out var row) && row.BossLevel > 0;
            (boss.IsActive, number.IsActive, number.Text) = (isBoss, !isBoss, $"{inWave}");
        }
    }

    private enum eDisc { Past, Present, Next, Golem }

    private sealed record DiscPaint(eDisc Kind) : Paint(new Vector2(100))
    {
        /// <summary>
        /// The glow has radius 86 around the middle of a disc 100 wide, so it reaches 36 past the
        /// edge.
        /// </summary>
        protected override float Overhang => 40;

        protected override void Draw(SKCanvas inCanvas)
        {
            var middle = Size / 2;
            if (Kind == eDisc.Present) inCanvas.Glow(middle, 86, Colors.Of(0xFFD98A).At(0.5f));
            inCanvas.FillCircle(middle + new Vector2(0, 6), 50, Colors.Night.At(0.5f));
            inCanvas.FillCircle(middle, 50, Kind switch
            {
                eDisc.Past => Shade.Of(0x5A4690, 0x3B2A66),
                eDisc.Present => Shade.Of(0xFFE27A, 0xFFA52B),
                eDisc.Golem => Shade.Mint,
                _ => Shade.Of(0x9B7BE0, 0x6A45C8),
            });
            inCanvas.StrokeCircle(middle, 50, Colors.Ink, Kind == eDisc.Present ? 6 : 7);
        }
    }
}
