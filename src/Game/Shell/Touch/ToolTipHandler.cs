namespace Fair.Game.Shell;

/// <summary>Explains what it lies on when it is tapped: <c>icon.Add(new ToolTipHandler(Texts.LobbyHome).Filling())</c>.</summary>
public sealed class ToolTipHandler : TouchArea
{
    public ToolTipHandler(string toolTipText = "") : base(nameof(ToolTipHandler))
    {
        ToolTipText = toolTipText;
        OnClick = ShowToolTip;
    }

    /// <summary>Without a text nothing shows.</summary>
    public string ToolTipText { get; set; }

    public void ShowToolTip()
    {
        if (ToolTipText != "") ScenebaseSystem.CurrentScene?.TooltipSystem.ShowText(this, ToolTipText);
    }
}
