using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Fair.Game.Bridge;

/// <summary>How records travel: members in their order, empty ones too, names of enumerations as numbers.</summary>
public static class BridgeJson
{
    private const string HIDDEN = "***";

    /// <summary>Who holds one of these could play as somebody else, or read what the player copied.</summary>
    private static readonly HashSet<string> secrets = ["encryptCombUser", "sign", "token", "userId", "distinctId", "signature",
        "encryptedData", "iv", "text", "wallKey", "wxAdSecretKey"];

    private static readonly JsonSerializerOptions options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { LeaveOutCallbacks } },
    };

    public static string Write(object? inRecord) => JsonSerializer.Serialize(inRecord, options);

    public static T? Read<T>(JsonElement inText) => inText.Deserialize<T>(options);

    /// <summary>For the log: the same without what nobody else may know.</summary>
    public static string Tell(object? inRecord) => Hide(JsonSerializer.SerializeToNode(inRecord, options))?.ToJsonString(options) ?? "null";

    private static JsonNode? Hide(JsonNode? inNode)
    {
        switch (inNode)
        {
            case JsonObject record:
                foreach (string name in record.Select(static member => member.Key).ToArray())
                    if (secrets.Contains(name) && record[name] != null) record[name] = HIDDEN;
                    else Hide(record[name]);
                break;
            case JsonArray list:
                foreach (var item in list) Hide(item);
                break;
        }
        return inNode;
    }

    private static void LeaveOutCallbacks(JsonTypeInfo inType)
    {
        for (int i = inType.Properties.Count - 1; i >= 0; i--)
            if (inType.Properties[i].PropertyType.IsSubclassOf(typeof(Delegate))) inType.Properties.RemoveAt(i);
    }
}
