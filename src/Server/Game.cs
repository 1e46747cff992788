using System.Security.Cryptography;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>What the rules of all commands share: the sheets, the texts, the time and the luck.</summary>
public sealed class Game
{
    private readonly LocalizationData texts;

    internal Game(ServerOptions inOptions)
    {
        string content = inOptions.Content ?? FindContent();
        var tables = new NollvikTableData();
        var sheets = DataLoaderFactory.CreateFromFolder(Path.Combine(content, "sheets"), "*.csv", File.ReadAllText);
        var loaded = new TableSetLoad(tables).Run(sheets);
        if (!loaded) throw new InvalidDataException(loaded.ErrorMessage);

        VersionFile = Path.Combine(content, "settings", "version.json");
        Tables = tables;
        Settings = Settings.Read(content);
        Luck = new Well512(inOptions.Seed ?? RandomNumberGenerator.GetInt32(int.MaxValue));
        Sheets = new LocalSheetData(tables, Luck.Next);
        Waves.SetNormalWaveInfoData(tables.WaveInfo.Values);
        Waves.SetHardWaveInfoData(tables.HardWaveInfo.Values);
        Clock = new FairClock(inOptions.Time) { Offset = inOptions.ClockOffset };
        texts = LocalizationData.Load(Path.Combine(content, "texts"), new DiagnasticReporter());
    }

    /// <summary>Tells the game which version is the newest.</summary>
    public string VersionFile { get; }

    public NollvikTableData Tables { get; }

    public Settings Settings { get; }

    /// <summary>The waves of both modes.</summary>
    public LocalBattleWaveData Waves { get; } = new();

    /// <summary>The sheets as the game looks things up in them.</summary>
    public LocalSheetData Sheets { get; }

    public FairClock Clock { get; }

    public Well512 Luck { get; }

    /// <summary>A text in a language of the game, or in English for any other language.</summary>
    public string Text(string inId, string inLanguage, params object[] inValues)
    {
        int language = LocalizationData.ValidLanguage(LocalizationData.IsValidLanguage(inLanguage) ? inLanguage : Languages.English);
        string text = texts.GetText(inId, language);
        return inValues.Length == 0 ? text : text.SafeFormat(inValues);
    }

    private static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "sheets"))) return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("There is no content folder beside or above the game");
    }
}
