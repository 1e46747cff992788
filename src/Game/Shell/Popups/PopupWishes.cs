namespace Fair.Game.Shell;

/// <summary>Popups as part of a flow: <c>bool yes = await Scene.Show(new DialogContext("Leave?"));</c> What waits is cancelled when the scene ends.</summary>
public static class PopupWishes
{
    /// <summary>The same as <see cref="Show(ISceneBase, PopupWish)"/> for those who wait for nothing; without a scene nothing opens.</summary>
    public static void Open(this ISceneBase? inScene, PopupWish inWish) => inScene?.Show(inWish).Forget(inWish.GetType().Name);

    /// <summary>Opens a main popup after those that wait already; ends when it has closed.</summary>
    public static Task Show(this ISceneBase inScene, PopupWish inWish) => Open(inScene, inWish, inScene.PopupSystem.RegistPopup);

    /// <inheritdoc cref="Show(ISceneBase, PopupWish)"/>
    public static async Task<TAnswer?> Show<TAnswer>(this ISceneBase inScene, PopupWish<TAnswer> inWish) =>
        Answer<TAnswer>(await Open(inScene, inWish, inScene.PopupSystem.RegistPopup));

    /// <summary>Opens it at once, over everything.</summary>
    public static Task ShowOver(this ISceneBase inScene, PopupWish inWish) =>
        Open(inScene, inWish, request => inScene.PopupSystem.OpenAddPopup(request).Forget());

    /// <inheritdoc cref="ShowOver(ISceneBase, PopupWish)"/>
    public static async Task<TAnswer?> ShowOver<TAnswer>(this ISceneBase inScene, PopupWish<TAnswer> inWish) =>
        Answer<TAnswer>(await Open(inScene, inWish, request => inScene.PopupSystem.OpenAddPopup(request).Forget()));

    /// <summary>Opens it over the main popup, after other secondary ones that are open or wait.</summary>
    public static Task ShowInTurn(this ISceneBase inScene, PopupWish inWish) => Open(inScene, inWish, inScene.PopupSystem.RegistAddPopup);

    /// <summary>
    /// For those who belong to no scene: over everything, as soon as there is a scene. If that one ends under it, the next shows it again.
    /// </summary>
    public static async Task ShowAnywhere(PopupWish inWish) => await OpenAnywhere(inWish);

    /// <inheritdoc cref="ShowAnywhere(PopupWish)"/>
    public static async Task<TAnswer?> ShowAnywhere<TAnswer>(PopupWish<TAnswer> inWish) => Answer<TAnswer>(await OpenAnywhere(inWish));

    private static async Task<object[]> OpenAnywhere(PopupWish inWish)
    {
        while (true)
        {
            await Stage.Current.Waits.Until(static () => ScenebaseSystem.CurrentScene != null);
            var scene = ScenebaseSystem.CurrentScene!;
            try
            {
                return await Open(scene, inWish, request => scene.PopupSystem.OpenAddPopup(request).Forget());
            }
            catch (OperationCanceledException)
            {
                await Stage.Current.Waits.Until(() => ScenebaseSystem.CurrentScene != scene);
            }
        }
    }

    private static Task<object[]> Open(ISceneBase inScene, PopupWish inWish, Action<PopupRegistData> inOpen)
    {
        var closed = new TaskCompletionSource<object[]>(TaskCreationOptions.RunContinuationsAsynchronously);
        inOpen(new PopupRegistData(PopupAttribute.Of(inWish), answer => closed.TrySetResult(answer), inWish));
        if (inScene is Node node) node.Ended.Register(() => closed.TrySetCanceled());
        return closed.Task;
    }

    private static TAnswer? Answer<TAnswer>(object[] inCloseData) => inCloseData is [TAnswer answer, ..] ? answer : default;
}
