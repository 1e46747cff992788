namespace Fair.Game.Battle.Popups;

/// <summary>A unit that a recipe needs: with a tick when it is there, dark when it is missing.</summary>
public sealed class LegendPopupMaterialItem : FigureCell
{
    public LegendPopupMaterialItem(int unitId, bool isEnable, float size = 172)
        : base($"{unitId}", GameControl.LocalSheet.UnitInfo.UnitDic.GetValueOrDefault(unitId)?.Grade ?? 1, size)
    {
        if (isEnable) Add(new Tick(48).Anchored(eAlign.End, eAlign.End, 8, 8));
        else Add(new Panel(static box => new BoxPaint(box, 4 + 0.16f * box.Y, Colors.Night.At(0.6f))).Filling());
    }
}
