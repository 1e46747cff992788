namespace Fair.Game.Battle.Screens;

/// <summary>The meadow behind the field: near while the board is arranged, farther away in a fight.</summary>
public sealed class BattleScenery : Node
{
    private readonly BattleScene scene;
    private readonly bool isHard = ContentsPartSystem.Instance.Battle.CurBattleData.CurrentBattleMode == eBattleMode.HARD;
    private readonly Backdrop meadow, fight;

    public BattleScenery(BattleScene scene)
    {
        this.scene = scene;
        Add(meadow = Backdrop.Meadow(isHard), fight = Backdrop.Fight(isHard));
    }

    protected override void OnUpdate()
    {
        bool isNear = scene.TaskSystem.CurrentSceneTask <= eSceneTaskType.BATTLE_READY;
        (meadow.IsActive, fight.IsActive) = (isNear, !isNear);
    }
}
