/*
 * One countdown, changeFormLeftSec, decides the form: above zero it is a wolf. ChangeForm sets it
 * and starts ChangeFormTimmer, which counts it down frame by frame and ends in ChangeBack.
 * AttackDefault reads the form to choose between a single bite and a blow over an area.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The pyjama pup: a full gauge turns it into a wolf for a while, whose blows reach everybody around. Hunting keeps it a wolf.</summary>
public sealed class Unit_105211 : MythUnitBase
{
    private const string PUP = "105211-pup", WOLF = "105211-wolf";

    private float changeFormLeftSec;

    public Unit_105211() => SpSkill = new(1, 1, ChangeForm);

    public bool IsWolf => changeFormLeftSec > 0;

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        if (isInBattle && Skill(2)?.SkillValues is { } snack) OnHealed(snack.ShareOf(statData.HpValue, 0) * (IsWolf ? 2 : 1));
    }

    protected override void StartAnew()
    {
        base.StartAnew();
        ChangeBack();
    }

    protected override void OnInvolvedKill(UnitBase inKilledUnit)
    {
        base.OnInvolvedKill(inKilledUnit);
        // Sets the countdown anew instead of adding to it, and the running coroutine goes on with
        // the new value: with 2 seconds left and night[0] at 5, 5 remain, not 7.
        if (IsWolf && Skill(3)?.SkillValues is { } night) changeFormLeftSec = night[0];
    }

    protected override void AttackDefault()
    {
        if (!IsWolf)
        {
            Hit("Effect_105211_Bite");
            return;
        }
        if (Target == null) return;
        float reach = statData.AttackRange; // no less, or it would miss whoever it walked up to
        attackDamageData.SetUnitDamage(reach);
        Battle.PlaceArea("HitEffect_105211_1", WorldPosition, reach, 1, attackDamageData);
    }

    private void ChangeForm(int[] inValues)
    {
        changeFormLeftSec = inValues[0];
        unitGO.Picture = WOLF;
        PlayUnitBodyEffect(1, "Effect_105211");
        // The time must be set before this starts, or the loop would end at once and change it
        // back.
        StartUnitCoroutine("ChangeFormTimmer", ChangeFormTimmer());
    }

    private IEnumerable<Step> ChangeFormTimmer()
    {
        while (changeFormLeftSec > 0)
        {
            yield return Step.NextFrame;
            changeFormLeftSec -= Clock.Delta;
        }
        ChangeBack();
    }

    private void ChangeBack()
    {
        changeFormLeftSec = 0;
        unitGO.Picture = PUP;
    }
}
