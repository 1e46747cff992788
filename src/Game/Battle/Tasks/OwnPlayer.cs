/*
 * Gives the battle its view of the player from the stores behind ContentsPartSystem, most of it
 * read afresh at each access.
 */
namespace Fair.Game.Battle.Tasks;

/// <summary>The player of this machine, as he stands when the run begins.</summary>
public sealed class OwnPlayer : IBattlePlayer
{
    /// <summary>
    /// Stands in when a mode has no wave data, so callers get an empty table and not null.
    /// </summary>
    private static readonly Dictionary<int, WaveInfoData> noWaves = [];

    public eBattleMode Mode => Hub.Battle.CurBattleData.CurrentBattleMode;

    public IReadOnlyDictionary<int, WaveInfoData> Waves => Hub.Battle.WaveLocalData.GetWaveData(Mode) ?? noWaves;

    public int BestWave => Hub.Battle.Data.GetUserBattleData(Mode)?.BestWave ?? 0;

    public int CorrectionLevel => Hub.Battle.CurBattleData.CorrectionLevel;

    /// <summary>
    /// Taken once, when this object is made: later upgrades do not show. Two artifacts with the
    /// same Id would make ToDictionary throw.
    /// </summary>
    public IReadOnlyDictionary<int, int> ArtifactLevels { get; } =
        Hub.Artifact.Data.UserArtifactData.UserArtifactList.ToDictionary(static one => one.Id, static one => one.Level);

    public bool IsTutorialRunning => Hub.Tutorial.CurrentTutorialId == LessonScript.ID;

    public int TutorialStep => Hub.Tutorial.CheckActiveStep(LessonScript.ID);

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public int GetUnitLevel(int inUnitId) => Hub.Unit.GetUserUnit(inUnitId)?.Level ?? 0;

    public void ConfirmTutorialStep() => Hub.Tutorial.ConfirmStep();
}
