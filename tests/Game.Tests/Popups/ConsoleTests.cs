/*
 * Drives the developer console by key and finger: F1 opens and closes it, a typed number changes
 * the speed of the game, and the tabs decide whether that option can be seen.
 */
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Popups;

public sealed class ConsoleTests
{
    [Fact]
    public void DevelopersTurnTheSpeedOfTheGameWhereItsOptionsBelong()
    {
        var (_, player) = TestScene.Open();
        DeveloperConsole.StartUp();
        player.Press(eKey.F1);
        player.Press("游戏速度");
        Assert.Equal(1, player.Stage.Clock.Scale);
        var field = (TextField)player.Find("PlayGround");
        player.Press(field);
        field.Text = "2";
        player.Press(eKey.Enter);
        player.Press("游戏速度");
        // The typed 2 must reach the running clock, and a freshly made InGameCheat must read it
        // back, so the value lives outside the console's own object.
        Assert.Equal((2, 2), (player.Stage.Clock.Scale, new InGameCheat().PlayGround));
        foreach (var (tab, isShown) in ((eConsoleTab, bool)[])[(eConsoleTab.Profiler, false), (eConsoleTab.Cheats1, true), (eConsoleTab.Cheats2, false), (eConsoleTab.Options, true)])
        {
            player.Press($"{tab}");
            Assert.Equal(isShown, player.Sees("游戏速度"));
        }
        player.Press(eKey.F1);
        Assert.False(player.Sees("游戏速度"));
    }
}
