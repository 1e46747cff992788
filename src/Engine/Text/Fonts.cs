using System.Text;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>The typefaces: our own for Latin letters and digits, the system's Noto or its like for everything else.</summary>
public static class Fonts
{
    /// <summary>All weights in one file.</summary>
    private const string VARIABLE = "NotoSansCJK-VF.ttc";

    /// <summary>
    /// For each language the files to look for, in order: Linux, Windows, macOS. Index is the face's number in a collection.
    /// A star stands for letters that macOS may write in two parts.
    /// </summary>
    private static readonly Dictionary<eTextLanguage, (string Bold, string Regular, int Index)[]> files = new()
    {
        [eTextLanguage.Korean] =
        [
            ("NotoSansCJK-Bold.ttc", "NotoSansCJK-Regular.ttc", 1), (VARIABLE, VARIABLE, 1), ("malgunbd.ttf", "malgun.ttf", 0),
            ("AppleSDGothicNeo.ttc", "AppleSDGothicNeo.ttc", 6),
        ],
        [eTextLanguage.Japanese] =
        [
            ("NotoSansCJK-Bold.ttc", "NotoSansCJK-Regular.ttc", 0), (VARIABLE, VARIABLE, 0), ("meiryob.ttc", "meiryo.ttc", 0), ("YuGothB.ttc", "YuGothR.ttc", 0),
            ("ヒラ*角*シック W6.ttc", "ヒラ*角*シック W3.ttc", 0),
        ],
        [eTextLanguage.ChineseSimplified] =
        [
            ("NotoSansCJK-Bold.ttc", "NotoSansCJK-Regular.ttc", 2), (VARIABLE, VARIABLE, 2), ("msyhbd.ttc", "msyh.ttc", 0),
            ("Hiragino Sans GB.ttc", "Hiragino Sans GB.ttc", 2),
        ],
        [eTextLanguage.ChineseTraditional] =
        [
            ("NotoSansCJK-Bold.ttc", "NotoSansCJK-Regular.ttc", 3), (VARIABLE, VARIABLE, 3), ("msjhbd.ttc", "msjh.ttc", 0),
            ("STHeiti Medium.ttc", "STHeiti Light.ttc", 0),
        ],
    };

    /// <summary>By these a face for the language is known. Korean ones have kana and many a Chinese sign too, but not these.</summary>
    private static readonly Dictionary<eTextLanguage, int> letters = new()
    {
        [eTextLanguage.Korean] = '한', [eTextLanguage.Japanese] = '込', [eTextLanguage.ChineseSimplified] = '们', [eTextLanguage.ChineseTraditional] = '妳',
    };

    private static readonly Lock gate = new();
    private static readonly Dictionary<bool, Dictionary<eTextLanguage, SKTypeface>> systemFaces = [];
    private static readonly Dictionary<(eTextLanguage, eTextFace, bool), SKFont[]> fallbacks = [];

    [ThreadStatic]
    private static eTextLanguage language;

    static Fonts()
    {
        SKGraphics.SetFontCacheLimit(64 << 20); // outlined Korean letters would be made anew in every frame
        string path = ContentFiles.PathOf("fonts/MoonlitFair-Bold.ttf");
        Own = SKTypeface.FromFile(path) ?? throw new FileNotFoundException($"The typeface {path} cannot be read.");
    }

    /// <summary>The language on show. Texts that stand are laid out anew when it changes.</summary>
    public static eTextLanguage Language
    {
        get => language;
        set => language = value;
    }

    /// <summary>The letters of the fair.</summary>
    public static SKTypeface Own { get; }

    /// <summary>The characters of a text that no face of the current language can draw: they would show as boxes.</summary>
    public static IEnumerable<Rune> FindMissing(string inText, eTextFace inFace = eTextFace.Display)
    {
        var fonts = For(inFace, isBold: true);
        return inText.EnumerateRunes().Where(rune => !Rune.IsControl(rune) && !fonts.Any(font => font.ContainsGlyph(rune.Value)));
    }

    /// <summary>The faces to look for a letter in, in order, at a size of 1.</summary>
    internal static SKFont[] For(eTextFace inFace, bool isBold, eTextLanguage? inLanguage = null)
    {
        var key = (inLanguage ?? language, inFace, isBold);
        lock (gate)
        {
            if (fallbacks.TryGetValue(key, out var fonts)) return fonts;
            eTextLanguage[] languages = [key.Item1, eTextLanguage.Korean, eTextLanguage.Japanese, eTextLanguage.ChineseSimplified, eTextLanguage.ChineseTraditional];
            if (!systemFaces.TryGetValue(isBold, out var found)) systemFaces[isBold] = found = FindFaces(isBold);
            var system = languages.Where(found.ContainsKey).Select(each => found[each]).Distinct();
            IEnumerable<SKTypeface> faces = inFace == eTextFace.Display ? [Own, .. system] : [.. system, Own];
            return fallbacks[key] = [.. faces.Select(face => AtSize(face, 1))];
        }
    }

    internal static SKFont AtSize(SKTypeface inFace, float inSize) =>
        new(inFace, inSize) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    private static Dictionary<eTextLanguage, SKTypeface> FindFaces(bool isBold)
    {
        var faces = new Dictionary<eTextLanguage, SKTypeface>();
        foreach (var (each, names) in files)
            foreach (var (bold, regular, index) in names)
                if (!faces.ContainsKey(each) && FindFiles(isBold ? bold : regular).FirstOrDefault() is { } path && SKTypeface.FromFile(path, index) is { } face)
                    faces[each] = InWeight(face, isBold);
        if (faces.Count < files.Count) AddAnyFaces(faces, isBold);
        if (letters.Keys.Except(faces.Keys).ToArray() is { Length: > 0 } missing)
            Log.Error($"This machine has no typeface for {string.Join(", ", missing)}: letters show as boxes or not at all. Noto Sans CJK has them.");
        return faces;
    }

    /// <summary>A Linux of another make has other faces: whichever has a language's letters is better than none.</summary>
    private static void AddAnyFaces(Dictionary<eTextLanguage, SKTypeface> inFaces, bool isBold)
    {
        var paths = new[] { "*.ttc", "*.otf", "*.ttf" }.SelectMany(FindFiles).OrderBy(path => path.Contains("Bold") != isBold);
        foreach (string path in paths)
        {
            if (SKTypeface.FromFile(path) is not { } face) continue;
            using var font = AtSize(face, 1);
            var gained = letters.Keys.Except(inFaces.Keys).Where(each => font.ContainsGlyph(letters[each])).ToArray();
            foreach (var each in gained) inFaces[each] = InWeight(face, isBold);
            if (gained.Length == 0) face.Dispose(); // some machines have thousands
            if (inFaces.Count == files.Count) return;
        }
    }

    private static SKTypeface InWeight(SKTypeface inFace, bool isBold) =>
        inFace.VariationDesignParameterCount == 0 ? inFace : inFace.Clone([new() { Axis = SKFourByteTag.Parse("wght"), Value = isBold ? 700 : 400 }]);

    private static IEnumerable<string> FindFiles(string inName)
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            "/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".fonts"), Path.Combine(home, ".local/share/fonts"),
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "/System/Library/Fonts", "/Library/Fonts",
        ];
        var anywhere = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return folders.Where(Directory.Exists).SelectMany(folder => Directory.EnumerateFiles(folder, inName, anywhere));
    }
}
