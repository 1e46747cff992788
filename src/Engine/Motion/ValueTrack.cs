using System.Numerics;

namespace Fair.Engine;

/// <summary>Leads one value of a node from where it stands to its goal.</summary>
internal sealed class ValueTrack(float inStart, float inLength, Node node, NodeValue value, Func<Vector2, Vector2> goal, Ease ease)
    : TweenTrack(inStart, inLength)
{
    private Vector2 from;
    private Vector2 to;

    protected override void Begin()
    {
        from = value.Get(node);
        to = goal(from);
    }

    protected override void Show(float inShare, bool isForward)
    {
        if (!node.IsDestroyed) value.Set(node, from + (to - from) * ease.At(inShare));
    }
}
