namespace Fair.Gallery.Fights;

/// <summary>What one can do with the fight on show.</summary>
public sealed record ArenaControls(Action Choose, Action<int> Turn, Action Hurry, Action Repeat, Action Hold, Action StepOnce);
