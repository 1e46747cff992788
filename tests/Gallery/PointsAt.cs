namespace Fair.Gallery;

/// <summary>Lets a tooltip find its source once both stand in their places.</summary>
public sealed class PointsAt : Overlay
{
    private readonly Tooltip tooltip;
    private readonly Widget source;

    public PointsAt(Tooltip inTooltip, Widget inSource) : base(align: eAlign.Start)
    {
        (tooltip, source) = (inTooltip, inSource);
        this.At(0, 0, Stage.Width, Stage.Height);
        Add(tooltip);
    }

    protected override void OnStart()
    {
        Stage!.LayOut();
        tooltip.PointAt(source, 560);
    }
}
