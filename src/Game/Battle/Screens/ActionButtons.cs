namespace Fair.Game.Battle.Screens;

/// <summary>Spin and fight. When the coins do not cover a spin, the fight takes its place.</summary>
public sealed class ActionButtons : Overlay
{
    private const float AFTER_SPIN = 0.8f;

    private readonly FairButton spinButton, startButton, startMainButton;
    private readonly Label spinWord = new(Texts.BattleSpin, Lettering.Loud), costText = new(Lettering.Name.Plain()), startWord = new(Texts.BattleStart, Lettering.Name);
    private readonly Image coin = new(Icons.Coin, 54), startIcon = new(Icons.Sword, 92), startMainIcon = new(Icons.Sword, 120);

    public ActionButtons(Action inSpin, Action inStart) : base(align: eAlign.Start)
    {
        (Width, Height) = (860, 196);
        Add((spinButton = new FairButton(eButtonKind.Sun) { Name = "Spin", OnClick = inSpin, IsSilent = true }).Holding(new Column(gap: -6)
        {
            spinWord,
            new Row(gap: 14, padding: new Sides(10, 0, 24, 0)) { coin, costText }.OnPill().Sized(180, 58),
        }).At(0, 0, 540, 196));
        Add((startButton = new FairButton(eButtonKind.Mint) { Name = "Fight", OnClick = inStart, IsSilent = true }).Holding(new Column { startIcon, startWord }).At(564, 0, 296, 196));
        Add((startMainButton = new FairButton(eButtonKind.Mint) { Name = "Fight", OnClick = inStart, IsSilent = true, IsFinal = true }).Holding(new Row(gap: 40)
        {
            startMainIcon, new Label(Texts.BattleStart, Lettering.Loud),
        }).At(0, 0, 860, 196));
        this.Follow(static () => (Battle.Spin.IsFreeSpin, Battle.Asset.CurrentCoin, Battle.Spin.CurrentSpinCost, FreeSpins), _ => UpdateActionButton());
        this.Follow(static () => (Battle.Challenge.CurrentChallengeWave != null, Battle.CurrentWaveData?.BossLevel > 0), look => UpdateBattleMode(look.Item1, look.Item2));
    }

    public Widget SpinButton => spinButton;

    public Widget FightButton => startButton.IsActive ? startButton : startMainButton;

    private static BattleManager Battle => BattleManager.Instance;

    private static string FreeSpins => Battle.Spin.ActiveUpgradeValue.TryGetValue(eUpgradeType.REMOVE_COIN_FREE_SPIN, out var card)
        ? $"{card.Noted(CardNotes.SPIN_COUNT)}/{card.Noted(CardNotes.FREE_COUNT)}" : "";

    /// <summary>A spin is over. When it was the last one, the fight has come under the finger that spun: what it has brought is looked at first.</summary>
    public void EndSpin() => startMainButton.Renew(AFTER_SPIN);

    private void UpdateActionButton()
    {
        bool isFree = Battle.Spin.IsFreeSpin, canSpin = isFree || Battle.Asset.CurrentCoin >= Battle.Spin.CurrentSpinCost;
        (spinButton.IsActive, startButton.IsActive, startMainButton.IsActive) = (canSpin, canSpin, !canSpin);
        spinButton.Kind = isFree ? eButtonKind.Sky : eButtonKind.Sun;
        spinWord.Text = isFree ? Texts.BattleSpinFree : Texts.BattleSpin;
        coin.IsActive = !isFree;
        costText.Text = isFree ? FreeSpins : StringUtil.ParsingNumberToString(Battle.Spin.CurrentSpinCost);
    }

    private void UpdateBattleMode(bool isChallenge, bool isBoss)
    {
        startButton.Kind = isChallenge ? eButtonKind.Lilac : isBoss ? eButtonKind.Coral : eButtonKind.Mint;
        startIcon.Source = isChallenge ? Icons.Chest : isBoss ? Icons.Boss : Icons.Sword;
        startMainButton.Kind = isChallenge ? eButtonKind.Lilac : eButtonKind.Mint;
        startMainIcon.Source = isChallenge ? Icons.Chest : Icons.Sword;
    }
}
