namespace Fair.Game.Battle.Effects;

/// <summary>
/// Paints one moment of an effect. All follows from the age alone and nothing is kept from frame to frame,
/// so a fight that nobody watches pays nothing for it. Looks add up: <c>Pop(…) + Throw(…)</c>.
/// </summary>
public delegate void Look(EffectBrush inBrush);
