/*
 * One upgrade card together with what stands under it: the myth it is meant for, or a tag with the
 * myths its unit would complete. The constructor builds both, with the card disabled. The popup
 * then calls Turn, sets IsOpen once all the cards have turned, and ends with PlaySelectAnimation.
 * Presses are only passed on: the card's to the touch action, the tag's to the tag action, so the
 * popup decides what happens to the other cards.
 */
using System.Numerics;

namespace Fair.Game.Battle.Popups;

/// <summary>A card on the table. Below it stands whom it is for, or which myths it would complete.</summary>
public sealed class BattleUpgradeItem : Overlay
{
    private const int FOR_ONE_MYTH = 21, UNIT_CARD = 3;
    private const float BELOW = 704;

    /// <summary>
    /// Picked by the row's id modulo 5, so the same card has the same ground in every offer: id 7
    /// takes the third.
    /// </summary>
    private static readonly Shade[] grounds = [Shade.Of(0xE3CCFF, 0x8A5AE0), Shade.Of(0x9FE0FF, 0x3C8CE0), Shade.Of(0xB5F0BE, 0x3FA67C), Shade.Of(0xFFB8A0, 0xEE5A64), Shade.Of(0xFFE9A0, 0xF2A030)];

    private readonly FairCard card;
    private readonly Action<BattleUpgradeItem> tagAction;
    private Widget? extra;
    private LeadsTo? tag;

    public BattleUpgradeItem(SelectUpgradeData upgrade, Func<BattleUpgradeItem, Task> inTouchAction, Action<BattleUpgradeItem> inTagAction) : base(align: eAlign.Start)
    {
        (Upgrade, tagAction, Width, Height) = (upgrade, inTagAction, 328, 960);
        var row = upgrade.TableData;
        // Counts the card on offer as if it were taken: with 1 already active and an ApplyCount of
        // 3 it says 2/3. Without a battle it starts from 0.
        int times = (BattleManager.Current?.Upgrade.GetActiveUpgradeValue(row.FunctionType) ?? 0) + 1;
        // An ApplyCount below 1 means no limit, hence the sign and a different explanation on the
        // card.
        string count = row.ApplyCount < 1 ? "∞" : $"{times}/{row.ApplyCount}", meaning = row.ApplyCount < 1 ? Texts.BattleCardsAlways : Texts.BattleCardsTimes(row.ApplyCount, times);
        Add((card = new FairCard(UpgradeTexts.Name(row), UpgradeTexts.Description(row), CardPicture.Of(row, 230), row.Grade, grounds[row.Id % grounds.Length], count)
        {
            Name = $"Card {row.Id}",
            IsSilent = true,
            IsEnabled = false,
            OnClick = () => inTouchAction(this),
            OnExplain = place => ScenebaseSystem.CurrentScene?.TooltipSystem.ShowText(place, meaning),
        }).At(0, 0));
        // The target type is asked first, so a card for one myth never gets the unit tag. Both
        // methods may return null, and then the card stands alone.
        if (BattleManager.Current is { } battle) extra = row.TargetType == FOR_ONE_MYTH ? UpdateTarget(battle) : row.UpgradeType == UNIT_CARD ? UpdateTag(battle) : null;
        if (extra != null) Add(extra);
    }

    public SelectUpgradeData Upgrade { get; }

    /// <summary>It lies there face up and can be taken.</summary>
    public bool IsOpen
    {
        set
        {
            // Opening also brings in what stands below, which Turn has hidden; a card without it
            // only becomes pressable.
            card.IsEnabled = value;
            if (extra == null) return;
            extra.IsActive = value;
            extra.ScaleFrom(0.7f, 0.18f, Ease.Back);
        }
    }

    public bool IsTagOpen
    {
        // Without a tag this reads false and setting it does nothing, so the popup can go through
        // all the cards without asking which have one.
        get => tag?.IsOpen == true;
        set
        {
            if (tag != null) tag.IsOpen = value;
        }
    }

    /// <summary>Turns from its back.</summary>
    public Task Turn(float inDelay)
    {
        // What stands below would give the card away while it still turns. It comes back with
        // IsOpen.
        if (extra != null) extra.IsActive = false;
        // A width of zero is the card seen edge on; the animation starts from there, so it must be
        // set first.
        card.Scale = new Vector2(0, 1);
        return card.Over(0.3f).ScaleTo(Vector2.One, Ease.Back).Delay(inDelay).Done;
    }

    /// <summary>Taken, it flies to the cards that are held; refused, it sinks.</summary>
    public void PlaySelectAnimation(bool isTaken)
    {
        // Closed before the movement starts, so a card in flight cannot be pressed again.
        card.IsEnabled = false;
        if (extra != null) extra.IsActive = false;
        if (isTaken) card.Over(0.1f).ScaleTo(1.12f).Then(0.25f).MoveBy(new Vector2(860 - StageCenter.X, -820), Ease.In).ScaleTo(0.18f, Ease.In);
        else card.Over(0.2f).MoveBy(new Vector2(0, 80)).FadeTo(0);
    }

    private RoundSlot? UpdateTarget(BattleManager inBattle)
    {
        // The offer itself carries the spawn id of its myth. If no such unit stands on the board,
        // there is no slot to show.
        int spawnId = Upgrade.Noted(CardNotes.TARGET_SPAWN_ID);
        if (inBattle.Unit.GetSpawnedPlayerUnit(spawnId) is not { } myth) return null;
        // Slots are looked up by spawn id, and 1 is added to the key, as in the statistics.
        int place = inBattle.Unit.MythUnitSlot.FirstOrDefault(slot => slot.Value == spawnId).Key + 1;
        return new RoundSlot("", 140) { Figure = myth.unitGO.Picture }
            .Holding(new Panel(static size => new BoxPaint(size, size.X / 2, Colors.Ink)) { new Label($"{place}", Lettering.Counter.In(Colors.GoldText)) }.At(-14, -10, 50, 50))
            .At(94, BELOW);
    }

    /// <summary>The myths that this unit would complete, of those the player owns.</summary>
    private LeadsTo? UpdateTag(BattleManager inBattle)
    {
        // The first upgrade value is the unit's id; a card without values gets no tag.
        if (Upgrade.TableData.UpgradeValues is not [var unitId, ..]) return null;
        // The board as it would be with this unit already on it, so a recipe that lacks only this
        // one counts as complete.
        List<int> board = [.. inBattle.Unit.SpawnedPlayerUnits.Select(static unit => unit.UnitId), unitId];
        // A recipe counts if it is in use, needs this very unit, has a level above 0 with the
        // player and is covered by the board. Recipes that are complete without this unit's kind
        // are left out.
        string[] myths =
        [
            .. inBattle.Table.UnitCombinationInfo.Values
                .Where(recipe => recipe.isUse && recipe.CombinationUnitIds.Contains(unitId) && inBattle.Player.GetUnitLevel(recipe.Id) > 0 && Covers(board, recipe.CombinationUnitIds))
                .Select(recipe => inBattle.Templates.FigureOf(recipe.ResultUnitId)),
        ];
        return myths.Length == 0 ? null : tag = new LeadsTo(myths) { OnClick = () => tagAction(this) }.At(18, BELOW);
    }

    /// <summary>
    /// Compares how many of each id are needed, not just which. A recipe of 5, 5, 9 is not covered
    /// by a board of 5, 9, but is by 5, 5, 9 in any order.
    /// </summary>
    private static bool Covers(List<int> inBoard, int[] inNeeded) => inNeeded.CountBy(static id => id).All(need => inBoard.Count(id => id == need.Key) >= need.Value);
}
