namespace Fair.Game.Battle.Effects;

/// <summary>The effects that ride on one unit.</summary>
public sealed class BodyEffectController() : Node("BodyEffects")
{
    /// <summary>Hides everything.</summary>
    public void Init() { }

    /// <summary>Hides everything but the smoke.</summary>
    public void ResetAllEffect() { }

    public bool ActivateEffect(eBodyEffectType inType, float inSeconds) => false;

    /// <summary>Shows it until it is told to go.</summary>
    public bool ActivateEffect(eBodyEffectType inType) => false;

    public bool DeActivateEffect(eBodyEffectType inType) => false;
}
