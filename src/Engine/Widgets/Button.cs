namespace Fair.Engine;

/// <summary>Something to press that shows how it feels about it. How it looks is the game's affair.</summary>
public class Button : TouchArea
{
    private bool isHovered, isPressed;

    /// <summary>Off, it takes the press all the same, and answers with <see cref="OnRefuse"/>.</summary>
    public bool IsEnabled { get; set; } = true;

    /// <summary>It brings a sound of its own, or none.</summary>
    public bool IsSilent { get; init; }

    /// <summary>Pressed while it is off: the place to tell the reason.</summary>
    public Action? OnRefuse { get; set; }

    public override bool IsInviting => IsEnabled && !IsBusy;

    public virtual eButtonState State =>
        IsBusy ? eButtonState.Busy
        : !IsEnabled ? eButtonState.Disabled
        : isPressed ? eButtonState.Pressed
        : isHovered ? eButtonState.Hovered
        : eButtonState.Normal;

    protected internal override void HandleHover(bool isOver) => isHovered = isOver;

    protected internal override void HandlePress(Pointer inPointer)
    {
        isPressed = true;
        if (IsEnabled) base.HandlePress(inPointer);
    }

    protected internal override void HandleRelease(Pointer inPointer)
    {
        isPressed = false;
        if (IsEnabled) base.HandleRelease(inPointer);
    }

    protected internal override void HandleClick()
    {
        if (IsEnabled) base.HandleClick();
        else OnRefuse?.Invoke();
    }

    protected override void OnHide() => isHovered = isPressed = false;
}
