namespace Fair.Engine;

public enum eTextFace
{
    /// <summary>The fair's own letters, for everything loud: titles, buttons, numbers.</summary>
    Display,

    /// <summary>Quiet letters for sentences.</summary>
    Text,
}
