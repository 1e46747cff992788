namespace Fair.Engine;

/// <summary>Starts what nobody awaits, so that its faults are told and never lost.</summary>
public static class Flow
{
    /// <summary>Lets the task run on by itself. A cancelled one ends silently, a failed one is logged.</summary>
    public static async void Forget(this Task inTask, string inWhere = "a flow")
    {
        try
        {
            await inTask;
        }
        catch (OperationCanceledException)
        {
            // Its owner left.
        }
        catch (Exception fault)
        {
            Log.Fault(fault, inWhere);
        }
    }
}
