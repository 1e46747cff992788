/*
 * Deals the offered cards, waits for one press and closes with that card as the answer. Opening
 * holds the battle, resets the state and starts SetUpgradeItem without waiting for it; the cards
 * can be pressed only after all of them have turned. OnTouchUpgrade then locks the choice, plays
 * the farewell of all cards and closes after a short wait. Holding the board button swaps the
 * cards for a preview of the field. The ordinary way of closing is blocked, so that an answer is
 * given.
 */
using System.Globalization;
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Popups;

/// <summary>Lets the player choose one of these cards.</summary>
public sealed record PickUpgrade(IReadOnlyList<SelectUpgradeData> Offer, int Grade) : PopupWish<SelectUpgradeData>;

/// <summary>The cards turn over one after the other. One of them must be taken, and only one.</summary>
[Popup(ePopupType.BATTLE_UPGRADE)]
public sealed class BattleUpgradePopup : PopupBase<PickUpgrade, SelectUpgradeData>
{
    private const int LEGENDARY = 4;
    /// <summary>
    /// DEAL and TAKE are seconds, LEFT and STEP are measures of the screen. TAKE matches the flight
    /// of the taken card, 0.1 and then 0.25, so change them together.
    /// </summary>
    private const float DEAL = 0.06f, TAKE = 0.35f, LEFT = 20, STEP = 356;

    private readonly Overlay gameView, herald = new(align: eAlign.Start), upgradeItemList = new(align: eAlign.Start);
    private readonly BattleFieldPreviewView previewView = new();
    /// <summary>
    /// Set by the first press and cleared at the next opening, so that one offer gives one answer.
    /// </summary>
    private bool isChosen;

    public BattleUpgradePopup() => Content = new Overlay(align: eAlign.Start)
    {
        (gameView = new Overlay(align: eAlign.Start) { herald, upgradeItemList.Sized(Stage.Width, Stage.Height) }).Sized(Stage.Width, Stage.Height),
        previewView,
        new HoldButton(eButtonKind.Lilac, ShowBoard, Texts.BattleCardsBoard, Icons.Eye, Lettering.Name, 96).At(162, 1652, 756, 156),
    }.Sized(Stage.Width, Stage.Height);

    private IEnumerable<BattleUpgradeItem> Items => upgradeItemList.Children.OfType<BattleUpgradeItem>();

    protected override Task OnOpenPopup()
    {
        if (BattleManager.Current is { } battle) HoldWhileOpen(battle.Pause());
        (isChosen, gameView.IsActive) = (false, true);
        // The herald goes by the grade of the wish, whereas the extra sound goes by the grade of
        // the first card.
        bool isGolden = Wish.Grade >= LEGENDARY;
        herald.Clear();
        herald.Add(new Herald(isGolden ? "103001" : "105104", Texts.BattleCardsChoose, isGolden ? eMood.Victory : eMood.Neutral, 690));
        // Not awaited, so the popup counts as open while the cards are still turning.
        SetUpgradeItem().Forget("the cards");
        return Task.CompletedTask;
    }

    /// <summary>A card must be taken.</summary>
    protected override void OnTouchClosePopupAsync() { }

    private async Task SetUpgradeItem()
    {
        // Kept to tell after the wait whether the popup still serves the same wish.
        var shown = Wish;
        PlaySFX("ingame_ui_card_appear");
        if (Wish.Offer is [{ TableData.Grade: >= LEGENDARY }, ..]) PlaySFX("ingame_ui_card_flip_unique");
        upgradeItemList.Clear();
        var turns = new List<Task>();
        for (int i = 0; i < Wish.Offer.Count; i++)
        {
            var item = new BattleUpgradeItem(Wish.Offer[i], OnTouchUpgrade, RefreshTagMyths);
            // Centres the row for fewer than three cards: three lie at 20, 376 and 732, two at 198
            // and 554, one at 376.
            float x = LEFT + STEP * (i + (3 - Wish.Offer.Count) / 2f);
            // The middle one of three lies 28 higher than its neighbours.
            upgradeItemList.Add(item.At(x, i == 1 && Wish.Offer.Count == 3 ? 610 : 638));
            // Each card starts 0.06 after the one before it; the tasks are gathered so that all
            // can be awaited together.
            turns.Add(item.Turn(DEAL * i));
        }
        await Task.WhenAll(turns);
        // If another wish has come meanwhile, its cards are now in the list and may still be
        // turning; this older call must not open them.
        if (!ReferenceEquals(shown, Wish)) return;
        foreach (var item in Items) item.IsOpen = true;
    }

    /// <summary>At most one card tells whom it leads to.</summary>
    private void RefreshTagMyths(BattleUpgradeItem inItem)
    {
        // The right side reads the old state before it is overwritten, so a press on an open tag
        // closes it, and a press on a closed one opens it and closes the others.
        foreach (var item in Items) item.IsTagOpen = item == inItem && !item.IsTagOpen;
    }

    private void ShowBoard(bool isOn)
    {
        // The cards are only hidden, not removed, so they return as they were when the button is
        // let go.
        gameView.IsActive = !isOn;
        previewView.Show(isOn);
    }

    private async Task OnTouchUpgrade(BattleUpgradeItem inItem)
    {
        // During the wait below the popup is still there, and a second press would otherwise give
        // a second answer.
        if (isChosen) return;
        isChosen = true;
        Scene.Vibrate(isHeavy: true);
        BattleManager.Current?.Player.TellLesson(eLessonEnd.Choice);
        Log.Guard(() => SendAppLog(inItem.Upgrade), "telling which card was taken");
        foreach (var item in Items) item.PlaySelectAnimation(isTaken: item == inItem);
        // Leaves time for the animation before the answer closes the popup.
        await Waits.Milliseconds(TAKE * 1000, Ended);
        Close(inItem.Upgrade);
    }

    private void SendAppLog(SelectUpgradeData inChosen)
    {
        // Without a battle or a string id neither event is sent.
        if (BattleManager.Current is not { } battle || inChosen.TableData.StringId is not { Length: > 0 } id) return;
        GameControl.AppLog.SendCustomAppEvent("upgrade_select", new Dictionary<string, object> { ["id"] = id, ["level"] = LevelOf(inChosen) });
        GameControl.AppLog.SendCustomAppEvent("c_card_select", new Dictionary<string, object>
        {
            ["reason"] = "选择技能",
            ["battle_mode"] = battle.CurBattleMode.ToString(),
            ["wave"] = battle.Wave.CurrentWave.ToString(CultureInfo.InvariantCulture),
            ["card_type"] = TransHelper.GetUpgradeCardTypeCN(Wish.Grade),
            ["skill_select"] = Wish.Offer.Select(card => new Dictionary<string, string>
            {
                ["skill_id"] = card.TableData.StringId,
                ["skill_level"] = LevelOf(card),
                ["isChoose"] = card.TableData.StringId == id ? "true" : "false",
            }).ToList(),
        });
    }

    private static string LevelOf(SelectUpgradeData inCard) => inCard.Level.ToString(CultureInfo.InvariantCulture);
}
