namespace Fair.Game.Look;

/// <summary>
/// What a button answers. It has one answer, so binding anew never makes it act twice;
/// while an awaited one runs, the button is busy.
/// </summary>
public static class ButtonExtension
{
    public static void ResetListener(this TouchArea? button, Action call) => Bind(button, call);

    public static void ResetListener(this TouchArea? button, Func<Task> call) => Bind(button, call);

    public static void ResetListener(this TextField? field, Action<string> call)
    {
        if (field != null) field.OnChange = call;
    }

    /// <summary>Nothing happens if the button answers something else by now.</summary>
    public static void RemoveListener(this TouchArea? button, Delegate call)
    {
        if (button != null && Equals(button.OnClick, call)) button.OnClick = null;
    }

    public static void RemoveAllListener(this TouchArea? button) => Bind(button, null);

    private static void Bind(TouchArea? button, Delegate? call)
    {
        if (button != null) button.OnClick = call;
    }
}
