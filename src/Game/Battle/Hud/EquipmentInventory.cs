/*
 * Lays ten cells in one long row behind a clipping window and slides the row to show five at a
 * time. While the bag is shown it listens to the run: a refresh fills the cells from the inventory
 * through UpdateInventory, and OnTouchEquipment feeds the info box and refreshes the cells on
 * release. OnShow and OnHide must stay a pair, as they add and remove the same handlers and the
 * marks on the myths. The page turns by its button, by an item held over it, or when the second
 * page runs empty.
 */
using System.Numerics;

namespace Fair.Game.Battle.Hud;

/// <summary>
/// The items of the run, over the machine: two pages of five. What is touched or carried is explained below. Where an item may be dropped
/// and what comes of it, the run decides.
/// </summary>
public sealed class EquipmentInventory : Node
{
    private const int PER_PAGE = 5, PAGES = 2;
    /// <summary>
    /// STEP is a cell of 176 and a gap of 24, so one page of five is 1000 wide. TURN is how long
    /// the slide takes.
    /// </summary>
    private const float STEP = 200, TURN = 0.1f;

    /// <summary>So long an item is held over the button until the page turns for it.</summary>
    private const float TURN_FOR_ITEM = 0.35f;

    private readonly Row pages = new(gap: STEP - BattleEquipmentItem.SIZE, pack: eAlign.Start);
    private readonly Label pageText = new(Lettering.Button);
    private readonly BattleEquipmentItem[] cells = [.. Enumerable.Range(0, PER_PAGE * PAGES).Select(static _ => new BattleEquipmentItem())];
    private readonly EquipmentInfoView equipmentInfo = new();
    private readonly CarriedItem carried = new();
    private readonly FairButton pageButton;
    /// <summary>
    /// itemsWhenTaken is the count at the latest report of a touched item; the release compares
    /// with it.
    /// </summary>
    private int currentPage, itemsWhenTaken;
    private float overButton;

    public EquipmentInventory()
    {
        IsActive = false;
        pages.Add(cells);
        Panel.IsTouchable = true;
        Panel.Add(
            new Label(Texts.BattleBag, Lettering.Name.In(Colors.GoldText)).Anchored(eAlign.Start, eAlign.Start, 40, 24),
            new Label(Lettering.Button.Plain()).Follow(CountText, static (label, count) => label.Text = count).OnPill(1).Sized(148, 64).Anchored(eAlign.Start, eAlign.Start, 240, 26),
            (pageButton = new FairButton(eButtonKind.Lilac) { Name = "Page", OnClick = OnTouchTogglePage }.At(806, 20, 196, 92).Holding(new Row(gap: 18) { pageText, new Image(Icons.Arrow, 46) })),
            new PageWindow { pages.At(0, 12) }.At(20, 122, 996, 214),
            new Label(Texts.BattleBagEmpty, Lettering.Sentence.At(34).In(Colors.Haze)).OnPill(1).Sized(420, 76)
                .ShowWhile(static () => Battle.Equipment.InventoryEquipDic.Count == 0).Anchored(eAlign.Center, eAlign.End, 0, -92));
        Add(new MythDusk(), Veil.Ground(1096), new ScreenBox(align: eAlign.Start) { new Floor(), Panel, equipmentInfo.At(24, 1500) }, carried);
    }

    public bool IsOpen => IsActive;

    public Panel Panel { get; } = Panel.Plum(0).At(24, 1122, 1032, 356);

    /// <summary>Where the first item lies.</summary>
    public Widget FirstItem => cells[0];

    public static Func<string> CountText { get; } = static () => $"{Battle.Equipment.InventoryEquipDic.Count}/{Battle.Settings.InventoryMaxCount}";

    private static BattleManager Battle => BattleManager.Instance;

    public void OnTouchToggleInventory() => IsActive = !IsActive;

    protected override void OnShow()
    {
        Battle.Equipment.RefreshEquipmentAction += UpdateInventory;
        Battle.BattleTouch.EquipmentTouchAction += OnTouchEquipment;
        equipmentInfo.IsActive = false;
        MarkMyths(true);
        UpdateInventory();
        UpdatePage(isSliding: false);
        this.StopTweens();
        this.FadeIn(Motion.Quick);
    }

    protected override void OnHide()
    {
        Battle.Equipment.RefreshEquipmentAction -= UpdateInventory;
        Battle.BattleTouch.EquipmentTouchAction -= OnTouchEquipment;
        MarkMyths(false);
    }

    /// <summary>Items of different pages fit together, too: held over the button, one is taken along.</summary>
    protected override void OnUpdate()
    {
        bool isOver = Battle.BattleTouch.DragEquipId > 0 && Input.Find(Input.Pointer.Place) == pageButton;
        float before = overButton;
        overButton = isOver ? overButton + Clock.UnscaledDelta : 0;
        // True only in the frame that crosses the limit, say from 0.34 to 0.36, so the page turns
        // once. The item must leave the button or be let go before the time starts again from 0.
        if (before < TURN_FOR_ITEM && overButton >= TURN_FOR_ITEM) OnTouchTogglePage();
    }

    /// <summary>Only myths wear items.</summary>
    private static void MarkMyths(bool isOn)
    {
        // A slot without data fails the pattern, so its stone stays unmarked. With isOn false
        // every stone loses its mark.
        foreach (var stone in Battle.PlayerSpawnSlotList) stone.IsChosen = isOn && Battle.Slot.GetPlayerSlotData(stone.SlotId) is { UnitGrade: >= UnitBase.MYTH_GRADE };
    }

    /// <summary>Those that come first lie first. A page that was left without any is closed.</summary>
    private void UpdateInventory()
    {
        var items = Battle.Equipment.InventoryEquipDic.ToArray();
        // On the second page currentPage is 1, so 5 items or fewer mean that nothing is left
        // there. Turning forward then wraps to the first page, which works because there are just
        // two.
        if (currentPage > 0 && items.Length <= currentPage * PER_PAGE) OnTouchTogglePage();
        // Cells beyond the last item get 0 and become empty; items beyond the tenth have no cell.
        for (int i = 0; i < cells.Length; i++) cells[i].SetInventoryUI(i < items.Length ? items[i].Key : 0);
    }

    private void OnTouchTogglePage()
    {
        currentPage = (currentPage + 1) % PAGES;
        UpdatePage(isSliding: true);
    }

    private void UpdatePage(bool isSliding)
    {
        pageText.Text = $"{currentPage + 1}/{PAGES}";
        // A slide still under way would go on moving the row away from its new place.
        pages.StopTweens();
        // Gives 8 for the first page and 8 - 1000 = -992 for the second.
        float x = 8 - currentPage * PER_PAGE * STEP;
        if (isSliding) pages.Over(TURN).MoveXTo(x);
        else pages.X = x;
    }

    private void OnTouchEquipment(int inMainId, int inResultId, int inSlotId, bool isMyth)
    {
        equipmentInfo.UpdateEquipmentInfoView(inMainId, inResultId, isMyth);
        int items = Battle.Equipment.InventoryEquipDic.Count;
        // While an item is touched or carried, only the count is kept; the cells are refreshed
        // here once the id falls to 0 or below.
        if (inMainId > 0)
        {
            itemsWhenTaken = items;
            return;
        }
        UpdateInventory();
        // A fall from 6 to 5 without a slot is told as a combination. With a slot id of 0 or more,
        // the same fall says nothing.
        if (items < itemsWhenTaken && inSlotId < 0) Battle.Scene.Say(Texts.BattleBagCombined);
    }

    /// <summary>What lies under the bag cannot be pressed.</summary>
    private sealed class Floor : Widget
    {
        public Floor() => (Width, Height, IsTouchable) = (Stage.Width, Stage.Height, true);

        /// <summary>
        /// Only places with y beyond 1110 are caught, just above the panel at 1122, so this floor
        /// does not hold back touches on the field above.
        /// </summary>
        public override bool Covers(Vector2 inPlace) => inPlace.Y > 1110;
    }

    private sealed class PageWindow : Overlay
    {
        public PageWindow() : base(align: eAlign.Start) => IsClipping = true;

        protected override void DrawInside(Painter inPainter)
        {
            inPainter.Canvas.Save();
            // The clip reaches 4 beyond the window on each side, and Restore ends it before
            // anything else is painted.
            inPainter.Canvas.ClipRect(Size.Box().Inset(-4));
            base.DrawInside(inPainter);
            inPainter.Canvas.Restore();
        }
    }

    /// <summary>The item on its way, at the pointer.</summary>
    private sealed class CarriedItem : Node
    {
        private readonly Image picture = new(Icons.Backpack, 150) { AlignX = eAlign.Center, AlignY = eAlign.Center };

        public CarriedItem() => Add(picture);

        protected override void OnUpdate()
        {
            int id = Battle.BattleTouch.DragEquipId;
            picture.IsActive = id > 0;
            // Without an item the last picture and place simply stay, hidden, until another is
            // carried.
            if (id == 0) return;
            picture.Source = AssetIcons.OfItem(id);
            Position = Input.Pointer.Place - new Vector2(0, 40);
        }
    }
}
