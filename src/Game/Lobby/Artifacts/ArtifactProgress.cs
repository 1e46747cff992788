using System.Globalization;

namespace Fair.Game.Lobby;

/// <summary>How far the player is with an artifact, and what its next level takes.</summary>
/// <param name="Level">0 for an artifact that is not the player's.</param>
public readonly record struct ArtifactProgress(int Level, int Count, int Needed, int Gold, bool IsHighest, bool IsNew)
{
    public bool IsOwned => Level > 0;

    public bool CanLevelUp => IsOwned && !IsHighest && Count >= Needed;

    public float Part => IsHighest ? 1 : Needed == 0 ? 0 : Math.Min(1, Count / (float)Needed);

    public string Copies => IsHighest ? Texts.CommonMax : Needed == 0 ? Texts.Free : StringUtil.ParsingShare(Count, Needed);

    /// <summary>The way to the next level; it is green when that can be taken.</summary>
    public void ShowOn(Gauge inGauge)
    {
        (inGauge.Text, inGauge.Shade) = (Copies, CanLevelUp ? Shade.Health : Shade.Progress);
        inGauge.Reset(Part);
    }

    public static ArtifactProgress Of(ArtifactInfo inArtifact)
    {
        var owned = ContentsPartSystem.Instance.Artifact.GetUserArtifact(inArtifact.Id);
        int level = owned?.Level ?? 0;
        int[] counts = [], costs = [];
        if (TableLoader.Table.ArtifactLevelUpInfo.TryGetData(inArtifact.Grade, out var growth)) (counts, costs) = (growth.LevelUpCount, growth.LevelUpCost);
        return new(level, owned?.Count ?? 0, counts.ElementAtOrDefault(level), costs.ElementAtOrDefault(level), level >= counts.Length, owned?.IsNew ?? false);
    }

    /// <summary>What it does at the player's level.</summary>
    public static string Describe(ArtifactInfo inArtifact)
    {
        float value = inArtifact.LocalizeDefaultValue + inArtifact.LocalizeLevelValue * Math.Max(0, Of(inArtifact).Level - 1);
        return Texts.Of(GameUtil.GetLocalizationKeyArtifactDesc(inArtifact.ResId), value.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>As they stand on the shelves: by grade, and in each the highest level first. Myths are never among them.</summary>
    public static IEnumerable<ArtifactInfo> Sorted() => TableLoader.Table.ArtifactInfo.GetUsableArtifacts()
        .Where(static artifact => artifact.Grade is >= eGradeType.NORMAL and <= eGradeType.LEGENDARY && ContentsPartSystem.Instance.Artifact.GetUserArtifact(artifact.Id) != null)
        .OrderBy(static artifact => artifact.Grade)
        .ThenByDescending(static artifact => Of(artifact).Level);
}
