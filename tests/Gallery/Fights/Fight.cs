/*
 * Builds a fight from a Match on an inner stage and lets the caller drive it. The constructor
 * fills the run, places both teams and last equips the myth units; then Begin starts the wave, and
 * each Go moves the inner clock on by one STEP. This class advances world only in Go, so holding
 * or hurrying a fight means calling Go less or more often.
 */
using System.Numerics;
using Fair.Robots;

namespace Fair.Gallery.Fights;

/// <summary>
/// A match on a stage of its own, which goes on in even steps: so it can be held, stepped, hurried and repeated, and ends as it does without a window.
/// </summary>
public sealed class Fight : Node
{
    public const double STEP = 1 / 60d;

    /// <summary>
    /// MARCH goes both to the camera and into each starting place in Place, so the two stay in
    /// agreement.
    /// </summary>
    private const float MARCH = 6, MARCH_SECONDS = 1.4f;
    private const float PIXELS_PER_UNIT = 90, FIRST_COLUMN = 1.2f, DEPTH = 4.8f, HEIGHT = 7.2f, MIDDLE = 0;
    private const int ARTIFACT_LEVEL = 5;

    private readonly Stage world = new(isInner: true);

    public Fight(Match inMatch)
    {
        Arena = new Arena(inMatch.Seed);
        Arena.Camera.March = MARCH;
        Arena.Camera.Shaken += () => Battle.Field.Camera.Shake(0.09f, 0.35f);
        world.Root.Add(Battle);
        Battle.Field.Camera.Size = Stage.Height / 2 / PIXELS_PER_UNIT;
        Battle.Field.Camera.Position = new Vector2(0, -1.4f);
        Bring(inMatch);
        Place(inMatch.Ours, -1, id => Battle.LocalSheet.UnitInfo.UnitDic[id].AtkRange, (id, level, place) => Arena.AddUnit(id, level, place));
        Place(inMatch.Theirs, 1, id => Battle.LocalSheet.MonsterInfo.MonsterDic[id].AtkRange, (id, level, place) => Arena.AddMonster(id, level, place));
        // Must follow Place, since it goes through the units already spawned.
        foreach (var myth in Battle.Unit.SpawnedPlayerUnits.OfType<MythUnitBase>()) Equip(myth, inMatch.Items);
    }

    public Arena Arena { get; }

    public BattleManager Battle => Arena.Battle;

    public double Seconds => world.Clock.Time;

    /// <summary>One side has nobody left.</summary>
    public bool IsOver => IsWon || !Battle.Unit.SpawnedPlayerUnits.Any(static unit => unit.isInBattle);

    /// <summary>
    /// Also true where no enemy was spawned; if both sides fall in the same step, the fight counts
    /// as won.
    /// </summary>
    public bool IsWon => !Battle.Unit.SpawnedEnemyUnits.Concat(Battle.Unit.SpawnedConsumableEnemyUnits).Any(static unit => unit.isInBattle);

    public void Begin() => Arena.StartWave(MARCH_SECONDS);

    public void Go() => world.Advance(STEP);

    protected override void OnDraw(Painter inPainter) => world.Draw(inPainter);

    /// <summary>What a run would have gathered.</summary>
    private void Bring(Match inMatch)
    {
        foreach (int id in inMatch.Artifacts) Arena.Run.Artifacts[id] = ARTIFACT_LEVEL;
        foreach (int id in inMatch.Modifiers) Arena.Run.Modifiers.Add(new ActiveBattleEffectData(Battle.Table.BattleEffectInfo.GetData(id)!));
        foreach (int id in inMatch.Cards)
        {
            var card = Battle.Table.BattleUpgradeInfo.GetData(id)!;
            // Values for one stat add up; other cards are kept under their function type, where a
            // later card of the same type replaces an earlier one.
            if (StatOf(card) is { } stat) Arena.Run.StatUpgrades[stat] = Arena.Run.StatUpgrades.GetValueOrDefault(stat) + card.UpgradeValues[0];
            else Battle.Unit.ActiveUpgradeValue[card.FunctionType] = new SelectUpgradeData(card, 1);
        }
    }

    /// <summary>
    /// Compares whole parts of the name, so ALL_ATKSPD is not taken for ALL_ATK.
    /// </summary>
    private static eUnitStatType? StatOf(BattleUpgradeInfo inCard) => $"{inCard.FunctionType}".Split('_') switch
    {
        ["ALL", "HP", ..] => eUnitStatType.HP,
        ["ALL", "ATK", ..] => eUnitStatType.ATK_VALUE,
        ["ALL", "ATKSPD", ..] => eUnitStatType.ATK_SPEED,
        ["ALL", "CRIRATE", ..] => eUnitStatType.CRI_PROB,
        _ => null,
    };

    /// <summary>Short arms to the front, in columns that fill from their middle.</summary>
    private static void Place(List<(int Id, int Level)> inTeam, int inSide, Func<int, float> inRange, Action<int, int, Vector2> inAdd)
    {
        // 14 units give 3 columns of 5 rows; 66 give 6 columns of (66 + 5) / 6 = 11.
        int at = 0, columns = inTeam.Count <= 15 ? 3 : 6, rows = Math.Max(5, (inTeam.Count + columns - 1) / columns);
        foreach (var (id, level) in inTeam.OrderBy(one => inRange(one.Id)))
        {
            int column = at / rows, row = at % rows, inColumn = Math.Min(rows, inTeam.Count - column * rows);
            // Each column is centred by how many stand in it: with 5 rows 1.44 apart, a full one
            // runs from 2.88 to -2.88 and a last one of 4 starts at 2.16. Odd columns stand 0.288
            // lower.
            float y = MIDDLE + ((inColumn - 1) / 2f - row - 0.2f * (column % 2)) * (HEIGHT / rows);
            inAdd(id, level, new Vector2(inSide * (FIRST_COLUMN + DEPTH / columns * column + MARCH), y));
            at++;
        }
    }

    private void Equip(MythUnitBase inMyth, List<int> inItems)
    {
        foreach (int id in inItems)
        {
            Arena.Backpack.AddEquipment(id);
            // Takes the newest entry to be the last key. An item that cannot be mounted leaves the
            // backpack before the next one is tried.
            int spawnId = Arena.Backpack.InventoryEquipDic.Keys.Last();
            if (!inMyth.Equipment.MountEquipment(spawnId)) Arena.Backpack.RemoveEquipment(spawnId);
        }
    }
}
