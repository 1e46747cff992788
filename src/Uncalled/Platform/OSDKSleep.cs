namespace Fair.Game.Bridge;

/// <summary>A pause in game time: <c>await new OSDKSleep(1500);</c></summary>
public readonly struct OSDKSleep(float millionSeconds)
{
    private readonly Task wait = Stage.Current.Waits.Seconds(millionSeconds / 1000);

    public bool keepWaiting => !wait.IsCompleted;

    public System.Runtime.CompilerServices.TaskAwaiter GetAwaiter() => wait.GetAwaiter();
}
