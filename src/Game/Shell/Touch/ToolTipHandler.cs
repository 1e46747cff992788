namespace Fair.Game.Shell;

/// <summary>Explains what it lies on when it is tapped: <c>icon.Add(new ToolTipHandler("asset_desc_001").Filling())</c>.</summary>
public sealed class ToolTipHandler : TouchArea
{
    public ToolTipHandler(string toolTipText = "") : base(nameof(ToolTipHandler))
    {
        ToolTipText = toolTipText;
        OnClick = ShowToolTip;
    }

    /// <summary>The id of the text; without one nothing shows.</summary>
    public string ToolTipText { get; set; }

    public void ShowToolTip()
    {
        if (ToolTipText != "") ScenebaseSystem.CurrentScene?.TooltipSystem.ShowText(this, ToolTipText);
    }
}
