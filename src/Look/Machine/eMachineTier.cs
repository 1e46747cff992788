namespace Fair.Game.Look;

/// <summary>How far the wishing machine has been raised.</summary>
public enum eMachineTier { Wood, Brass, Silver, Moon }
