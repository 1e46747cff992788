namespace Fair.Engine;

/// <summary>Does something at a moment, each time the tween passes it forwards.</summary>
internal sealed class CallTrack(float inStart, Action call) : TweenTrack(inStart, 0)
{
    protected override void Show(float inShare, bool isForward)
    {
        if (isForward) call();
    }
}
