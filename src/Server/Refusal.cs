using Fair.Protocol;

namespace Fair.Server;

/// <summary>Thrown by a rule that says no. Nothing the rule did stays; the player reads the text that belongs to the code.</summary>
public sealed class Refusal(GameServerError inCode) : Exception(inCode.ToString())
{
    public GameServerError Code => inCode;
}
