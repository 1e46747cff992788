/*
 * Runs the cards that act by time and the leap of the GENOCIDE card. OnUpdate passes the frame's
 * seconds to each timed card through IsDue, and a card that repeats gets its CoolTime set anew
 * from V(0). OnIdle starts the leap when that card is active, and JumpAtSomebody uses the
 * activation up, forces the movement and ties the dust and the return to idle to its events.
 */
namespace Fair.Game.Battle.Units;

public sealed partial class UnitUpgrades
{
    /// <summary>
    /// Shared by the leap and its dust, so that both last equally long.
    /// </summary>
    private const float JUMP_SECONDS = 0.8f;

    public override void OnUpdate(float inSeconds)
    {
        // Going by index does not throw if the dictionary changes during the loop, as an
        // enumerator would.
        for (int i = 0; i < applyUpgradeDic.Count; i++)
        {
            var (type, card) = applyUpgradeDic.GetAt(i);
            switch (type)
            {
                case eUpgradeType.GENOCIDE:
                    // The result is dropped; the call is made only for its effect on the card.
                    card.IsDue(inSeconds);
                    break;
                case eUpgradeType.HP_RISING_A or eUpgradeType.HP_RISING_B when card.IsDue(inSeconds):
                    card.CoolTime = card.V(0);
                    // The current hit points grow by a share of themselves, the maximum by the
                    // same share of the origin. At a tenth, with 400 left of an origin of 1000,
                    // that is 40 and 100.
                    int gain = Ratio.Of(Stat.CurrentHp, card.V(1));
                    Stat.hpValue = Stat.HpValue + Ratio.Of(Stat.hpOriginValue, card.V(1));
                    Stat.currentHp += gain;
                    Owner.ShowHpBar(true);
                    Show(eBodyEffectType.HP_UP);
                    break;
                case eUpgradeType.DAMAGE_FIELD_A or eUpgradeType.DAMAGE_FIELD_B when card.IsDue(inSeconds):
                    card.CoolTime = card.V(0);
                    float reach = ShareOf(card.V(1));
                    var hit = NewHit(true);
                    // The damage follows the owner's maximum hit points, not its attack.
                    hit.SetDamage(Ratio.Of(Stat.HpValue, card.V(2)), reach);
                    Battle.PlaceArea("HitEffect_Equip_40010", Owner.WorldPosition, reach, 1, hit);
                    break;
                case eUpgradeType.ATKSPD_KILLER_A or eUpgradeType.ATKSPD_KILLER_B when card.IsDue(inSeconds):
                    // Ends the speed gain stored under the card's name; removing a name that is
                    // not there does nothing.
                    Stat.atkSpdAddValues.Remove(card.Name);
                    break;
                // The kind of owner is checked first, so for other units the card's time does not
                // even pass.
                case eUpgradeType.MANUAL_FILL_SP_A or eUpgradeType.MANUAL_FILL_SP_B when Owner is SkillPointUnitBase && card.IsDue(inSeconds):
                    card.CoolTime = card.V(0);
                    GainSp(Ratio.Of(Stat.SpValue, card.V(1)));
                    break;
            }
        }
    }

    public override void OnIdle()
    {
        if (applyUpgradeDic.TryGetValue(eUpgradeType.GENOCIDE, out var hunt) && hunt.isActive) JumpAtSomebody(hunt);
    }

    /// <summary>After a kill it leaps at anybody, and its next hit strikes harder.</summary>
    private void JumpAtSomebody(UnitUpgrade inHunt)
    {
        // Without a target the card stays active, and the next idle tries again.
        if (Battle.Unit.FindTargets(Owner.WorldPosition, Owner.OtherSide).RandomTarget(Owner.WorldPosition) is not { } prey) return;
        inHunt.isActive = false;
        // Set before the leap is attempted, so the stronger hit remains even if ForceAction
        // refuses.
        inHunt.NextHit = inHunt.V(0);
        var goal = prey.TargetUnit.WorldPosition;
        if (!Owner.ForceAction(eForceActionType.ForceJump, UnitBase.ANIMATION_NAME_MOVE, goal, JUMP_SECONDS, 1)) return;
        Owner.UpdateLookAtAttackDir(goal.X);
        RaiseDust();
        Owner.AddEnforceActionEvent(eForceActionType.ForceJump, true, () =>
        {
            // The unit may have left the battle by the time this runs, and must not be sent back
            // to idle then.
            if (!Owner.activeSimulation || !Owner.isInBattle) return;
            Owner.MainTarget = null;
            Owner.ChangeState(IdleState.Instance);
        });
    }

    /// <summary>It flies along with the unit, as long as that is in the air.</summary>
    private void RaiseDust()
    {
        var place = Owner.bodyEffectController.WorldPosition;
        // If no dust can be spawned, the leap goes on without it.
        if (Battle.Spawn<FieldEffectBase>("Effect_Upgrade_40005", place, inParent: Owner) is not { } dust) return;
        dust.Init();
        dust.SetField(JUMP_SECONDS);
        Owner.AddEnforceActionEvent(eForceActionType.ForceJump, false, () =>
        {
            // Dust that has another parent by now is no longer this unit's to remove.
            if (dust.Parent == Owner) Battle.Despawn(dust);
        });
    }
}
