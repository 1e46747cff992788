namespace Fair.Gallery;

/// <summary>A button that holds one of its states still, or lives when none is given.</summary>
public sealed class PosedButton : FairButton
{
    private readonly eButtonState? pose;

    public PosedButton(string text, eButtonState? pose) : base(eButtonKind.Sun, text, style: Lettering.Name)
    {
        this.pose = pose;
        IsEnabled = pose != eButtonState.Disabled;
        OnClick = () => Waits.Milliseconds(2000, Ended);
    }

    public override eButtonState State => pose ?? base.State;
}
