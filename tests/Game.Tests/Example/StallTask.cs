/*
 * Plays a sound when the stall becomes the active task and sends the back key to TestScene.First.
 */
using static Fair.Game.Tests.Example.Numbers;

namespace Fair.Game.Tests.Example;

[Task(LOBBY_STALL)]
public sealed class StallTask : TaskBase
{
    public override void OnActivateTask() => Scene.SoundSystem.PlaySFX("outgame_reward_pop");

    public override void OnTouchAndroidBackKeyClear() => GoTo(Fair.Game.Tests.Shell.TestScene.First);
}
