using Fair.Game.Look;
using Fair.Game.Player;
using Fair.Game.Shell;

namespace Fair.Game.Popups;

/// <summary>Friends that the player got.</summary>
public sealed record UnitRewards(IReadOnlyList<UnitRewardLocalData> Rewards) : PopupWish;

[Popup(ePopupType.LOBBY_UNIT_REWARD)]
public sealed class LobbyUnitRewardPopup : RewardPopup<UnitRewards>
{
    protected override bool SetReward()
    {
        foreach (var reward in Wish.Rewards)
        {
            if (reward.rewardCount == 0 || !GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(reward.unitId, out var unit))
            {
                Log.Warning($"[LobbyUnitRewardPopup] SetMultiReward() {reward.unitId}:Reward is Empty");
                continue;
            }
            AddCell(unit.Grade, reward.rewardCount).Add(new FigureStand(unit.ResId, unit.Grade, 1.35f).Anchored(eAlign.Center, eAlign.Center, 0, -4));
        }
        return Wish.Rewards.Count > 0;
    }
}
