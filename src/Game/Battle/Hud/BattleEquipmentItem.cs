/*
 * Shows one place of the bag as a child cell, or as a dashed outline when there is no item.
 * SetInventoryUI finds the item by its spawn id and builds a new cell if the kind has changed;
 * OnUpdate marks the cell while a carried item that combines with it is held over it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Hud;

/// <summary>A place in the bag, with or without an item, which can be taken from there.</summary>
public sealed class BattleEquipmentItem : Widget, IBattleEquipmentItem
{
    public const float SIZE = 176;

    private BattleEquipIconItemUI? cell;

    public BattleEquipmentItem() => (Width, Height) = (SIZE, SIZE);

    public int EquipId => cell?.EquipId ?? 0;

    public int EquipSpawnId { get; private set; }

    /// <summary>0 leaves it empty.</summary>
    public void SetInventoryUI(int inEquipSpawnId)
    {
        // A spawn id that the inventory does not hold gives item 0, which leaves the place empty
        // and untouchable.
        int id = BattleManager.Instance.Equipment.InventoryEquipDic.GetValueOrDefault(inEquipSpawnId);
        (EquipSpawnId, IsTouchable) = (inEquipSpawnId, id > 0);
        // Another item of the same kind looks alike, so the cell stays and does not hop again;
        // only the spawn id has changed.
        if (id == EquipId) return;
        cell?.Destroy();
        cell = id == 0 ? null : new BattleEquipIconItemUI(id, SIZE) { Name = $"Item {id}", OnClick = static () => { }, IsSilent = true };
        if (cell == null) return;
        Add(cell);
        cell.ScaleFrom(0.8f, Motion.Normal, Ease.Back);
    }

    public void OnTouchStarted() => Show(0.35f);

    public void OnTouchEnd() => Show(1);

    /// <summary>Something that fits is held over it.</summary>
    protected override void OnUpdate()
    {
        if (cell == null) return;
        var battle = BattleManager.Instance;
        int carried = battle.BattleTouch.DragEquipId;
        // The pointer is first brought into this place's own coordinates. Alpha is 0.35 while this
        // very item is carried, which keeps it from being marked as its own partner.
        cell.IsSelected = carried > 0 && new Area(Vector2.Zero, Size).Holds(Vector2.Transform(Input.Pointer.Place, Inverse()))
            && cell.Alpha == 1 && battle.Equipment.ResultOf(carried, EquipId) != null;
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (cell == null) new Hollow(Size).DrawWith(inPainter);
    }

    private void Show(float inAlpha)
    {
        if (cell != null) cell.Alpha = inAlpha;
    }

    private Matrix3x2 Inverse() => Matrix3x2.Invert(StageMatrix, out var inverse) ? inverse : Matrix3x2.Identity;

    private sealed record Hollow(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 36, Colors.Dusk);
            using var dashes = SKPathEffect.CreateDash([12, 10], 0);
            using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 4, Color = Colors.Lilac, PathEffect = dashes };
            inCanvas.DrawRoundRect(Box.Inset(2), 34, 34, rim);
        }
    }
}
