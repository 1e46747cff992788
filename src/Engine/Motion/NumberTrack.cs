namespace Fair.Engine;

/// <summary>Tells a number that runs from one value to another.</summary>
internal sealed class NumberTrack(float inStart, float inLength, float from, float to, Action<float> show, Ease ease)
    : TweenTrack(inStart, inLength)
{
    protected override void Show(float inShare, bool isForward) => show(from + (to - from) * ease.At(inShare));
}
