namespace Fair.Game.Battle.Hud;

/// <summary>The recipe book, the myths that can be made at once, and those that are there.</summary>
public sealed class RecipeStrip : Widget
{
    private const int MOST = 3;

    private readonly Row recipes = new(gap: Space.M);
    private readonly Row myths = new(gap: 18);

    public RecipeStrip()
    {
        Add(new Row(gap: 20, pack: eAlign.Start)
        {
            new FairButton(eButtonKind.Coral, icon: Icons.Recipe, iconSize: 76) { Name = "Recipes", OnClick = Open }.Sized(112, 104),
            recipes,
            myths,
        }.Anchored(eAlign.Start, eAlign.Start));
        this.Follow(static () => string.Join(' ', Recipes), _ => ShowRecipes());
        this.Follow(static () => string.Join(' ', Battle.Unit.MythUnitSlot.Values), _ => ShowMyths());
    }

    private static BattleManager Battle => BattleManager.Instance;

    private static IEnumerable<int> Recipes => Battle.Unit.GetEmptyMythSlotCount > 0 ? Battle.Unit.CheckEnableCombine() : [];

    private void ShowRecipes()
    {
        recipes.Clear();
        foreach (int id in Recipes.Take(MOST))
            recipes.Add(new PortraitFrame(Battle.Templates.FigureOf(id), 88) { OnClick = () => { Battle.Unit.CombineUnit(id); } });
    }

    private void ShowMyths()
    {
        myths.Clear();
        foreach (var (place, spawnId) in Battle.Unit.MythUnitSlot)
            myths.Add(new RoundSlot($"{place + 1}", 104) { Figure = Battle.Unit.GetSpawnedPlayerUnit(spawnId)?.unitGO.Picture });
    }

    private static void Open() => ScenebaseSystem.CurrentScene?.PopupSystem.RegistPopup(new PopupRegistData(ePopupType.BATTLE_LEGEND_COMBINE));
}
