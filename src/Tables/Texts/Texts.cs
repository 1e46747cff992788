namespace Fair.Tables;

/// <summary>
/// What the game says, in the player's language. Every text of content/texts that carries a name is a member here, written at the build.
/// </summary>
public static partial class Texts
{
    /// <summary>"Common" to "Myth".</summary>
    public static string Grade(int grade) => Of($"common_{Math.Clamp(grade, 1, 5) + 3}");

    /// <summary>
    /// The text of an id that comes from data, such as "unit_name_" + id, with values put in its places.
    /// An id without a text is shown itself. "\n" and "#n" in a text are line breaks; braces stay when no values are given.
    /// </summary>
    public static string Of(string? id, params object?[] values)
    {
        string text = NLocalization.ReplaceSpecialCharacter(NLocalization.GetCurrentLanguageString(id));
        return values.Length > 0 ? text.SafeFormat(values) : text;
    }
}
