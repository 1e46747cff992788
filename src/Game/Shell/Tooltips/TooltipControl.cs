/*
 * Holds the one open tooltip, made from a typed number or from plain text, and places it at its
 * anchor. Both ways in meet in Show, which closes the old tooltip first, even if there is nothing
 * new to tell. Touches are heard only between OnShow and OnHide.
 */
namespace Fair.Game.Shell;

public sealed class TooltipControl : Node, ITooltipControl
{
    public Tooltip? CurrentTooltip { get; private set; }

    public void ShowTooltip(TooltipShowData inTooltipShowData) =>
        Show(TooltipTexts.Make(inTooltipShowData.TooltipType, inTooltipShowData.Id), inTooltipShowData.Anchor, inTooltipShowData.Offset);

    public void ShowText(Node inAnchor, string inText) => Show(new Tooltip(inText), inAnchor, null);

    public void CloseTooltip()
    {
        CurrentTooltip?.Destroy();
        CurrentTooltip = null;
    }

    protected override void OnShow() => Input.Pressed += CloseByTouch;

    protected override void OnHide() => Input.Pressed -= CloseByTouch;

    private void Show(Tooltip? inTooltip, Node inAnchor, float? inOffset)
    {
        CloseTooltip();
        if (inTooltip == null) return;
        CurrentTooltip = inTooltip;
        Add(inTooltip);
        if (inAnchor is Widget widget) inTooltip.PointAt(widget.StageCenter, inOffset ?? widget.Size.Y / 2);
        else inTooltip.PointAt(inAnchor.StageMatrix.Translation, inOffset ?? 0);
        inTooltip.ScaleFrom(0.8f, Motion.Quick, Ease.Back);
    }

    private void CloseByTouch(Widget? inTouched)
    {
        // Climbs from the touched widget through its parents, so a touch on anything inside the
        // tooltip leaves it open.
        for (Node? node = inTouched; node != null; node = node.Parent)
            if (node == CurrentTooltip) return;
        CloseTooltip();
    }
}
