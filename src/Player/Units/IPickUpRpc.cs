/*
 * Declares one asynchronous call that takes a count and answers with a list of results, each
 * keeping its successful and failed assets apart, along with updated achievement data.
 */
namespace Fair.Game.Player;

/// <summary>Draws of units and assets.</summary>
public interface IPickUpRpc
{
    Task<PickUpResponse> PickUpAssets(PickUpReq request);

    sealed class PickUpReq
    {
        public int pickUpCount;
    }

    sealed class PickUpResponse
    {
        public List<PickUpResult> resultsList = [];
        public List<AchievementUserData> updateAchievement = [];
    }

    sealed class PickUpResult
    {
        public bool isRewardSideLeft;
        public List<PickUpResultAsset> successResult = [];
        public List<PickUpResultAsset> failResult = [];
    }

    sealed class PickUpResultAsset(int typeId = 0, int index = 0, int count = 0)
    {
        public int selectTypeId = typeId;
        public int selectIndex = index;
        public int selectedCount = count;
        /// <summary>
        /// Not a constructor parameter: it stays -1 until someone assigns it.
        /// </summary>
        public int selectedUnitId = -1;
    }
}
