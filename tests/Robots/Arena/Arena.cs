using System.Numerics;

namespace Fair.Robots;

/// <summary>
/// A fight without a run around it, on a stage with or without a window. Its controllers are those of a run;
/// what a run would have gathered is set by hand before the fight.
/// </summary>
public sealed class Arena
{
    private static readonly Lazy<NollvikTableData> content = new(LoadContent);
    private static readonly Lazy<GameSettings> settings = new(static () => GameSettings.Read(File.ReadAllText(ContentFiles.PathOf("settings/GameSettings.json"))));

    public Arena(int inSeed = 1, NollvikTableData? inTable = null)
    {
        var table = inTable ?? content.Value;
        var well512 = new Well512(inSeed);
        Battle = new BattleManager
        {
            Table = table,
            LocalSheet = new LocalSheetData(table, well512.Next),
            Well512 = well512,
            Chance = new Chance(inSeed),
            Scene = Scene,
            Player = Run,
            Popups = new FirstOffers(),
            Settings = settings.Value,
        };
        Run.Battle = Battle;
        Battle.BattleCamera = Camera = new ArenaCamera(Battle);
        Battle.Slot = Board = new ArenaBoard(Battle);
        Battle.BattleLog = Log = new ArenaLog(Battle);
        Battle.PlayerSpawnSlotList.AddRange(ArenaBoard.MakeSlots());
    }

    public BattleManager Battle { get; }

    public ArenaScene Scene { get; } = new();

    public ArenaCamera Camera { get; }

    public ArenaRun Run { get; } = new();

    public IEquipmentControl Backpack => Battle.Equipment;

    public ArenaBoard Board { get; }

    public ArenaLog Log { get; }

    /// <summary>A unit of ours at this place, once the arena stands on a stage.</summary>
    public PlayerUnitBase? AddUnit(int inUnitId, int inLevel, Vector2 inPosition) => Battle.UnitControl.SpawnPlayerUnit(inUnitId, inLevel, unit =>
    {
        unit.WorldPosition = inPosition;
        Board.Place(unit.spawnId);
    });

    public MonsterUnitBase? AddMonster(int inMonsterId, int inLevel, Vector2 inPosition) =>
        Battle.UnitControl.SpawnEnemy(inMonsterId, inLevel, unit => unit.WorldPosition = inPosition);

    /// <summary>Both sides march in and fight.</summary>
    public void StartWave(float inRunSec = 1)
    {
        Scene.IsReadyPhase = false;
        Scene.IsSimulatePhase = true;
        Battle.UnitControl.WaveStart(inRunSec);
    }

    /// <summary>The fight is over; whoever is left stands still.</summary>
    public void EndWave()
    {
        Scene.IsSimulatePhase = false;
        Battle.UnitControl.WaveEnd(0);
        Battle.ClearEffect();
    }

    private static NollvikTableData LoadContent()
    {
        string folder = ContentFiles.PathOf("sheets");
        var table = new NollvikTableData();
        var result = new TableSetLoad(table).Run(new DataServiceLoader(folder).GetLoaderPath());
        if (!result) throw new InvalidDataException(result.ErrorMessage);
        return table;
    }
}
