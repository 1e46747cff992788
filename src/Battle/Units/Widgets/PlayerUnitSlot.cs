using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A stone of the board, for one unit, two or three alike.</summary>
public sealed class PlayerUnitSlot(int inSlotId, int inLineNum) : Upright($"Slot {inSlotId}")
{
    private const int LAST_FRONT_LINE = 2;

    private static readonly Vector2[][] anchors =
        [[new(0, -0.15f)], [new(-0.5f, -0.12f), new(0.5f, -0.12f)], [new(-0.55f, 0.12f), new(0, -0.2f), new(0.55f, 0.12f)]];

    /// <summary>Touches that mean this slot lie this close to its middle. That is a little above the stone, where the units are seen.</summary>
    private static readonly Vector2 reach = new(1.31f, 0.72f), middle = new(0, 0.2f);

    private readonly SKPaint line = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 10, StrokeCap = SKStrokeCap.Round, Color = Colors.Gold };
    private readonly SKPaint band = new() { IsAntialias = true };

    private bool isSelected, isTarget, isFieldEffect;
    private eUpgradeType upgrade, field;
    private Vector2? lineEnd;

    public int SlotId => inSlotId;

    /// <summary>1 and 2 are the front lines.</summary>
    public int LineNum => inLineNum;

    public bool IsFrontLine => inLineNum <= LAST_FRONT_LINE;

    public PlayerUnitSlot? UpperSlot { get; set; }

    public PlayerUnitSlot? BottomSlot { get; set; }

    public PlayerUnitSlot? LeftSlot { get; set; }

    public PlayerUnitSlot? RightSlot { get; set; }

    public PlayerUnitSlot? UpperLeftSlot => UpperSlot?.LeftSlot;

    public PlayerUnitSlot? UpperRightSlot => UpperSlot?.RightSlot;

    public PlayerUnitSlot? BottomLeftSlot => BottomSlot?.LeftSlot;

    public PlayerUnitSlot? BottomRightSlot => BottomSlot?.RightSlot;

    /// <summary>Its units were tapped.</summary>
    public bool IsChosen { get; set; }

    public eStoneMark Mark =>
        isTarget && !isSelected ? Data is { InUnitSpawnIdList.Count: > 0 } ? eStoneMark.Exchange : eStoneMark.Free
        : isSelected || IsChosen ? eStoneMark.Chosen
        : Data is { IsMergeable: true } ? eStoneMark.Merge
        : Data is { UnitGrade: UnitBase.MYTH_GRADE } ? eStoneMark.Myth
        : eStoneMark.None;

    private SlotData? Data => BattleManager.Instance is { } battle && battle.PlayerSpawnSlotList.ElementAtOrDefault(SlotId) == this ? battle.Slot.GetPlayerSlotData(SlotId) as SlotData : null;

    /// <summary>Where the units stand when there are this many of them.</summary>
    public Vector2 PlaceOf(int inIndex, int inCount) => WorldPosition + anchors[Math.Clamp(inCount, 1, anchors.Length) - 1][inIndex];

    /// <summary>A touch of this place on the field is meant for the slot.</summary>
    public bool Holds(Vector2 inPlace)
    {
        var way = Vector2.Abs(inPlace - WorldPosition - middle);
        return way.X <= reach.X && way.Y <= reach.Y;
    }

    /// <summary>A new battle: nothing is marked.</summary>
    public void Init()
    {
        isSelected = isTarget = isFieldEffect = IsChosen = false;
        upgrade = field = eUpgradeType.NONE;
        lineEnd = null;
    }

    /// <summary>The player drags from here.</summary>
    public void ActiveSelectMask(bool isActive) => isSelected = isActive;

    /// <summary>The player would drop here.</summary>
    public void ActiveTargetMask(bool isActive) => isTarget = isActive;

    /// <summary>A line to this place on the field; 0, 0 ends it.</summary>
    public void ActiveLine(Vector2 inTargetPosition) => lineEnd = inTargetPosition == Vector2.Zero ? null : inTargetPosition;

    /// <summary>The stone's own card; any other card leaves it plain.</summary>
    public void ActiveUpgrade(eUpgradeType inUpgrade) => upgrade = inUpgrade is >= eUpgradeType.BLOODY_SLOT and <= eUpgradeType.WARRIORS_SLOT ? inUpgrade : default;

    /// <summary>The card of its line.</summary>
    public void ActiveField(eUpgradeType inUpgrade) => field = ColorOf(inUpgrade) == null ? default : inUpgrade;

    public void ActiveFieldEffect(bool isActive) => isFieldEffect = isActive && field != eUpgradeType.NONE;

    protected override void OnDraw(Painter inPainter)
    {
        if (ColorOf(field) is { } color)
        {
            band.Color = color.At(inPainter.Alpha * (isFieldEffect ? 1 : 0.7f));
            inPainter.Canvas.DrawRoundRect(SKRect.Create(-110, 64, 220, 10), 5, 5, band);
        }
        new StonePaint(IsFrontLine, upgrade, Mark, Data is { InUnitSpawnIdList.Count: > 0 }).DrawWith(inPainter);
    }

    protected override void OnDrawOver(Painter inPainter)
    {
        if (lineEnd is not { } end) return;
        var goal = ToInside(Position + end - WorldPosition);
        inPainter.Canvas.DrawLine(0, 0, goal.X, goal.Y, line);
    }

    private static SKColor? ColorOf(eUpgradeType inUpgrade) => inUpgrade switch
    {
        eUpgradeType.HP_BACK_LINE => Shade.Health.Bottom,
        eUpgradeType.ATKSPD_FRONT_LINE => Shade.Progress.Top,
        eUpgradeType.ATK_BACK_LINE => Shade.Coral.Bottom,
        eUpgradeType.CRIPROB_FRONT_LINE => Colors.Of(0xFF9E4A),
        _ => null,
    };
}
