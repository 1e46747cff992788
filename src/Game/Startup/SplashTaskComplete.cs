/*
 * Moves on to the title without a loading page, once SplashTaskInit is done.
 */
namespace Fair.Game.Startup;

[Task(eSceneTaskType.SPLASH_COMPLETE)]
public sealed class SplashTaskComplete : TaskBase
{
    public override void OnActivateTask() =>
        ScenebaseSystem.MoveSceneAsync(eSceneType.TITLE, showLoadingPage: false).Forget("the way to the title");
}
