/*
 * Checks the content checker by damaging real game data. Each case copies the whole content folder
 * to a temporary one, replaces one text in one file, runs ContentCheck on the copy and looks for a
 * given phrase among its errors and warnings. The source folder is found once by walking up from
 * the test binaries and is only read.
 */
using Fair.Tables.Lint;

namespace Fair.Tables.Tests;

/// <summary>Spoils the game's own data in one place and looks whether that is noticed there.</summary>
public sealed class ContentTests : IDisposable
{
    private static readonly string content = FindContent();
    /// <summary>
    /// xUnit creates the class anew for each case, so no case sees the damage of another.
    /// </summary>
    private readonly string copy = Directory.CreateTempSubdirectory("fair").FullName;

    public void Dispose() => Directory.Delete(copy, true);

    /// <summary>
    /// Each row gives the file, the text to find, its replacement and a part of the expected
    /// message. The first turns the 101006 before unit_101006 into 101005 and expects a message
    /// containing UnitInfo.csv:3:.
    /// </summary>
    [Theory]
    [InlineData("sheets/UnitInfo.csv", "101006,unit_101006,", "101005,unit_101006,", "UnitInfo.csv:3:")]
    [InlineData("sheets/UnitInfo.csv", ",2611,", ",2610,", "UnitInfo.csv:2:")]
    [InlineData("sheets/UnitInfo.csv", "unit_101006,1,", "unit_101006,4,", "UnitInfo.csv:3:")]
    [InlineData("sheets/WaveInfo.csv", "wave_2,12|96|1,2|5", "wave_2,12|96|1,9|5", "WaveInfo.csv:3:")]
    [InlineData("sheets/PackageProductInfo.csv", "300|100|5000", "300|100", "PackageProductInfo.csv:2:")]
    [InlineData("sheets/BattleUpgradeInfo.csv", "TRUE,ALL_ATK_BUFF_NORMAL", "TRUE,ALL_HP_BUFF_NORMAL", "share ALL_HP_BUFF_NORMAL")]
    [InlineData("sheets/PickupSet.csv", "pickup_gold", "pickup_gilt", "pickup_gold")]
    [InlineData("texts/abilities.json", "\"en\": \"Light Fingers\"", "\"en\": \"Light {0}\"", "other placeholders in en")]
    [InlineData("texts/abilities.json", "\"en\": \"Light Fingers\"", "\"en\": \"Light \u0F40\"", "no typeface for en")]
    [InlineData("texts/ui.json", "\"name\": \"Later\", ", "", "ui_101: needs a")]
    [InlineData("texts/ui.json", "\"name\": \"Later\"", "\"name\": \"LobbyQuests\"", "already the name of")]
    [InlineData("texts/ui.json", "\"ja\": \"あとで\"", "\"ja\": \"ぬぽを\"", "inside a word of ぬぽ;")]
    [InlineData("sheets/UnitAbilitySet.csv", "5|12000|150", "5|12000", "expected 3 values")]
    [InlineData("sheets/UnitAbilitySet.csv", "5|12000|150", "0|12000|150", "another value than 0")]
    [InlineData("sheets/MonsterAbilitySet.csv", "monster_ability_201012_1,201012,", "monster_ability_201012_1,201013,", "skill 1 of fighter 201012, which its class reads")]
    [InlineData("sheets/MonsterInfo.csv", "201025,monster_201025,", "201026,monster_201026,", "a row for fighter 201025, who has a class")]
    [InlineData("clips/figures.json", "\"101006\": {", "\"101999\": {", "clips of figure 101006")]
    public void SpoiledDataIsFound(string file, string from, string to, string finding)
    {
        foreach (string path in Directory.EnumerateFiles(content, "*", SearchOption.AllDirectories))
        {
            string target = Path.Combine(copy, Path.GetRelativePath(content, path));
            // File.Copy does not create folders; creating one that exists does nothing.
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(path, target);
        }
        string spoiled = Path.Combine(copy, file), text = File.ReadAllText(spoiled);
        // Without this, a text that has left the data would spoil nothing, and the failure would
        // seem to be the checker's.
        Assert.Contains(from, text);
        // Replaces every occurrence in the file, not just the first.
        File.WriteAllText(spoiled, text.Replace(from, to));

        var check = new ContentCheck(copy);
        // One matching message is enough, since one change may cause several findings.
        Assert.Contains([.. check.Errors, .. check.Warnings], error => error.ToString().Contains(finding));
    }

    private static string FindContent()
    {
        // The base directory ends with a separator, so the first step up may only remove that. If
        // no parent holds content/sheets, the walk passes the root and ends in an exception.
        string folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "content", "sheets"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content");
    }
}
