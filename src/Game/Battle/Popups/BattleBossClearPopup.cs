namespace Fair.Game.Battle.Popups;

/// <summary>A boss is beaten, which pays these coins.</summary>
public sealed record BossClear(int Count, int BossLevel) : PopupWish;

[Popup(ePopupType.BATTLE_BOSS_CLEAR)]
public sealed class BattleBossClearPopup : PassingPopup<BossClear>
{
    private const string ANY_BOSS = "202001-empty-armour";

    private readonly Overlay stage = new(align: eAlign.Start);

    private readonly Confetti confetti = new();

    public BattleBossClearPopup() : base(1.8f)
    {
        Content = stage.Sized(Stage.Width, Stage.Height);
        Add(confetti);
    }

    protected override void Show()
    {
        bool isGreat = Wish.BossLevel > 1;
        var triumph = new Triumph(isGreat ? Texts.BattleBossLegendary : Texts.BattleBossEpic, isGreat ? eMood.Victory : eMood.Neutral, Boss());
        confetti.IsActive = isGreat;
        stage.Clear();
        stage.Add(triumph, new Chip(Texts.BonusCoins(Wish.Count), Icons.Coin, Colors.Night.At(0.85f), Lettering.Name.Plain().In(Colors.GoldText), 108).Anchored(eAlign.Center, eAlign.Start, 0, 930));
        triumph.Play();
    }

    /// <summary>The one who led this wave.</summary>
    private static string Boss()
    {
        int id = (BattleManager.Current?.CurrentWaveData?.Monsters ?? []).FirstOrDefault(static place => place.Id / 1000 == 202).Id;
        return BattleManager.Current?.Templates.FigureOf(id) is { Length: > 0 } figure ? figure : ANY_BOSS;
    }
}
