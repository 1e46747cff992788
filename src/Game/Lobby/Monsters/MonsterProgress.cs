namespace Fair.Game.Lobby;

/// <summary>What the album holds of a monster.</summary>
/// <param name="IsNew">Met, and the present for it still waits.</param>
/// <param name="Goal">Of kills, for the next level.</param>
public readonly record struct MonsterProgress(bool IsMet, bool IsNew, int Level, int Kills, int Goal, bool IsComplete)
{
    public bool IsReady => IsMet && !IsNew && !IsComplete && Kills >= Goal;

    /// <summary>It has a present for the player.</summary>
    public bool IsWaiting => IsNew || IsReady;

    public float Part => IsComplete || Goal == 0 ? 1 : Math.Min(1, Kills / (float)Goal);

    /// <summary>A monster that is not in the album was not met.</summary>
    public static MonsterProgress Of(int inMonsterId)
    {
        int[] goals = GoalsOf(inMonsterId)?.ProgressExp ?? [];
        var entry = ContentsPartSystem.Instance.MonsterCollection.GetUserMonsterCollection(inMonsterId);
        if (entry is not { DiscoverList: [true, ..] met }) return new(false, false, 0, 0, goals.ElementAtOrDefault(0), false);
        return new(true, met is not [_, true, ..], entry.Level, entry.KillCount, goals.ElementAtOrDefault(entry.Level), entry.Level >= goals.Length);
    }

    /// <summary>None for a monster that the sheets do not know.</summary>
    public static MonsterCollectionInfo? GoalsOf(int inMonsterId) =>
        GameControl.LocalSheet.MonsterInfo.MonsterDic.TryGetValue(inMonsterId, out var monster)
            ? GameControl.LocalSheet.MonsterCollection.MonsterCollectionDic.GetValueOrDefault(monster.Grade) : null;

    /// <summary>How many of a hundred are met.</summary>
    public static int Percent(int inMet, int inAll) => inAll == 0 ? 0 : (int)MathF.Round(inMet / (float)inAll * 100, MidpointRounding.ToEven);
}
