/*
 * Converts times to and from JSON, choosing by the kind of token when it reads and writing text in
 * one fixed format.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fair.Rules.Records;

/// <summary>Times stand in JSON as ISO text; servers also send them as Unix milliseconds.</summary>
internal sealed class TargetTimeConverter : JsonConverter<DateTime>
{
    /// <summary>
    /// The number 1000 gives one second past midnight on 1 January 1970; a fraction fails
    /// TryGetInt64 and ends in the exception.
    /// </summary>
    public override DateTime Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => reader.TokenType switch
    {
        JsonTokenType.String => reader.GetDateTime(),
        JsonTokenType.Number when reader.TryGetInt64(out long milliseconds) => new DateTime(1970, 1, 1).AddMilliseconds(milliseconds),
        _ => throw new JsonException($"Unexpected token type: {reader.TokenType}"),
    };

    /// <summary>
    /// F drops trailing zeros of the fraction, and K adds Z for UTC, an offset for local time and
    /// nothing for an unspecified kind.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) =>
        writer.WriteStringValue(value.ToString("yyyy-MM-ddTHH:mm:ss.FFFFFFFK", CultureInfo.InvariantCulture));
}
