namespace Fair.Game.Events;

/// <summary>A poster of an event that is on. Whatever the player presses, it leads there.</summary>
public abstract class RotateEventInvitePopUp<TWish> : PopupBase<TWish> where TWish : PopupWish
{
    private readonly eSceneTaskType place;
    private readonly string newTitle, oldTitle;
    private readonly PlayerPrefDefines note;
    private readonly Poster poster;
    private readonly Confetti confetti = new();
    private DateTime? targetTime;
    private bool isLeaving;

    /// <param name="note">It is set as long as the player has not heard of this event.</param>
    private protected RotateEventInvitePopUp(eSceneTaskType place, PlayerPrefDefines note, string newTitle, string oldTitle, Poster poster)
    {
        (this.place, this.note, this.newTitle, this.oldTitle, this.poster) = (place, note, newTitle, oldTitle, poster);
        Content = poster.CountingDown(() => targetTime ?? default, static (poster, text) => poster.Time = Texts.CommonEndsIn(text));
        Add(confetti);
        poster.OnGo = OpenPopUp;
    }

    private protected static IContentsPartRotateEvent Events => ContentsPartSystem.Instance.RotateEvent;

    protected override async Task OnOpenPopup()
    {
        (targetTime, isLeaving, poster.IsActive, confetti.IsActive) = (null, false, false, false);
        using (Scene.Busy()) targetTime = await Check();
        if (targetTime == null || Scene.TaskSystem.CurrentSceneTask == place) // or the player found the way alone
        {
            Close();
            return;
        }
        poster.IsActive = true;
        confetti.IsActive = SPlayerPrefs.GetInt(note.ToString()) == 1;
        poster.Show(TitleOf(confetti.IsActive), confetti.IsActive);
        poster.Appear();
    }

    /// <summary>The poster comes in its own way, once the event was found.</summary>
    protected override void Appear() { }

    protected internal override void OnTouchAndroidBackKey() => OpenPopUp().Forget("the way to an event");

    protected override void OnUpdate()
    {
        if (isLeaving || targetTime == null || targetTime > TimeStandard.Utc) return;
        isLeaving = true;
        Events.RefreshAll().Forget("the next events");
        Close();
    }

    /// <summary>When the event ends; nothing if the player is not invited any more.</summary>
    protected abstract Task<DateTime?> Check();

    private protected virtual string TitleOf(bool isNew) => isNew ? newTitle : oldTitle;

    private async Task OpenPopUp()
    {
        if (isLeaving || targetTime == null) return;
        isLeaving = true;
        try
        {
            await poster.RollUp();
            if (Scene.TaskSystem.CurrentSceneTask != place) Scene.UpdateActiveTask(place);
        }
        finally
        {
            Close(); // it has no other way out
        }
    }
}
