/*
 * Places the spin and the fight button at fixed spots in a strip of 860 by 196 and keeps their
 * looks in step with the battle. Two followers in the constructor watch small tuples of battle
 * state: one leads to UpdateActionButton, the other to UpdateBattleMode. OnUpdate swells the fight
 * button by up to a twentieth while spinning is neither possible nor under way. WakeFight is for
 * the caller to use when a fight is over.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>
/// Spin and fight, side by side for good: a finger that spins on when the coins have run out meets a button that is off, never the fight.
/// </summary>
public sealed class ActionButtons : Overlay
{
    private const float BECKON = 0.05f, FAINT = 0.3f, WAKING = 1.15f;

    private readonly FairButton spinButton, startButton;
    private readonly Label spinWord = new(Texts.BattleSpin, Lettering.Loud), costText = new(Lettering.Name.Plain()), startWord = new(Texts.BattleStart, Lettering.Name);
    private readonly Image coin = new(Icons.Coin, 54), startIcon = new(Icons.Sword, 92);

    public ActionButtons(Action inSpin, Action inStart) : base(align: eAlign.Start)
    {
        (Width, Height) = (860, 196);
        Add((spinButton = new FairButton(eButtonKind.Sun) { Name = "Spin", OnClick = inSpin, IsSilent = true }).Holding(new Column(gap: -6)
        {
            spinWord,
            new Row(gap: 14, padding: new Sides(10, 0, 24, 0)) { coin, costText }.OnPill().Sized(180, 58),
        }).At(0, 0, 540, 196));
        Add((startButton = new FairButton(eButtonKind.Mint) { Name = "Fight", OnClick = inStart, IsSilent = true }).Holding(new Column { startIcon, startWord }).At(564, 0, 296, 196));
        // The tuple names what UpdateActionButton reads. Whatever else that method comes to depend
        // on must be added here, or the button keeps its old look when only that value changes.
        this.Follow(static () => (Battle.Spin.IsFreeSpin, Battle.Asset.CurrentCoin, Battle.Spin.CurrentSpinCost, FreeSpins), _ => UpdateActionButton());
        this.Follow(static () => (Battle.Challenge.CurrentChallengeWave != null, Battle.CurrentWaveData?.BossLevel > 0), look => UpdateBattleMode(look.Item1, look.Item2));
    }

    public Widget SpinButton => spinButton;

    public Widget FightButton => startButton;

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>
    /// Spins and free count as noted on the card, or an empty text when no such card is active.
    /// </summary>
    private static string FreeSpins => Battle.Spin.ActiveUpgradeValue.TryGetValue(eUpgradeType.REMOVE_COIN_FREE_SPIN, out var card)
        ? $"{card.Noted(CardNotes.SPIN_COUNT)}/{card.Noted(CardNotes.FREE_COUNT)}" : "";

    /// <summary>After a fight the next one wakes a moment later than the board: taps that skip the victory do not start it.</summary>
    public void WakeFight()
    {
        startButton.Renew(WAKING);
        startButton.Alpha = FAINT;
        // The delay and the fade together last exactly WAKING, so the button is fully bright at
        // the end of the time given to Renew.
        startButton.FadeTo(1, Motion.Normal).Delay(WAKING - Motion.Normal);
    }

    /// <summary>When nothing else is left to do, the fight beckons.</summary>
    protected override void OnUpdate() =>
        startButton.Scale = new Vector2(1 + (spinButton.IsEnabled || Battle.isSpinning ? 0 : BECKON * MathF.Max(0, MathF.Sin((float)Clock.RealTime * 4))));

    private void UpdateActionButton()
    {
        bool isFree = Battle.Spin.IsFreeSpin;
        // A free spin needs no coins. Otherwise the exact price is enough: at a cost of 50, 50
        // coins enable the button and 49 do not.
        spinButton.IsEnabled = isFree || Battle.Asset.CurrentCoin >= Battle.Spin.CurrentSpinCost;
        spinButton.Kind = isFree ? eButtonKind.Sky : eButtonKind.Sun;
        spinWord.Text = isFree ? Texts.BattleSpinFree : Texts.BattleSpin;
        coin.IsActive = !isFree;
        costText.Text = isFree ? FreeSpins : StringUtil.ParsingNumberToString(Battle.Spin.CurrentSpinCost);
        // Relies on IsEnabled as set above, so this must stay below it.
        costText.Color = spinButton.IsEnabled ? Lettering.Name.Color : Colors.TooLittle;
    }

    private void UpdateBattleMode(bool isChallenge, bool isBoss)
    {
        // A challenge outranks a boss when both hold, here and for the icon.
        startButton.Kind = isChallenge ? eButtonKind.Lilac : isBoss ? eButtonKind.Coral : eButtonKind.Mint;
        startIcon.Source = isChallenge ? Icons.Chest : isBoss ? Icons.Boss : Icons.Sword;
    }
}
