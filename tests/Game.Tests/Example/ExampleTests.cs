using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Example;

public sealed partial class ExampleTests
{
    [Fact]
    public void TheHousePageShowsThisCode()
    {
        string folder = Here();
        string code = string.Join('\n', Directory.GetFiles(folder, "*.cs").Select(static file => Plain(File.ReadAllText(file))));
        string page = File.ReadAllText(Path.Combine(folder, "../../../docs/architecture.md"));
        var examples = Example().Matches(page);
        Assert.NotEmpty(examples);
        Assert.All(examples, example => Assert.Contains(Plain(example.Groups[1].Value), code));
    }

    [Fact]
    public void AndItWorks()
    {
        var (scene, player) = TestScene.Open();
        var purse = ContentsPartSystem.Instance.Assets;
        ContentsPartSystem.Instance.Load(new GDRole { asset = { gold = 1200, stamina = 0 } });
        scene.UpdateActiveTask(Numbers.LOBBY_STALL);
        player.Watch(0.1);
        Assert.True(player.Sees("1,200"));
        player.Press(Texts.StaminaTitle);
        player.Watch(0.5);
        purse.AddStamina(7, isUpdate: false);
        Assert.True(player.Sees($"7/{purse.MaxStamina}"));
        player.Press("50"); // without a diamond
        player.Press(eKey.Escape);
        player.Watch(0.3);
        player.Press(eKey.Escape);
        Assert.Equal(TestScene.First, scene.TaskSystem.CurrentSceneTask);
    }

    private static string Here([CallerFilePath] string inFile = "") => Path.GetDirectoryName(inFile)!;

    /// <summary>How far a line is indented does not matter.</summary>
    private static string Plain(string inCode) => string.Join('\n', inCode.Split('\n').Select(static line => line.Trim())).Trim();

    [GeneratedRegex("```csharp\n(.*?)```", RegexOptions.Singleline)]
    private static partial Regex Example();
}
