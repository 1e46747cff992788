/*
 * Paints one side's slots anew from the battle's data at each draw, keeping nothing but the side.
 * OnDraw lays down all stones first and then the units, slot by slot; a single unit of myth grade
 * also gets its equipment below it. World places go through ToScreen, which measures them from
 * that side's own centre, so the camera's present place and zoom do not enter.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>A still picture of a side's board, wherever the camera is: who shares a stone, and what a lone myth wears.</summary>
public sealed class BoardPicture(eUnitSide side) : Node
{
    private const float FIGURE = 0.95f, GEAR = 40, GEAR_STEP = 44, GEAR_Y = 46;

    /// <summary>The middle of the board on the screen.</summary>
    private static readonly Vector2 middle = new(540, 690);

    private static BattleManager Battle => BattleManager.Instance;

    private bool IsOurs => side == eUnitSide.PLAYER;

    private IReadOnlyList<PlayerUnitSlot> Slots => IsOurs ? Battle.PlayerSpawnSlotList : Battle.EnemySpawnSlotList;

    protected override void OnDraw(Painter inPainter)
    {
        // Two passes, so that no stone covers a figure of a nebouring slot. The second goes from
        // high to low Y, which is from the top of the screen down, so nearer figures overlap those
        // behind them.
        foreach (var slot in Slots)
            Draw(inPainter, slot.WorldPosition, IsOurs ? new StonePaint(slot.IsFrontLine, eUpgradeType.NONE, eStoneMark.None, UnitsOf(slot).Count > 0) : new DarkStone(slot.IsFrontLine));
        foreach (var slot in Slots.OrderByDescending(static slot => slot.WorldPosition.Y)) DrawUnits(inPainter, slot);
    }

    /// <summary>
    /// A slot without data counts as empty, so callers need no null check.
    /// </summary>
    private IReadOnlyList<int> UnitsOf(PlayerUnitSlot inSlot) =>
        (IsOurs ? Battle.Slot.GetPlayerSlotData(inSlot.SlotId) : Battle.Slot.GetEnemySlotData(inSlot.SlotId))?.InUnitSpawnIdList ?? [];

    private void DrawUnits(Painter inPainter, PlayerUnitSlot inSlot)
    {
        var units = UnitsOf(inSlot);
        for (int i = 0; i < units.Count; i++)
        {
            UnitBase? unit = IsOurs ? Battle.Unit.GetSpawnedPlayerUnit(units[i]) : Battle.Unit.GetSpawnedEnemyUnit(units[i]);
            // A missing unit is skipped, but it still counts in i and units.Count, so the others
            // keep their places.
            if (unit == null) continue;
            var picture = Figure.AtRest(unit.unitGO.Picture);
            float size = FIGURE * MathF.Abs(unit.Scale.X);
            // Abs drops the sign of the unit's own scale, so the side alone decides which way it
            // faces: a scale of -1.2 gives 1.14, mirrored for ours. Places run from 0 to 2; a
            // fourth unit would share the third's. Scaling comes before the move, or the place
            // would be scaled too.
            inPainter.Push(Matrix3x2.CreateScale(IsOurs ? -size : size, size) * Matrix3x2.CreateTranslation(ToScreen(inSlot.PlaceOf(Math.Min(i, 2), units.Count))), 1);
            inPainter.DrawPicture(picture, picture.Drawing.Bounds);
            inPainter.Pop();
            if (unit is PlayerUnitBase { UnitGrade: >= UnitBase.MYTH_GRADE } myth && units.Count == 1) DrawGear(inPainter, myth, ToScreen(inSlot.WorldPosition));
        }
    }

    private static void DrawGear(Painter inPainter, PlayerUnitBase inMyth, Vector2 inStone)
    {
        // Starts at -64, so that three slots have their middles at -44, 0 and 44 around the
        // stone's. An empty slot still takes its step and shows as a dark disc.
        float x = -GEAR_STEP - GEAR / 2;
        foreach (var item in inMyth.Equipment.MountEquipSlotDic.Values)
        {
            inPainter.Push(Matrix3x2.CreateTranslation(inStone + new Vector2(x, GEAR_Y - GEAR / 2)), 1);
            new BoxPaint(new Vector2(GEAR), GEAR / 2, item == null ? Colors.Of(0x46267E) : Colors.Cream, Colors.Ink, 4).DrawWith(inPainter);
            if (item != null) inPainter.DrawPicture(Pictures.Get(AssetIcons.OfItem(item.Id)), SKRect.Create(5, 5, GEAR - 10, GEAR - 10));
            inPainter.Pop();
            x += GEAR_STEP;
        }
    }

    private void Draw(Painter inPainter, Vector2 inPlace, Paint inPaint)
    {
        inPainter.Push(Matrix3x2.CreateTranslation(ToScreen(inPlace)), 1);
        inPaint.DrawWith(inPainter);
        inPainter.Pop();
    }

    private Vector2 ToScreen(Vector2 inWorld)
    {
        // World Y grows upwards and screen Y downwards, hence the minus: one unit above the side's
        // centre lands at 690 - PIXELS_PER_UNIT.
        var way = inWorld - (IsOurs ? Battle.BattleCamera.PlayerSidePosition : Battle.BattleCamera.EnemySidePosition);
        return middle + new Vector2(way.X, -way.Y) * Upright.PIXELS_PER_UNIT;
    }

    private sealed record DarkStone(bool IsFront) : Paint(new Vector2(240, 118))
    {
        /// <summary>
        /// The box is shifted by half its size, so the stone's middle lies on the slot's place. The
        /// 12 around it hold the shadow, which hangs 8 lower, and the outer half of the outline.
        /// </summary>
        protected override SKRect Bounds => Box.Moved(-120, -59).Inset(-12);

        protected override void Draw(SKCanvas inCanvas)
        {
            var box = Box.Moved(-120, -59);
            inCanvas.FillBox(box.Moved(0, 8), 49, Colors.Night.At(0.35f));
            inCanvas.FillBox(box, 49, IsFront ? Shade.Of(0x8E5E98, 0x6B4380) : Shade.Of(0x66467E, 0x4C3068));
            inCanvas.StrokeBox(box, 49, Colors.Of(0x2E1844), 4);
            inCanvas.StrokeBox(box.Inset(9), 40, Colors.Of(0xE0A8D8).At(0.3f), 3);
        }
    }
}
