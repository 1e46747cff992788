using Fair.Game.Look;
using Fair.Game.Player;
using Fair.Game.Shell;
using Fair.Tables;

namespace Fair.Game.Popups;

/// <summary>Money, stamina and the like. Taken, they fly to their counters.</summary>
[Popup(ePopupType.LOBBY_ASSET_REWARD)]
public sealed class LobbyAssetRewardPopup : RewardPopup
{
    private IReadOnlyList<AssetRewardLocalData> rewardData = [];

    protected override bool SetReward(object? inRewards)
    {
        rewardData = inRewards as IReadOnlyList<AssetRewardLocalData> ?? [];
        foreach (var reward in rewardData)
        {
            var asset = (eAssetType)reward.assetId;
            if (reward.rewardCount > 0) AddCell(AssetIcons.GradeOf(asset), reward.rewardCount, AssetIcons.Of(asset));
            else Log.Warning($"[LobbyAssetRewardPopup] SetReward() {asset}:Reward is Empty");
        }
        return rewardData.Count > 0;
    }

    protected override void OnTouchConfirm()
    {
        foreach (var reward in rewardData) Handler.GetRewardAsset?.Invoke((eAssetType)reward.assetId, reward.rewardCount);
        base.OnTouchConfirm();
    }
}
