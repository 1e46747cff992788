/*
 * Passes toasts, sounds, questions and reward popups on to the current scene, which is looked up
 * again at each call because it may change in between. Without a scene the toasts and sounds are
 * dropped, and the questions and popups answer false. ShowRewards goes to RewardHelper instead,
 * which stores the rewards when there is no scene.
 */
namespace Fair.Game.Popups;

/// <summary>Shows the player's state on whatever scene there is.</summary>
public sealed class PlayerScreen : IPlayerScreen
{
    private static ISceneBase? Scene => ScenebaseSystem.CurrentScene;

    public IDisposable? Busy() => Scene?.Busy();

    public void Say(string inText) => Scene?.ToastSystem.Say(inText);

    public void PlaySound(string inSound) => Scene?.SoundSystem.PlaySFX(inSound);

    public void MuteMusic(bool isMuted) => Scene?.SoundSystem.SetMuteBGM(isMuted);

    /// <summary>
    /// False means either that the player did not agree or that no scene was there to ask on.
    /// </summary>
    public async Task<bool> Ask(string inTitle, string inQuestion, string inYes) =>
        Scene is { } scene && await scene.ShowOver(new DialogContext(inQuestion) { Title = inTitle, YesText = inYes });

    public Task<bool> ShowAssets(IReadOnlyList<AssetRewardLocalData> inRewards, bool isOver) => Show(new AssetRewards(inRewards), isOver);

    public Task<bool> ShowUnits(IReadOnlyList<UnitRewardLocalData> inRewards, bool isOver) => Show(new UnitRewards(inRewards), isOver);

    public Task<bool> ShowArtifacts(IReadOnlyList<ArtifactRewardLocalData> inRewards, bool isOver) => Show(new ArtifactRewards(inRewards), isOver);

    public Task ShowRewards(IReadOnlyList<GDRewardData> inRewards) => RewardHelper.ShowRewards(inRewards);

    private static async Task<bool> Show(PopupWish inRewards, bool isOver)
    {
        if (Scene is not { } scene) return false;
        // The popup's own answer is dropped: true tells only that a scene was there to show it.
        await (isOver ? scene.ShowOver(inRewards) : scene.Show(inRewards));
        return true;
    }
}
