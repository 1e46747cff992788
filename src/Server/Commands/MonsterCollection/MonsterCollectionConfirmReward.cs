/*
 * Pays the next reward on a monster's collection page. CollectionReward.Next finds it from the
 * goals of the monster's grade and the page's progress, and the page then moves on by one step.
 */
using Fair.Protocol;
using Fair.Rules;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class MonsterCollectionConfirmReward : Rule<MonsterCollection_ConfirmReward, MonsterCollection_ConfirmRewardR>
{
    protected override void Answer(MonsterCollection_ConfirmReward inAsked, MonsterCollection_ConfirmRewardR outAnswer, Turn inTurn)
    {
        var page = inTurn.Role.monsterCollection.monsterCollectionList.Find(one => one.id == inAsked.monsterId);
        int grade = inTurn.Tables.MonsterInfo.GetData(inAsked.monsterId)?.Grade ?? -1;
        var sheet = inTurn.Sheets.MonsterCollection.MonsterCollectionDic;
        // The first entry of discoverList must be true, so a missing page or an empty list is
        // refused as well.
        if (page is not { discoverList: [true, ..] } || !sheet.TryGetValue(grade, out var goals))
            throw new Refusal(COLLECTION_MONSTER_NOT_DISCOVERED);
        if (CollectionReward.Next(goals, page.level, page.killCount, page.discoverList) is not { } reward)
            throw new Refusal(page.level >= goals.ProgressExp.Length ? COLLECTION_MONSTER_MAX_LEVEL : COMMON_NONE_CHANGE);

        // The second flag records that the first reward was taken; later rewards raise the level
        // instead. Either happens even if the reward pays nothing.
        if (reward.IsFirst) page.discoverList = [true, true];
        else page.level++;
        if (reward.IsPaid) Goods.GiveAsset(inTurn.Role, reward.Asset, reward.Amount);
    }
}
