using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Tasks;

/// <summary>A phase of a run. Its flow reads from top to bottom and ends with the run: then it leads nowhere any more.</summary>
public abstract class BattleTask : TaskBase
{
    protected static BattleManager Battle => BattleManager.Instance;

    protected BattleTaskExit End => ((BattleScene)Scene).End;

    public sealed override void OnActivateTask() => Play().Forget(Name);

    public override void OnTouchAndroidBackKeyClear()
    {
        if (Scene.UISystem.GetSceneControl<BattleUICommon>()?.CloseMenu() != true) Scene.Open(new PauseBattle());
    }

    protected abstract Task Play();

    /// <summary>Unless another task was chosen meanwhile, as when the player gives up.</summary>
    protected void GoOn(eSceneTaskType inTaskType, params object[] inData)
    {
        if (Scene.TaskSystem.CurrentSceneTask == TaskType) GoTo(inTaskType, inData);
    }
}
