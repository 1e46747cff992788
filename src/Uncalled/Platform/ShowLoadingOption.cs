/*
 * Carries the title for the loading sign, null when none is given.
 */
namespace Fair.Game.Bridge;

public sealed record ShowLoadingOption(string? title = null);
