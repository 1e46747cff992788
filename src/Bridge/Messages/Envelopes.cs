namespace Fair.Game.Bridge;

/// <summary>What the game sends.</summary>
public sealed record MsgRequest<T>(string action, T? extra);

/// <summary>What the platform sends.</summary>
public sealed record MsgResponse<T>(string action, T? extra, Meta meta);

/// <param name="errCode">0 when all went well.</param>
public sealed record Meta(int errCode);
