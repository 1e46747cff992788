using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Tasks;

/// <summary>The wave is decided: the run ends, or the wave pays and the run goes on. Data: whether the run ends, whether the wave was won.</summary>
[Task(eSceneTaskType.BATTLE_RESULT)]
public sealed class BattleTaskResult : BattleTask
{
    /// <summary>Nobody of ours is left, and this was no golem's fight.</summary>
    public bool IsRunLost => TaskData is [true, false];

    public override void OnTouchAndroidBackKeyClear() { }

    protected override async Task Play()
    {
        if (TaskData is not [bool isEnd, bool isClear]) return;
        if (isEnd)
        {
            End.Settle(isClear ? Battle.Wave.CurrentWave : Battle.Wave.CurrentWave - 1);
            if (Scene.UISystem.GetSceneControl<BattleUINews>() is { } news) await news.ShowEndOfRun(isClear);
            GoOn(eSceneTaskType.BATTLE_EXIT, Battle.Player.BestWave);
            return;
        }
        Battle.ResultWave(isClear);
        if (Battle.Challenge.CurrentChallengeWave != null)
        {
            await Battle.Challenge.CheckWaveReward(isClear);
            Battle.Challenge.ConfirmChallenge(isClear);
        }
        else if (isClear)
        {
            await Battle.Wave.CheckWaveReward();
            Battle.Wave.ConfirmWave();
        }
        GoOn(eSceneTaskType.BATTLE_RUN_END, isClear);
    }
}
