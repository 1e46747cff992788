/*
 * Keeps the documented example in step with its code and proves that it runs. One test collects
 * the C# files beside this one and requires each csharp block of architecture.md to occur in them;
 * the other buys stamina through the screen and compares the amounts before and after.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Fair.Game.Tests.Player;
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Example;

public sealed partial class ExampleTests
{
    [Fact]
    public void TheHousePageShowsThisCode()
    {
        string folder = Here();
        // Both sides go through Plain, so indentation and carriage returns drop out, while the
        // text and order of the lines must still match.
        string code = string.Join('\n', Directory.GetFiles(folder, "*.cs").Select(static file => Plain(File.ReadAllText(file))));
        string page = File.ReadAllText(Path.Combine(folder, "../../../docs/architecture.md"));
        var examples = Example().Matches(page);
        // Assert.All passes on an empty collection, so a page without blocks has to fail here.
        Assert.NotEmpty(examples);
        Assert.All(examples, example => Assert.Contains(Plain(example.Groups[1].Value), code));
    }

    [Fact]
    public void AndItWorks()
    {
        using var days = new PlayerDays();
        var (scene, player, assets) = (ScenebaseSystem.CurrentScene!, days.Player, PlayerDays.Hub.Assets);
        var pack = GameControl.LocalSheet.Shop.StaminaProductDic[1002];
        days.Give(eAssetType.CASH, 1000 + pack.CostValue);
        int stamina = assets.Data.AssetData.Stamina;
        scene.UpdateActiveTask(Numbers.LOBBY_STALL);
        player.Watch(0.1);
        player.Press(Texts.StaminaTitle);
        player.Watch(0.5);
        player.Press($"{pack.CostValue}");
        player.WaitFor(Texts.CommonClaim);
        // The counter must still show the old amount while the claim is waiting; the sum is
        // compared only after it.
        Assert.True(player.Sees($"{stamina}/{assets.MaxStamina}"));
        player.Press(Texts.CommonClaim);
        player.WaitFor(Texts.ThankYou);
        Assert.Equal(stamina + pack.GoodsValue, assets.Data.AssetData.Stamina);
        days.AssertInStep();
        player.Press(eKey.Escape);
        Assert.Equal(TestScene.First, scene.TaskSystem.CurrentSceneTask);
    }

    /// <summary>
    /// The compiler fills in the path of the calling source file, so this is the folder of the
    /// sources, not of the test binaries.
    /// </summary>
    private static string Here([CallerFilePath] string inFile = "") => Path.GetDirectoryName(inFile)!;

    /// <summary>How far a line is indented does not matter.</summary>
    private static string Plain(string inCode) => string.Join('\n', inCode.Split('\n').Select(static line => line.Trim())).Trim();

    [GeneratedRegex("```csharp\n(.*?)```", RegexOptions.Singleline)]
    private static partial Regex Example();
}
