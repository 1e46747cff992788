/*
 * Clears the isNew mark of an owned unit. A unit the player lacks is refused, while repeating the
 * request changes nothing further.
 */
using Fair.Protocol;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>The player has seen this unit.</summary>
public sealed class UnitCheckUnit : Rule<Unit_CheckUnit, Unit_CheckUnitR>
{
    protected override void Answer(Unit_CheckUnit inAsked, Unit_CheckUnitR outAnswer, Turn inTurn)
    {
        var unit = inTurn.Role.unit.userUnitList.Find(one => one.unitId == inAsked.targetUnitId) ?? throw new Refusal(UNIT_NOT_FOUND);
        unit.isNew = false;
    }
}
