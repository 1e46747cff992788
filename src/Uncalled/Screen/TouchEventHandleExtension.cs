/*
 * Lets callers set or clear a listener per event on a widget, through one TouchEventHandler child
 * that Change finds or adds.
 */
namespace Fair.Game.Shell;

/// <summary>Hears the touches of any widget. Nobody hears one twice, however often he asks.</summary>
public static class TouchEventHandleExtension
{
    /// <summary>
    /// The values index the handler's array, so they must run from 0 without gaps.
    /// </summary>
    public enum Event
    {
        Enter = 0,
        Exit = 1,
        PointerDown = 2,
        Click = 3,
        PointerUp = 4,
        BeginDrag = 5,
        Drag = 6,
        EndDrag = 7,
    }

    /// <summary>False without a target.</summary>
    public static bool AddEvent(this Widget? target, Action<Pointer> action, Event type) => Change(target, type, heard => heard - action + action);

    /// <inheritdoc cref="AddEvent"/>
    public static bool ClearEvent(this Widget? target, Event type) => Change(target, type, static _ => null);

    /// <summary>
    /// inChange gets the present delegate, or null, and returns the new one. With A and B heard,
    /// adding A again gives B, then A.
    /// </summary>
    private static bool Change(Widget? inTarget, Event inType, Func<Action<Pointer>?, Action<Pointer>?> inChange)
    {
        if (inTarget == null) return false;
        var handler = inTarget.Children.OfType<TouchEventHandler>().FirstOrDefault();
        if (handler == null) inTarget.Add(handler = new TouchEventHandler());
        // An undefined value would fall outside the array, so it is skipped, yet the result is
        // still true.
        if (Enum.IsDefined(inType)) handler[inType] = inChange(handler[inType]);
        return true;
    }
}
