using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A box that moves away from the covered borders and keeps its size.</summary>
public sealed class SafeAreaUI(eVerticalSetType setVertical, eHorizontalSetType setHorizontal = eHorizontalSetType.NONE) : Overlay
{
    protected override void OnStart()
    {
        var covered = SafeBorders.Of(Stage!, setVertical, setHorizontal);
        Position += new Vector2(covered.Left - covered.Right, covered.Top - covered.Bottom);
    }
}
