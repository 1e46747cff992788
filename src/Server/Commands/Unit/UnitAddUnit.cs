/*
 * Sells one spawnable unit for diamonds at the price in the settings. Unknown, unspawnable and
 * already owned units are refused before anything is paid.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Buys a unit that the player does not have.</summary>
public sealed class UnitAddUnit : Rule<Unit_AddUnit, Unit_AddUnitR>
{
    protected override void Answer(Unit_AddUnit inAsked, Unit_AddUnitR outAnswer, Turn inTurn)
    {
        if (!inTurn.Sheets.UnitInfo.UnitDic.TryGetValue(inAsked.targetUnitId, out var info) || !info.isSpawnable)
            throw new Refusal(UNIT_NOT_FOUND);
        if (inTurn.Role.unit.userUnitList.Exists(unit => unit.unitId == info.Id)) throw new Refusal(COMMON_NONE_CHANGE);
        Goods.Pay(inTurn.Role, eAssetType.CASH, inTurn.Game.Settings.UnitBuyCost, UNIT_ADD_NOT_ENOUGH_DIA);
        Goods.GiveUnit(inTurn, info.Id, 1, isNew: info.Grade >= UnitGrowth.MYTH_GRADE);
        // Achievements and offers are asked for after the unit is given, so that they can take it
        // into account.
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
        outAnswer.updateTriggers = Offers.Open(inTurn);
    }
}
