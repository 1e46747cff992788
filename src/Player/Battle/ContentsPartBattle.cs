/*
 * Holds the player's battle progress and the choices for the next run. LocalLoad fills the wave
 * sheets and ConvertFromServer the progress; the rest of the class depends on both. The choices
 * live in one immutable record, CurBattleData, which each setter replaces with a changed copy, so
 * a reference taken earlier keeps its values. SetBattleData works out the help for the next run,
 * and TryBattleStart sends the chosen mode and stamina level to the server.
 */
namespace Fair.Game.Player;

public sealed partial class ContentsPartBattle(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartBattle, IContentsPartBattle.IData
{
    private const int HIGHEST_STAMINA_LEVEL = 3;

    private readonly LocalBattleWaveData waves = new();
    private DbBattle battle = new();
    private DbStaminaLevel staminaLevel = new();

    public IContentsPartBattle.IData Data => this;

    public IUserBattleData UserBattleData => battle;

    public IUserStaminaBoostData UserStaminaBoostData => staminaLevel;

    public CurrentBattleData CurBattleData { get; private set; } = new(0, eBattleMode.NORMAL, 1);

    public ILocalBattleWaveData WaveLocalData => waves;

    public Action? UpdateCurrentLevelCallback { get; set; }

    public BattleInfoLogData GetInfoLogData => new()
    {
        stamina_boost_level = CurBattleData.UseStaminaLevel,
        battle_level = CurBattleData.CurrentBattleMode switch { eBattleMode.NORMAL => "normal", eBattleMode.HARD => "hard", _ => "" },
        battle_mode = "",
    };

    /// <summary>
    /// Drops what belongs to the current screens and run. Progress and choices stay until
    /// ConvertFromServer replaces or corrects them.
    /// </summary>
    public override void Reset() => (UpdateCurrentLevelCallback, telling) = (null, null);

    public void LocalLoad()
    {
        waves.SetNormalWaveInfoData(TableLoader.Table.WaveInfo.Values);
        waves.SetHardWaveInfoData(TableLoader.Table.HardWaveInfo.Values);
    }

    /// <summary>The mode chosen last is taken again, if it may be.</summary>
    public void ConvertFromServer(DbBattle inBattle, DbStaminaLevel inStaminaLevel)
    {
        (battle, staminaLevel) = (inBattle, inStaminaLevel);
        // Another player of this machine may have chosen what this one cannot yet
        if (!battle.hardData.isContentsOpen) CurBattleData = CurBattleData with { CurrentBattleMode = eBattleMode.NORMAL };
        // Without the boost opened, a level of 2 or 3 left from before would go into the next
        // start request.
        if (!staminaLevel.isContentsOpen) CurBattleData = CurBattleData with { UseStaminaLevel = 1 };
        // Has to follow the assignment of the new progress, because SetBattleMode checks there
        // whether hard mode is open.
        SetBattleMode((eBattleMode)GameControl.LocalServer.SettingBattleMode);
    }

    public IBattleModeData? GetUserBattleData(eBattleMode inMode) => ModeOf(inMode);

    /// <summary>
    /// Turns 1 into 2 and anything else into 1, so an odd stored value is mended by the first
    /// toggle. The new value is both stored and returned.
    /// </summary>
    public int ToggleBattleSpdLevel() => GameControl.LocalServer.SettingBattleSpdLevel = GameControl.LocalServer.SettingBattleSpdLevel == 1 ? 2 : 1;

    public void SetBattleMode(eBattleMode inMode)
    {
        // The stored setting is a plain number, and a cast to an enum does not check it. ModeOf
        // gives null for an unknown one, and the present mode stays.
        if (inMode == CurBattleData.CurrentBattleMode || ModeOf(inMode) == null) return;
        if (inMode == eBattleMode.HARD && !battle.hardData.isContentsOpen) return;
        CurBattleData = CurBattleData with { CurrentBattleMode = inMode };
        GameControl.LocalServer.SettingBattleMode = (int)inMode;
    }

    /// <summary>
    /// At the highest level the right side is not evaluated: the result is false, with no sound and
    /// no callback.
    /// </summary>
    public bool SetUpStaminaLevel(bool isUpdate) =>
        CurBattleData.UseStaminaLevel < HIGHEST_STAMINA_LEVEL && SetStaminaLevel(CurBattleData.UseStaminaLevel + 1, "outgame_ui_button_stamina_up", isUpdate);

    public bool SetDownStaminaLevel(bool isUpdate) =>
        CurBattleData.UseStaminaLevel > 1 && SetStaminaLevel(CurBattleData.UseStaminaLevel - 1, "outgame_ui_button_stamina_down", isUpdate);

    /// <summary>
    /// Goes back to level 1 without a sound and takes over the given count of today's boosts.
    /// </summary>
    public bool ResetStaminaLevel(int inBoostCount, bool isUpdate)
    {
        staminaLevel.todayBoostCount = inBoostCount;
        return SetStaminaLevel(1, null, isUpdate);
    }

    public void SetBattleData()
    {
        var normal = battle.normalData;
        int failed = normal.correctionData.FailedCount;
        // Help starts at the second failure in a row and only in normal mode. With a best wave of
        // 15, two failures give 8 and three give 10, the cap. With a best wave of 30, two give 1
        // and six or more give 5. From wave 40 on there is none.
        int level = CurBattleData.CurrentBattleMode != eBattleMode.NORMAL || failed < 2 ? 0 : normal.bestWave switch
        {
            < 20 => Math.Min(10, 4 * failed),
            < 40 => Math.Min(5, failed - 1),
            _ => 0,
        };
        CurBattleData = CurBattleData with { CorrectionLevel = level };
    }

    /// <summary>
    /// Gives 0 if nothing was claimed yet or the mode is unknown. DefaultIfEmpty supplies that 0,
    /// as Max throws on an empty list of numbers.
    /// </summary>
    public int GetBiggestRewardWaveKey(eBattleMode inMode) => (ModeOf(inMode)?.getFirstRewardWave ?? []).DefaultIfEmpty().Max();

    public int GetBiggestPremiumRewardWaveKey(eBattleMode inMode) => (ModeOf(inMode)?.getFirstPremiumRewardWave ?? []).DefaultIfEmpty().Max();

    public bool ContainPremiumWaveKey(eBattleMode inMode, int inKey) => ModeOf(inMode)?.getFirstPremiumRewardWave.Contains(inKey) ?? false;

    /// <summary>
    /// The callback runs after the flag is set, so whoever it tells already finds the boost open.
    /// </summary>
    public bool OpenStaminaBoostContents()
    {
        staminaLevel.isContentsOpen = true;
        UpdateCurrentLevelCallback?.Invoke();
        return true;
    }

    public void OpenHardModeContents() => battle.hardData.isContentsOpen = true;

    /// <summary>
    /// Null means that the run must not begin; the player has then been told the error.
    /// </summary>
    public async Task<BattleStartResponse?> TryBattleStart()
    {
        var reply = await BattleService.StartBattle(new Battle_StartBattle
        {
            infoData = ContentsPartSystem.ConvertToGameInfoLogData(GetInfoLogData),
            useStaminaLevel = CurBattleData.UseStaminaLevel,
            battleMode = (int)CurBattleData.CurrentBattleMode,
        });
        if (reply.code != 0 || reply.GetData() is not { } answer)
        {
            Hub.Screen?.Say(reply.error);
            return null;
        }
        // Only the boost count is taken over here. The stamina left is handed to the caller in the
        // response.
        staminaLevel.todayBoostCount = answer.staminaBoostCount;
        return new BattleStartResponse { userStaminaCount = answer.userStaminaCount, staminaBoostCount = answer.staminaBoostCount };
    }

    /// <summary>
    /// The one place that maps a mode to its record. Callers rely on null for unknown modes and do
    /// nothing, or use an empty value.
    /// </summary>
    private DbBattleMode? ModeOf(eBattleMode inMode) => inMode switch
    {
        eBattleMode.NORMAL => battle.normalData,
        eBattleMode.HARD => battle.hardData,
        _ => null,
    };

    /// <summary>
    /// Does not check the range, so callers must pass 1 to 3. It returns true so that the
    /// conditions in SetUpStaminaLevel and SetDownStaminaLevel tell whether the level changed.
    /// </summary>
    private bool SetStaminaLevel(int inLevel, string? inSound, bool isUpdate)
    {
        CurBattleData = CurBattleData with { UseStaminaLevel = inLevel };
        if (inSound != null) Hub.Screen?.PlaySound(inSound);
        if (isUpdate) UpdateCurrentLevelCallback?.Invoke();
        return true;
    }
}
