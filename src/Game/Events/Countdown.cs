namespace Fair.Game.Events;

public static class Countdown
{
    /// <summary>Tells how much time is left, in words, each time a second has passed.</summary>
    public static TNode CountingDown<TNode>(this TNode inNode, Func<DateTime> inEnd, Action<TNode, string> inShow) where TNode : Node => inNode.Follow(
        () => Math.Max(0, (inEnd() - TimeStandard.Utc).Ticks / TimeSpan.TicksPerSecond),
        (node, seconds) => inShow(node, GameControl.CloudTime.GetLeftTimeString(seconds, false)));
}
