using System.Numerics;

namespace Fair.Engine;

/// <summary>A value that passes through keys; each key says how it is reached.</summary>
public sealed class Curve(Curve.Key[] inKeys)
{
    public Vector4 At(float inTime)
    {
        int i = 0;
        while (i < inKeys.Length && inKeys[i].Time <= inTime) i++;
        if (i == 0) return inKeys[0].Value;
        var from = inKeys[i - 1];
        if (i == inKeys.Length) return from.Value;
        var to = inKeys[i];
        return from.Value + (to.Value - from.Value) * to.Ease.At((inTime - from.Time) / (to.Time - from.Time));
    }

    public readonly record struct Key(float Time, Vector4 Value, Ease Ease);
}
