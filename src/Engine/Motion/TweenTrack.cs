namespace Fair.Engine;

/// <summary>One thing that a tween changes, and the stretch of the tween in which it does.</summary>
internal abstract class TweenTrack(float inStart, float inLength)
{
    private enum Stage { Ahead, Running, Passed }

    private Stage stage;
    private bool isBegun;

    public float Start { get; } = inStart;

    public float End => Start + Length;

    protected float Length { get; } = inLength;

    public void Forward(float inTime)
    {
        if (stage == Stage.Passed || Start > inTime) return;
        stage = inTime >= End ? Stage.Passed : Stage.Running;
        if (!isBegun)
        {
            isBegun = true;
            Begin();
        }
        Show(stage == Stage.Passed ? 1 : (inTime - Start) / Length, isForward: true);
    }

    public void Backward(float inTime)
    {
        if (stage == Stage.Ahead || End < inTime) return;
        stage = inTime <= Start ? Stage.Ahead : Stage.Running;
        Show(stage == Stage.Ahead ? 0 : (inTime - Start) / Length, isForward: false);
    }

    /// <summary>Once, when its time first comes: it starts from what it finds then.</summary>
    protected virtual void Begin() { }

    protected abstract void Show(float inShare, bool isForward);
}
