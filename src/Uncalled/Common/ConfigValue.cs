namespace Fair.Game.Common;

/// <summary>A value as a remote configuration would send it.</summary>
public readonly record struct ConfigValue;
