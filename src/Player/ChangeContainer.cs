using System.Runtime.InteropServices;

namespace Fair.Game.Player;

/// <summary>What one call to the server changed. A map is missing until something is in it.</summary>
public sealed class ChangeContainer
{
    public Dictionary<eAssetType, int>? changedAssets;
    public Dictionary<int, int>? changedUnits;
    public Dictionary<eDailyQuestType, int>? changedQuests;
    public Dictionary<eTriggerType, long>? changedTrigger; // The end of each offer, Unix seconds

    public void AddAsset(eAssetType type, int value) => Add(ref changedAssets, type, value);

    public void AddUnit(int unitId, int value)
    {
        if (value > 0) Add(ref changedUnits, unitId, value);
    }

    public void AddQuest(eDailyQuestType type, int value) => Add(ref changedQuests, type, value);

    /// <summary>The first end of an offer stays.</summary>
    public void AddTrigger(eTriggerType type, long timeTicks) => (changedTrigger ??= []).TryAdd(type, timeTicks);

    private static void Add<TKey>(ref Dictionary<TKey, int>? map, TKey key, int value) where TKey : notnull =>
        CollectionsMarshal.GetValueRefOrAddDefault(map ??= [], key, out _) += value;
}
