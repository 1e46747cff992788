namespace Fair.Game.Battle.Effects;

/// <summary>What one field effect has of its own.</summary>
public sealed record FieldEffectRow(string Name, Look Look, params string[] Sounds)
{
    /// <summary>How large it is by itself, for those whose placer does not say how far they reach.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>For areas: an effect on the body of each unit they hit.</summary>
    public string? HitOnBody { get; init; }
}
