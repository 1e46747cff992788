namespace Fair.Game.Battle.Units;

/// <summary>The player's artifacts at work on one unit.</summary>
public sealed class UnitArtifacts(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    /// <summary>What skills gain in the roll, in 1/100.</summary>
    public int SkillProbBonus => 0;

    public override void Init() { }

    public override void Dispose() { }

    public void SetArtifactStatWeight(UnitStatBonus inBonus) { }

    /// <summary>The SP skill was used, and its hit is being prepared.</summary>
    public void OnSpAttack(UnitDamageData inApplyDamageData) { }
}
