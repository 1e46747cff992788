namespace Fair.Engine;

/// <summary>A node with an animator. Hidden, it stands still, and nobody waits for it.</summary>
public abstract class Animated : Node
{
    protected Animated(string inName = "") : base(inName) => Animator = new Animator(this);

    public Animator Animator { get; }

    public void Play(string inState) => Animator.Play(inState);

    /// <summary><c>await chest.PlayToEnd("Open")</c></summary>
    public Task PlayToEnd(string inState) => Animator.PlayToEnd(inState);

    protected override void OnShow() => Animator.Wake();

    protected override void OnHide() => Animator.EndWait();
}
