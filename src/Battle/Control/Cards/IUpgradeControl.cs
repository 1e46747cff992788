namespace Fair.Game.Battle.Control;

/// <summary>The upgrade cards.</summary>
public interface IUpgradeControl : IIngameControlBase
{
    /// <summary>The cards taken in this run, and how often.</summary>
    IReadOnlyDictionary<eUpgradeType, int> CurrentActiveUpgradeDic { get; }

    /// <summary>Those of them that last.</summary>
    IReadOnlyDictionary<eUpgradeType, int> PermanentUpgradeDic { get; }

    /// <summary>What the stat cards add to every unit, in 1/10000.</summary>
    IReadOnlyDictionary<eUnitStatType, int> ActiveStatUpgradeDic { get; }

    Action<eUnitStatType>? UpdateStatUpgradeAction { get; set; }

    Action<eUpgradeType>? UpdateUpgradeAction { get; set; }

    /// <summary>Applies a card, at the latest when the next wave is prepared.</summary>
    void AddUpgrade(SelectUpgradeData inUpgrade);

    /// <summary>Lets the player choose one of up to three cards of a grade, and applies it.</summary>
    Task OpenUpgradePopup(int inGrade);

    /// <summary>0 when it was never taken.</summary>
    int GetActiveUpgradeValue(eUpgradeType inUpgradeType);

    /// <summary>So many reels showed cards.</summary>
    Task SpinConfirm(int inMatchCount);
}
