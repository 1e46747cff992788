/*
 * Stands in for the player of a run and passes coins, stat cards and modifiers straight to the
 * controls of the battle, while lanes and artifacts are held here. The rest is fixed: normal mode,
 * every unit at level 1, no tutorial.
 */
namespace Fair.Robots;

/// <summary>What a run has gathered so far: coins, stat cards, modifiers, artifacts. Set by hand.</summary>
public sealed class ArenaRun : IBattlePlayer
{
    public int CurrentCoin
    {
        get => Battle.Asset.CurrentCoin;
        set => ((AssetControl)Battle.Asset).CurrentCoin = value;
    }

    public Dictionary<eUnitStatType, int> StatUpgrades => ((UpgradeControl)Battle.Upgrade).StatUpgrades;

    public List<ActiveBattleEffectData> Modifiers => ((BattleEffectControl)Battle.BattleEffect).SelectedEffects;

    public Dictionary<int, int> Artifacts { get; } = [];

    /// <summary>Those who come with the first wave.</summary>
    public IReadOnlyList<IReadOnlyList<WaveMonsterLaneData>> CurrentLanes
    {
        // Replaces the whole set with wave 1 alone. A missing lane becomes null, so one lane given
        // leaves Lane02Monsters null, and a third would be ignored.
        set => Waves = new Dictionary<int, WaveInfoData>
        {
            [1] = new()
            {
                FirstReward = default, FirstPremiumReward = default, ClearReward = [], WaveRewardCoin = 0, BossLevel = 0, WaveInfoMonsterIds = [],
                Lane01Monsters = value.ElementAtOrDefault(0), Lane02Monsters = value.ElementAtOrDefault(1),
            },
        };
    }

    public eBattleMode Mode => eBattleMode.NORMAL;

    public IReadOnlyDictionary<int, WaveInfoData> Waves { get; private set; } = new Dictionary<int, WaveInfoData>();

    public int BestWave => 0;

    public int CorrectionLevel => 0;

    public bool IsTutorialRunning => false;

    public int TutorialStep => 0;

    /// <summary>
    /// Arena sets this just after building the manager, which itself takes this object as its
    /// player; until then coins, stat cards and modifiers throw.
    /// </summary>
    internal BattleManager Battle { get; set; } = null!;

    IReadOnlyDictionary<int, int> IBattlePlayer.ArtifactLevels => Artifacts;

    public int GetUnitLevel(int inUnitId) => 1;

    public void ConfirmTutorialStep() { }
}
