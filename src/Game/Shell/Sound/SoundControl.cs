/*
 * Plays music through one player, plain effects through another they share, and controllable
 * effects through one player per clip name. The player's settings are asked at each request, not
 * remembered. An effect is first looked up by Find and then, unless forced, must pass the flood
 * check. After Dispose no music starts, while an effect may still sound once.
 */
namespace Fair.Game.Shell;

public sealed class SoundControl(Sounds inSounds) : ISoundControl
{
    private readonly SoundPlayer bgmPlayer = new(inSounds, eSoundKind.Music);
    private readonly SoundPlayer sfxPlayer = new(inSounds);
    private readonly Dictionary<string, SoundPlayer> controllableSfxPlayers = [];
    private readonly SoundFlood flood = new();
    private bool isEnded, isLobbyBgm;

    private static ILocalServer Settings => GameControl.LocalServer;

    public void PlayLobbyBgm()
    {
        PlayBGM(SoundLocalization.bgm_velkarun_outgame);
        // Must follow PlayBGM, which clears the flag; otherwise Renew would not know the lobby's
        // music.
        isLobbyBgm = true;
    }

    public void PlayBGM(string inBgClipName, bool isLoop = true, bool inForcePlay = false)
    {
        if (isEnded) return;
        isLobbyBgm = false;
        if (!Settings.SettingMusic || inBgClipName == "")
        {
            StopBGM();
            return;
        }
        // The same clip simply goes on, and a different isLoop is not applied to it.
        if (bgmPlayer.IsPlaying && bgmPlayer.Clip?.Name == inBgClipName && !inForcePlay) return;
        if (inSounds.Find(inBgClipName) is not { } clip)
        {
            StopBGM();
            Log.Warning($"[SoundControl] PlayBGM() has no clip [{inBgClipName}].");
            return;
        }
        Start(bgmPlayer, clip, isLoop);
    }

    public void ExpectBGM(string inBgClipName)
    {
        if (Settings.SettingMusic && inSounds.Find(inBgClipName) is { } clip) inSounds.Expect(clip);
    }

    public void StopBGM() => bgmPlayer.Stop();

    public void PlaySFX(string inSfxClipName, bool isControllable = false, bool isLoop = false, bool isForce = false)
    {
        // Find comes first, so a silenced or unknown clip does not count towards the flood. A
        // forced one skips LetsPass and is not counted either.
        if (Find(inSfxClipName) is not { } clip || (!isForce && !flood.LetsPass(clip))) return;
        // Once the scene has ended, a controllable sound falls through to the shared player and is
        // heard once, without its loop.
        if (isControllable && !isEnded) Start(PlayerOf(inSfxClipName), clip, isLoop);
        else sfxPlayer.Play(clip);
    }

    public void PlayRegardlessSFX(string inSfxClipName)
    {
        // This player is not kept, so StopAllSFX cannot reach it; the flood is not asked.
        if (Find(inSfxClipName) is { } clip) new SoundPlayer(inSounds).Play(clip);
    }

    public void StopControllableSFX(string inSfxClipName) => controllableSfxPlayers.GetValueOrDefault(inSfxClipName)?.Stop();

    public void SetMuteControllableSFX(string inSfxClipName, bool isMute)
    {
        // Muting a name that has not been played yet does nothing and is not remembered.
        if (controllableSfxPlayers.TryGetValue(inSfxClipName, out var player)) player.IsMuted = isMute;
    }

    public void StopAllSFX()
    {
        foreach (var player in controllableSfxPlayers.Values) player.Stop();
        sfxPlayer.Stop();
    }

    public void SetMuteBGM(bool needToMute) => bgmPlayer.IsMuted = needToMute;

    /// <summary>The player's language has changed, and the voices and the lobby's music have their own for each.</summary>
    internal void Renew()
    {
        inSounds.Prepare(SoundLocalization.ForThisPlayer()).Forget("the voices of another language");
        // The name is resolved again for the new language; if it differs, PlayBGM starts the new
        // clip.
        if (isLobbyBgm && bgmPlayer.IsPlaying) PlayLobbyBgm();
    }

    /// <summary>Flows of its scene that go on start no music over that of the next, nor a sound that nobody could stop.</summary>
    internal void Dispose()
    {
        isEnded = true;
        StopBGM();
        StopAllSFX();
    }

    private static void Start(SoundPlayer inPlayer, SoundClip inClip, bool isLoop)
    {
        if (isLoop) inPlayer.Loop(inClip);
        else inPlayer.Play(inClip);
    }

    /// <summary>Nothing while the player wants no effects: then those that still sound end too.</summary>
    private SoundClip? Find(string inName)
    {
        if (!Settings.SettingSFX)
        {
            StopAllSFX();
            return null;
        }
        var clip = inSounds.Find(inName);
        if (clip == null && inName != "") Log.Warning($"[SoundControl] PlaySFX() has No Clip [{inName}].");
        return clip;
    }

    /// <summary>
    /// Made at the first use of a name and then kept, so that stopping and muting find the same
    /// player.
    /// </summary>
    private SoundPlayer PlayerOf(string inName) =>
        controllableSfxPlayers.TryGetValue(inName, out var player) ? player : controllableSfxPlayers[inName] = new SoundPlayer(inSounds);
}
