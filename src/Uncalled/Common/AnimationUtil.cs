namespace Fair.Game.Common;

public static class AnimationUtil
{
    /// <summary>Plays the state unless it plays or stands at its end already.</summary>
    public static void PlayAnimation(this Animator animator, string animationName, float normalizedTime = 0)
    {
        if (animator.State != animationName) animator.Play(animationName, normalizedTime);
    }

    /// <summary>Plays the state from the given place, also when it plays already.</summary>
    public static void PlayForceAnimation(this Animator animator, string animationName, float normalizedTime = 0) =>
        animator.Play(animationName, normalizedTime);

    /// <summary>Ends with the state, whatever keeps it from being played to its end.</summary>
    public static Task PlayAnimationAndWaitForCompletion(
        this Animator animator, string animationName, float normalizedTime = 0, CancellationToken cancellationToken = default)
    {
        animator.PlayAnimation(animationName, normalizedTime);
        return animator.WaitForEnd().OrUntil(cancellationToken);
    }
}
