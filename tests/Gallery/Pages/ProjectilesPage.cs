using System.Numerics;

namespace Fair.Gallery.Pages;

/// <summary>Every projectile and beam, on its way from left to right.</summary>
public sealed class ProjectilesPage() : ShowOfEffects(5)
{
    private static readonly UnitDamageData nothing = new(true);

    protected override bool IsShown(Node inEffect) => inEffect is ProjectileBase;

    protected override void Show(string inName, Vector2 inPlace) =>
        Battle.Launch(inName, inPlace - new Vector2(0.9f, 0), nothing, inPlace + new Vector2(0.9f, 0), eUnitSide.ENEMY);
}
