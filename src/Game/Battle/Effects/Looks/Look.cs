namespace Fair.Game.Battle.Effects;

/// <summary>
/// Paints one moment of an effect. It follows from the age alone and keeps nothing from frame to frame, so a fight that nobody watches pays nothing for it.
/// Looks add up: <c>Pop(…) + Throw(…)</c>.
/// </summary>
public delegate void Look(EffectBrush inBrush);
