/*
 * Hands the turn to Subscriptions.Clear and leaves the answer as it was created, with no refusal
 * of its own.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>Clears away subscriptions that have ended.</summary>
public sealed class SubscribeCheckDailyUpdate : Rule<Subscribe_CheckDailyUpdate, Subscribe_CheckDailyUpdateR>
{
    protected override void Answer(Subscribe_CheckDailyUpdate inAsked, Subscribe_CheckDailyUpdateR outAnswer, Turn inTurn) =>
        Subscriptions.Clear(inTurn);
}
