namespace Fair.Engine;

/// <summary>Everything that moves by itself on a stage: tweens first, then animations with their events.</summary>
internal sealed class Motions(Clock clock)
{
    private readonly List<Tween> tweens = [];
    private readonly List<Animator> animators = [];

    public void Add(Tween inTween) => tweens.Add(inTween);

    public void Add(Animator inAnimator) => animators.Add(inAnimator);

    public void Stop(Node inNode, bool isCompleting)
    {
        int count = tweens.Count; // what begins in answer to an end goes on
        for (int i = 0; i < count; i++)
        {
            if (tweens[i].Owner != inNode) continue;
            if (isCompleting) tweens[i].Complete();
            else tweens[i].Stop();
        }
    }

    /// <summary>What begins while others move has its first step in this same round.</summary>
    public void Step()
    {
        int kept = 0;
        for (int i = 0; i < tweens.Count; i++)
        {
            if (TryStep(tweens[i])) tweens[kept++] = tweens[i];
        }
        tweens.RemoveRange(kept, tweens.Count - kept);

        kept = 0;
        for (int i = 0; i < animators.Count; i++)
        {
            var animator = animators[i];
            if (animator.Step(clock)) animators[kept++] = animator;
            else animator.IsListed = false;
        }
        animators.RemoveRange(kept, animators.Count - kept);
    }

    private bool TryStep(Tween inTween)
    {
        try
        {
            return inTween.Step(clock);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"a tween of {inTween.Owner}");
            inTween.Stop();
            return false;
        }
    }
}
