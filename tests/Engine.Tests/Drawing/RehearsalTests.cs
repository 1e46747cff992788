/*
 * Checks that Rehearsal draws each node given to it one time, destroys it and then ends its task,
 * with an empty cast too.
 */
namespace Fair.Engine.Tests.Drawing;

public sealed class RehearsalTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void EachIsDrawnOnceAndLeaves(int inCount)
    {
        var stage = new Stage();
        using var view = new OffscreenView(108, 192);
        // Made into an array because the query would create new players each time it is gone
        // through.
        var cast = Enumerable.Range(0, inCount).Select(static _ => new Player()).ToArray();
        var done = Rehearsal.On(stage.Root, cast);
        // Ten frames leave room for the five players, however they are spread over them.
        for (int i = 0; i < 10; i++)
        {
            stage.Advance(1 / 60d);
            view.Draw(stage);
        }
        Assert.True(done.IsCompletedSuccessfully);
        Assert.All(cast, static one => Assert.Equal((1, true), (one.Drawn, one.IsDestroyed)));
        Assert.Empty(stage.Root.Children);
    }

    private sealed class Player : Node
    {
        public int Drawn { get; private set; }

        protected override void OnDraw(Painter inPainter) => Drawn++;
    }
}
