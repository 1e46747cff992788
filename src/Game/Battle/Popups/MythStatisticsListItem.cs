/*
 * Builds one row for a numbered place: with a unit, its picture, level, battle totals, items and
 * cards; without one, only the number and a text in a dashed frame. The constructor decides
 * between the two and keeps the choice in isFree for OnDraw. The values are read once, while the
 * row is built, so it does not follow later changes.
 */
using System.Numerics;
using Fair.Game.Battle.Hud;
using SkiaSharp;

namespace Fair.Game.Battle.Popups;

/// <summary>A myth with its deeds, its items and the cards that are only for it, or the free place.</summary>
public sealed class MythStatisticsListItem : Overlay
{
    private const int ITEMS = 3, FOR_ONE_MYTH = 21;

    private readonly bool isFree;

    public MythStatisticsListItem(int place, PlayerUnitBase? unit) : base(align: eAlign.Start)
    {
        (isFree, Height) = (unit == null, unit == null ? 286 : 332);
        if (unit == null)
        {
            var faded = Colors.Of(0xB48A52);
            Add(
                new Panel(static size => new BoxPaint(size, size.X / 2, Colors.PaperWell)) { new Label($"{place}", Lettering.Title.Plain().In(faded)) }.At(44, 51, 184, 184),
                new Label(Texts.BattleMythEmpty, Lettering.Name.Plain().In(faded), eTextAlign.Left).Anchored(eAlign.Start, eAlign.Center, 276));
            return;
        }
        // The log is looked up by spawnId, not by the kind of unit, so two of a kind have their
        // own totals. A unit without an entry shows 0 for both.
        var log = BattleManager.Instance.BattleLog.UnitBattleTotalLogDic.GetValueOrDefault(unit.spawnId);
        Add(
            new FigureCell(unit.unitGO.Picture, unit.UnitGrade, 224).At(24, 24),
            new RoundSlot($"{place}", 72) { IsTouchable = false }.At(4, 4), // its place above the machine
            new Label(Texts.Of(GameUtil.GetLocalizationKeyUnitName(unit.UnitId)), Lettering.Name, eTextAlign.Left) { Width = 530 }.At(276, 30),
            new Label($"Lv.{unit.unitLevel}", Lettering.Button.Plain().In(Colors.Of(0xFFE98A))).OnPill(1).Sized(120, 56).Anchored(eAlign.End, eAlign.Start, -28, 34),
            Deeds(Icons.Sword, log?.CurAttackValue ?? 0, Colors.Rust).At(276, 110, 330, 78),
            Deeds(Icons.Shield, log?.CurDamagedValue ?? 0, Colors.Of(0x1664A8)).At(618, 110, 330, 78),
            Items(unit).At(276, 208),
            new Panel(static size => new BoxPaint(size, 2, Colors.PaperTab)).At(608, 216, 4, 80),
            Cards(unit).At(636, 208, 320, 96));
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (isFree) new Dashes(Size, 44).DrawWith(inPainter);
        else new BoxPaint(Size, 44, Colors.PaperRow).DrawWith(inPainter);
    }

    private static Widget Deeds(string inIcon, int inAmount, SKColor inColor) => new Panel(static size => new BoxPaint(size, 30, Colors.Of(0xFFFBF2)))
        .Holding(new Image(inIcon, 62).Anchored(eAlign.Start, eAlign.Center, 15),
            new Label(StringUtil.ParsingNumberToString(inAmount), Lettering.Number.In(inColor)).Anchored(eAlign.End, eAlign.Center, -22));

    private static Row Items(PlayerUnitBase inUnit)
    {
        var row = new Row(gap: 10);
        // OfType drops slots that hold null. Hollow cells then fill the row up to three, so one
        // item is followed by two of them.
        row.Add(inUnit.Equipment.MountEquipSlotDic.Values.OfType<UnitMountEquipData>().Select(static item => new BattleEquipIconItemUI(item.Id, 96)));
        while (row.Children.Count < ITEMS) row.Add(new Hollow());
        return row;
    }

    private static Row Cards(PlayerUnitBase inUnit)
    {
        var row = new Row(gap: 8, pack: eAlign.Start);
        foreach (var (type, card) in BattleManager.Instance.Unit.ActiveUpgradeValue)
        {
            // The walk ends at the first NONE, so entries after it are not looked at.
            if (type == eUpgradeType.NONE) break;
            // A card is shown if its sheet entry has the target type for one myth and its note
            // names the spawnId of this unit; a card without a sheet entry is passed over.
            if (GameControl.LocalSheet.Upgrade.InfoDic.GetValueOrDefault(type) is { TargetType: FOR_ONE_MYTH } info && card.Noted(CardNotes.TARGET_SPAWN_ID) == inUnit.spawnId)
                row.Add(CardPicture.CellOf(info, 96));
        }
        if (row.Children.Count == 0) row.Add(new Label(Texts.BattleCardsEmpty, Lettering.Sentence.At(32).In(Colors.Brown)) { Width = 320 });
        // The label above ensures at least one child, so nothing is divided by zero. The division
        // is in whole numbers: three cells stay at 96, four shrink to 74, five to 57. The label is
        // no GradeCell and keeps its width.
        float size = MathF.Min(96, (320 - 8 * (row.Children.Count - 1)) / row.Children.Count);
        foreach (var cell in row.Children.OfType<GradeCell>()) (cell.Width, cell.Height) = (size, size);
        return row;
    }

    private sealed class Hollow : Widget
    {
        public Hollow() => (Width, Height) = (96, 96);

        protected override void OnDraw(Painter inPainter) => new Dashes(Size, 24, IsFilled: true).DrawWith(inPainter);
    }

    private sealed record Dashes(Vector2 Size, float Radius, bool IsFilled = false) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            if (IsFilled) inCanvas.FillBox(Box, Radius, Colors.Of(0xE6CFA2));
            using var dashes = SKPathEffect.CreateDash(IsFilled ? [10, 8] : [24, 14], 0);
            using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = IsFilled ? 4 : 6, Color = Colors.Of(0xC9A56C), PathEffect = dashes };
            // Half of the stroke of 6 would fall outside the box, so the path lies 3 further in,
            // and the radius shrinks by as much to keep the corners parallel.
            inCanvas.DrawRoundRect(Box.Inset(3), Radius - 3, Radius - 3, rim);
        }
    }
}
