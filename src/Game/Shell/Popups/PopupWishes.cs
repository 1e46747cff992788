namespace Fair.Game.Shell;

/// <summary>Popups as part of a flow: <c>var answer = await popups.Show(ePopupType.BATTLE_PAUSE);</c></summary>
public static class PopupWishes
{
    /// <summary>Queues a main popup and ends when it has closed, with what it was closed with.</summary>
    public static Task<object[]> Show(this IPopupControl inPopups, ePopupType inPopupType, params object[] inData) =>
        WaitFor(inPopups, inPopups.RegistPopup, inPopupType, inData);

    /// <summary>The same over everything that is open.</summary>
    public static Task<object[]> ShowOver(this IPopupControl inPopups, ePopupType inPopupType, params object[] inData) =>
        WaitFor(inPopups, wish => inPopups.OpenAddPopup(wish).Forget(), inPopupType, inData);

    /// <summary>
    /// For those who belong to no scene: shows it over everything, as soon as there is a scene.
    /// Ends with nothing at all if that scene ends under it.
    /// </summary>
    public static async Task<object[]?> ShowAnywhere(ePopupType inPopupType, params object[] inData)
    {
        var waits = Stage.Current.Waits;
        await waits.Until(static () => ScenebaseSystem.CurrentScene != null);
        var scene = ScenebaseSystem.CurrentScene!;
        var closed = scene.PopupSystem.ShowOver(inPopupType, inData);
        await waits.Until(() => closed.IsCompleted || ScenebaseSystem.CurrentScene != scene);
        return closed.IsCompletedSuccessfully ? await closed : null;
    }

    /// <summary>Cancelled when the scene ends, so that whoever waits lets go of what he holds.</summary>
    internal static Task<object[]> WaitFor(IPopupControl inPopups, Action<PopupRegistData> inOpen, ePopupType inPopupType, object[] inData)
    {
        var closed = new TaskCompletionSource<object[]>(TaskCreationOptions.RunContinuationsAsynchronously);
        inOpen(new PopupRegistData(inPopupType, answer => closed.TrySetResult(answer), inData));
        if (inPopups is Node node) node.Ended.Register(() => closed.TrySetCanceled());
        return closed.Task;
    }
}
