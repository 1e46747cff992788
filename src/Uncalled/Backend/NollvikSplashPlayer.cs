/*
 * Shows nothing and only waits on the stage's frames.
 */
namespace Fair.Game.Bridge.Backend;

public sealed class NollvikSplashPlayer
{
    public Task PlayAsync() => Stage.Current.Waits.Frames();
}
