namespace Fair.Game.Shell;

/// <summary>Lets clips of the interface sound: their events "sfx NAME", or "sfx! NAME" for one that is heard in any case.</summary>
public sealed class UIAnimatorEventListener(Animator animator) : AnimatorEventListenerBase(animator)
{
    public override void OnEvent(string inEventName)
    {
        switch (inEventName.Split(' '))
        {
            case ["sfx", string name]: OnPlaySfx(name); break;
            case ["sfx!", string name]: OnPlayForceSfx(name); break;
            default: base.OnEvent(inEventName); break;
        }
    }

    public void OnPlaySfx(string inSfxName) => ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX(inSfxName);

    public void OnPlayForceSfx(string inSfxName) => ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX(inSfxName, isForce: true);
}
