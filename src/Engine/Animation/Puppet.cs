using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Lets clips move nodes: each part of a clip is the node of that name below this one, and moves from where it stands at rest.
/// Chests, machines and popups open this way.
/// </summary>
public class Puppet : Animated
{
    private readonly Dictionary<string, Rest> rests = [];

    /// <param name="inClips">Its row in the table of figures and clips.</param>
    public Puppet(string inClips) : base(inClips) => Animator.Clips = ClipBook.For(inClips);

    protected override void OnLateUpdate()
    {
        if (Animator.Clip is not { } clip) return;
        foreach (string part in clip.PartNames)
            if (!rests.ContainsKey(part)) rests[part] = RestOf(Find(part));
        foreach (var (part, rest) in rests) // also those that only an earlier clip moved
        {
            if (rest.Node is not { IsDestroyed: false } node) continue;
            var pose = Animator.PoseOf(part);
            node.Position = rest.Position + pose.Place;
            node.Rotation = rest.Rotation + pose.Turn;
            node.Scale = rest.Scale * pose.Scale;
            node.Alpha = rest.Alpha * pose.Alpha;
            if (node is not Image image) continue;
            image.Source = pose.Picture ?? rest.Source!;
            image.Tint = pose.Tone.Tint ?? rest.Tint;
        }
    }

    private static Rest RestOf(Node? inNode) => inNode == null
        ? default
        : new Rest(inNode, inNode.Position, inNode.Rotation, inNode.Scale, inNode.Alpha, (inNode as Image)?.Source, (inNode as Image)?.Tint);

    private readonly record struct Rest(Node? Node, Vector2 Position, float Rotation, Vector2 Scale, float Alpha, string? Source, SKColor? Tint);
}
