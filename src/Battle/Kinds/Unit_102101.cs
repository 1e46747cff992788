namespace Fair.Game.Battle.Kinds;

/// <summary>The copper uncle: a stronger nephew.</summary>
public sealed class Unit_102101 : Unit_101101;
