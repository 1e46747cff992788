/*
 * Lays out one page of myth places in a row and rebuilds it when the number of places, the page or
 * IsNarrow changes. SetView picks size and spacing from the number of places and the room left.
 * The page button appears only above six places.
 */
namespace Fair.Game.Battle.Hud;

/// <summary>The places for myths, six on a page.</summary>
public sealed class ReadyMythSlotView : Widget
{
    private const int MAX_SLOT_COUNT_PER_PAGE = 6, FEW = 4;

    private readonly Widget slots = new();
    private readonly FairButton pageButton;
    private int currentPageIdx;
    private bool isNarrow;

    public ReadyMythSlotView()
    {
        Add(slots.Filling(), (pageButton = new FairButton(eButtonKind.Lilac, icon: Icons.Arrow, iconSize: 36) { Name = "More myths", OnClick = OnTouchPageToggle }).At(478, 14, 60, 84));
        this.Follow(static () => Slots.Count, _ => SetView());
    }

    /// <summary>Three quick recipes leave less room.</summary>
    public bool IsNarrow
    {
        set
        {
            if (isNarrow == value) return;
            isNarrow = value;
            SetView();
        }
    }

    private static IReadOnlyDictionary<int, int> Slots => BattleManager.Instance.Unit.MythUnitSlot;

    private void SetView()
    {
        int count = Slots.Count;
        bool hasPages = count > MAX_SLOT_COUNT_PER_PAGE, areMany = count > FEW;
        float size = hasPages ? 70 : areMany ? 76 : isNarrow ? 92 : 108, step = hasPages ? 77 : areMany ? 82 : isNarrow ? 104 : 126;
        float first = (isNarrow ? 118 : areMany ? 40 : 54) - (hasPages ? 4 : 0);
        // Narrow and crowded together need a tighter step, which also caps the size below: with
        // pages the step of 62 allows 56 instead of 70.
        if (isNarrow && areMany) (first, step) = (110, hasPages ? 62 : 72);
        slots.Clear();
        int from = currentPageIdx * MAX_SLOT_COUNT_PER_PAGE;
        for (int i = from; i < Math.Min(count, from + MAX_SLOT_COUNT_PER_PAGE); i++)
            slots.Add(new MythUnitSlotItem(i, MathF.Min(size, step - 6)).At(first + step * (i - from) - size / 2, 54 - size / 2));
        pageButton.IsActive = hasPages;
    }

    private void OnTouchPageToggle()
    {
        // Rounds the page count up and wraps round: 7 places make (7 + 5) / 6 = 2 pages, so 0 goes
        // to 1 and back to 0.
        currentPageIdx = (currentPageIdx + 1) % ((Slots.Count + MAX_SLOT_COUNT_PER_PAGE - 1) / MAX_SLOT_COUNT_PER_PAGE);
        SetView();
        slots.FadeIn(0.16f);
    }
}
