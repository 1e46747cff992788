/*
 * Holds the phase and setting flags that a battle reads from its scene, and turns sounds, words
 * and skills into events. It starts in the ready phase; Arena flips the ready and simulate flags
 * when a wave starts or ends. Calls that only a window could show do nothing.
 */
namespace Fair.Robots;

/// <summary>Hands sounds and words to whoever listens; nobody need.</summary>
public sealed class ArenaScene : IBattleScene
{
    public bool IsReadyPhase { get; set; } = true;

    public bool IsMarchPhase { get; set; }

    public bool IsSimulatePhase { get; set; }

    public bool SettingDMG { get; set; } = true;

    public bool SettingVFX { get; set; } = true;

    public bool IsFast => false;

    public IReadOnlyList<string> AmbushVoices => [];

    public IReadOnlyList<string> DefeatVoices => [];

    public event Action<string>? SoundPlayed, Said;

    /// <summary>Told who used a skill, and the text that names it.</summary>
    public event Action<int, string>? SkillShown;

    public void PlaySFX(string inSfxClipName) => SoundPlayed?.Invoke(inSfxClipName);

    public void Say(string inText) => Said?.Invoke(inText);

    public void PlayerSkillLogInBattle(int inUnitId, int inSkillIndex)
    {
        // Rows are searched by unit and index together, and each row that fits raises the event;
        // without one nothing is told.
        foreach (var skill in BattleManager.Instance.Table.UnitAbilitySet.Values)
            if (skill.UnitId == inUnitId && skill.SkillIndex == inSkillIndex) SkillShown?.Invoke(inUnitId, GameUtil.GetLocalizationKeyAbilityName(skill.ResId));
    }

    /// <summary>
    /// The ability is looked up only while somebody listens, and its id must then be in the table.
    /// </summary>
    public void EnemySkillLogInBattle(int inMonsterId, int inAbilityId) =>
        SkillShown?.Invoke(inMonsterId, GameUtil.GetLocalizationKeyMonsterAbilityName(BattleManager.Instance.Table.MonsterAbilitySet.GetData(inAbilityId)!.ResId));

    public void Vibrate(bool isHeavy) { }

    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, string> inParams) { }

    public void ShowDragCursor(bool isOn, bool isRestart = false) { }

    public void ShowResult(bool isEnd, bool isClear) { }
}
