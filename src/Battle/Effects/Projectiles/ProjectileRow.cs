namespace Fair.Game.Battle.Effects;

/// <summary>What one kind of projectile has of its own.</summary>
/// <param name="Speed">Units of the field a second; an arched one measures them along the ground.</param>
public sealed record ProjectileRow(string Name, eFlight Flight, Look Look, float Speed)
{
    /// <summary>How it looks when a skill sent it, if that is to be seen.</summary>
    public Look? SkillLook { get; init; }

    /// <summary>How high above the straight line it is half way.</summary>
    public float Arc { get; init; }

    public string[] LaunchSounds { get; init; } = [];

    public string? HitSound { get; init; }

    /// <summary>An effect at the feet of whoever it hits.</summary>
    public string? HitAtFeet { get; init; }

    /// <summary>An effect on the body of whoever it hits.</summary>
    public string? HitOnBody { get; init; }

    /// <summary>It strikes nobody itself but leaves this area where it lands.</summary>
    public string? Area { get; init; }

    /// <summary>The area is as large as the hit reaches.</summary>
    public bool IsAreaScaled { get; init; } = true;

    /// <summary>A beam through many that strikes only the first.</summary>
    public bool IsForOne { get; init; }
}
