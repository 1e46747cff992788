namespace Fair.Protocol;

/// <summary>What all commands have in common, which is nothing yet.</summary>
public abstract class CmdBase;

/// <summary>A record of the player's state.</summary>
public abstract class DataBase;

/// <summary>A record that the client sends.</summary>
public abstract class ReqBase
{
    public string? order; // What is asked for again under the same order is done once, and answered like the first time
}

/// <summary>A request that names the record of its answer.</summary>
public abstract class ReqBase<TReply> : ReqBase where TReply : RespBase;

/// <summary>Marks requests that a player pays for: they always travel under an order.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PaidAttribute : Attribute;

/// <summary>A record that the server sends, as an answer or by itself.</summary>
public abstract class RespBase;
