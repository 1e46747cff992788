/*
 * Pairs a getter with a setter, so that one ValueTrack can lead any of these values as a Vector2:
 * it reads the value once when its time comes and writes it at each step.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>The values of a node that tweens can lead. Those that are one number use x alone.</summary>
internal sealed record NodeValue(Func<Node, Vector2> Get, Action<Node, Vector2> Set)
{
    public static readonly NodeValue Position = new(node => node.Position, (node, value) => node.Position = value);
    public static readonly NodeValue X = new(node => new(node.X), (node, value) => node.X = value.X);
    /// <summary>
    /// The number fills both components, so x carries it here too. Position.X stays untouched,
    /// which lets another tween lead it meanwhile.
    /// </summary>
    public static readonly NodeValue Y = new(node => new(node.Y), (node, value) => node.Y = value.X);
    public static readonly NodeValue Rotation = new(node => new(node.Rotation), (node, value) => node.Rotation = value.X);
    public static readonly NodeValue Scale = new(node => node.Scale, (node, value) => node.Scale = value);
    public static readonly NodeValue Alpha = new(node => new(node.Alpha), (node, value) => node.Alpha = value.X);
    public static readonly NodeValue Fill = new(node => new(((IFilled)node).Fill), (node, value) => ((IFilled)node).Fill = value.X);
}
