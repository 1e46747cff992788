namespace Fair.Game.Battle.Control;

/// <summary>A mission of the run and how far the player is.</summary>
public sealed class BattleMissionData(BattleMissionInfo inInfoData) : IBattleMissionData
{
    private readonly Dictionary<int, int> progressData = [];

    public BattleMissionInfo InfoData => inInfoData;

    /// <summary>Reached and paid. It stays so.</summary>
    public bool isComplete { get; internal set; }

    public int MaxValue { get; internal set; }

    public int ProgressValue { get; internal set; }

    /// <summary>Which of the wanted units are there (1 or 0, by their place in the list), or how many of each item were found.</summary>
    public IReadOnlyDictionary<int, int> ProgressData => progressData;

    /// <summary>Notes a part of the progress and returns it.</summary>
    internal int Note(int inKey, int inValue) => progressData[inKey] = inValue;
}
