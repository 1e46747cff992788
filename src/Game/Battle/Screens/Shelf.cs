namespace Fair.Game.Battle.Screens;

/// <summary>What stands at the lower edge of the screen. It rises when it is needed and sinks out of the screen when it is not.</summary>
public sealed class Shelf : Node
{
    private const float RISING = 0.24f, SINKING = 0.22f, DEPTH = 1000;

    public Shelf(params ReadOnlySpan<Node> things) => Add(things);

    public void Rise()
    {
        this.StopTweens();
        Y = DEPTH;
        this.Over(RISING).MoveYTo(0);
    }

    /// <param name="inThen">Done when it is out of sight.</param>
    public void Sink(Action? inThen = null)
    {
        this.StopTweens();
        this.Over(SINKING).MoveYTo(DEPTH, Ease.In).Then(() => inThen?.Invoke());
    }
}
