namespace Fair.Protocol;

/// <summary>A record member's name in messages. Its number lets an encoder find out without a search whether it wrote the name before.</summary>
public sealed class WireName
{
    private static readonly Dictionary<string, WireName> known = [];

    private WireName(string text, int number) => (Text, Number) = (text, number);

    /// <summary>The one instance of this text, so that equal names can be told by reference.</summary>
    public string Text { get; }

    public int Number { get; }

    public static WireName Of(string text)
    {
        lock (known)
        {
            return known.GetOrAdd(text, static text => new(string.Intern(text), known.Count));
        }
    }
}
