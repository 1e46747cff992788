/*
 * Turns points into shares of a fixed width and draws them as layered rounded bars. The static
 * makers choose name, height and colour. UpdateBar sets curAmount and BonusAmount, OnDraw only
 * reads them, and Init puts both back to the state before any update.
 */
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A small gauge over a unit's head, for health or for skill points.</summary>
public sealed class UnitBattlePointBar(string inName, float inHeight, SKColor inColor) : Upright(inName)
{
    private const float WIDTH = 64;

    private static readonly SKColor ink = SKColor.Parse("#2A1638");
    private static readonly SKColor trough = SKColor.Parse("#1C1030");
    private static readonly SKColor playerBarColor = SKColor.Parse("#45D07E");
    private static readonly SKColor enemyBarColor = SKColor.Parse("#FF5A4E");
    private static readonly SKColor shieldColor = SKColors.White.WithAlpha(204);
    /// <summary>
    /// Shared by all bars, so DrawPart must set the colour before every draw.
    /// </summary>
    private static readonly SKPaint paint = new() { IsAntialias = true };

    private SKColor color = inColor;

    /// <summary>From 0 to 1; below 0 before it has shown anything.</summary>
    public float curAmount { get; private set; } = -1;

    /// <summary>How far the shield reaches behind the health.</summary>
    public float BonusAmount { get; private set; }

    public static UnitBattlePointBar ForHp() => new("HpBar", 11, playerBarColor);

    public static UnitBattlePointBar ForSp() => new("SpBar", 7, SKColor.Parse("#5FC8FF"));

    public void Init() => (curAmount, BonusAmount) = (-1, 0);

    public void SetPlayerUnitBar() => color = playerBarColor;

    public void SetEnemyUnitBar() => color = enemyBarColor;

    public void UpdateUnitHpBar(UnitStat inStat) => UpdateBar(inStat.CurrentHp, inStat.HpValue, inStat.ShieldValue);

    public void UpdateUnitSpBar(UnitStat inStat) => UpdateBar(inStat.CurrentSp, inStat.spValue, 0);

    /// <summary>A bonus that does not fit shrinks the rest, and both together fill the bar.</summary>
    public void UpdateBar(float inCurrentPoint, float inMaxPoint, float inBonusPoint)
    {
        // 50 of 100 with a shield of 30 stays on a scale of 100 and gives 0.5 and 0.8. 100 of 100
        // with a shield of 50 moves to a scale of 150 and gives 0.67 and 1.
        float whole = inCurrentPoint + inBonusPoint > inMaxPoint ? inMaxPoint + inBonusPoint : inMaxPoint;
        curAmount = Share(inCurrentPoint, whole);
        BonusAmount = inBonusPoint > 0 ? Share(inCurrentPoint + inBonusPoint, whole) : 0;
    }

    protected override void OnDraw(Painter inPainter)
    {
        // Drawn from back to front: the health covers the shield from the left, so just the part
        // of the shield beyond it is seen. A curAmount still at -1 is drawn as 0.
        DrawPart(inPainter, ink, -3, WIDTH + 6);
        DrawPart(inPainter, trough, 0, WIDTH);
        DrawPart(inPainter, shieldColor, 0, WIDTH * BonusAmount);
        DrawPart(inPainter, color, 0, WIDTH * Math.Max(0, curAmount));
    }

    /// <summary>
    /// A maximum of 0 gives an empty bar instead of a division by zero.
    /// </summary>
    private static float Share(float inPart, float inWhole) => inWhole <= 0 ? 0 : Math.Clamp(inPart / inWhole, 0, 1);

    private void DrawPart(Painter inPainter, SKColor inPartColor, float inFrom, float inWidth)
    {
        if (inWidth <= 0) return;
        // Only the outline starts below 0; it is 6 higher, which leaves a rim of 3 above and
        // below, as at the sides.
        float height = inFrom < 0 ? inHeight + 6 : inHeight;
        paint.Color = inPartColor.WithAlpha((byte)(inPartColor.Alpha * inPainter.Alpha));
        inPainter.Canvas.DrawRoundRect(SKRect.Create(inFrom - WIDTH / 2, -height / 2, inWidth, height), height / 2, height / 2, paint);
    }
}
