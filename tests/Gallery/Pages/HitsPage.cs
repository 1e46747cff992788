using System.Numerics;

namespace Fair.Gallery.Pages;

/// <summary>Every effect that is only to be seen, on a body.</summary>
public sealed class HitsPage() : ShowOfEffects(6)
{
    protected override bool IsShown(Node inEffect) => inEffect is FieldEffectBase and not FieldEffectHitBase;

    protected override void Show(string inName, Vector2 inPlace)
    {
        if (Battle.Spawn<FieldEffectBase>(inName, inPlace) is not { } effect) return;
        effect.Init();
        effect.SetField(1);
    }
}
