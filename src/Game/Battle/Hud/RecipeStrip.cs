using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Hud;

/// <summary>The recipe book with the number of complete recipes, the myths that can be made at once, and the places of those that are there.</summary>
public sealed class RecipeStrip : Widget
{
    private const int MOST = 3;

    private readonly Row recipes = new(gap: Space.M, pack: eAlign.Start);
    private readonly Panel badge = new(static size => new BoxPaint(size, size.X / 2, Shade.Alert, Colors.White, 4));
    private readonly Label number = new(Lettering.Counter.At(26));
    private readonly Reactive<string> complete = new("");

    public RecipeStrip()
    {
        badge.Add(number);
        Add(
            BookButton.At(0, 0, 112, 104),
            badge.At(83, -17, 42, 42),
            recipes.At(132, 6, 300, 92),
            MythSlotView.At(366, -4, 540, 116));
        this.Follow(complete, _ => ShowRecipes());
        this.Follow(static () => Battle.Unit.GetEmptyMythSlotCount > 0, _ => ShowRecipes());
    }

    public Widget BookButton { get; } = new FairButton(eButtonKind.Coral, icon: Icons.Recipe, iconSize: 76) { Name = "Recipes", OnClick = Open };

    /// <summary>The places for myths.</summary>
    public ReadyMythSlotView MythSlotView { get; } = new();

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnShow()
    {
        Battle.Unit.EnableCombUnitCallback += Tell;
        Battle.Unit.CheckEnableCombine();
    }

    protected override void OnHide() => Battle.Unit.EnableCombUnitCallback -= Tell;

    private static void Open()
    {
        ScenebaseSystem.CurrentScene?.PopupSystem.RegistPopup(new PopupRegistData(ePopupType.BATTLE_LEGEND_COMBINE));
        BattleEvents.TellOnce("battle_once_view_receipe");
    }

    private void Tell(List<int> inMyths) => complete.Value = string.Join(' ', inMyths);

    private void ShowRecipes()
    {
        int[] myths = [.. complete.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        bool hasPlace = Battle.Unit.GetEmptyMythSlotCount > 0;
        (badge.IsActive, number.Text) = (hasPlace && myths.Length > 0, $"{myths.Length}");
        recipes.Clear();
        if (hasPlace) recipes.Add(myths.Take(MOST).Select(static id => new CombineQuickSpawnItem(id)));
        MythSlotView.IsNarrow = recipes.Children.Count == MOST;
    }
}
