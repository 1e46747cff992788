using Fair.Game.Look;
using Fair.Game.Player;
using Fair.Game.Shell;
using Fair.Tables;

namespace Fair.Game.Popups;

/// <summary>Money, stamina and the like that the player got.</summary>
public sealed record AssetRewards(IReadOnlyList<AssetRewardLocalData> Rewards) : PopupWish;

/// <summary>Taken, they fly to their counters.</summary>
[Popup(ePopupType.LOBBY_ASSET_REWARD)]
public sealed class LobbyAssetRewardPopup : RewardPopup<AssetRewards>
{
    protected override bool SetReward()
    {
        foreach (var reward in Wish.Rewards)
        {
            var asset = (eAssetType)reward.assetId;
            if (reward.rewardCount > 0) AddCell(AssetIcons.GradeOf(asset), reward.rewardCount, AssetIcons.Of(asset));
            else Log.Warning($"[LobbyAssetRewardPopup] SetReward() {asset}:Reward is Empty");
        }
        return Wish.Rewards.Count > 0;
    }

    protected override void OnTouchConfirm()
    {
        foreach (var reward in Wish.Rewards) Handler.GetRewardAsset?.Invoke((eAssetType)reward.assetId, reward.rewardCount);
        base.OnTouchConfirm();
    }
}
