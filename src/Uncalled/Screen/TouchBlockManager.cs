namespace Fair.Game.Shell;

/// <summary>
/// For a block that one event begins and another ends; it never outlasts its scene.
/// Within one flow rather hold it: <c>using var block = Input.Block();</c>
/// </summary>
public sealed class TouchBlockManager : SingletonComponent<TouchBlockManager>
{
    private IDisposable? held;

    public bool IsBlock => held != null;

    /// <summary>On or off, however often it was called before. What others hold stays.</summary>
    public void SetBlock(bool block)
    {
        if (block == IsBlock) return;
        held?.Dispose();
        held = block ? Input.Block() : null;
    }

    protected override void OnDestroy() => SetBlock(false);
}
