using System.Diagnostics;
using Fair.Tables.Lint;

// Loads the game's data as the game does, tells what is there, and checks what the game takes for granted.
string content = args.FirstOrDefault() ?? "content";
if (!Directory.Exists(content))
{
    Console.Error.WriteLine($"There is no folder \"{content}\" here.");
    return 2;
}

var watch = Stopwatch.StartNew();
var check = new ContentCheck(content);
foreach (string count in check.Counts) Console.WriteLine(count);
foreach (var warning in check.Warnings) Console.WriteLine($"warning {warning}");
foreach (var error in check.Errors) Console.WriteLine($"error   {error}");
Console.WriteLine($"{check.Errors.Count} errors, {check.Warnings.Count} warnings, {watch.ElapsedMilliseconds} ms");
return check.Errors.Count == 0 ? 0 : 1;
