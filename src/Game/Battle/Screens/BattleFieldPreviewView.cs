/*
 * Lays out the player's board, stat upgrades, coins, cards and bag as one picture that Show turns
 * on and off. The frame is built once in the constructor, while the cards and the bag are rebuilt
 * at each opening, so they do not change while the view is up. The coins are followed and do.
 * Closing fades the view out before it is switched off.
 */
using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Screens;

/// <summary>A look at the own board, its cards and its bag while something is to be chosen. It shows for as long as a button is held.</summary>
public sealed class BattleFieldPreviewView : Node
{
    /// <summary>
    /// Up to 6 cards stand large in one row, 7 or more stand small in rows of 10. Both fit between
    /// the panel's margins: 6 * 144 + 5 * 16 = 944, and 10 * 84 + 9 * 12 = 948.
    /// </summary>
    private const int IN_A_ROW = 6, IN_TWO_ROWS = 20;
    private const float CARD = 144, SMALL_CARD = 84, ITEM = 90;

    private readonly Overlay upgradeItemList = new(align: eAlign.Start);
    private readonly Row equipItemList = new(gap: 7, pack: eAlign.Start);
    private readonly Label upgradeEmptyText = new(Texts.BattleCardsEmpty, Lettering.Sentence.At(34).In(Colors.Haze));

    public BattleFieldPreviewView()
    {
        IsActive = false;
        Add(Backdrop.Meadow(Battle.CurBattleMode == eBattleMode.HARD), new BoardPicture(eUnitSide.PLAYER), Veil.Ground(966));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new WaveView().At(304, 26),
            new StatUpgradeView().At(24, 150),
            Panel.Plum(0).At(28, 1050, 1024, 320).Holding(
                Heading(Texts.BattleCards),
                new Chip("", Icons.Coin, Colors.Ink, Lettering.Name.Plain().In(Colors.GoldText), 72)
                    .Follow(static () => Battle.Asset.CurrentCoin, static (chip, coins) => chip.Text = StringUtil.ParsingNumberToString(coins))
                    .Anchored(eAlign.End, eAlign.Start, -40, 28),
                upgradeEmptyText.Anchored(eAlign.Center, eAlign.End, 0, -100),
                upgradeItemList.Anchored(eAlign.Start, eAlign.End, 36, -50)),
            Panel.Plum(0).At(28, 1394, 1024, 222).Holding(Heading(Texts.BattleBag), equipItemList.Anchored(eAlign.Start, eAlign.End, 30, -38)),
        });
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>Filled anew each time.</summary>
    public void Show(bool isOn)
    {
        // Comes first in both directions: when the button is pressed again during the fade, the
        // old fade must not switch the view off afterwards.
        this.StopTweens();
        if (!isOn)
        {
            this.Over(0.1f).FadeTo(0).Then(() => IsActive = false);
            return;
        }
        UpdateUpgradeItemList();
        UpdateEquipmentItemList();
        (IsActive, Alpha) = (true, 1);
        this.FadeIn(0.12f);
    }

    private static Label Heading(string inText) => new Label(inText, Lettering.Name.At(44).In(Colors.GoldText)).Anchored(eAlign.Start, eAlign.Start, 40, 22);

    /// <summary>Many are small and stand in two rows. When there are still more, the last place tells how many.</summary>
    private void UpdateUpgradeItemList()
    {
        var held = Battle.Upgrade.PermanentUpgradeDic;
        upgradeItemList.Clear();
        upgradeEmptyText.IsActive = held.Count == 0;
        float size = held.Count > IN_A_ROW ? SMALL_CARD : CARD;
        // One place is given up for the note itself, hence the + 1. With 23 cards, 4 are left out:
        // 19 cards and a "+4" fill the 20 places. With exactly 20, all are shown.
        int more = held.Count > IN_TWO_ROWS ? held.Count - IN_TWO_ROWS + 1 : 0;
        var cells = new Grid(held.Count > IN_A_ROW ? IN_TWO_ROWS / 2 : IN_A_ROW, gap: held.Count > IN_A_ROW ? 12 : 16);
        // SkipLast drops from the end of the dictionary's own order, and with 0 it drops nothing.
        foreach (var (type, level) in held.SkipLast(more))
        {
            var cell = CardPicture.CellOf(Battle.LocalSheet.Upgrade.InfoDic[type], size);
            cell.Amount = $"{level}";
            cells.Add(cell);
        }
        // As large as a card, so that it keeps to the grid.
        if (more > 0) cells.Add(new Panel(static box => new BoxPaint(box, 20, Colors.Night.At(0.5f))) { new Label($"+{more}", Lettering.Small.In(Colors.Haze)) }.Sized(size, size));
        upgradeItemList.Add(cells);
    }

    private void UpdateEquipmentItemList()
    {
        equipItemList.Clear();
        equipItemList.Add(Battle.Equipment.InventoryEquipDic.Values.Select(static id => new BattleEquipIconItemUI(id, ITEM)));
        // Empty frames show the room that is left: with space for 6 and 2 items held, 4 are added.
        // A bag at or over its limit gets none.
        int free = Math.Max(0, Battle.Settings.InventoryMaxCount - Battle.Equipment.InventoryEquipDic.Count);
        for (int i = 0; i < free; i++) equipItemList.Add(new Panel(static size => new BoxPaint(size, 22, Colors.Night.At(0.5f), Colors.Lilac, 4)).Sized(ITEM, ITEM));
    }
}
