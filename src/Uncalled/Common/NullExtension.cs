using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Common;

public static class NullExtension
{
    /// <summary>Nothing, or a node that was destroyed.</summary>
    public static bool IsNull([NotNullWhen(false)] this object? inObject) => inObject is null or Node { IsDestroyed: true };
}
