namespace Fair.Game.Battle.Control;

/// <summary>The slot machine.</summary>
public interface ISpinControl : IIngameControlBase
{
    int CurrentSpinLevel { get; }

    int CurrentSpinCost { get; }

    /// <summary>A card pays for the next one.</summary>
    bool IsFreeSpin { get; }

    /// <summary>Told by how much the level changed.</summary>
    Action<int>? UpdateSpinLevelAction { get; set; }

    /// <summary>Told the new cost.</summary>
    Action<int>? UpdateSpinCostAction { get; set; }

    /// <summary>What the reels 0 to 5 showed last.</summary>
    IReadOnlyDictionary<int, eSpinType> SpinSlotTypeDic { get; }

    /// <summary>How many reels showed it; nothing for what no reel showed.</summary>
    IReadOnlyDictionary<eSpinType, int> MatchCountDic { get; }

    /// <summary>What the spins of this run are worth in the ranking of luck.</summary>
    int GetLuckyRankingPoint { get; }

    /// <summary>Pays for a spin and draws it. <see cref="eSpinType.NONE"/> when it cannot be paid.</summary>
    eSpinType TrySpin();

    int GetHighMatchCount();

    /// <summary>The reels are empty again.</summary>
    void Reset();
}
