/*
 * Shows a defeated boss staggering, falling and bursting, apart from the unit itself. Show hides
 * the real one, sets a figure in its place and starts it; OnUpdate then moves one clock on, fires
 * the effects at their moments and destroys the node at 1.6 seconds. Pose, OnDraw and OnDrawOver
 * derive everything seen from that clock, so a skipped frame leaves nothing behind.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>
/// The end of a great one: white from the blow, he staggers, topples over and bursts into coins. Only a picture of him does that, in the player's
/// own time; for the fight he is gone as soon as anybody else.
/// </summary>
public sealed class FallenBoss : Upright
{
    private const float STRUCK = 0.13f, STAGGERS = 0.4f, LIES = 0.6f, BURSTS = 0.74f, OVER = 1.6f;
    private const float GRAVITY = 1500, COIN = 44, FLASH = 0.5f;

    private readonly MonsterUnitBase boss;
    private readonly Figure figure;
    private readonly int coins;
    private readonly float size, width;
    private readonly SKPaint light = new();
    private float time;

    private FallenBoss(MonsterUnitBase boss, int coins)
    {
        (this.boss, this.coins) = (boss, coins);
        figure = new Figure(boss.unitGO.Picture) { IsShadowShown = false };
        size = boss.Scale.X;
        // The drawn width at the boss's own scale; the coins are later strewn over this length.
        width = Pictures.Get("figures/" + figure.Picture).Drawing.Bounds.Width * size;
        Add(figure);
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>He pays so many coins, each of which is seen.</summary>
    public static void Show(MonsterUnitBase inBoss, int inCoins)
    {
        var fallen = new FallenBoss(inBoss, inCoins);
        inBoss.IsSeen = false;
        Battle.EffectViewContainerTrans.Add(fallen);
        fallen.WorldPosition = inBoss.WorldPosition + inBoss.Aside;
        fallen.figure.Play("Stun");
        // The figure's animation has to run on the same real time as the clock here, or a changed
        // game speed would pull them apart.
        fallen.figure.Animator.IsOnRealTime = true;
        // Posed once at time 0, so that size and white wash are right before the first update.
        fallen.Pose();
    }

    protected override void OnUpdate()
    {
        // Unscaled time does not heed the pause by itself, so it is asked for here.
        if (Battle.isPause) return;
        float before = time;
        time += Clock.UnscaledDelta;
        // Comparing the time before and after the step fires each effect once, even when a long
        // frame jumps over the moment.
        if (before < LIES && time >= LIES) Battle.BattleCamera.ShakeCamera();
        if (before < BURSTS && time >= BURSTS) boss.PlayUnitFieldEffect(0.8f, size, "Effect_BossBeaten");
        if (time >= OVER) Destroy();
        else Pose();
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (time >= STRUCK) return;
        light.Color = Colors.White.At(FLASH * (1 - time / STRUCK) * inPainter.Alpha);
        inPainter.Canvas.DrawRect(SKRect.Create(-3000, -3000, 6000, 6000), light);
    }

    protected override void OnDrawOver(Painter inPainter)
    {
        float since = time - BURSTS;
        if (since < 0) return;
        var picture = Pictures.Get(Icons.Coin);
        for (int i = 0; i < coins; i++)
        {
            var place = new Vector2(-Scatter.Of(i, 3) * width, -30) + PlaceOf(i, since);
            // Coins stay opaque until the last quarter of their time, about 0.215 seconds, and
            // then fade out.
            inPainter.Push(Matrix3x2.CreateTranslation(place), Math.Clamp(4 * (OVER - time) / (OVER - BURSTS), 0, 1));
            inPainter.DrawPicture(picture, SKRect.Create(-COIN / 2, -COIN / 2, COIN, COIN));
            inPainter.Pop();
        }
    }

    /// <summary>Up in an arc, and one small hop on the grass.</summary>
    private static Vector2 PlaceOf(int inCoin, float inSeconds)
    {
        // Time up and down again is 2 * up / GRAVITY: 420 gives 0.56 seconds.
        float up = 420 + 330 * Scatter.Of(inCoin, 7), flight = 2 * up / GRAVITY, aside = 460 * (Scatter.Of(inCoin, 11) - 0.5f);
        // The hop starts with 0.4 of the speed and so lasts 0.4 of the flight. The clamp ends it
        // at height 0, where the coin then lies; the sideways way stops at the same moment, 1.4
        // flights in.
        float hop = Math.Clamp(inSeconds - flight, 0, 0.4f * flight), height = inSeconds < flight ? up * inSeconds - GRAVITY * inSeconds * inSeconds / 2 : 0.4f * up * hop - GRAVITY * hop * hop / 2;
        return new Vector2(aside * Math.Min(inSeconds, 1.4f * flight), 24 * Scatter.Of(inCoin, 5) - height);
    }

    /// <summary>He looks to the left and falls on his nose.</summary>
    private void Pose()
    {
        float stagger = Math.Clamp((time - STRUCK) / (STAGGERS - STRUCK), 0, 1), fall = Math.Clamp((time - STAGGERS) / (LIES - STAGGERS), 0, 1);
        float burst = Math.Clamp((time - LIES) / (BURSTS - LIES), 0, 1);
        // The sway is a full sine wave and is back at 0 when the fall starts, so the turn to -84
        // begins without a jump.
        figure.Rotation = 13 * MathF.Sin(stagger * MathF.Tau) - 84 * Ease.InQuad.At(fall);
        figure.X = 26 * stagger - 60 * fall;
        // Swells by up to 12 percent halfway through the burst, at 0.67 seconds, and turns white
        // from there. At 0.74 the figure goes, just as the coins appear.
        figure.Scale = new Vector2(size) * (1 + 0.12f * MathF.Sin(burst * MathF.PI));
        figure.Wash = time < STRUCK || burst > 0.5f ? Colors.White.At(0.7f) : null;
        figure.IsActive = burst < 1;
    }
}
