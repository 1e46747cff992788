namespace Fair.Game.Battle.Units;

/// <summary>The skills that a unit's level allows.</summary>
public sealed class UnitAbilityData
{
    /// <summary>Those it casts, by their index.</summary>
    public OrderedDictionary<int, UnitAbilitySet> activeAbilityDic { get; } = [];

    /// <summary>Those that only raise its stats.</summary>
    public List<UnitAbilitySet> activeStatAbilityList { get; } = [];
}
