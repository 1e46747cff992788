using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Hud;

/// <summary>Explains a stat when it is touched. What it shows is put into it.</summary>
public sealed class StatItemCell : TouchArea
{
    public StatItemCell(eUnitStatType statType) : base($"{statType}") => (StatType, OnClick) = (statType, OnTouchItemCell);

    public eUnitStatType StatType { get; }

    public void OnTouchItemCell() => ScenebaseSystem.CurrentScene?.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.STAT, (int)StatType, this));
}
