namespace Fair.Game.Battle.Units;

/// <summary>What a passive skill raises; several skill numbers raise two things at once.</summary>
[Flags]
public enum PassiveStat
{
    None = 0,
    Hp = 1,
    Attack = 2,
    AttackSpeed = 4,
    Critical = 8,
    Defence = 16,
    SkillPoints = 32,
}
