using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A small gauge over a unit's head, for health or for skill points.</summary>
public sealed class UnitBattlePointBar(float inHeight, Shade inShade)
{
    private const float RIM = 3;

    private Shade shade = inShade;

    public bool IsActive { get; set; }

    /// <summary>From 0 to 1; below 0 before it has shown anything.</summary>
    public float curAmount { get; private set; } = -1;

    /// <summary>How far the shield reaches behind the health.</summary>
    public float BonusAmount { get; private set; }

    public float Height => inHeight;

    public static UnitBattlePointBar ForHp() => new(12, Shade.Health);

    public static UnitBattlePointBar ForSp() => new(7, Shade.Progress);

    public void Init() => (curAmount, BonusAmount, IsActive) = (-1, 0, false);

    public void SetPlayerUnitBar() => shade = Shade.Health;

    public void SetEnemyUnitBar() => shade = Shade.EnemyHealth;

    public void UpdateUnitHpBar(UnitStat inStat) => UpdateBar(inStat.CurrentHp, inStat.HpValue, inStat.ShieldValue);

    public void UpdateUnitSpBar(UnitStat inStat) => UpdateBar(inStat.CurrentSp, inStat.spValue, 0);

    /// <summary>A bonus that does not fit shrinks the rest, and both together fill the bar.</summary>
    public void UpdateBar(float inCurrentPoint, float inMaxPoint, float inBonusPoint)
    {
        float whole = inCurrentPoint + inBonusPoint > inMaxPoint ? inMaxPoint + inBonusPoint : inMaxPoint;
        curAmount = Share(inCurrentPoint, whole);
        BonusAmount = inBonusPoint > 0 ? Share(inCurrentPoint + inBonusPoint, whole) : 0;
    }

    /// <summary>From its upper left corner.</summary>
    internal void Draw(Painter inPainter, float inWidth)
    {
        new BoxPaint(new Vector2(inWidth, inHeight), inHeight / 2, Colors.Night, Colors.Ink, RIM).DrawWith(inPainter);
        if (BonusAmount > 0) new GaugePaint(inHeight, Colors.White.At(0.8f), HasStreak: false).DrawWith(inPainter, 0, inWidth * BonusAmount);
        new GaugePaint(inHeight, shade).DrawWith(inPainter, 0, inWidth * curAmount);
    }

    private static float Share(float inPart, float inWhole) => inWhole <= 0 ? 0 : Math.Clamp(inPart / inWhole, 0, 1);
}
