/*
 * Chooses from the arguments what to run: pictures of pages, films of skills, the arena or the
 * gallery window. The first match wins, and only the last two open a window.
 */
using Fair.Gallery;
using Fair.Gallery.Fights;
using Fair.Gallery.Pages;

int pictures = Array.IndexOf(args, "--pictures");
if (pictures >= 0)
{
    // With "--pictures out Toast" the folder is "out" and only types with "Toast" in their name
    // are taken, each in every language.
    string folder = pictures + 1 < args.Length ? args[pictures + 1] : OffscreenView.PictureFolder;
    foreach (var type in GalleryPage.Types.Where(type => type.Name.Contains(args.ElementAtOrDefault(pictures + 2) ?? "")))
        foreach (var language in Enum.GetValues<eTextLanguage>())
            System.Console.WriteLine(string.Join('\n', PictureTaker.Take(type, language, folder)));
    return 0;
}
Fonts.Language = Words.Language = Enum.GetValues<eTextLanguage>().FirstOrDefault(language => args.Contains($"{language}", StringComparer.OrdinalIgnoreCase), eTextLanguage.English);
if (args.Contains("film"))
{
    GalleryScene.LoadTexts();
    // Words that are no positive number become 0 and are dropped.
    foreach (int id in args.Select(static word => int.TryParse(word, out int id) ? id : 0).Where(static id => id > 0)) System.Console.WriteLine(SkillFilm.Take(id));
    return 0;
}
if (args.Contains("arena")) return GameWindow.Run("Moonlit Fair: arena", stage => stage.ShowScene(() => new ArenaPage()), args.Contains("--software"));
// The first argument is never read as a page name.
string first = args.Skip(1).FirstOrDefault(static word => !word.StartsWith('-')) ?? "";
return GameWindow.Run("Moonlit Fair: gallery", stage => stage.ShowScene(() => new GalleryFrame(first)), args.Contains("--software"));
