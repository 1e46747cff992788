/*
 * Stands in for the screen of a battle: it answers what the battle asks and turns sounds, texts,
 * skills and shakes into events. Without listeners these calls have no effect. Cursor, vibration,
 * result and app events do nothing, and both zooms return finished tasks, so nobody waits for
 * them. March feeds both side positions and PlaceInField, which compute anew at each call.
 */
using System.Numerics;

namespace Fair.Game.Battle.Arena;

/// <summary>Hands sounds and words to whoever listens; nobody need.</summary>
public sealed class ArenaScene : IBattleScene, ICameraControl
{
    public bool IsReadyPhase { get; set; } = true;

    public bool IsMarchPhase { get; set; }

    public bool IsSimulatePhase { get; set; }

    public bool SettingDMG { get; set; } = true;

    public bool SettingVFX { get; set; } = true;

    public bool IsFast => false;

    public IReadOnlyList<string> AmbushVoices => [];

    public IReadOnlyList<string> DefeatVoices => [];

    /// <summary>How far both sides march in. Without it everybody is placed where the fight begins.</summary>
    public float March { get; set; }

    public Vector2 PlayerSidePosition => new(-3.5f - March, 0);

    public Vector2 BattleFieldPosition => Vector2.Zero;

    public Vector2 EnemySidePosition => new(3.5f + March, 0);

    /// <summary>
    /// Takes back the march. With March at 2 the player side stands at -5.5 and is placed at -3.5,
    /// the enemy side goes from 5.5 to 3.5; these are the positions that a March of 0 gives.
    /// </summary>
    public Vector2 PlaceInField(eUnitSide inSide, Vector2 inPlace) => inPlace + new Vector2(inSide == eUnitSide.PLAYER ? March : -March, 0);

    /// <summary>
    /// Each read makes a new empty dictionary, so nothing added to it is kept.
    /// </summary>
    public OrderedDictionary<eUpgradeType, SelectUpgradeData> ActiveUpgradeValue => [];

    public event Action<string>? SoundPlayed, Said;

    /// <summary>Told who used a skill, and the text that names it.</summary>
    public event Action<int, string>? SkillShown;

    public event Action? Shaken;

    public void PlaySFX(string inSfxClipName) => SoundPlayed?.Invoke(inSfxClipName);

    public void ShakeCamera() => Shaken?.Invoke();

    public void Say(string inText) => Said?.Invoke(inText);

    public void PlayerSkillLogInBattle(int inUnitId, int inSkillIndex)
    {
        // Searches the whole table and tells of each row that fits both unit and index; without
        // one, nothing is told.
        foreach (var skill in BattleManager.Instance.Table.UnitAbilitySet.Values)
            if (skill.UnitId == inUnitId && skill.SkillIndex == inSkillIndex) SkillShown?.Invoke(inUnitId, GameUtil.GetLocalizationKeyAbilityName(skill.ResId));
    }

    /// <summary>
    /// The ability is looked up only if somebody listens, and then its id must be in the table.
    /// </summary>
    public void EnemySkillLogInBattle(int inMonsterId, int inAbilityId) =>
        SkillShown?.Invoke(inMonsterId, GameUtil.GetLocalizationKeyMonsterAbilityName(BattleManager.Instance.Table.MonsterAbilitySet.GetData(inAbilityId)!.ResId));

    public void Vibrate(bool isHeavy) { }

    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, string> inParams) { }

    public void ShowDragCursor(bool isOn, bool isRestart = false) { }

    public void ShowResult(bool isEnd, bool isClear) { }

    public Task WaveStartZoom(float inZoomSec) => Task.CompletedTask;

    public Task WaveEndZoom(float inZoomSec) => Task.CompletedTask;
}
