namespace Fair.Game.Shell;

/// <summary>What the parts of one scene tell each other. Everyone who added himself is gone with the scene.</summary>
public sealed class ScenebaseHandler
{
    /// <summary>A tutorial has come to a step that the game itself plays: tutorial id, step.</summary>
    public Action<int, int>? TutorialAction { get; set; }

    /// <summary>A reward was taken and may fly to its counter.</summary>
    public Action<eAssetType, uint>? GetRewardAsset { get; set; }

    /// <summary>It has arrived.</summary>
    public Action<eAssetType>? SetRewardAsset { get; set; }

    /// <summary>Unit id, skill index.</summary>
    public Action<int, int>? PlayerSkillLogInBattle { get; set; }

    /// <summary>Monster id, ability id.</summary>
    public Action<int, int>? EnemySkillLogInBattle { get; set; }

    public void Release() =>
        (TutorialAction, GetRewardAsset, SetRewardAsset, PlayerSkillLogInBattle, EnemySkillLogInBattle) = (null, null, null, null, null);
}
