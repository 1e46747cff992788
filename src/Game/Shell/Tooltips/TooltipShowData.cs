namespace Fair.Game.Shell;

/// <param name="Id">The number of the asset, artifact, unit, stat or upgrade type.</param>
/// <param name="Anchor">What the tooltip points at.</param>
/// <param name="Offset">How far above the middle of the anchor it ends; by itself half the anchor's height.</param>
public sealed record TooltipShowData(eTooltipType TooltipType, int Id, Node Anchor, float? Offset = null);
