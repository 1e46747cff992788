using System.Numerics;

namespace Fair.Game.Look;

/// <summary>Leads to the neighbour at this side.</summary>
public sealed class ArrowButton : FairButton
{
    /// <param name="step">-1 for the one before, 1 for the next.</param>
    public ArrowButton(int step) : base(eButtonKind.Lilac, icon: Icons.Arrow, iconSize: 64)
    {
        Name = step < 0 ? "Previous" : "Next";
        this.Find<Image>()!.Scale = new Vector2(step, 1);
    }
}
