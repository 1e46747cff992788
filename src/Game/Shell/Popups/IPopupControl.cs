namespace Fair.Game.Shell;

/// <summary>
/// The popups of a scene: one main popup at a time, and secondary ones over it. Both tiers have a queue.
/// A popup that is open already opens again, with the new wish, once it has closed.
/// </summary>
public interface IPopupControl
{
    PopupBase? CurrentPopup { get; }

    /// <summary>The newest secondary popup.</summary>
    PopupBase? CurrentAddPopup { get; }

    IReadOnlyList<PopupBase> AddPopups { get; }

    /// <summary>Closes the newest secondary popup, else the main one. A popup closes itself with <see cref="PopupBase.Close"/>.</summary>
    void ClosePopup(params object[] inCloseData);

    /// <summary>Closes the main popup and leaves the others.</summary>
    void CloseCurrentPopup(params object[] inCloseData);

    /// <summary>Opens a secondary popup over everything at once; ends when it has opened.</summary>
    Task OpenAddPopup(PopupRegistData inPopupRegistData);

    /// <summary>Opens a main popup after those that wait already.</summary>
    void RegistPopup(PopupRegistData inPopupRegistData);

    /// <summary>Opens a secondary popup after those that wait already.</summary>
    void RegistAddPopup(PopupRegistData inPopupRegistData);

    /// <summary>The scene's popup of this type, open or not.</summary>
    T? GetPopup<T>(ePopupType inPopupType) where T : PopupBase;

    /// <summary>Opens the next main popup that waits, unless one is open.</summary>
    Task OpenQueuePopup();

    /// <summary>Opens the next secondary popup that waits, over those that are open.</summary>
    Task OpenAddQueuePopup();
}
