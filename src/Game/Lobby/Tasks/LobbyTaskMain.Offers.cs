namespace Fair.Game.Lobby;

/// <summary>What the fair has to offer: packages, cards and events.</summary>
public sealed partial class LobbyTaskMain
{
    private static readonly TimeSpan firstDay = TimeSpan.FromDays(1);

    /// <summary>When the player came into the lobby.</summary>
    private bool hadArtifacts;

    private static bool IsNoted(PlayerPrefDefines inNote) => SPlayerPrefs.GetInt(inNote.ToString()) != 0;

    private static bool TakeNote(PlayerPrefDefines inNote)
    {
        bool isNoted = IsNoted(inNote);
        if (isNoted) SPlayerPrefs.DeleteKey(inNote.ToString());
        return isNoted;
    }

    /// <summary>An offer hides nothing that the player has just been given. If he leaves before, it waits for his next visit.</summary>
    private async Task OfferInTurn(int inVisit)
    {
        await Waits.Until(() => inVisit != visit || Scene.PopupSystem is { CurrentPopup: null, CurrentAddPopup: null }, Ended);
        if (inVisit == visit) await CheckTriggerPopUp();
    }

    private async Task CheckTriggerPopUp()
    {
        int[] offers = [.. Hub.Trigger.LobbyTriggerIdList];
        Hub.Trigger.ClearLobbyTrigger();
        foreach (int offer in offers) await Scene.Show(new ShowOffer(offer));
    }

    /// <summary>Once, after the very first run.</summary>
    private Task ShowAdFree()
    {
        if (Hub.Battle.Data.UserBattleData.TotalPlayCount != 1 || TimeStandard.Now - Hub.Account.Data.AccountData.CreateTime >= firstDay) return Task.CompletedTask;
        var card = TableLoader.Table.SubscribeProductInfo.Values.FirstOrDefault(static row => row.StringId == "shop_adfree_speed_02");
        bool isOwned = card != null && Hub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords.Any(record => record.TableId == card.Id);
        return isOwned ? Task.CompletedTask : ShowOnce(PlayerPrefDefines.HAS_PLAYED, eSubscribeType.AD_FREE_SPEED_PERMANENT);
    }

    /// <summary>Once, when the first artifact has come.</summary>
    private Task ShowDailyKeys()
    {
        if (hadArtifacts || !Hub.Artifact.HasAnyArtifact()) return Task.CompletedTask;
        hadArtifacts = true;
        return ShowOnce(PlayerPrefDefines.HAS_ARTIFACT, eSubscribeType.DAILY_ARTIFACT_KEY);
    }

    private Task ShowOnce(PlayerPrefDefines inNote, eSubscribeType inCard)
    {
        if (IsNoted(inNote)) return Task.CompletedTask;
        SPlayerPrefs.SetInt(inNote.ToString(), 1);
        return Scene.Show(new ShowFirstOffer(inCard));
    }

    /// <summary>One event at a time: the race goes before the wheel.</summary>
    private async Task CheckRotateEvent()
    {
        if (!Hub.RotateEvent.isContentsOpen) return;
        await Hub.RotateEvent.AwaitCheckNewEvent();
        if (await Hub.RotateEvent.GetLuckyRunData() is { } race)
        {
            if (IsNoted(PlayerPrefDefines.LUCKY_RUN_INVITE)) await Invite(new RaceInvitation(), PlayerPrefDefines.LUCKY_RUN_INVITE);
            else if (race.MyData is { ConfirmRank: >= 1, IsRewarded: false } mine)
            {
                if (TableLoader.Table.LuckyRunReward.GetData(mine.ConfirmRank) != null) await Scene.Show(new RaceInvitation());
                else Log.Error($"{mine.ConfirmRank}에 해당하는 테이블 값이 없습니다");
            }
        }
        else if (await Hub.RotateEvent.GetSpinWheelData() is { } wheel && (IsNoted(PlayerPrefDefines.SPIN_WHEEL_INVITE) || HasTier(wheel)))
            await Invite(new WheelInvitation(), PlayerPrefDefines.SPIN_WHEEL_INVITE);
    }

    private static bool HasTier(IUserSpinWheelData inWheel) =>
        TableLoader.Table.SpinWheelReward.Values.Any(tier => tier.Id > inWheel.LastRewardedId && tier.RequireValue <= inWheel.GaugePoint);

    /// <summary>The popup itself looks at the note, so it goes afterwards.</summary>
    private async Task Invite(PopupWish inInvitation, PlayerPrefDefines inNote)
    {
        await Scene.Show(inInvitation);
        SPlayerPrefs.DeleteKey(inNote.ToString());
    }
}
