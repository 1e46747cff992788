using System.Numerics;
using Fair.Game.Battle.Effects;
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Control;

public sealed partial class BattleManager
{
    /// <summary>The layer of the walls around the field.</summary>
    public const int WALL_LAYER = 2;

    private readonly NodePool pool = new();
    private readonly Field battleField = new("BattleField");

    /// <summary>The field itself; its camera shows the fight.</summary>
    public Field Field => battleField;

    /// <summary>All units stand below it.</summary>
    public Node UnitViewContainerTrans { get; } = new("Units");

    /// <summary>Projectiles, effects and floating texts.</summary>
    public Node EffectViewContainerTrans { get; } = new("Effects") { DrawOrder = 1 };

    /// <summary>The numbers over everything.</summary>
    public BattleTexts Texts { get; } = new() { DrawOrder = 2 };

    /// <summary>The stones of our board; a unit knows its neighbours by them.</summary>
    public List<PlayerUnitSlot> PlayerSpawnSlotList { get; } = [];

    /// <summary>Templates by name; each room adds its own.</summary>
    public BattleTemplates Templates { get; } = new();

    /// <summary>
    /// Takes something from the pool by its name and puts it on the field, as large as its template times <paramref name="inScale"/>.
    /// Nothing comes when the name is unknown, which is logged.
    /// </summary>
    public T? Spawn<T>(string inName, Vector2 inPosition, float inScale = 1, Node? inParent = null) where T : Node
    {
        if (Templates.Find(inName) is not { } template) return null;
        var copy = pool.Take(template, inParent ?? EffectViewContainerTrans);
        copy.Scale = template.Scale * inScale;
        copy.WorldPosition = inPosition;
        if (copy is T wanted) return wanted;
        Log.Error($"\"{inName}\" is a {copy.GetType().Name} and no {typeof(T).Name}.");
        pool.Return(copy);
        return null;
    }

    /// <summary>Sends a projectile off with a hit.</summary>
    public void Launch(string inName, Vector2 inFrom, UnitDamageData inHit, UnitBase inTarget)
    {
        if (Spawn<ProjectileBase>(inName, inFrom) is not { } projectile) return;
        projectile.Init();
        projectile.SetProjectile(inHit);
        projectile.SetTarget(inTarget);
    }

    /// <summary>A beam from a place through all of these, one after another.</summary>
    public void LaunchBeam(string inName, Vector2 inFrom, UnitDamageData inHit, List<UnitBase> inTargets)
    {
        if (Spawn<ProjectileBase>(inName, Vector2.Zero) is not { } beam) return;
        beam.Init();
        beam.SetProjectile(inHit);
        beam.SetTarget(inFrom, inTargets);
    }

    /// <summary>An area that strikes with a hit for a while; without a side, the attacker's enemies.</summary>
    public FieldEffectBase? PlaceArea(string inName, Vector2 inAt, float inScale, float inSeconds, UnitDamageData inHit, eUnitSide inSide = eUnitSide.NONE)
    {
        if (Spawn<FieldEffectBase>(inName, inAt, inScale) is not { } area) return null;
        area.Init();
        area.SetField(inSeconds, inHit, inSide);
        return area;
    }

    /// <summary>Puts it back into the pool.</summary>
    public void Despawn(Node inCopy) => pool.Return(inCopy);

    /// <summary>Takes everything back that still flies or burns.</summary>
    public void ClearEffect()
    {
        foreach (var effect in EffectViewContainerTrans.Children.Reverse().ToArray())
            if (pool.IsTaken(effect)) Despawn(effect);
    }
}
