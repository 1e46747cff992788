/*
 * Builds the card of one unit as a button. The constructor lays out grade, name and either level,
 * gauge and marks or lock and price; OnDraw paints halo, card and figure in that order. Level and
 * marks follow UnitProgress, so they change without a rebuild.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>A unit in the list: its name and level with what it takes to grow, or its price.</summary>
public sealed class UnitInfoItem : Button
{
    private const float NAME = 210, FOOT = 260;

    private readonly FigureWindow figure;

    public UnitInfoItem(UnitInfo unit, bool isOwned)
    {
        Unit = unit;
        (Width, Height) = (238, 322);
        // 226 by 310 is the card less 6 on each side, matching the -6 in OnDraw.
        figure = new FigureWindow(Figure.AtRest(unit.ResId), new Vector2(226, 310), 24, Shade.Grade(unit.Grade), 1.45f, 204) { IsOurs = true };
        Add(
            new Image(Icons.Grade(unit.Grade), 46).At(11, 11),
            new Label(Texts.Of(GameUtil.GetLocalizationKeyUnitName(unit.Id)), Lettering.Tiny).At(10, NAME, 218, 44));
        // isOwned is weighed once, here; a later change of ownership does not swap the foot of the
        // card.
        if (isOwned) Add(Level().At(8, FOOT, 222, 54), Marks().Anchored(eAlign.End, eAlign.Start, 12, -12));
        else Add(
            new Panel(static size => new BoxPaint(size, 30, Colors.Night.At(0.58f))) { new Image(Icons.Lock, 84).Anchored(eAlign.Center, eAlign.Start, 0, 76) }.Filling(),
            new Row(gap: 8) { new Image(Icons.Diamond, 44), new Label($"{GameControl.GameSetting.UnitBuyCost}", Lettering.Counter) }.OnPill().At(8, FOOT, 222, 54));
    }

    public UnitInfo Unit { get; }

    public bool IsSelected { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        // 9 on each side makes the halo 18 larger than the card, and it is painted first so that
        // only its rim shows.
        if (IsSelected || State == eButtonState.Hovered) Around(inPainter, 9, new BoxPaint(Size + new Vector2(18), 38, IsSelected ? Colors.Gold : Colors.Glow, Colors.Ink));
        new BoxPaint(Size, 30, Shade.Grade(Unit.Grade), Colors.Ink, Shadow: 5, ShadowOpacity: 0.3f).DrawWith(inPainter);
        Around(inPainter, -6, figure);
    }

    private static void Around(Painter inPainter, float inBy, Paint inPaint)
    {
        // A positive inBy moves the origin outwards, a negative one inwards. The paint must
        // already have the matching size, as nothing is scaled.
        inPainter.Push(Matrix3x2.CreateTranslation(-inBy, -inBy), 1);
        inPaint.DrawWith(inPainter);
        inPainter.Pop();
    }

    private Overlay Level() => new Panel(static size => new BoxPaint(size, 20, Colors.Ink.At(0.82f)))
    {
        new Label(Lettering.Counter.At(26).In(Colors.GoldText)).Follow(() => UnitProgress.Of(Unit).Level, static (label, level) => label.Text = $"Lv.{level}").At(4, 0, 78, 54),
        new UnitExpGaugeView(Unit, 34).At(84, 10, 130, 34),
    };

    /// <summary>
    /// The two conditions exclude each other: a unit ready to level up shows the arrow even while
    /// it is new.
    /// </summary>
    private Overlay Marks() => new()
    {
        new Mark().ShowWhile(() => IsNew && !UnitProgress.Of(Unit).IsUpdatable),
        Mark.Arrow().ShowWhile(() => UnitProgress.Of(Unit).IsUpdatable),
    };

    /// <summary>Only myths are announced.</summary>
    private bool IsNew => Unit.Grade == UnitGrowth.MYTH_GRADE && ContentsPartSystem.Instance.Unit.GetUserUnit(Unit.Id) is { Level: > 0, IsNew: true };
}
