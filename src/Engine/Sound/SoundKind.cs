using System.Text.Json;

namespace Fair.Engine;

/// <summary>What clips of one kind have in common: how loud they are, how much each play may differ, and how far the music steps back.</summary>
internal sealed record SoundKind(double Level, double Cap, double Cents, double Decibels, double Duck, double[]? Room)
{
    /// <summary>Pieces of music level themselves and are played as they are.</summary>
    public static SoundKind Music { get; } = new(0, 1, 0, 0, 1, null);

    public static SoundKind Read(string inName, JsonElement inKind)
    {
        var fields = new RecipeFields($"kind {inName}", inKind);
        double[] spread = fields.Numbers("spread", 2) ?? [0, 0];
        var kind = new SoundKind(
            fields.Number("level", 0), fields.Number("cap", 1), spread[0], spread[1], fields.Number("duck", 1), fields.Numbers("room", 2));
        fields.CheckAllRead();
        return kind;
    }
}
