namespace Fair.Game.Online;

/// <summary>Someone who waits for messages of one name.</summary>
public sealed class EventListener(Action<ReceiveMsg> inListener, bool isOnce)
{
    private bool isOff;

    /// <summary>Hears nothing more, not even of the message that is being told now.</summary>
    public void Off() => isOff = true;

    internal bool IsOff => isOff;

    internal void Hear(ReceiveMsg inMsg)
    {
        if (isOff) return;
        isOff = isOnce;
        inListener(inMsg);
    }
}
