/*
 * Lets a fixed set of coins fall, bounce once and drop out of view. Start lays out every coin in
 * advance from its index, without chance; OnUpdate merely moves one shared time on, and OnDraw
 * works out each place from it through PlaceOf. A new Start begins the rain again from zero.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>Six alike, and nothing else, let coins rain. They bounce once on the machine's rim.</summary>
public sealed class CoinRain : Node
{
    private const int MANY = 70, FEW = 12;
    private const float SECONDS = 1.3f, GRAVITY = 3600, RIM = 1140, BOUNCE = 0.38f, SIZE = 92;

    private static readonly float[] depths = [0.6f, 0.8f, 1];

    /// <summary>
    /// Made once for the larger number; just the first count entries belong to the present rain.
    /// </summary>
    private readonly Coin[] coins = new Coin[MANY];
    private int count;
    private float time;

    public CoinRain() => IsActive = false;

    /// <summary>Goes on by itself until the last one is gone.</summary>
    public void Start()
    {
        (count, time, IsActive) = (BattleManager.Instance.Scene.SettingVFX ? MANY : FEW, 0, true);
        for (int i = 0; i < count; i++)
        {
            // Steps by the golden ratio spread the coins evenly without a visible row: 0.13, then
            // 0.748, so X is 170, then about 788.
            float at = (i * 0.618034f + 0.13f) % 1;
            coins[i] = new Coin(40 + 1000 * at, SECONDS * i / count, depths[i % depths.Length], 3 + 5 * ((i * 0.37f) % 1), (at - 0.5f) * 240);
        }
    }

    protected override void OnUpdate()
    {
        time += Clock.UnscaledDelta;
        if (time > SECONDS + 1.6f) IsActive = false;
    }

    protected override void OnDraw(Painter inPainter)
    {
        var picture = Pictures.Get(Icons.Coin);
        for (int i = 0; i < count; i++)
        {
            var coin = coins[i];
            float t = time - coin.Start;
            if (t < 0 || PlaceOf(coin, t) is not { } place) continue;
            float turn = MathF.Abs(MathF.Cos(t * coin.Spin)), size = SIZE * coin.Depth;
            // A coin seen edge-on keeps 0.18 of its width, or it would vanish at each half turn.
            inPainter.Push(Matrix3x2.CreateScale(MathF.Max(0.18f, turn), 1) * Matrix3x2.CreateRotation(0.5f * MathF.Sin(i + 2 * t)) * Matrix3x2.CreateTranslation(place), 1);
            inPainter.DrawPicture(picture, SKRect.Create(-size / 2, -size / 2, size, size));
            inPainter.Pop();
        }
    }

    /// <summary>The near ones fall faster. Nothing when it has left the screen.</summary>
    private static Vector2? PlaceOf(Coin inCoin, float inTime)
    {
        // The time to fall from -80 to the rim, 1220 in all: about 0.82 seconds at depth 1. The
        // bounce leaves with 0.38 of the landing speed, and both arcs meet at y = 1140.
        float gravity = GRAVITY * inCoin.Depth, fall = MathF.Sqrt(2 * (RIM + 80) / gravity);
        if (inTime <= fall) return new Vector2(inCoin.X, -80 + gravity * inTime * inTime / 2);
        float since = inTime - fall, up = BOUNCE * gravity * fall;
        float y = RIM - up * since + gravity * since * since / 2;
        return y > Stage.Height + 200 ? null : new Vector2(inCoin.X + inCoin.Aside * since, y);
    }

    private readonly record struct Coin(float X, float Start, float Depth, float Spin, float Aside);
}
