namespace Fair.Game.Player;

/// <summary>
/// Parts of the fair that open to those who come far enough. The state shows them open as soon as it is read anew, so this machine remembers,
/// player by player, what was announced.
/// </summary>
public sealed class OpenedContents(ContentsPartSystem inHub)
{
    private string memory = "";

    /// <summary>In the order of the waves.</summary>
    private IEnumerable<eOutGameOpenWaveType> Due
    {
        get
        {
            var battle = inHub.Battle.Data.UserBattleData;
            return TableLoader.Table.OutGameOpenWave.Values
                .Where(row => battle.TotalPlayCount >= row.OpenPlayCount && battle.NormalData.BestWave >= row.OpenNormalWave)
                .OrderBy(static row => row.OpenNormalWave).Select(static row => row.OutGameType);
        }
    }

    /// <summary>
    /// Opens what is due, and gives the next that the player has not been told of; none when he knows all. It counts as told from now on.
    /// The hard boards open without a word.
    /// </summary>
    public eOutGameOpenWaveType? TakeNext()
    {
        string told = SPlayerPrefs.GetString(memory);
        var due = Due.ToList();
        due.ForEach(Open);
        foreach (var one in due.Where(one => !told.Split(' ').Contains(one.ToString())))
        {
            SPlayerPrefs.SetString(memory, told = $"{told} {one}");
            if (one is not (eOutGameOpenWaveType.SPEED_RANKING_HARD or eOutGameOpenWaveType.CONQUEROR_RANKING_HARD)) return one;
        }
        return null;
    }

    /// <summary>Whoever comes to this machine from another one knows what is open already.</summary>
    internal void Know(string inPlayer)
    {
        memory = $"{nameof(PlayerPrefDefines.CONTENTS_TOLD)}_{inPlayer}";
        if (!SPlayerPrefs.HasKey(memory)) SPlayerPrefs.SetString(memory, string.Join(' ', Due));
    }

    private void Open(eOutGameOpenWaveType inContents)
    {
        switch (inContents)
        {
            case eOutGameOpenWaveType.ROTATE_EVENT: inHub.RotateEvent.UpdateContentsOpen(); break;
            case eOutGameOpenWaveType.ARTIFACT_TAB: inHub.Artifact.UpdateContentsOpen(); break;
            case eOutGameOpenWaveType.STAMINA_LEVEL: inHub.Battle.OpenStaminaBoostContents(); break;
            case eOutGameOpenWaveType.HARD_MODE: inHub.Battle.OpenHardModeContents(); break;
            default: inHub.Ranking.UpdateRankingContentsOpen(inContents); break;
        }
    }
}
