using System.Numerics;
using Fair.Game.Battle.Kinds;

namespace Fair.Game.Battle.Control;

/// <summary>
/// Everything that a fight takes from the pool, by name: units ("Unit_101005"), projectiles, effects, floating texts.
/// </summary>
public sealed class BattleTemplates
{
    private readonly Dictionary<string, BattleTemplate> templates = [];
    private readonly Dictionary<int, UnitKind> kinds = [];

    /// <summary>Each room of the fight adds its own here.</summary>
    public BattleTemplates()
    {
        EffectTemplates.AddTo(this);
        PlayerKinds.AddTo(this);
        MonsterKinds.AddTo(this);
        for (int i = 1; i <= UnitBase.MYTH_GRADE; i++)
        {
            int grade = i;
            Add($"Fx_Spawn_Warp_{grade:00}", () => new SpawnEffectWarp(grade));
            Add($"Fx_Spawn_Projectile_{grade:00}", () => new SpawnEffectTail(grade));
            Add($"Fx_Spawn_Merge_{grade:00}", () => new SpawnEffectTail(grade, 1.5f));
        }
        Add("Fx_Spawn_Myth", () => new SpawnEffectWarp(UnitBase.MYTH_GRADE));
    }

    public IEnumerable<string> Names => templates.Keys;

    /// <summary>Everybody who can fight, by his number in the sheets.</summary>
    public IReadOnlyDictionary<int, UnitKind> Kinds => kinds;

    /// <summary>The last one of a name counts.</summary>
    public void Add<T>(string inName, Func<T> inMake) where T : Node => templates[inName] = new BattleTemplate(inName, inMake);

    /// <summary>A kind of unit: its class, its figure, what it reads from its skills, the room it takes and how large it stands.</summary>
    /// <param name="inSkills">See <see cref="UnitKind"/>.</param>
    public void AddUnit<T>(int inUnitId, string inFigure, string inSkills = "", float inRadius = 0.4f, float inScale = 1) where T : UnitBase, new() =>
        AddUnit(inUnitId, inFigure, inSkills, static () => new T(), inRadius, inScale);

    /// <summary>For classes that serve several kinds.</summary>
    public void AddUnit<T>(int inUnitId, string inFigure, string inSkills, Func<T> inMake, float inRadius = 0.4f, float inScale = 1) where T : UnitBase
    {
        kinds[inUnitId] = new UnitKind(inFigure, inSkills);
        Add($"Unit_{inUnitId}", () =>
        {
            var unit = inMake();
            unit.Scale = new Vector2(inScale);
            unit.Dress(new Figure(inFigure), inRadius);
            return unit;
        });
    }

    /// <summary>The picture of a kind of unit, for portraits of those who are not there.</summary>
    public string FigureOf(int inUnitId) => kinds.GetValueOrDefault(inUnitId)?.Figure ?? "";

    public BattleTemplate? Find(string inName)
    {
        if (templates.TryGetValue(inName, out var template)) return template;
        Log.Warning($"The fight has no \"{inName}\".");
        return null;
    }

    /// <summary>Remembers the scale a copy is made with, since effects change it.</summary>
    public sealed class BattleTemplate(string inName, Func<Node> inMake) : NodeTemplate(inName)
    {
        public Vector2 Scale { get; private set; } = Vector2.One;

        public override Node Make()
        {
            var node = inMake();
            if (node.Name.Length == 0) node.Name = Name;
            Scale = node.Scale;
            return node;
        }
    }
}
