namespace Fair.Game.Events;

[HomePlace(eHomeSide.Right, 20)]
public sealed class LuckyRunButton() : EventButton(Icons.Race, Texts.RaceShort, eSceneTaskType.LOBBY_LUCKY_RUN, static () => End)
{
    /// <summary>Whoever has taken his chest is done with this race.</summary>
    private static DateTime? End => Hub.RotateEvent.CurrentLuckyRun is { MyData.IsRewarded: false } race ? race.TargetTime : null;
}
