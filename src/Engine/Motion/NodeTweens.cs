/*
 * Short forms that start a new tween on a node and put one change into it. They go through Over,
 * and the tween's constructor lists it with the stage's Motions, so it runs without a further
 * call. Changes chained on the returned tween share its time, while a second call on the node
 * makes an independent tween; StopTweens ends both.
 */
using System.Numerics;

namespace Fair.Engine;

/// <summary>How a tween begins: <c>reward.FadeIn(Motion.Quick).ScaleFrom(0.6f, Ease.OutBack)</c>.</summary>
public static class NodeTweens
{
    extension(Node inNode)
    {
        /// <summary>A tween with nothing in it yet; what is said next takes this long.</summary>
        public Tween Over(float inSeconds) => new(inNode, inSeconds);

        public Tween MoveTo(Vector2 inTo, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).MoveTo(inTo, inEase);

        // The goal is the place the node has at this call, even if another tween is halfway
        // through moving it.
        public Tween MoveFrom(Vector2 inFrom, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).MoveFrom(inFrom, inEase);

        public Tween MoveAlong(ReadOnlySpan<Vector2> inPoints, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).MoveAlong(inPoints, inEase);

        // From 350 to 10 degrees it turns by +20 and ends at 370.
        public Tween TurnTo(float inDegrees, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).TurnTo(inDegrees, inEase);

        public Tween ScaleTo(float inTo, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).ScaleTo(inTo, inEase);

        // Multiplies the present scale: 0.6 on a scale of 2 runs from 1.2 to 2.
        public Tween ScaleFrom(float inFrom, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).ScaleFrom(inFrom, inEase);

        public Tween FadeTo(float inTo, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).FadeTo(inTo, inEase);

        public Tween FadeIn(float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).FadeIn(inEase);

        public Tween FadeOut(float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).FadeOut(inEase);

        // The node must be an IFilled, or the cast fails once the track begins.
        public Tween FillTo(float inTo, float inSeconds, Ease? inEase = null) => inNode.Over(inSeconds).FillTo(inTo, inEase);

        public Tween Count(float inFrom, float inTo, float inSeconds, Action<float> inShow, Ease? inEase = null) =>
            inNode.Over(inSeconds).Count(inFrom, inTo, inShow, inEase);

        /// <summary>Ends everything that leads this node, where it is or in its last place.</summary>
        public void StopTweens(bool isCompleting = false) => (inNode.Stage ?? Stage.Current).Motions.Stop(inNode, isCompleting);
    }
}
