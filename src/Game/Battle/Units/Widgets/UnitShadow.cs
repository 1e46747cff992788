using Fair.Game.Look;

namespace Fair.Game.Battle.Units;

/// <summary>The ring that a unit stands on, in the colour of its grade; monsters have only their shade.</summary>
public sealed class UnitShadow() : Upright("Shadow")
{
    public int Grade { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        if (Grade is > 0 and <= UnitBase.MYTH_GRADE) new GradeRing(Grade).DrawWith(inPainter);
    }
}
