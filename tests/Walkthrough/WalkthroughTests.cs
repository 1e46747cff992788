/*
 * Plays three sittings on one thread and one folder, each building on what the last has saved. The
 * first creates the player and finishes two runs, the second unlocks the rest and switches the
 * language, the third explores again in Korean and plays a hard run. A failure inside a sitting
 * surfaces only once its window has closed.
 */
namespace Fair.Walkthrough;

/// <summary>The whole game in its real window, by mouse and keys alone.</summary>
public sealed class WalkthroughTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("moonlit-fair-walk");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void AStrangerPlaysTheWholeGame() => Sittings.OnOneThread(() =>
    {
        var sittings = new Sittings(folder.FullName);
        sittings.Play("en", static async (player, stage) =>
        {
            await player.WaitFor("Who is playing?");
            await player.Press("New player");
            await player.Type("Mina");
            player.Picture("who-plays");
            await player.Press("Play");
            await player.WaitFor(Texts.PressToStart);
            player.Picture("title");
            await player.Press("Start");
            // A new player lands in a battle straight from the title, so nothing is pressed in the
            // lobby before this.
            await player.WaitFor(Texts.BattleSpin);
            await player.PlayRun(stage);
            await player.ComeHome(stage);
            player.Picture("home");
            await player.Press("Start battle");
            await player.WaitFor(Texts.BattleSpin);
            await player.PlayRun(stage);
            player.Picture("result");
            await player.LeaveResult();
            await player.ComeHome(stage);
        });
        sittings.Play("en", static async (player, stage) =>
        {
            await player.Return(stage);
            Assert.True(player.Sees("Mina"));
            // Goes to the battle system directly instead of through the window; ComeHome then
            // clears whatever popups that brought up.
            await Habits.GrowUp();
            await player.ComeHome(stage);
            await LookEverywhere(player, stage);
            await player.Press("Menu");
            await player.Press(Texts.LobbySettings);
            await player.Press(Texts.SettingsLanguage);
            // Comes last because Curiosity avoids the language buttons; the next sitting proves
            // that the choice was saved.
            await player.Press("한국어");
        });
        // "ko" only names the pictures; the game takes its language from the save.
        sittings.Play("ko", static async (player, stage) =>
        {
            await player.Return(stage);
            Assert.True(player.Sees("유닛"));
            await LookEverywhere(player, stage);
            await player.PlayHardRun(stage);
        });
    });

    private static async Task LookEverywhere(Stranger inPlayer, Stage inStage)
    {
        // One instance serves all rounds, so what was tried and the limit of 700 presses carry
        // over when LookRound returns true and starts again from home.
        var curiosity = new Curiosity(inPlayer, inStage);
        while (await curiosity.LookRound()) await inPlayer.ComeHome(inStage);
        Assert.True(curiosity.Places.Count > 25, string.Join('\n', curiosity.Places));
    }
}
