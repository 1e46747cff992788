namespace Fair.Engine;

/// <summary>A switch between on and off.</summary>
public class Toggle : Button
{
    private bool isOn;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;
            isOn = value;
            OnChange?.Invoke(value);
        }
    }

    public Action<bool>? OnChange { get; set; }

    protected internal override void HandleClick()
    {
        if (IsEnabled && !IsBusy) IsOn = !IsOn;
        base.HandleClick();
    }
}
