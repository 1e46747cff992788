namespace Fair.Game.Battle.Control;

/// <summary>What every controller of a run can be asked.</summary>
public interface IIngameControlBase
{
    /// <summary>The cards it keeps, in the order in which they came.</summary>
    OrderedDictionary<eUpgradeType, SelectUpgradeData> ActiveUpgradeValue { get; }
}
