using Fair.Game.Look;
using Fair.Game.Player;
using Fair.Game.Shell;

namespace Fair.Game.Popups;

/// <summary>New friends.</summary>
[Popup(ePopupType.LOBBY_UNIT_REWARD)]
public sealed class LobbyUnitRewardPopup : RewardPopup
{
    protected override bool SetReward(object? inRewards)
    {
        var rewards = inRewards as IReadOnlyList<UnitRewardLocalData> ?? [];
        foreach (var reward in rewards)
        {
            if (reward.rewardCount == 0 || !GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(reward.unitId, out var unit))
            {
                Log.Warning($"[LobbyUnitRewardPopup] SetMultiReward() {reward.unitId}:Reward is Empty");
                continue;
            }
            AddCell(unit.Grade, reward.rewardCount).Add(new FigureStand(unit.ResId, unit.Grade, 1.35f).Anchored(eAlign.Center, eAlign.Center, 0, -4));
        }
        return rewards.Count > 0;
    }
}
