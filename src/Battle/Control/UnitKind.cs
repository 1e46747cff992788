namespace Fair.Game.Battle.Control;

/// <summary>What a fight knows of a kind of unit before one of them is there.</summary>
/// <param name="Skills">
/// The skills that its class reads, as "1+. 2%..": the number of each, % if it comes by chance, and a sign for each of its values.
/// . is any value, + is above 0, since the class counts or divides by it, and &lt; takes a share away and stays below 10000.
/// ./play lint holds the rows of the sheets against it.
/// </param>
public sealed record UnitKind(string Figure, string Skills);
