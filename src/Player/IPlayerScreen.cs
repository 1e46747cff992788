namespace Fair.Game.Player;

/// <summary>What the player's state needs of the screen. It tells, asks and shows through here, and knows no scene and no popup.</summary>
public interface IPlayerScreen
{
    /// <summary>The busy moon, until it is disposed; none between two scenes.</summary>
    IDisposable? Busy();

    void Say(string inText);

    void PlaySound(string inSound);

    void MuteMusic(bool isMuted);

    /// <summary>False also if there is nobody to ask.</summary>
    Task<bool> Ask(string inTitle, string inQuestion, string inYes);

    /// <summary>Each of these ends when the player has seen the rewards; false between two scenes, where nobody can see them.</summary>
    Task<bool> ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, bool isOver);

    /// <inheritdoc cref="ShowAssets"/>
    Task<bool> ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, bool isOver);

    /// <inheritdoc cref="ShowAssets"/>
    Task<bool> ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, bool isOver);

    /// <summary>Shows what the server granted and makes it the player's.</summary>
    Task ShowRewards(IReadOnlyList<GDRewardData> inRewards);
}
