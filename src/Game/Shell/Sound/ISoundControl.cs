namespace Fair.Game.Shell;

/// <summary>The sound of a scene, as far as the player wants it.</summary>
public interface ISoundControl
{
    void PlayLobbyBgm();

    /// <summary>Music that plays already goes on, unless it is forced to begin anew.</summary>
    void PlayBGM(string inBgClipName, bool isLoop = true, bool inForcePlay = false);

    /// <summary>This music comes next: it is made now, so that nobody waits for it then.</summary>
    void ExpectBGM(string inBgClipName);

    void StopBGM();

    /// <param name="isControllable">It can be stopped and muted by its name; only then it may loop.</param>
    /// <param name="isForce">Heard even if it was just heard, or if too much is heard already.</param>
    void PlaySFX(string inSfxClipName, bool isControllable = false, bool isLoop = false, bool isForce = false);

    /// <summary>Plays to its end, even if the scene ends before.</summary>
    void PlayRegardlessSFX(string inSfxClipName);

    void StopControllableSFX(string inSfxClipName);

    void SetMuteControllableSFX(string inSfxClipName, bool isMute);

    void StopAllSFX();

    /// <summary>The music goes on unheard.</summary>
    void SetMuteBGM(bool needToMute);
}
