using System.Numerics;

namespace Fair.Engine;

/// <summary>A place to touch: what it answers is set from outside. A click that starts something awaited is busy until that ends.</summary>
public class TouchArea : Widget
{
    /// <summary>A double click does not begin again what has just been answered; who wants it once more hardly notices.</summary>
    private const float ANSWERED = 0.25f;

    private Delegate? onClick;

    public TouchArea(string name = "") => (Name, IsTouchable) = (name, true);

    /// <summary>A method without parameters, awaited or not. Setting another one replaces it.</summary>
    public Delegate? OnClick
    {
        get => onClick;
        set
        {
            if (value?.Method.GetParameters().Length > 0 && value is not Action and not Func<Task>)
                throw new ArgumentException($"{value.Method} cannot answer a click: it wants something told.");
            onClick = value;
        }
    }

    public Action<Pointer>? OnPress { get; set; }

    /// <summary>The press ended, wherever and however.</summary>
    public Action<Pointer>? OnRelease { get; set; }

    /// <summary>What the last click started has not ended.</summary>
    public bool IsBusy { get; private set; }

    public override bool IsInviting => onClick != null && !IsBusy;

    protected internal override void HandlePress(Pointer inPointer) => OnPress?.Invoke(inPointer);

    protected internal override void HandleRelease(Pointer inPointer) => OnRelease?.Invoke(inPointer);

    protected internal override void HandleClick()
    {
        if (!IsBusy) Answer().Forget($"the click on {this}");
    }

    private async Task Answer()
    {
        IsBusy = true;
        double begun = Clock.RealTime;
        Flow.Errand = Purpose();
        try
        {
            switch (onClick)
            {
                case Action act: act(); break;
                case Func<Task> start: await start(); break;
                default: onClick?.DynamicInvoke(); break;
            }
        }
        finally
        {
            IsBusy = false;
            if (Clock.RealTime > begun) Renew(ANSWERED);
        }
    }

    private object? Purpose()
    {
        for (Node? node = this; node != null; node = node.Parent)
            if (node is IErrand { Errand: var errand }) return errand;
        return null;
    }
}
