namespace Fair.Game.Battle.Effects;

/// <summary>What is seen on one unit: auras, stars, hearts, dust. It changes nothing in the fight.</summary>
public sealed class BodyEffectController() : Node("BodyEffects"), IPainted
{
    /// <summary>By type; those without a time stay until they are told to go.</summary>
    private readonly OrderedDictionary<eBodyEffectType, float?> shown = [];

    private float age;

    /// <summary>Hides everything.</summary>
    public void Init() => shown.Clear();

    /// <summary>Hides everything but the smoke.</summary>
    public void ResetAllEffect()
    {
        for (int i = shown.Count - 1; i >= 0; i--)
            if (shown.GetAt(i).Key != eBodyEffectType.SMOKE) shown.RemoveAt(i);
    }

    public bool IsShown(eBodyEffectType inType) => shown.ContainsKey(inType);

    /// <summary>Shows it for a while. One that is to go earlier still does.</summary>
    public bool ActivateEffect(eBodyEffectType inType, float inSeconds)
    {
        if (!BattleManager.Instance.Scene.SettingVFX) return false;
        shown[inType] = shown.TryGetValue(inType, out float? left) && left is { } rest ? Math.Min(rest, inSeconds) : inSeconds;
        return true;
    }

    /// <summary>Shows it until it is told to go; one that is seen already stays as it is.</summary>
    public bool ActivateEffect(eBodyEffectType inType)
    {
        if (!BattleManager.Instance.Scene.SettingVFX) return false;
        shown.TryAdd(inType, null);
        return true;
    }

    public bool DeActivateEffect(eBodyEffectType inType) => shown.Remove(inType);

    protected override void OnUpdate()
    {
        if (shown.Count == 0 || BattleManager.Instance.isPause) return;
        age += Clock.Delta;
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            var (type, left) = shown.GetAt(i);
            if (left is not { } rest) continue;
            if (rest <= Clock.Delta) shown.RemoveAt(i);
            else shown.SetAt(i, type, rest - Clock.Delta);
        }
    }

    void IPainted.Paint(EffectBrush inBrush)
    {
        if (shown.Count == 0) return;
        var unit = Parent as UnitBase;
        var place = WorldPosition + (unit?.Aside ?? default);
        int seed = unit?.spawnId ?? 0;
        for (int i = 0; i < shown.Count; i++)
        {
            inBrush.Start(place, Scale.X * (unit?.Scale.X ?? 1), 0, age, float.PositiveInfinity, seed);
            BodyLooks.Of(shown.GetAt(i).Key)(inBrush);
        }
    }
}
