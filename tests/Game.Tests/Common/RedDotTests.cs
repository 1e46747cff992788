/*
 * Checks that a RedDot's state travels up its chain of parents and is withdrawn when a dot moves,
 * is destroyed or goes back to a pool. The tests share one small tree: mail and quest stand under
 * tab, and tab under menu.
 */
namespace Fair.Game.Tests;

public sealed class RedDotTests
{
    private readonly Stage stage = new();
    private readonly RedDot menu = new();
    private readonly RedDot tab;
    private readonly RedDot mail, quest;

    public RedDotTests()
    {
        // The dots with parents are made here because a field initializer can't refer to another
        // field of the instance.
        tab = new RedDot { ParentDot = menu };
        (mail, quest) = (new RedDot { ParentDot = tab }, new RedDot { ParentDot = tab });
    }

    [Fact]
    public void ADotIsOnWhileAnyBelowItIs()
    {
        mail.SetActiveRedDot(true);
        quest.SetActiveRedDot(true);
        // One of two lit dots goes out, so the parents must stay on until the other follows.
        mail.SetActiveRedDot(false);
        Assert.True(tab.IsRedDotOn && menu.IsRedDotOn);
        quest.SetActiveRedDot(false);
        Assert.False(tab.IsRedDotOn || menu.IsRedDotOn);
        // A dot with others below it takes its state from them, so switching it on directly has no
        // effect.
        tab.SetActiveRedDot(true);
        Assert.False(tab.IsRedDotOn || menu.IsRedDotOn);
    }

    [Fact]
    public void ADotThatMovesOrIsDestroyedLightsItsOldParentNoMore()
    {
        var other = new RedDot();
        mail.SetActiveRedDot(true);
        mail.ParentDot = other;
        Assert.Equal((false, true), (menu.IsRedDotOn, other.IsRedDotOn));
        mail.Destroy();
        Assert.False(other.IsRedDotOn);
    }

    [Fact]
    public void APooledDotCountsAgainWhenItIsTakenOut()
    {
        var pool = new NodePool();
        var cell = new NodeTemplate<Node>("cell", () => new Node { new Node { new RedDot { ParentDot = menu } } });
        stage.Root.Add(pool);
        var copy = pool.Take(cell, stage.Root);
        copy.Find<RedDot>()!.SetActiveRedDot(true);
        Assert.True(menu.IsRedDotOn);
        copy.IsActive = false; // a hidden one still counts
        Assert.True(menu.IsRedDotOn);
        pool.Return(copy);
        Assert.False(menu.IsRedDotOn);
        // Nobody lights it again: the returned copy kept its own state and counts once more.
        pool.Take(cell, stage.Root);
        Assert.True(menu.IsRedDotOn);
    }
}
