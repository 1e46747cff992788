using System.Numerics;

namespace Fair.Engine;

public partial class Tween
{
    public Tween MoveTo(Vector2 inTo, Ease? inEase = null) => Lead(NodeValue.Position, _ => inTo, inEase);

    public Tween MoveBy(Vector2 inBy, Ease? inEase = null) => Lead(NodeValue.Position, from => from + inBy, inEase);

    /// <summary>From there to where it stands now.</summary>
    public Tween MoveFrom(Vector2 inFrom, Ease? inEase = null) => LeadFrom(NodeValue.Position, inFrom, inEase);

    public Tween MoveXTo(float inTo, Ease? inEase = null) => Lead(NodeValue.X, _ => new(inTo), inEase);

    public Tween MoveYTo(float inTo, Ease? inEase = null) => Lead(NodeValue.Y, _ => new(inTo), inEase);

    /// <summary>A smooth way from where it stands through all points.</summary>
    public Tween MoveAlong(ReadOnlySpan<Vector2> inPoints, Ease? inEase = null) =>
        Put(new PathTrack(sectionStart, sectionLength, owner, inPoints.ToArray(), inEase ?? Ease.Out));

    /// <summary>Turns the shorter way round.</summary>
    public Tween TurnTo(float inDegrees, Ease? inEase = null) =>
        Lead(NodeValue.Rotation, from => from + new Vector2(MathF.IEEERemainder(inDegrees - from.X, 360)), inEase);

    /// <summary>Turns over the full difference, several times round if need be.</summary>
    public Tween TurnBy(float inDegrees, Ease? inEase = null) => Lead(NodeValue.Rotation, from => from + new Vector2(inDegrees), inEase);

    public Tween ScaleTo(float inTo, Ease? inEase = null) => ScaleTo(new Vector2(inTo), inEase);

    public Tween ScaleTo(Vector2 inTo, Ease? inEase = null) => Lead(NodeValue.Scale, _ => inTo, inEase);

    /// <summary>From this share of its size to the size it has now.</summary>
    public Tween ScaleFrom(float inFrom, Ease? inEase = null) => LeadFrom(NodeValue.Scale, owner.Scale * inFrom, inEase);

    public Tween FadeTo(float inTo, Ease? inEase = null) => Lead(NodeValue.Alpha, _ => new(inTo), inEase);

    public Tween FadeIn(Ease? inEase = null)
    {
        owner.Alpha = 0;
        return FadeTo(1, inEase);
    }

    public Tween FadeOut(Ease? inEase = null) => FadeTo(0, inEase);

    public Tween FillTo(float inTo, Ease? inEase = null) => Lead(NodeValue.Fill, _ => new(inTo), inEase);

    /// <summary>Tells a running number, for counters and everything that has no word of its own.</summary>
    public Tween Count(float inFrom, float inTo, Action<float> inShow, Ease? inEase = null) =>
        Put(new NumberTrack(sectionStart, sectionLength, inFrom, inTo, inShow, inEase ?? Ease.Out));

    private Tween Lead(NodeValue inValue, Func<Vector2, Vector2> inGoal, Ease? inEase) =>
        Put(new ValueTrack(sectionStart, sectionLength, owner, inValue, inGoal, inEase ?? Ease.Out));

    /// <summary>It jumps to its beginning at once, so that nothing flashes up before the first step.</summary>
    private Tween LeadFrom(NodeValue inValue, Vector2 inFrom, Ease? inEase)
    {
        var goal = inValue.Get(owner);
        inValue.Set(owner, inFrom);
        return Lead(inValue, _ => goal, inEase);
    }
}
