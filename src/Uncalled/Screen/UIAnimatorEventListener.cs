namespace Fair.Game.Shell;

/// <summary>Lets clips of the interface sound: their events "sfx NAME", or "sfx! NAME" for one that is heard in any case.</summary>
public static class UIAnimatorEventListener
{
    public static void ListenTo(Animator inAnimator) => inAnimator.EventFired += OnEvent;

    private static void OnEvent(string inEventName)
    {
        switch (inEventName.Split(' '))
        {
            case ["sfx", string name]: OnPlaySfx(name); break;
            case ["sfx!", string name]: OnPlayForceSfx(name); break;
        }
    }

    private static void OnPlaySfx(string inSfxName) => ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX(inSfxName);

    private static void OnPlayForceSfx(string inSfxName) => ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX(inSfxName, isForce: true);
}
