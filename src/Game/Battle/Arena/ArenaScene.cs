/*
 * Stands as scene and camera for a fight without a real one. Phases and settings are plain values
 * set from outside, while sounds, words and shakes go out as events, which do nothing without a
 * listener.
 */
using System.Numerics;
using Fair.Game.Battle.Control;

namespace Fair.Game.Battle.Arena;

/// <summary>Hands sounds and words to whoever listens; nobody need.</summary>
public sealed class ArenaScene : IBattleScene, ICameraControl
{
    /// <summary>
    /// The two phases are independent: whoever starts the fight must clear this one as well as set
    /// the other.
    /// </summary>
    public bool IsReadyPhase { get; set; } = true;

    public bool IsSimulatePhase { get; set; }

    public bool SettingDMG { get; set; } = true;

    public bool SettingVFX { get; set; } = true;

    /// <summary>In the arena everybody is placed where the fight begins.</summary>
    public Vector2 PlayerSidePosition => new(-3.5f, 0);

    public Vector2 EnemySidePosition => new(3.5f, 0);

    /// <summary>
    /// Said carries both toast ids and skill logs; skill 2 of unit 7 arrives as "7: 2".
    /// </summary>
    public event Action<string>? SoundPlayed, Said;

    public event Action? Shaken;

    public void PlaySFX(string inSfxClipName) => SoundPlayed?.Invoke(inSfxClipName);

    public void ShakeCamera() => Shaken?.Invoke();

    public void ShowToast(string inTextId) => Said?.Invoke(inTextId);

    public void PlayerSkillLogInBattle(int inUnitId, int inSkillIndex) => Said?.Invoke($"{inUnitId}: {inSkillIndex}");

    public void EnemySkillLogInBattle(int inMonsterId, int inAbilityId) => Said?.Invoke($"{inMonsterId}: {inAbilityId}");

    public void Vibrate(bool isHeavy) { }

    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, string> inParams) { }
}
