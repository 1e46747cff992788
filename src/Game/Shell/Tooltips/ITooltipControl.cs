namespace Fair.Game.Shell;

/// <summary>Explains what was touched, one thing at a time. The next touch elsewhere and the back key close it.</summary>
public interface ITooltipControl
{
    Tooltip? CurrentTooltip { get; }

    /// <summary>Does not open when there is nothing to tell.</summary>
    void ShowTooltip(TooltipShowData inTooltipShowData);

    /// <summary>Shows the text of this id beside something.</summary>
    void ShowText(Node inAnchor, string inText);

    void CloseTooltip();
}
