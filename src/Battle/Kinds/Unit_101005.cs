namespace Fair.Game.Battle.Kinds;

/// <summary>The pocket raccoon: some of its blows bring coins.</summary>
public sealed class Unit_101005 : PlayerUnitBase
{
    public Unit_101005() => Skills[1] = Steal;

    protected override void AttackDefault() => Hit("Effect_Slash");

    private void Steal(int[] inValues)
    {
        ShowCoinText(Battle.Asset.AddCoin(inValues[0], 0));
        attackDamageData.Ready(this, inSkill: false); // the blow itself is a plain one
        AttackDefault();
    }
}
