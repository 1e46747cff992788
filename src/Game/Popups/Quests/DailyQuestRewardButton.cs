/*
 * Shows one chest on the point track and claims its reward. State is derived from the list of
 * claimed ids and the popup's ShownPoints; Follow hands each change to Refresh, which sets glow,
 * dot, tick and size. A tap either sends the claim, when the chest is ready, or opens the preview.
 * After a successful claim the look is not set by hand but follows from State.
 */
namespace Fair.Game.Popups;

/// <summary>A chest on the way of the day's points. One that cannot be opened shows what it holds.</summary>
public sealed class DailyQuestRewardButton : Overlay
{
    /// <summary>
    /// The chest's lower edge stays at this height whatever its size: 86 high puts its top at 14,
    /// 104 high at -4.
    /// </summary>
    private const float FLOOR = 100;

    private readonly DailyQuestRewardInfo tableData;
    private readonly LobbyDailyQuestPopup popUp;
    private readonly RewardPreview preview = new();
    private readonly Image chest = new(Icons.Chest, 86);
    private readonly Glow rewardAbleEffect = new(Colors.Lantern.At(0.8f));
    private readonly Tick tick = new(52);
    private readonly Mark redDot = new();
    private readonly Label targetValueText;
    private readonly TouchArea rewardButton;

    public DailyQuestRewardButton(DailyQuestRewardInfo tableData, LobbyDailyQuestPopup popUp) : base(align: eAlign.Start)
    {
        (this.tableData, this.popUp) = (tableData, popUp);
        this.Sized(110, 200);
        Add(
            rewardAbleEffect.At(-37, -32, 184, 184),
            chest.Anchored(eAlign.Center, eAlign.Start),
            tick.Anchored(eAlign.Center, eAlign.Start, 0, 34),
            redDot.Anchored(eAlign.Center, eAlign.Start, 46, -2),
            (targetValueText = new Label($"{tableData.TargetPoint}", Lettering.Heading)).At(0, 154, 110, 48),
            (rewardButton = new TouchArea($"Chest {tableData.TargetPoint}") { OnClick = TryGetReward }).At(0, 0, 110, 150),
            preview.Anchored(eAlign.Center, eAlign.Start, 0, -168));
        // Equal kinds are summed first: kinds A, A, B with 10, 5, 1 give A 15 and B 1.
        preview.Initialize(TotalRewards);
        preview.DrawOrder = 1;
        this.Follow(() => State, static (button, state) => button.Refresh(state));
    }

    private static IContentsPartQuest Quest => ContentsPartSystem.Instance.Quest;

    /// <summary>The goods of one kind are one.</summary>
    private Dictionary<eAssetType, int> TotalRewards => tableData.RewardIds.Zip(tableData.RewardValues)
        .GroupBy(static reward => reward.First, static reward => reward.Second).ToDictionary(static kind => kind.Key, static kind => kind.Sum());

    /// <summary>By the points that have arrived, not by those that are on their way.</summary>
    private DailySlotStatus State => Quest.GetQuestRewardId.Contains(tableData.Id) ? DailySlotStatus.ALREADY_REWARD
        : popUp.ShownPoints >= tableData.TargetPoint ? DailySlotStatus.REWARD_ABLE : DailySlotStatus.NONE;

    /// <summary>
    /// Sets every part for any state, so it can be called in any order of states, back to NONE
    /// included.
    /// </summary>
    private void Refresh(DailySlotStatus inState)
    {
        bool isReady = inState == DailySlotStatus.REWARD_ABLE, isOpen = inState == DailySlotStatus.ALREADY_REWARD;
        (rewardAbleEffect.IsActive, redDot.IsActive, tick.IsActive, chest.Alpha) = (isReady, isReady, isOpen, isOpen ? 0.5f : 1);
        chest.Width = chest.Height = isReady ? 104 : 86;
        chest.Y = FLOOR - chest.Height.Value;
        targetValueText.Color = inState == DailySlotStatus.NONE ? Colors.Mist : Colors.GoldText;
    }

    private async Task TryGetReward()
    {
        // State is read afresh at the tap. An opened chest also ends here, because the claimed ids
        // are tested before the points.
        if (State != DailySlotStatus.REWARD_ABLE)
        {
            preview.IsActive = true;
            return;
        }
        ReceiveMsg<Quest_GetQuestRewardR> reply;
        // The busy sign covers only the request and is gone before the goods or a toast appear.
        using (popUp.Scene.Busy()) reply = await QuestService.GetQuestReward(new Quest_GetQuestReward { tableId = tableData.Id });
        switch ((GameServerError)reply.code)
        {
            case GameServerError.SUCCESS:
                popUp.Celebrate();
                // Shown without being awaited, so the tap's task ends while the goods are still on
                // display.
                ContentsPartSystem.Instance.Reward.ShowAssets(
                    [.. TotalRewards.Select(static reward => AssetRewardLocalData.Of(reward.Key, reward.Value))], isOver: true).Forget("the goods of a chest");
                break;
            // The server has already begun another day, so this chest's points no longer count and
            // the popup closes.
            case GameServerError.QUEST_RESET_BEFORE_SET:
                popUp.BeginNewDay();
                break;
            default:
                Log.Error($"DailyQuestRewardButton.GetQuestReward Error : {reply.error}");
                popUp.Scene.ToastSystem.Say(reply.error);
                break;
        }
    }
}
