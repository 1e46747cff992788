using System.Text.Encodings.Web;
using System.Text.Json;
using Fair.Tables;

namespace Fair.Rules.Records;

/// <summary>What every event that takes turns has: its kind, its end and whether the player saw it.</summary>
public abstract class CommonRotateEventData
{
    private static readonly JsonSerializerOptions json = new()
    {
        Converters = { new TargetTimeConverter() },
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public abstract eRotateOutGameType outGameType { get; set; }
    public abstract DateTime targetTime { get; set; } // UTC
    public abstract bool isNew { get; set; }

    public string GetSerializeData() => JsonSerializer.Serialize(this, GetType(), json);

    /// <summary>An entry from its JSON; nothing for a kind that does not exist.</summary>
    public static CommonRotateEventData? Parse(eRotateOutGameType kind, string text) => kind switch
    {
        eRotateOutGameType.LUCKY_RUN => JsonSerializer.Deserialize<UserLuckyRunData>(text, json),
        eRotateOutGameType.SPIN_WHEEL => JsonSerializer.Deserialize<SpinWheelData>(text, json),
        _ => null,
    };
}
