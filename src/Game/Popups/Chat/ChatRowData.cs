using System.Globalization;
using System.Text;
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Popups;

/// <summary>Something that was said at the fair.</summary>
public sealed record ChatRowData(string Text, string Name, int Level, DateTime PublishTime, string PublisherAccountID, string Language)
{
    /// <summary>Nobody reads more at once.</summary>
    public const int MOST_LETTERS = 200;

    private const char SEPARATOR = '|';
    private const string LEVEL = "Level ";

    private static readonly UTF8Encoding strict = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    /// <summary>By the player's own clock, which differs from the fair's by whole quarters of an hour.</summary>
    public string Time
    {
        get
        {
            double quarters = Math.Round((TimeStandard.CurrentLocal.TimeOfDay - TimeStandard.Utc.TimeOfDay).TotalMinutes / 15);
            return (PublishTime.TimeOfDay + TimeSpan.FromMinutes(15 * quarters) + TimeSpan.FromDays(1)).ToString(@"hh\:mm", CultureInfo.InvariantCulture);
        }
    }

    public MessageStatus Status { get; set; } = MessageStatus.Sent;

    /// <summary>What travels with a message: name, level, account and language of its writer.</summary>
    public byte[] CustomData => Encoding.UTF8.GetBytes(string.Join(SEPARATOR, Name.Replace(SEPARATOR, ' '), LEVEL + Level.ToString(CultureInfo.InvariantCulture), PublisherAccountID, Language));

    /// <summary>None for a broken message. The channel knows who wrote it, whatever the message says.</summary>
    public static ChatRowData? Read(Message inMessage)
    {
        if (inMessage is not { Text.Length: > 0, CustomData: { } data, PublisherAccountId: { Length: > 0 } publisher }) return null;
        try
        {
            return strict.GetString(data).Split(SEPARATOR) is [{ Length: > 0 } name, var said, _, var language]
                && said.StartsWith(LEVEL, StringComparison.Ordinal)
                && int.TryParse(said.AsSpan(LEVEL.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int level)
                ? new ChatRowData(Cut(inMessage.Text, MOST_LETTERS), Cut(name, GameControl.GameSetting.MaxNicknameLength), level, inMessage.PublishTime, publisher, language)
                : null;
        }
        catch (DecoderFallbackException)
        {
            return null;
        }
    }

    /// <summary>The first letters of a text, whatever they are made of.</summary>
    public static string Cut(string inText, int inLetters)
    {
        if (inText.Length <= inLetters) return inText;
        var letters = new StringInfo(inText);
        return letters.LengthInTextElements <= inLetters ? inText : letters.SubstringByTextElements(0, inLetters);
    }
}
