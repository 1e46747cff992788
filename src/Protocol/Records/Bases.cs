namespace Fair.Protocol;

/// <summary>What all commands have in common, which is nothing yet.</summary>
public abstract class CmdBase;

/// <summary>A record of the player's state.</summary>
public abstract class DataBase;

/// <summary>A record that the client sends.</summary>
public abstract class ReqBase;

/// <summary>A request that names the record of its answer.</summary>
public abstract class ReqBase<TReply> : ReqBase where TReply : RespBase;

/// <summary>A record that the server sends, as an answer or by itself.</summary>
public abstract class RespBase;
