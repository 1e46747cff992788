using Fair.Tables;

namespace Fair.Rules;

/// <summary>What the album pays next for a monster: first for meeting it, then for each level of kills.</summary>
/// <param name="IsFirst">For meeting it; otherwise it is for the next level.</param>
public readonly record struct CollectionReward(bool IsFirst, eAssetType Asset, int Amount)
{
    /// <summary>None while nothing is due.</summary>
    public static CollectionReward? Next(MonsterCollectionInfo inGoals, int inLevel, int inKills, IReadOnlyList<bool> inDiscovered)
    {
        if (inDiscovered is not [true, ..]) return null;
        if (inDiscovered is [_, false, ..] or [_]) return new(true, inGoals.GoodsType, inGoals.DiscoverValue);
        return inLevel >= 0 && inLevel < inGoals.ProgressExp.Length && inKills >= inGoals.ProgressExp[inLevel]
            ? new(false, inGoals.GoodsType, inGoals.GoodsValues[inLevel])
            : null;
    }

    /// <summary>The album knows only these goods; others pay nothing.</summary>
    public bool IsPaid => Asset is eAssetType.CASH or eAssetType.MYTH_STONE or eAssetType.ARTIFACT_TOKEN;
}
