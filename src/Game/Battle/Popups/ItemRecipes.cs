/*
 * Lists the results of the item recipes in a scrolling grid, above a panel that shows one chosen
 * recipe with its two parts. SetCombineEquipScrollView fills the grid, scoring each recipe by what
 * the bag holds, and opens the first cell; after that a click on a cell calls UpdateEquipInfoView.
 * The marks in the grid are as old as the last fill, while the panel counts the bag anew at each
 * choice, so the fill must run again when the bag changes.
 */
using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Popups;

/// <summary>What can be made of the items in the bag: possible ones first, then those of which a part is there.</summary>
public sealed class ItemRecipes : Overlay
{
    /// <summary>
    /// The highest score: both parts are in the bag. ScoreOf caps a pair at it, so the equality
    /// test for the tick still holds with three or more copies.
    /// </summary>
    private const int COMPLETE = 2;

    private readonly Grid list = new(columns: 5, gap: 24, padding: new Sides(26, 28));
    private readonly ScrollView scroll = new();
    private readonly Overlay detail = new(align: eAlign.Start);

    public ItemRecipes() : base(align: eAlign.Start)
    {
        scroll.Add(list);
        Add(
            new Panel(static size => new BoxPaint(size, 36, Colors.PaperWell), new Sides(0, 6)) { scroll.Filling(), new ScrollEdge(scroll, Colors.PaperWell) }.At(44, 306, 992, 668),
            new Panel(static size => new BoxPaint(size, 40, Colors.PaperRow)).At(44, 1004, 992, 852),
            detail.Sized(Stage.Width, Stage.Height));
    }

    private static BattleManager Battle => BattleManager.Instance;

    public void SetCombineEquipScrollView()
    {
        scroll.Offset = 0;
        list.Clear();
        // The sort keeps equal scores in the order of the dictionary and Reverse turns that round
        // too, so among equals the last one comes first.
        foreach (var (recipe, score) in Battle.LocalSheet.Equipment.CombDic.Values.Select(static recipe => (Recipe: recipe, Score: ScoreOf(recipe))).OrderBy(static one => one.Score).Reverse())
        {
            var cell = new BattleEquipIconItemUI(recipe.ResultEquipId, 168) { Name = $"Item {recipe.ResultEquipId}", OnClick = () => UpdateEquipInfoView(recipe) };
            if (score == COMPLETE) cell.Add(new Tick(44).Anchored(eAlign.End, eAlign.Start, 8, -8));
            if (score == 0) cell.Add(new Panel(static box => new BoxPaint(box, 4 + 0.16f * box.Y, Colors.Night.At(0.5f))).Filling());
            list.Add(cell);
        }
        // Looking up by the item of the cell works only while CombDic is keyed by the result of
        // its recipe. Without recipes nothing is chosen.
        if (list.Children is [BattleEquipIconItemUI first, ..]) UpdateEquipInfoView(Battle.LocalSheet.Equipment.CombDic[first.EquipId]);
    }

    private static int CountOf(int inEquipId) => Battle.Equipment.InventoryEquipDic.Values.Count(id => id == inEquipId);

    /// <summary>The second part alone counts for nothing.</summary>
    private static int ScoreOf(EquipCombinationInfo inRecipe)
    {
        // Two of the same part: one copy gives 1, two or five give 2. Different parts: only the
        // first gives 1, both give 2, only the second gives 0 and so a dark cell.
        int first = CountOf(inRecipe.CombEquipId01);
        if (inRecipe.CombEquipId01 == inRecipe.CombEquipId02) return Math.Min(first, COMPLETE);
        return first == 0 ? 0 : CountOf(inRecipe.CombEquipId02) > 0 ? COMPLETE : 1;
    }

    private void UpdateEquipInfoView(EquipCombinationInfo inRecipe)
    {
        int id = inRecipe.ResultEquipId;
        foreach (var cell in list.Children.OfType<BattleEquipIconItemUI>()) cell.IsSelected = cell.EquipId == id;
        // For a pair, a single copy ticks only the first part, as the second asks for a count of
        // two.
        bool isPair = inRecipe.CombEquipId01 == inRecipe.CombEquipId02;
        detail.Clear();
        detail.Add(
            new BattleEquipIconItemUI(id, 220).At(110, 1046),
            new Column(gap: 12, align: eAlign.Start)
            {
                new Label(ItemTexts.Name(id), Lettering.Title.At(56), eTextAlign.Left),
                new ItemValues(Battle.LocalSheet.Equipment.InfoDic[id]),
                new Label(ItemTexts.Description(id), Lettering.Sentence.At(34).In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap),
            }.Sized(640, 240).At(370, 1042),
            new Panel(static size => new BoxPaint(size, 2, Colors.PaperTab.At(0.6f))).At(78, 1302, 924, 4),
            Part(inRecipe.CombEquipId01, CountOf(inRecipe.CombEquipId01) > 0).At(164, 1400),
            new Image(Icons.Plus, 120).At(480, 1486),
            Part(inRecipe.CombEquipId02, CountOf(inRecipe.CombEquipId02) > (isPair ? 1 : 0)).At(642, 1400));
        detail.FadeIn(0.12f);
    }

    private static Column Part(int inEquipId, bool isHeld)
    {
        var cell = new BattleEquipIconItemUI(inEquipId, 274);
        if (isHeld) cell.Add(new Tick(64).Anchored(eAlign.End, eAlign.End, 10, 10));
        else cell.Add(new Panel(static box => new BoxPaint(box, 4 + 0.16f * box.Y, Colors.Night.At(0.5f))).Filling());
        return new Column(gap: 24) { cell, new Label(ItemTexts.Name(inEquipId), Lettering.Button.Plain().In(Colors.Ink)) }.Sized(274, 380);
    }
}
