namespace Fair.Game.Bridge;

/// <param name="id">The place of the video.</param>
public sealed record PreloadRewardedVideoAdOption(string id);

/// <summary>Exactly one of the three is called, once.</summary>
/// <param name="onFinishClose">Closed, and the reward is earned.</param>
/// <param name="onQuitClose">Closed before.</param>
public sealed record ShowRewardedVideoAdOption(string id, Action<Error>? onFail = null, Action? onFinishClose = null,
    Action? onQuitClose = null);

public sealed record Error(string errMsg = "", int errCode = -10000);
