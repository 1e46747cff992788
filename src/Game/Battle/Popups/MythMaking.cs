using System.Globalization;
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Popups;

/// <summary>Makes myths by their recipes, and tells of it.</summary>
public static class MythMaking
{
    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>False when it cannot be; the player has been told why.</summary>
    /// <param name="inPlacement">Where the player asked for it.</param>
    public static bool Make(int inUnitId, string inPlacement)
    {
        var arrival = Battle.Table.UnitCombinationInfo.GetData(inUnitId) is { } recipe ? new MythArrival(recipe) : null;
        int id = Battle.Unit.CombineUnit(inUnitId);
        if (id < 1) return false;
        if (ScenebaseSystem.CurrentScene?.UISystem.GetSceneControl<BattleUIReady>() is { } screen && Battle.Unit.SpawnedPlayerUnits.LastOrDefault(unit => unit.UnitId == id) is { } myth)
            arrival?.Play(screen, myth).Forget("the arrival of a myth");
        string wave = Text(Battle.Wave.CurrentWave);
        Battle.Scene.SendCustomAppEvent("myth_combine", new Dictionary<string, string> { ["id"] = Text(id), ["stage"] = wave, ["placement"] = inPlacement });
        Battle.Scene.SendCustomAppEvent("c_merge_mythhero", new Dictionary<string, string>
        {
            ["wave_num"] = wave,
            ["battle_mode"] = TransHelper.GetBattleModeCN(Battle.CurBattleMode),
            ["hero_id"] = Text(id),
            ["hero_name"] = Texts.Of(GameUtil.GetLocalizationKeyUnitName(id)),
            ["hero_level"] = Text(Math.Max(1, Battle.Player.GetUnitLevel(id))),
        });
        return true;
    }

    /// <summary>Which of the needed units stand on the board. Each of them serves once.</summary>
    public static bool[] Present(UnitCombinationInfo inRecipe)
    {
        var board = Battle.Unit.SpawnedPlayerUnits.Select(static unit => unit.UnitId).ToList();
        return [.. inRecipe.CombinationUnitIds.Select(board.Remove)];
    }

    private static string Text(int inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);
}
