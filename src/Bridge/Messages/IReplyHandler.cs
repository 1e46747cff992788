using System.Text.Json;

namespace Fair.Game.Bridge;

/// <summary>Takes the platform's messages of one action.</summary>
internal interface IReplyHandler
{
    string Action { get; }

    void Handle(JsonElement inMessage);
}
