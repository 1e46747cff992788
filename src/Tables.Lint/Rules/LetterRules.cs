/*
 * Goes through the languages one by one and reports each text with letters that no typeface has. A
 * sample letter first tells whether the machine can judge the language at all.
 */
using Fair.Engine;

namespace Fair.Tables.Lint;

/// <summary>The letters of every text can be drawn. A missing one would show as a box.</summary>
internal static class LetterRules
{
    private static readonly (string IsoCode, eTextLanguage Letters, string Sample)[] languages =
    [
        (Languages.Korean, eTextLanguage.Korean, "한"), (Languages.English, eTextLanguage.English, "a"),
        (Languages.Japanese, eTextLanguage.Japanese, "込"), (Languages.ChineseSimplified, eTextLanguage.ChineseSimplified, "们"),
        (Languages.ChineseTraditional, eTextLanguage.ChineseTraditional, "妳"),
    ];

    public static void Check(Lint lint)
    {
        foreach (var (isoCode, letters, sample) in languages)
        {
            // Fonts.Language is shared state and must be set before FindMissing is asked. It is
            // not put back, so the last language stays set after the check.
            Fonts.Language = letters;
            // Without this test a machine lacking the typeface would report nearly every text as
            // an error. One warning takes their place.
            if (Fonts.FindMissing(sample).Any())
            {
                lint.Warnings.Add(new Finding("texts", 1, $"this machine has no typeface for {isoCode}: its letters are not checked"));
                continue;
            }
            foreach (var (id, text) in lint.Texts.Texts)
                if (string.Join(' ', Fonts.FindMissing(text.GetData(isoCode))) is { Length: > 0 } missing)
                    lint.Errors.Add(new Finding(text.File, text.Line, $"{id}: no typeface for {isoCode} has {missing}"));
        }
    }
}
