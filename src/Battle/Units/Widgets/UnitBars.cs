/*
 * Draws the gauges of all units that have them in one pass, in draw order, so that a nearer unit's
 * bars cover those behind. For each unit the origin is moved to the upper left corner of its bars,
 * and everything else is placed from there. Myths in a running fight also get a crown and a row of
 * their items.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>
/// What floats over the heads of all units, drawn after all figures: gauges, and in a fight the items that myths wear.
/// On the board they would seem to belong to whoever stands behind.
/// </summary>
public sealed class UnitBars(BattleManager inBattle) : Upright("Bars")
{
    private const float GAP = 6;
    private const float WIDTH = 76, MYTH_WIDTH = 92, GREAT_WIDTH = 190;
    private const float ICON = 26, CROWN = 52;

    protected override void OnDraw(Painter inPainter)
    {
        foreach (var unit in inBattle.Unit.SpawnedAllUnits.Where(static unit => unit.HasGauges).OrderBy(static unit => unit.DrawOrder)) Draw(inPainter, unit);
    }

    private void Draw(Painter inPainter, UnitBase inUnit)
    {
        var figure = Pictures.Get("figures/" + inUnit.unitGO.Picture).Drawing.Bounds;
        var size = inUnit.Scale * inUnit.unitGO.Scale;
        float width = inUnit switch { MythUnitBase => MYTH_WIDTH, MonsterUnitBase { isBoss: true } => GREAT_WIDTH, _ => WIDTH };
        // The top of the picture follows both scales, so the bars keep their gap of 6 over the
        // head when a unit grows.
        float top = figure.Top * size.Y - GAP;
        inPainter.Push(Matrix3x2.CreateTranslation(ToInside(inUnit.WorldPosition + inUnit.Aside) + new Vector2(-width / 2, top)), 1);
        if (inUnit.HpBar.IsActive) inUnit.HpBar.Draw(inPainter, width);
        if (inUnit.spBar.IsActive)
        {
            // The skill bar keeps its place under the health bar even while that one is hidden.
            inPainter.Push(Matrix3x2.CreateTranslation(0, inUnit.HpBar.Height), 1);
            inUnit.spBar.Draw(inPainter, width);
            inPainter.Pop();
        }
        if (inUnit is MythUnitBase { isInBattle: true, activeSimulation: true } myth)
        {
            // Centred on the left end of the health bar: with a bar 12 high it reaches from -20 to
            // 32.
            inPainter.DrawPicture(Pictures.Get(Icons.Crown), SKRect.Create(-CROWN / 2, (inUnit.HpBar.Height - CROWN) / 2, CROWN, CROWN)); // found in any crowd
            DrawItems(inPainter, myth, width);
        }
        inPainter.Pop();
    }

    private static void DrawItems(Painter inPainter, MythUnitBase inMyth, float inWidth)
    {
        // Centres the row: three items on a width of 92 start at 7, 33 and 59. Empty slots take no
        // room, so the count must match the items that are drawn.
        float x = (inWidth - inMyth.Equipment.GetMountEquipCount * ICON) / 2;
        foreach (var item in inMyth.Equipment.MountEquipSlotDic.Values)
        {
            if (item == null) continue;
            inPainter.DrawPicture(Pictures.Get($"icons/equipment/{item.Id}"), SKRect.Create(x, -ICON - 6, ICON, ICON));
            x += ICON;
        }
    }
}
