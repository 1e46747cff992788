using Fair.Tables;

namespace Fair.Game.Common;

/// <summary>A label that shows a text by its id and follows the player's language.</summary>
public class LocalizationText : Label
{
    private object?[] values = [];
    private string? ownLanguage;

    public LocalizationText(string stringId, TextStyle style, eTextAlign align = eTextAlign.Center, eTextFit fit = eTextFit.Shrink)
        : base("", style, align, fit) => SetText(stringId);

    public string StringId { get; private set; } = "";

    /// <summary>Shows another text, with values put in.</summary>
    public void SetText(string stringId, params object?[] inValues)
    {
        (StringId, values, ownLanguage) = (stringId, inValues, null);
        Render();
    }

    /// <summary>Shows a text in one certain language and stays with it.</summary>
    public void SetSelectLanguageText(string stringId, LanguageCode languageCode, params object?[] inValues)
    {
        (StringId, values, ownLanguage) = (stringId, inValues, languageCode.ToSystemLanguage());
        Render();
    }

    protected override void OnShow()
    {
        NLocalization.LanguageChanged += Render;
        Render();
    }

    protected override void OnHide() => NLocalization.LanguageChanged -= Render;

    private void Render()
    {
        string text = ownLanguage == null ? NLocalization.GetCurrentLanguageString(StringId) : NLocalization.GetLanguageString(StringId, ownLanguage);
        if (text == "") text = StringId;
        text = text.Replace("\\n", "\n");
        Text = values.Length > 0 ? text.SafeFormat(values) : text;
        Style = Style with { Language = ownLanguage == null ? null : LocalizationManager.LettersOf(ownLanguage) };
    }
}
