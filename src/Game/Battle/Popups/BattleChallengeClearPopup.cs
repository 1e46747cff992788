/*
 * Shows how a golem fight ended: a triumph in the fitting mood, the rewards if it was won, and the
 * waves until the next golem. Show rebuilds the stage from the wish and the running battle, and
 * Rest works out the number of waves. The popup reads the rewards and displays them, but does not
 * pay them out.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>How the fight with a golem ended.</summary>
public sealed record ChallengeResult(bool IsWin, ChallengeWaveInfo Challenge) : PopupWish;

[Popup(ePopupType.BATTLE_WAVE_CHALLENGE_CLEAR)]
public sealed class BattleChallengeClearPopup : PassingPopup<ChallengeResult>
{
    private const float STEP = 0.12f;

    private readonly Overlay stage = new(align: eAlign.Start);

    private readonly Confetti confetti = new();

    public BattleChallengeClearPopup() : base(2.2f)
    {
        Content = stage.Sized(Stage.Width, Stage.Height);
        Add(confetti);
    }

    protected override void Show()
    {
        if (BattleManager.Current is not { } battle) return;
        bool isWin = Wish.IsWin;
        var triumph = new Triumph(isWin ? Texts.BattleGolemWon : Texts.BattleGolemLost, isWin ? eMood.Victory : eMood.Neutral, battle.Templates.FigureOf(Wish.Challenge.ChallengeUnitId), isWin);
        var rewards = new Row(gap: 24);
        confetti.IsActive = isWin;
        stage.Clear();
        // After a defeat the rewards row stays empty, so the chip moves up from 1130 to 920 and
        // takes its place.
        stage.Add(
            triumph,
            rewards.Anchored(eAlign.Center, eAlign.Start, 0, 910),
            new Chip(Texts.WavesUntilGolem(Rest(battle)), fill: Colors.Night.At(0.8f), style: Lettering.Sentence.At(32), height: 76).Anchored(eAlign.Center, eAlign.Start, 0, isWin ? 1130 : 920));
        if (isWin)
        {
            foreach (var (type, id, value) in battle.Challenge.CurChallnegeRewards)
            {
                var cell = new ChallengeRewardItem(type, id, value, size: 184);
                rewards.Add(cell);
                // The cell is already in the row when it is counted, so the first waits 0.2 + 0.12
                // = 0.32 seconds and the second 0.44.
                cell.ScaleFrom(0, Motion.Normal, Ease.Back).Delay(0.2f + STEP * rewards.Children.Count);
            }
        }
        triumph.Play();
    }

    /// <summary>
    /// Victory and defeat have their own waiting times for each battle mode. The SPEED_CHALLENGE
    /// effect shortens either: 5 waves with a first upgrade value of 2 give 3.
    /// </summary>
    private int Rest(BattleManager inBattle)
    {
        var sheet = inBattle.LocalSheet.ChallengeWave;
        int waves = Wish.IsWin ? sheet.SuccessCooltimeWave(inBattle.CurBattleMode) : sheet.FaildCooltimeWave(inBattle.CurBattleMode);
        return inBattle.BattleEffect.GetBattleEffect(eBattleEffectType.SPEED_CHALLENGE, out var haste) ? waves - haste.TableData.UpgradeValues[0] : waves;
    }
}
