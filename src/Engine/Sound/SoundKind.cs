namespace Fair.Engine;

/// <summary>What clips of one kind have in common: how loud they are, how much each play may differ, and how far the music steps back.</summary>
internal sealed record SoundKind(double Level, double Cap, double Cents, double Decibels, double Duck, double[]? Room)
{
    /// <summary>Pieces of music level themselves and are played as they are.</summary>
    public static SoundKind Music { get; } = new(0, 1, 0, 0, 1, null);

    public static SoundKind Read(RecipeFields inFields)
    {
        double[] spread = inFields.Numbers("spread", 2) ?? [0, 0];
        var kind = new SoundKind(inFields.Number("level", 0), inFields.Number("cap", 1), spread[0], spread[1], inFields.Number("duck", 1), inFields.Numbers("room", 2));
        inFields.CheckAllRead();
        return kind;
    }
}
