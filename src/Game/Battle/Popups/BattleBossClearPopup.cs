/*
 * Celebrates a beaten boss with a triumph, confetti and the coins won. The stage stays the same
 * for the life of the popup, while Show empties it and builds its content anew from the wish and
 * from what BattleUINews knows.
 */
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Popups;

/// <summary>A boss is beaten, which pays at least these coins.</summary>
public sealed record BossClear(int Count, int BossLevel) : PopupWish;

[Popup(ePopupType.BATTLE_BOSS_CLEAR)]
public sealed class BattleBossClearPopup : PassingPopup<BossClear>
{
    private const string ANY_BOSS = "202001-empty-armour";

    private readonly Overlay stage = new(align: eAlign.Start);

    public BattleBossClearPopup() : base(1.8f)
    {
        Content = stage.Sized(Stage.Width, Stage.Height);
        Add(new Confetti());
    }

    protected override void Show()
    {
        bool isGreat = Wish.BossLevel > 1;
        // The news is asked for its boss only while a battle exists. Without a battle, a boss or a
        // picture, ANY_BOSS stands in.
        string boss = BattleManager.Current == null ? ANY_BOSS : BattleUINews.Boss?.unitGO.Picture ?? ANY_BOSS;
        var triumph = new Triumph(isGreat ? Texts.BattleBossLegendary : Texts.BattleBossEpic, isGreat ? eMood.Victory : eMood.Neutral, boss);
        // A sum above zero from the news wins over the wish. If the control is missing or its sum
        // is zero, Wish.Count is shown.
        int coins = Scene.UISystem.GetSceneControl<BattleUINews>()?.WonCoins is > 0 and var won ? won : Wish.Count;
        stage.Clear();
        string reward = Texts.CoinsWon(StringUtil.ParsingNumberToString(coins));
        stage.Add(triumph, new Chip(reward, Icons.Coin, Colors.Night.At(0.85f), Lettering.Name.Plain().In(Colors.GoldText), 108).Anchored(eAlign.Center, eAlign.Start, 0, 930));
        triumph.Play();
    }
}
