/*
 * Loads whole sets of sheets and checks how their rows are linked, validated and reported on, and
 * where sheets may come from. Most tests pass small texts through Load or Texts to a TableSetLoad,
 * which fills a Night or Dusk and returns the errors with file and line. The folder and archive
 * tests work on real temporary files instead and remove them in a finally block.
 */
using System.IO.Compression;

namespace Fair.Tables.Tests;

public sealed class LoadTests
{
    [Fact]
    public void EveryProblemOfTheSetIsListedWithSheetAndLine()
    {
        var result = Load(
            ("Moth", "Id,StringId,LampRef,Lamp\n"),
            ("Lamp", "Id,StringId\n1,a\n2,b\n\n2,c\n3,a"));
        Assert.False(result);
        Assert.Equal(
            [("Moth.csv", 1), ("Moth.csv", 1), ("Lamp.csv", 5), ("Lamp.csv", 6)],
            result.Errors.Select(error => (error.File, error.Line)));
    }

    [Fact]
    public void AMissingSheetFailsTheLoad() => Assert.Contains(Load(("Lamp", "Id,StringId\n")).Errors, error => error.File == "Moth.csv");

    [Fact]
    public void RowsFindTheRowsTheyName()
    {
        var night = new Night();
        // The cell b is looked up among the StringIds of Lamp. An empty cell leaves the reference
        // null without an error, while an unknown name such as z fails the load.
        Assert.True(Load(night, ("Moth", "Id,StringId,Lamp\n1,m,b\n2,n,"), ("Lamp", "Id,StringId\n1,a\n2,b")));
        Assert.Same(night.Lamp.GetData("b"), night.Moth.GetData(1)!.LampRef);
        Assert.Null(night.Moth.GetData(2)!.LampRef);

        var result = Load(("Moth", "Id,StringId,Lamp\n1,m,z"), ("Lamp", "Id,StringId\n"));
        Assert.Equal("Moth.csv:2: not found Lamp. id:z", result.Errors.Single().ToString());
    }

    [Fact]
    public void AReferenceThatCannotWorkIsToldOnceAndNotForEachRow()
    {
        // The x both bats name does exist in Lamp, so the errors come from the property types and
        // the missing Moon, not from a failed lookup. Two rows still give each message once, at
        // the first row.
        var result = new TableSetLoad(new Dusk()).Run(Texts(("Bat", "Id,StringId,Number,Lamps\n1,a,1,x\n2,b,1,x"), ("Lamp", "Id,StringId\n1,x")));
        Assert.Equal(
            [
                $"Bat.csv:2: unknown source type!. source:Number {typeof(int)}. target:NumberRef {typeof(Lamp)}",
                $"Bat.csv:2: unknown reference pair!. source:Lamps {typeof(string)}, target:LampsRef {typeof(Lamp)}",
                "Bat.csv:2: not found reference source!. MoonRef",
            ],
            result.Errors.Select(static error => error.ToString()));
    }

    [Fact]
    public void ARowMayObject()
    {
        var result = Load(("Moth", "Id,StringId,Lamp\n"), ("Lamp", "Id,StringId\n1,a\n13,b"));
        Assert.Equal("Lamp.csv:3: unlucky", result.Errors.Single().ToString());
    }

    [Fact]
    public void AFailedLoadIsTriedAgainAndAGoodOneIsKept()
    {
        // DataService keeps its data centre in static state, so the failing load has to come
        // first. After the good one, even an empty set returns true, because the kept centre is
        // not loaded again.
        Assert.False(DataService<Night>.LoadAll(Texts()));
        Assert.Null(DataService<Night>.GetDataCenter());
        Assert.True(DataService<Night>.LoadAll(Texts(("Moth", "Id,StringId,Lamp\n"), ("Lamp", "Id,StringId\n"))));
        var kept = DataService<Night>.GetDataCenter();
        Assert.True(DataService<Night>.LoadAll(Texts()));
        Assert.Same(kept, DataService<Night>.GetDataCenter());
    }

    [Fact]
    public async Task TheSheetFolderHoldsWhatCameWithTheGameAndNothingElse()
    {
        var root = Directory.CreateTempSubdirectory("fair");
        try
        {
            string builtIn = root.CreateSubdirectory("built").FullName, player = root.CreateSubdirectory("player").FullName;
            // The byte order mark must not end up in the first column name, or Id would not be
            // found.
            File.WriteAllText(Path.Combine(builtIn, "Lamp.csv"), "\uFEFFId,StringId\n1,a");
            File.WriteAllText(Path.Combine(player, "lamp.csv"), "old");
            // Where file names ignore case, this writes into lamp.csv. The exact name expected
            // below therefore needs the old file to be removed, not just overwritten.
            File.WriteAllText(Path.Combine(player, "Lamp.csv"), "meddled with");
            var loader = await DataServiceLoader.Create(builtIn, player).GetLoaderPathAsync();

            Assert.Equal(["Lamp.csv"], Directory.GetFiles(player).Select(Path.GetFileName));
            Assert.Single(loader.Load<Lamp>("Lamp", new DiagnasticReporter())!.Rows);

            File.WriteAllText(Path.Combine(player, "Lamp.csv"), "Id,for people\n\nId,StringId\n1,a");
            loader = await new DataServiceLoader(player) { ColumnStartLine = 3 }.GetLoaderPathAsync();
            Assert.Equal("Id,StringId\n1,a", loader.GetContent("Lamp"));
        }
        finally
        {
            root.Delete(true);
        }
    }

    [Fact]
    public void SheetsAlsoComeFromSpreadsheetsAndArchives()
    {
        // The name in the second cell is split over a nested element and must be joined to
        // StringId, without the second paragraph. The repeated 7 fills two cells, and the empty
        // cell adds the last comma.
        const string CONTENT = """
            <d xmlns:t="urn:oasis:names:tc:opendocument:xmlns:table:1.0" xmlns:x="urn:oasis:names:tc:opendocument:xmlns:text:1.0">
            <t:table-row><t:table-cell><x:p>Id</x:p></t:table-cell><t:table-cell><x:p>String<b>Id</b></x:p><x:p>no</x:p></t:table-cell></t:table-row>
            <t:table-row><t:table-cell t:number-columns-repeated="2"><x:p>7</x:p></t:table-cell><t:table-cell/></t:table-row></d>
            """;
        string path = Path.GetTempFileName();
        try
        {
            Pack(path, "content.xml", CONTENT);
            string sheet = OdsConverter.ConvertToCsv(path);
            Assert.Equal("Id,StringId\r\n7,7,", sheet);
            // The same path now becomes an archive, whose sheet is found by its bare name although
            // it lies in a folder.
            Pack(path, "sheets/Lamp.csv", sheet);
            Assert.Equal("7", DataLoaderFactory.CreateFromZipFile(path).Load<Lamp>("Lamp", new DiagnasticReporter())!.Rows.Single().StringId);
        }
        finally
        {
            File.Delete(path);
        }

        static void Pack(string path, string name, string text)
        {
            // ZipArchiveMode.Create refuses an existing file, and GetTempFileName has already made
            // one.
            File.Delete(path);
            using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
            // Declared after the archive, the writer is disposed first, so the entry is complete
            // before the archive is closed.
            using var writer = new StreamWriter(archive.CreateEntry(name).Open());
            writer.Write(text);
        }
    }

    private static LoadResult Load(params (string Name, string Text)[] sheets) => Load(new Night(), sheets);

    private static LoadResult Load(Night night, params (string Name, string Text)[] sheets) => new TableSetLoad(night).Run(Texts(sheets));

    private static InMemoryDataLoader Texts(params (string Name, string Text)[] sheets)
        => new(sheets.ToDictionary(sheet => sheet.Name, sheet => sheet.Text));

    /// <summary>
    /// The property names have to match the sheet names given to Load.
    /// </summary>
    private sealed class Night : IGameDataCenter
    {
        public DataContainer<Moth> Moth { get; set; } = null!;
        public DataContainer<Lamp> Lamp { get; set; } = null!;
    }

    private sealed class Dusk : IGameDataCenter
    {
        public DataContainer<Bat> Bat { get; set; } = null!;
        public DataContainer<Lamp> Lamp { get; set; } = null!;
    }

    /// <summary>
    /// Each reference here fails in its own way: an int as source, an array for a single row, and
    /// no source at all.
    /// </summary>
    private sealed class Bat : ITableData
    {
        public int Id { get; init; }
        public string StringId { get; init; } = "";
        public int Number { get; init; }
        public string[] Lamps { get; init; } = [];

        [Csv.CsvIgnore]
        public Lamp? NumberRef { get; set; }

        [Csv.CsvIgnore]
        public Lamp? LampsRef { get; set; }

        [Csv.CsvIgnore]
        public Lamp? MoonRef { get; set; }
    }

    private sealed class Moth : ITableData
    {
        public int Id { get; init; }
        public string StringId { get; init; } = "";
        public string Lamp { get; init; } = "";

        [Csv.CsvIgnore]
        public Lamp? LampRef { get; set; }
    }

    private sealed class Lamp : ITableData
    {
        public int Id { get; init; }
        public string StringId { get; init; } = "";

        public DataLoadResult Validate(Night inNight) => Id == 13 ? DataLoadResult.Fail("unlucky") : DataLoadResult.Success;
    }
}
