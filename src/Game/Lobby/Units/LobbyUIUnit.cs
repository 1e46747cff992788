/*
 * Fills the lobby's unit screen, switching between a sorted list with the chosen unit above it and
 * a detail view of one unit. UpdateListView rebuilds the items from the sheet and the player's own
 * units; Select then marks one and shows it on the meadow and in the scenery. The list order in
 * spawnItemList and the position in selectUnitItemIndex are shared by touches, sorting and the
 * detail view's arrows. Opening details hides the list; on closing, the detail view calls
 * OnTouchCloseUnitInfo, which rebuilds the list before showing it as selected.
 */
namespace Fair.Game.Lobby;

/// <summary>The player's friends, and those who are still on the road. One of them is chosen and shows itself above the list.</summary>
[Screen(eSceneTaskType.LOBBY_UNIT)]
public sealed class LobbyUIUnit : UIBase
{
    private const float GAP = 21;

    private readonly LobbyUnitSelectView selectView;
    private readonly LobbyUnitInfoView infoView;
    private readonly Node listView;
    private readonly ScrollView list = new() { Padding = new Sides(32, 20, 32, 150) };
    private readonly Grid owned = new(4, GAP), missing = new(4, GAP);
    private readonly Widget missingTitle;
    private readonly SortButton byGrade, byLevel;
    private readonly Tabs categories;
    private readonly AssetItemView stones = new AssetItemView(Icons.MythStone, height: 64) { Width = 230 }.Counting(eAssetType.MYTH_STONE);

    /// <summary>
    /// Runs in display order through both grids. Each item's click handler holds its position here,
    /// so the list is only cleared and refilled as a whole, never reordered in place.
    /// </summary>
    private readonly List<UnitInfoItem> spawnItemList = [];
    /// <summary>
    /// A position in spawnItemList, not a unit id. It is 0 while the list is empty, so check the
    /// count before using it as an index.
    /// </summary>
    private int selectUnitItemIndex;

    public LobbyUIUnit()
    {
        Add(Scenery);
        Add(listView = new Node("List"));
        listView.Add(new Veil(632, 1288, (0, Colors.Ink), (0.006f, Colors.Ink), (0.0061f, Colors.Of(0x4A2C86)), (1, Colors.Dusk)));
        listView.Add(new ScreenBox(align: eAlign.Start)
        {
            new TitleBar(Texts.LobbyUnits),
            stones.At(826, 44),
            (selectView = new LobbyUnitSelectView(OnTouchUnitInfo)).Filling(),
            (categories = new Tabs([Texts.LobbyUnitsAll, Texts.LobbyUnitsMyth]) { OnChoose = _ => ShowCategory() }).At(24, 768, 492, 88),
            (byGrade = new SortButton(Texts.LobbyUnitsByGrade) { OnClick = UpdateListView }).At(620, 772),
            (byLevel = new SortButton(Texts.LobbyUnitsByLevel) { OnClick = UpdateListView }).At(844, 772),
            list.At(0, 872, Stage.Width, 1048),
        });
        listView.Add(new Veil(1790, 130, (0, Colors.Dusk.WithAlpha(0)), (1, Colors.Dusk)));
        list.Add(new Column(gap: 26, align: eAlign.Start) { owned, (missingTitle = new UnitDivider(Texts.LobbyUnitsMissing)), missing });
        stones.OnClick = OnTouchMythStone;
        Add(infoView = new LobbyUnitInfoView(this));
    }

    internal UnitScenery Scenery { get; } = new();

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>The friends come first, each group by grade and then by level; who is alike keeps his place in the sheet.</summary>
    public static IEnumerable<UnitInfo> Sorted(IEnumerable<UnitInfo> inUnits, bool isGradeAscending, bool isLevelAscending) => inUnits
        .Select(static unit => (Info: unit, Level: Hub.Unit.GetUserUnit(unit.Id)?.Level ?? 0))
        .OrderBy(static unit => unit.Level == 0)
        .ThenBy(unit => isGradeAscending ? unit.Info.Grade : -unit.Info.Grade)
        .ThenBy(unit => isLevelAscending ? unit.Level : -unit.Level)
        .Select(static unit => unit.Info);

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        // A view that the base call left inactive is not filled.
        if (!IsActive) return;
        (infoView.IsActive, listView.IsActive, selectUnitItemIndex) = (false, true, 0);
        list.Offset = 0;
        UpdateUnitView();
        spawnItemList.AppearInTurn(16);
    }

    /// <summary>The next or previous one in the list, which has no end.</summary>
    internal UnitInfo GetUpdateSelectUnitItem(int inStep)
    {
        // Adding the count keeps the sum from going below zero: with 12 items, position 0 and step
        // -1 give (0 - 1 + 12) % 12 = 11. The list must not be empty, since a remainder by zero
        // throws. Only the position moves here; the meadow catches up when the details close.
        selectUnitItemIndex = (selectUnitItemIndex + inStep + spawnItemList.Count) % spawnItemList.Count;
        return spawnItemList[selectUnitItemIndex].Unit;
    }

    /// <summary>False if all of them are shown.</summary>
    internal bool CloseInfo()
    {
        if (!infoView.IsActive) return false;
        // Closing runs on by itself, so true means that it has begun, not that the list is back.
        infoView.OnTouchCloseView().Forget("the way back to all units");
        return true;
    }

    internal void OnTouchCloseUnitInfo()
    {
        (infoView.IsActive, listView.IsActive) = (false, true);
        // Levels and ownership may have changed in the details, and with them the order, so the
        // items are built anew.
        UpdateUnitView();
    }

    protected override void OnRegistEvent() => stones.CountsIn(Scene, eAssetType.MYTH_STONE);

    private void OnTouchUnitInfo()
    {
        if (spawnItemList.Count == 0) return;
        (infoView.IsActive, listView.IsActive) = (true, false);
        infoView.OpenInfoView(spawnItemList[selectUnitItemIndex].Unit);
    }

    private void OnTouchMythStone() => Scene.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.ASSET, (int)eAssetType.MYTH_STONE, stones));

    private void OnTouchUnit(int inIndex)
    {
        // The first touch chooses a unit, the second one on the same unit opens its details.
        if (inIndex == selectUnitItemIndex) OnTouchUnitInfo();
        else Select(inIndex);
        var unit = spawnItemList[inIndex].Unit;
        if (unit.Grade == UnitGrowth.MYTH_GRADE) Hub.Unit.CheckUpdatedUnit(unit.Id).Forget("a unit was looked at");
    }

    private void ShowCategory()
    {
        // The list must be rebuilt before the first item can be chosen, because the category
        // decides which items exist.
        UpdateListView();
        list.Offset = 0;
        spawnItemList.AppearInTurn(16);
        if (spawnItemList.Count > 0) Select(0);
    }

    private void UpdateUnitView()
    {
        UpdateListView();
        // With no items there is nothing to choose, and the meadow keeps what it showed.
        if (spawnItemList.Count > 0) Select(selectUnitItemIndex);
    }

    private void UpdateListView()
    {
        // Sorting and filtering move positions, so the chosen unit is remembered by its id; 0
        // stands for none, as when the list is still empty.
        int before = spawnItemList.ElementAtOrDefault(selectUnitItemIndex)?.Unit.Id ?? 0;
        foreach (var grid in (Grid[])[owned, missing]) grid.Clear();
        spawnItemList.Clear();
        var units = GameControl.LocalSheet.UnitInfo.UnitDic.Values
            .Where(unit => unit.isSpawnable && (categories.Chosen == 0 || unit.Grade >= UnitGrowth.MYTH_GRADE));
        foreach (var unit in Sorted(units, byGrade.IsAscending, byLevel.IsAscending))
        {
            bool isOwned = Hub.Unit.GetUserUnit(unit.Id) != null;
            // A fresh variable in each round, so every click handler keeps its own number. It is
            // read before the item is added and thus equals the item's position.
            int index = spawnItemList.Count;
            var item = new UnitInfoItem(unit, isOwned) { Name = $"Unit {unit.Id}", OnClick = () => OnTouchUnit(index) };
            spawnItemList.Add(item);
            (isOwned ? owned : missing).Add(item);
        }
        missingTitle.IsActive = missing.Children.Count > 0;
        // FindIndex gives -1 if the remembered unit was filtered out, and Max turns that into the
        // first position.
        selectUnitItemIndex = Math.Max(0, spawnItemList.FindIndex(item => item.Unit.Id == before));
        // Only the marks are renewed. A touch on a sort button therefore leaves the figure on the
        // meadow as it is, without a new entrance.
        ShowSelected();
    }

    private void Select(int inIndex)
    {
        selectUnitItemIndex = inIndex;
        ShowSelected();
        selectView.UpdateSelectView(spawnItemList[inIndex].Unit);
        Scenery.Show(spawnItemList[inIndex].Unit);
    }

    private void ShowSelected()
    {
        for (int i = 0; i < spawnItemList.Count; i++) spawnItemList[i].IsSelected = i == selectUnitItemIndex;
    }
}
