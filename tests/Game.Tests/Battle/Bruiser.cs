using Fair.Game.Battle.Units;

namespace Fair.Game.Tests.Battle;

/// <summary>The plainest unit of ours: it hits whom it is after.</summary>
internal sealed class Bruiser : MythUnitBase
{
    public List<int> Attacks { get; } = [];

    public UnitDamageData Packet => attackDamageData;

    public void Strike(UnitBase inTarget, Action<UnitDamageData>? inChange = null, bool isSkill = false)
    {
        attackDamageData.Init();
        attackDamageData.Ready(this, isSkill);
        attackDamageData.SetUnitDamage();
        inChange?.Invoke(attackDamageData);
        attackDamageData.Go(inTarget);
    }

    protected override void OnAttack(int inAttackId)
    {
        Attacks.Add(inAttackId);
        if (MainTarget is { } target) Strike(target.TargetUnit);
    }
}
