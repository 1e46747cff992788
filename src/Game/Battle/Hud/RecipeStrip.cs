/*
 * Joins the recipe button, its counter, up to three quick recipes and the myth places in one
 * strip. While the strip is shown, the battle's callback hands the ids of complete recipes to
 * Tell, which stores them as text. A change of that text, or of whether a myth place is free, runs
 * UpdateCombineUnits, which sets the counter, the quick recipes and the room for the myth places.
 */
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Hud;

/// <summary>The recipe book with the number of complete recipes, the myths that can be made at once, and the places of those that are there.</summary>
public sealed class RecipeStrip : Widget
{
    private const int MOST = 3;

    private readonly Row autoCombineItemList = new(gap: Space.M, pack: eAlign.Start);
    private readonly Panel combineRedDot = new(static size => new BoxPaint(size, size.X / 2, Shade.Alert, Colors.White, 4));
    private readonly Label combineRedDotText = new(Lettering.Counter.At(26));
    /// <summary>
    /// Kept as text because strings compare by content, while two lists with the same ids would
    /// count as different.
    /// </summary>
    private readonly Reactive<string> complete = new("");

    public RecipeStrip()
    {
        combineRedDot.Add(combineRedDotText);
        Add(
            BookButton.At(0, 0, 112, 104),
            combineRedDot.At(83, -17, 42, 42),
            autoCombineItemList.At(132, 6, 300, 92),
            MythSlotView.At(366, -4, 540, 116));
        this.Follow(complete, _ => UpdateCombineUnits());
        this.Follow(static () => Battle.Unit.GetEmptyMythSlotCount > 0, _ => UpdateCombineUnits());
    }

    public Widget BookButton { get; } = new FairButton(eButtonKind.Coral, icon: Icons.Recipe, iconSize: 76) { Name = "Recipes", OnClick = OnTouchLegendPopup };

    /// <summary>The places for myths.</summary>
    public ReadyMythSlotView MythSlotView { get; } = new();

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnShow()
    {
        // Subscribes before it asks for the check, so that a callback raised during the check is
        // heard.
        Battle.Unit.EnableCombUnitCallback += Tell;
        Battle.Unit.CheckEnableCombine();
    }

    protected override void OnHide() => Battle.Unit.EnableCombUnitCallback -= Tell;

    private static void OnTouchLegendPopup()
    {
        ScenebaseSystem.CurrentScene.Open(new ReadRecipes());
        BattleEvents.TellOnce("battle_once_view_receipe");
    }

    private void Tell(List<int> inMyths) => complete.Value = string.Join(' ', inMyths);

    private void UpdateCombineUnits()
    {
        // Empty text gives no myths, and "12 15" gives 12 and 15.
        int[] myths = [.. complete.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        bool hasPlace = Battle.Unit.GetEmptyMythSlotCount > 0;
        (combineRedDot.IsActive, combineRedDotText.Text) = (hasPlace && myths.Length > 0, $"{myths.Length}");
        autoCombineItemList.Clear();
        if (hasPlace) autoCombineItemList.Add(myths.Take(MOST).Select(static id => new CombineQuickSpawnItem(id)));
        // A full row reaches to 132 + 300 = 432, past the left edge of the myth places at 366, so
        // they have to move right.
        MythSlotView.IsNarrow = hasPlace && myths.Length >= MOST; // the old ones are still in the row
    }
}
