using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

/// <summary>The player's units, with their levels and spare copies.</summary>
public interface IContentsPartUnit
{
    IData Data { get; }

    /// <summary>None if the player does not own it.</summary>
    IUnitData? GetUserUnit(int inUnitId);

    /// <summary>Copies have come with an answer. Those of a myth who was here before have become stones, which wait to be shown.</summary>
    void AddUserUnit(int inNewUnitId, int inAddCount);

    /// <param name="addUnitDictionary">Copies by unit.</param>
    /// <inheritdoc cref="AddUserUnit(int, int)"/>
    void AddUserUnit(IReadOnlyDictionary<int, int>? addUnitDictionary);

    /// <summary>Raises a unit without the server, by the sums that it does: takes the copies or stones, not the gold. False if something is missing.</summary>
    bool LevelUpUserUnit(int inUnitId);

    /// <summary>For each unit 1 if it is new, and 2 more if it can be levelled up.</summary>
    List<Reactive<int>> GetRedDots();

    /// <inheritdoc cref="GetRedDots"/>
    IReadOnlyCollection<Reactive<int>> RedDotValues { get; }

    void CheckAllRedDot();

    /// <summary>The player has seen the unit.</summary>
    Task CheckUpdatedUnit(int inUnitId);

    bool TryGetReactiveRedDot(int unitId, [NotNullWhen(true)] out Reactive<int>? outValue);

    interface IData
    {
        IReadOnlyList<IUnitData> UserUnitList { get; }
    }
}
