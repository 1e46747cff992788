namespace Fair.Game.Events;

/// <summary>Leads from home to an event as long as it is on, and tells how long that is.</summary>
public abstract class EventButton : HomeButton
{
    private DateTime? targetTime;

    /// <param name="findEnd">Nothing while the event is not on for the player.</param>
    protected EventButton(string icon, string text, eSceneTaskType place, Func<DateTime?> findEnd) : base(icon, text)
    {
        OnClick = () => GoTo(place);
        this.Follow(findEnd, ShowEnd);
        this.CountingDown(() => targetTime ?? default, static (button, text) => button.Time = text);
    }

    private void ShowEnd(DateTime? inEnd)
    {
        bool isOver = inEnd == null && targetTime <= TimeStandard.Utc;
        (targetTime, IsActive) = (inEnd, inEnd != null);
        if (isOver) Hub.RotateEvent.RefreshAll().Forget("the next events");
    }
}
