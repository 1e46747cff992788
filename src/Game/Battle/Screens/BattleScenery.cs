namespace Fair.Game.Battle.Screens;

/// <summary>The meadow behind the field: near while the board is arranged, farther away in a fight.</summary>
public sealed class BattleScenery : Node
{
    /// <summary>As long as the camera takes to step back.</summary>
    private const float SECONDS = 0.4f;

    private readonly BattleScene scene;
    private readonly bool isHard = ContentsPartSystem.Instance.Battle.CurBattleData.CurrentBattleMode == eBattleMode.HARD;
    private readonly Backdrop meadow, fight;

    public BattleScenery(BattleScene scene)
    {
        this.scene = scene;
        Add(meadow = Backdrop.Meadow(isHard), fight = Backdrop.Fight(isHard));
        fight.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        bool isNear = scene.TaskSystem.CurrentSceneTask <= eSceneTaskType.BATTLE_READY;
        fight.Alpha = Math.Clamp(fight.Alpha + Clock.UnscaledDelta / (isNear ? -SECONDS : SECONDS), 0, 1);
        (meadow.IsActive, fight.IsActive) = (fight.Alpha < 1, fight.Alpha > 0);
    }
}
