using System.Numerics;

namespace Fair.Gallery.Pages;

/// <summary>Every area, one unit wide to each side; those that open to one side open to the right.</summary>
public sealed class AreasPage() : ShowOfEffects(5)
{
    protected override bool IsShown(Node inEffect) => inEffect is FieldEffectHitBase;

    protected override void Show(string inName, Vector2 inPlace)
    {
        if (Battle.Spawn<FieldEffectHitBase>(inName, inPlace) is not { } area) return;
        area.Scale = new Vector2(area is FieldEffectArcHitBase ? 0.5f : 1);
        area.Init();
        area.SetField(1);
    }
}
