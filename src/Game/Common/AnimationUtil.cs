namespace Fair.Game.Common;

public static class AnimationUtil
{
    /// <summary>Plays the state unless it plays or stands at its end already; <see cref="Animator.Play"/> always begins anew.</summary>
    public static void PlayAnimation(this Animator animator, string animationName)
    {
        if (animator.State != animationName) animator.Play(animationName);
    }
}
