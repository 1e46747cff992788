namespace Fair.Game.Battle.Units;

/// <summary>What a full gauge releases.</summary>
/// <param name="Index">The skill that it needs.</param>
/// <param name="Clip">Its number: 1 for "Skill_1".</param>
public sealed record SpSkill(int Index, int Clip, Action<int[]> Strike)
{
    /// <summary>Its clip plays at this speed, else at that of the last attack.</summary>
    public float? Speed { get; init; }
}
