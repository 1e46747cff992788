namespace Fair.Protocol;

/// <summary>Every call that the game can make to its server: the client sends by this table, the server answers by it.</summary>
public static class CommandTable
{
    public static readonly IReadOnlyList<Command> All =
    [
        Ask<Ad_AddAdCompleteCount, Ad_AddAdCompleteCountR>(),

        Ask<Artifact_AddArtifact, Artifact_AddArtifactR>(),
        Ask<Artifact_LevelUpArtifactReq, Artifact_LevelUpArtifactReqR>(),
        Ask<Artifact_UpdateArtifact, Artifact_UpdateArtifactR>(),

        Ask<BattlePass_CheckDailyUpdate, BattlePass_CheckDailyUpdateR>(),
        Ask<BattlePass_ConfirmAllReward, BattlePass_ConfirmAllRewardR>(),
        Ask<BattlePass_ConfirmReward, BattlePass_ConfirmRewardR>(),

        Ask<Battle_ConfirmWaveItemFirstReward, Battle_ConfirmWaveItemFirstRewardR>(),
        Ask<Battle_SetBattleResult, Battle_SetBattleResultR>(),
        Ask<Battle_StartBattle, Battle_StartBattleR>(),

        Ask<Login_AuthUser, Login_AuthUserR>(http: true),
        Ask<Login_Manifest, Login_ManifestR>(http: true),
        Ask<Login_SAuth, Login_SAuthR>(http: true),

        Ask<Mail_ChangeState, Mail_ChangeStateR>(),
        Ask<Mail_ClaimAllAttachment, Mail_ClaimAllAttachmentR>(),
        Ask<Mail_ClaimAttachment, Mail_ClaimAttachmentR>(),
        Ask<Mail_DeleteById, Mail_DeleteByIdR>(),
        Ask<Mail_DeleteUnreceived, Mail_DeleteUnreceivedR>(),
        Ask<Mail_List, Mail_ListR>(),
        Ask<Mail_ReceiveMail, Mail_ReceiveMailR>(),

        Ask<MonsterCollection_ConfirmReward, MonsterCollection_ConfirmRewardR>(),

        Tell<UIM_DelConversation>(),
        Ask<UIM_GetConversationList, UIM_GetConversationListResp>(),
        Ask<UIM_GetHistory, UIM_GetHistoryResp>(),
        Tell<UIM_SendMsg>(),

        Ask<PickUp_PickUpAssets, PickUp_PickUpAssetsR>(),

        Ask<Purchase_GetFirstPayReward, Purchase_GetFirstPayRewardR>(),

        Ask<Quest_GetAchievementReward, Quest_GetAchievementRewardR>(),
        Ask<Quest_GetQuestReward, Quest_GetQuestRewardR>(),
        Ask<Quest_RefreshAll, Quest_RefreshAllR>(),
        Ask<Quest_SetQuestGauge, Quest_SetQuestGaugeR>(),

        Ask<Rank_GetLuckyRankReward, Rank_GetLuckyRankRewardR>(),
        Ask<Rank_RefreshLastReward, Rank_RefreshLastRewardR>(),
        Ask<Rank_ScoreList, Rank_ScoreListR>(),

        Ask<Role_ChangeNickName, Role_ChangeNickNameR>(),
        Ask<Role_DeleteByRoleId, Role_DeleteByRoleIdR>(),
        Tell<Role_Disconnect>(),
        Ask<Role_Login, RespSync>(),
        Ask<Role_Ping, Role_PingR>(),
        Ask<Role_RefreshUser, Role_RefreshUserR>(),

        Ask<RotateEvent_RefreshAll, RotateEvent_RefreshAllR>(),
        Ask<RotateEvent_SetLuckyReward, RotateEvent_SetLuckyRewardR>(),
        Ask<RotateEvent_SpinWheel, RotateEvent_SpinWheelR>(),

        Ask<Shop_BuyProduct, Shop_BuyProductR>(),
        Ask<Shop_CheckDaily, Shop_CheckDailyR>(),
        Ask<Shop_RefreshDailyShop, Shop_RefreshDailyShopR>(),

        Ask<Subscribe_CheckDailyUpdate, Subscribe_CheckDailyUpdateR>(),
        Ask<Subscribe_GetDailyReward, Subscribe_GetDailyRewardR>(),

        Ask<Trigger_ActivateTriggerProduct, Trigger_ActivateTriggerProductR>(),

        Ask<Tutorial_ConfirmTutorial, Tutorial_ConfirmTutorialR>(),

        Ask<Unit_AddUnit, Unit_AddUnitR>(),
        Ask<Unit_CheckUnit, Unit_CheckUnitR>(),
        Ask<Unit_LevelUpUnit, Unit_LevelUpUnitR>(),
    ];

    private static readonly Dictionary<string, Command> byName = All.ToDictionary(command => command.Name);
    private static readonly Dictionary<Type, Command> byRequest = All.ToDictionary(command => command.Request);

    /// <summary>The command of this name; none when there is no such command.</summary>
    public static Command? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>The command that carries this kind of request.</summary>
    public static Command Of(ReqBase request) => byRequest[request.GetType()];

    /// <summary>The name under which the server pushes this record.</summary>
    public static string PushName<TPush>() where TPush : RespBase => Command.NameOf(typeof(TPush));

    private static Command Ask<TRequest, TReply>(bool http = false) where TRequest : ReqBase<TReply> where TReply : RespBase =>
        new(typeof(TRequest), typeof(TReply), http);

    private static Command Tell<TRequest>() where TRequest : ReqBase => new(typeof(TRequest), null, false);
}
