using System.Numerics;

namespace Fair.Game.Battle.Control;

public sealed partial class BattleManager
{
    private readonly NodePool pool = new();
    private readonly BattleField battleField = new();

    /// <summary>The field itself; its camera shows the fight.</summary>
    public Field Field => battleField;

    /// <summary>All units stand below it.</summary>
    public Node UnitViewContainerTrans { get; } = new("Units");

    /// <summary>Projectiles, effects and floating texts.</summary>
    public Node EffectViewContainerTrans { get; } = new("Effects") { DrawOrder = 1 };

    /// <summary>The numbers over everything.</summary>
    public BattleTexts Texts { get; } = new() { DrawOrder = 3 };

    /// <summary>The stones of our board; a unit knows its neighbours by them.</summary>
    public List<PlayerUnitSlot> PlayerSpawnSlotList { get; } = [];

    /// <summary>The places of the monsters.</summary>
    public List<PlayerUnitSlot> EnemySpawnSlotList { get; } = [];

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

    /// <summary>Sends a projectile, or a beam, from a place to somebody.</summary>
    public void Launch(string inName, Vector2 inFrom, UnitDamageData inHit, UnitBase inTarget) => Load(inName, inFrom, inHit)?.SetTarget(inTarget);

    /// <summary>Sends it to a place; an area that it leaves there strikes this side.</summary>
    public void Launch(string inName, Vector2 inFrom, UnitDamageData inHit, Vector2 inAt, eUnitSide inSide) => Load(inName, inFrom, inHit)?.SetTarget(inAt, inSide);

    /// <summary>A beam from a place through all of these, one after another.</summary>
    public void LaunchBeam(string inName, Vector2 inFrom, UnitDamageData inHit, List<UnitBase> inTargets) => Load(inName, inFrom, inHit)?.SetTarget(inFrom, inTargets);

    /// <summary>A projectile ready to go, for those that need something more before one of their <c>SetTarget</c> sends them off.</summary>
    public T? Load<T>(string inName, Vector2 inFrom, UnitDamageData inHit) where T : ProjectileBase
    {
        var projectile = Spawn<T>(inName, inFrom);
        projectile?.Init();
        projectile?.SetProjectile(inHit);
        return projectile;
    }

    /// <summary>An area that strikes with a hit for a while; without a side, the attacker's enemies.</summary>
    public FieldEffectHitBase? PlaceArea(string inName, Vector2 inAt, float inScale, float inSeconds, UnitDamageData inHit, eUnitSide inSide = eUnitSide.NONE)
    {
        var area = Ready<FieldEffectHitBase>(inName, inAt, inScale);
        if (inSide == eUnitSide.NONE) area?.SetField(inSeconds, inHit);
        else area?.SetField(inSeconds, inHit, inSide);
        return area;
    }

    /// <summary>An area that strikes this unit above all.</summary>
    public void PlaceArea(string inName, Vector2 inAt, float inScale, float inSeconds, UnitDamageData inHit, UnitBase inTarget) =>
        Ready<FieldEffectHitBase>(inName, inAt, inScale)?.SetField(inSeconds, inHit, inTarget);

    /// <summary>An area that opens towards a unit, so many degrees wide.</summary>
    public void PlaceArc(string inName, Vector2 inAt, float inScale, float inSeconds, UnitDamageData inHit, UnitBase inTarget, float inDegree) =>
        Ready<FieldEffectArcHitBase>(inName, inAt, inScale)?.SetField(inSeconds, inHit, inTarget, inDegree);

    /// <summary>Puts it back into the pool.</summary>
    public void Despawn(Node inCopy) => pool.Return(inCopy);

    /// <summary>Takes everything back that still flies or burns.</summary>
    public void ClearEffect()
    {
        foreach (var effect in EffectViewContainerTrans.Children.Reverse().ToArray())
            if (pool.IsTaken(effect)) Despawn(effect);
    }

    private void BuildField()
    {
        Add(battleField);
        Add(pool);
        battleField.Add(new EffectLayer(this, isGround: true) { DrawOrder = -1 });
        battleField.Add(UnitViewContainerTrans);
        battleField.Add(EffectViewContainerTrans);
        battleField.Add(new EffectLayer(this, isGround: false) { DrawOrder = 1 });
        battleField.Add(new UnitBars(this) { DrawOrder = 2 });
        battleField.Add(new StoneSigns(this) { DrawOrder = 2 });
        battleField.Add(new ElbowRoom(this));
        battleField.Add(Texts);
    }

    private void BuildBoards()
    {
        PlayerSpawnSlotList.AddRange(BattleBoards.OfPlayer(BattleCamera.PlayerSidePosition));
        EnemySpawnSlotList.AddRange(BattleBoards.OfMonsters(BattleCamera.EnemySidePosition));
        battleField.Add(PlayerSpawnSlotList.Concat(EnemySpawnSlotList));
    }

    private ProjectileBase? Load(string inName, Vector2 inFrom, UnitDamageData inHit) => Load<ProjectileBase>(inName, inFrom, inHit);

    private T? Ready<T>(string inName, Vector2 inAt, float inScale) where T : FieldEffectBase
    {
        var effect = Spawn<T>(inName, inAt, inScale);
        effect?.Init();
        return effect;
    }
}
