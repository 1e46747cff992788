namespace Fair.Game.Shell;

/// <summary>Tells a unit's blows by the names of their clips.</summary>
public sealed class UnitAnimatorEventListener(Animator animator) : AnimatorEventListenerBase(animator)
{
    public void OnAttackEvent() => OnEvent("Attack_1");

    public void OnSkillEvent(int inSkillId) => OnEvent($"Skill_{inSkillId}");
}
