using System.Collections;
using System.Diagnostics;
using Fair.Tables;
using Fair.Tables.Lint;

// Loads the game's data as the game does, tells what is there, and checks what the game takes for granted.
string content = args.FirstOrDefault() ?? "content";
if (!Directory.Exists(content))
{
    Console.Error.WriteLine($"There is no folder \"{content}\" here.");
    return 2;
}

var watch = Stopwatch.StartNew();
var tables = new NollvikTableData();
var load = new TableSetLoad(tables);
var loaded = load.Run(DataLoaderFactory.CreateFromFolder(Path.Combine(content, "sheets"), "*.csv", File.ReadAllText));
var textReporter = new DiagnosticReporter();
var texts = LocalizationData.Load(Path.Combine(content, "texts"), textReporter);
List<Finding> errors = [.. loaded.Errors, .. textReporter.Result.Errors, .. SheetForm.Check(Path.Combine(content, "sheets"))];
List<Finding> warnings = [.. loaded.Warnings];

if (loaded)
{
    var caches = new LocalSheetData(tables, (minValue, _) => (uint)minValue);
    PrintCounts(tables, caches);
    var lint = new Lint(tables, caches, texts, GameSettings.Read(Path.Combine(content, "settings")), load.PlaceOf);
    KeyRules.Check(lint);
    GoodsRules.Check(lint);
    UnitRules.Check(lint);
    WaveRules.Check(lint);
    RunRules.Check(lint);
    EconomyRules.Check(lint);
    TextRules.Check(lint);
    PictureRules.Check(lint, content);
    CodeRules.Check(lint, Path.Combine(content, "..", "src"));
    errors.AddRange(lint.Errors);
    warnings.AddRange(lint.Warnings);
}

foreach (var warning in warnings) Console.WriteLine($"warning {warning}");
foreach (var error in errors) Console.WriteLine($"error   {error}");
Console.WriteLine($"{texts.Texts.Count} texts, {errors.Count} errors, {warnings.Count} warnings, {watch.ElapsedMilliseconds} ms");
return errors.Count == 0 ? 0 : 1;

static void PrintCounts(NollvikTableData inTables, LocalSheetData inCaches)
{
    foreach (var sheet in typeof(NollvikTableData).GetProperties())
        Console.WriteLine($"{sheet.Name,-28}{((dynamic)sheet.GetValue(inTables)!).Count,6} rows");
    foreach (var cache in typeof(LocalSheetData).GetProperties())
    {
        object owner = cache.GetValue(inCaches)!;
        var counts = owner.GetType().GetProperties().Where(part => part.PropertyType != typeof(string))
            .Select(part => (part.Name, Value: part.GetValue(owner) as ICollection)).Where(part => part.Value is not null)
            .Select(part => $"{part.Name} {part.Value!.Count}");
        Console.WriteLine($"{cache.Name,-28}{string.Join(", ", counts)}");
    }
}
