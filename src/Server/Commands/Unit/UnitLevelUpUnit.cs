/*
 * Raises an owned unit by one level, for material and gold that depend on its grade and current
 * level. Companions are brought along afterwards, and the quest and deed are counted before the
 * achievements are read for the answer.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class UnitLevelUpUnit : Rule<Unit_LevelUpUnit, Unit_LevelUpUnitR>
{
    protected override void Answer(Unit_LevelUpUnit inAsked, Unit_LevelUpUnitR outAnswer, Turn inTurn)
    {
        var (role, upgrade) = (inTurn.Role, inTurn.Sheets.UnitUpgrade);
        var unit = role.unit.userUnitList.Find(one => one.unitId == inAsked.targetUnitId);
        if (unit == null || !inTurn.Sheets.UnitInfo.UnitDic.TryGetValue(unit.unitId, out var info)) throw new Refusal(UNIT_NOT_FOUND);
        if (!info.isSpawnable) throw new Refusal(UNIT_LEVEL_UP_FAIL); // Companions rise with their myth unit
        var (needs, costs) = (upgrade.UpgradeMaterialDic[info.Grade], upgrade.UpgradeCostDic[info.Grade]);
        // The current level is the index of the next step's price. With 10 entries, level 9 can
        // still rise, and level 10 is the highest.
        if (unit.level >= needs.Count) throw new Refusal(UNIT_LEVEL_UP_ALREADY_MAX);

        var (need, cost) = (needs[unit.level], costs[unit.level]);
        // From myth grade on, the material is MYTH_STONE; below it, the unit's own count is used
        // up.
        if (info.Grade >= UnitGrowth.MYTH_GRADE) Goods.Pay(role, eAssetType.MYTH_STONE, need, UNIT_LEVEL_UP_NOT_ENOUGH_MATERIAL);
        else if (unit.count < need) throw new Refusal(UNIT_LEVEL_UP_NOT_ENOUGH_MATERIAL);
        else unit.count -= need;
        Goods.Pay(role, eAssetType.GOLD, cost, UNIT_LEVEL_UP_NOT_ENOUGH_GOLD);
        unit.level++;
        // Called after the level has risen, so that companions are matched against the new level.
        Goods.BringCompanions(role, unit);
        inTurn.Tally.Quest(eDailyQuestType.UPGRADE_UNIT, 1);
        inTurn.Tally.Add(eDeed.LEVEL_UP_UNIT, 1);
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
