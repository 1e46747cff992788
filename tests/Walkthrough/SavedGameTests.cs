/*
 * Opens four games in turn on one temporary folder and checks how much unseen gold each reports.
 * The second takes over while the first is still open, the third starts from a damaged save with
 * its copy, the fourth with neither. Each step relies on the files the one before has left, so
 * their order matters.
 */
namespace Fair.Walkthrough;

/// <summary>What waits to be shown is kept beside the saved game, and must fit it.</summary>
public sealed class SavedGameTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("moonlit-fair-saved");

    /// <summary>
    /// Resolves through the current game's instance, so it has to be read inside a game's Do, as
    /// Win has to be called there.
    /// </summary>
    private static long Waiting => ContentsPartSystem.Instance.Reward.Unseen(eAssetType.GOLD);

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void AWindowTakesOverFromAnotherAndShowsNothingThatACopyOrANewGameDoesNotHold()
    {
        using var first = new HomeGame(folder.FullName);
        first.Do(static player =>
        {
            LocalPlayers.Add("Mina");
            player.WaitFor(Texts.PressToStart);
            GameControl.LocalServer.LocalLanguage = LanguageCode.En;
        });
        using (var second = new HomeGame(folder.FullName))
        {
            second.Do(static player => player.WaitFor(Texts.SavedInUse));
            first.Do(static _ =>
            {
                GameControl.LocalServer.LocalLanguage = LanguageCode.Ko;
                Win();
            });
            // Closed early to release the save before the second game tries again; the dispose at
            // the end of the method then does nothing.
            first.Dispose();
            second.Do(static player =>
            {
                string told = "";
                // Subscribed before the title is pressed, since the change comes while the save
                // loads; without the event, told stays empty and the comparison fails.
                NLocalization.LanguageChanged += () => told = NLocalization.CurrentLanguage;
                GoOn(player, Texts.TitleAgain);
                Assert.Equal((Languages.Korean, 5), (told, Waiting));
            });
        }

        Damage();
        using (var rescued = new HomeGame(folder.FullName))
            rescued.Do(static player =>
            {
                GoOn(player, Texts.Yes);
                Assert.Equal(0, Waiting);
                // Leaves 5 gold waiting, so that the zero expected of the new game below has
                // something to disprove.
                Win();
            });

        Damage();
        File.Delete(Path.Combine(folder.FullName, "fair.db.copy"));
        using var begun = new HomeGame(folder.FullName);
        begun.Do(static player =>
        {
            GoOn(player, Texts.TitleAgain);
            Assert.Equal(0, Waiting);
        });
    }

    private static void Win() => ContentsPartSystem.Instance.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 5)]);

    private static void GoOn(TestKit.Player inPlayer, string inWords)
    {
        inPlayer.WaitFor(inWords);
        inPlayer.Watch(0.5);
        inPlayer.Press(inWords);
        inPlayer.WaitUntil(() => inPlayer.Sees(Texts.PressToStart), "the title is ready");
    }

    /// <summary>
    /// Replaces the whole save with plain text but leaves its copy alone, which is what the third
    /// game recovers from.
    /// </summary>
    private void Damage() => File.WriteAllText(Path.Combine(folder.FullName, "fair.db"), "no saved game");
}
