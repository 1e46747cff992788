namespace Fair.Game.Battle.Popups;

/// <summary>News of the run that the player only looks at. It goes by itself after its time, whatever becomes of its show.</summary>
public abstract class PassingPopup<TWish>(float inSeconds) : PopupBase<TWish> where TWish : PopupWish
{
    protected sealed override Task OnOpenPopup()
    {
        AutoClose().Forget($"the end of {this}");
        Show();
        return Task.CompletedTask;
    }

    protected abstract void Show();

    /// <summary>The player cannot close it.</summary>
    protected sealed override void OnTouchClosePopupAsync() { }

    /// <summary>The last that happens before it goes, and how many seconds of it shall still be seen.</summary>
    protected virtual float OnPassing() => 0;

    private async Task AutoClose()
    {
        var shown = Wish;
        await Waits.Milliseconds(inSeconds * 1000, Ended);
        if (!ReferenceEquals(Wish, shown)) return;
        float rest = 0;
        Log.Guard(() => rest = OnPassing(), $"the end of {this}");
        await Waits.Milliseconds(rest * 1000, Ended);
        if (!ReferenceEquals(Wish, shown)) return;
        Close();
    }
}
