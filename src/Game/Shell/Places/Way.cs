/*
 * Switches the current scene's task, but only to one that a lobby screen shows; for others a toast
 * appears and the task stays.
 */
namespace Fair.Game.Shell;

/// <summary>Leads to the places of the lobby.</summary>
public static class Way
{
    public static void To(eSceneTaskType inPlace)
    {
        // With no scene, or already at that place, it ends silently, without the toast.
        if (ScenebaseSystem.CurrentScene is not { } scene || scene.TaskSystem.CurrentSceneTask == inPlace) return;
        if (SceneParts.Of<ScreenAttribute>(eSceneType.LOBBY).Any(screen => screen.Number.Shows(inPlace))) scene.UpdateActiveTask(inPlace);
        else scene.ToastSystem.Say(Texts.NotAvailableYet);
    }

    public static void Home() => To(eSceneTaskType.LOBBY_MAIN);
}
