namespace Fair.Game.Battle.Control;

/// <summary>What the fight needs of the scene it is shown in: its sounds and messages, the device's settings, the step of the run.</summary>
public interface IBattleScene
{
    /// <summary>The board is being arranged.</summary>
    bool IsReadyPhase { get; }

    /// <summary>Both sides march in.</summary>
    bool IsMarchPhase { get; }

    /// <summary>The fight itself is on.</summary>
    bool IsSimulatePhase { get; }

    /// <summary>Damage numbers are wanted.</summary>
    bool SettingDMG { get; }

    /// <summary>Effects on the units are wanted.</summary>
    bool SettingVFX { get; }

    /// <summary>The player likes his fights fast.</summary>
    bool IsFast { get; }

    /// <summary>What golems say when they come, in the player's language; not every language has some.</summary>
    IReadOnlyList<string> AmbushVoices { get; }

    /// <summary>And when they have won.</summary>
    IReadOnlyList<string> DefeatVoices { get; }

    void PlaySFX(string inSfxClipName);

    /// <summary>A pulse of the device, if the player wants it.</summary>
    void Vibrate(bool isHeavy);

    void Say(string inText);

    void PlayerSkillLogInBattle(int inUnitId, int inSkillIndex);

    void EnemySkillLogInBattle(int inMonsterId, int inAbilityId);

    void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, string> inParams);

    /// <summary>The paw of a lesson that shows what to drag; it may begin anew.</summary>
    void ShowDragCursor(bool isOn, bool isRestart = false);

    /// <summary>The fight is decided.</summary>
    void ShowResult(bool isEnd, bool isClear);
}
