using Fair.Protocol;
using Fair.Rules;
using Fair.Rules.Records;

namespace Fair.Server;

/// <summary>The race and the wheel, which take turns. One of them runs from the day on which events open to the player.</summary>
internal static class FairEvents
{
    /// <summary>The running event, if it is of this kind.</summary>
    public static T? Find<T>(GDRole inRole) where T : CommonRotateEventData, new() =>
        inRole.rotateEvent.rotateEventData.GetValueOrDefault((int)new T().outGameType) is QevDocument data ? QevUtils.Q2O<T>(data) : null;

    public static void Keep(GDRole inRole, CommonRotateEventData inEvent) =>
        inRole.rotateEvent.rotateEventData[(int)inEvent.outGameType] = QevUtils.O2Q(inEvent);

    public static void GoOn(Turn inTurn)
    {
        var (events, now) = (inTurn.Role.rotateEvent, inTurn.Clock.Utc);
        if (!events.isContentsOpen) return;
        var (race, wheel) = (Find<UserLuckyRunData>(inTurn.Role), Find<SpinWheelData>(inTurn.Role));
        if (((CommonRotateEventData?)race ?? wheel)?.targetTime > now) return;

        if (race != null) SendPrize(race, inTurn);
        CommonRotateEventData? next = race == null ? NewRace(inTurn) : NewWheel(inTurn);
        // A client changes its events one by one: it has to be told which are over
        foreach (int kind in events.rotateEventData.Keys) events.rotateEventData[kind] = QevNull.Null;
        if (next != null) Keep(inTurn.Role, next);
    }

    /// <summary>Cleared waves take the player forward in the race, or pay for spins.</summary>
    public static void AddWaves(Turn inTurn, int inWaves)
    {
        AddWheelPoints(inTurn.Role, inWaves * RunReward.SPIN_POINTS_PER_WAVE);
        if (FindRace(inTurn) is not { } race) return;
        new LuckyRun(inTurn.Tables).AddMyWaves(race, inWaves);
        Keep(inTurn.Role, race);
    }

    /// <summary>The race as it stands now.</summary>
    public static UserLuckyRunData? FindRace(Turn inTurn)
    {
        if (Find<UserLuckyRunData>(inTurn.Role) is not { } race) return null;
        new LuckyRun(inTurn.Tables).UpdateLuckyRunAIData(race, inTurn.Clock.Utc);
        Keep(inTurn.Role, race);
        return race;
    }

    public static void AddWheelPoints(GDRole inRole, int inPoints)
    {
        if (Find<SpinWheelData>(inRole) is not { } wheel) return;
        wheel.spinPoint = (int)Math.Min((long)wheel.spinPoint + inPoints, int.MaxValue);
        Keep(inRole, wheel);
    }

    private static UserLuckyRunData? NewRace(Turn inTurn) =>
        new LuckyRun(inTurn.Tables).Begin(inTurn.Clock.Utc, LevelOf(inTurn), inTurn.Luck);

    private static SpinWheelData? NewWheel(Turn inTurn)
    {
        inTurn.Role.rotateEvent.tavoraCount++;
        return SpinWheel.Begin(inTurn.Tables, inTurn.Clock.Utc);
    }

    /// <summary>Whoever came in among the first and did not fetch the prize finds it in the mailbox.</summary>
    private static void SendPrize(UserLuckyRunData inRace, Turn inTurn)
    {
        if (inRace.MyData is { IsRewarded: false } me && inTurn.Tables.LuckyRunReward.GetData(me.ConfirmRank) is { } prize)
            inTurn.Mails.SendGifts("mail_event_title", LetterWords.Write("mail_event_text"), prize.RewardTypes, prize.RewardValues);
    }

    private static int LevelOf(Turn inTurn) => inTurn.Sheets.Account.GetAccountLevel(inTurn.Role.account.userExp).Level;
}
