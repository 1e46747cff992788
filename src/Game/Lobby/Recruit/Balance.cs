using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>The balance with its two moon dishes, and the hare judge who sits on it.</summary>
public sealed class Balance : Overlay
{
    private const string IDLE = "lobbyRecruit_king_idle";
    private const float TILT = 4.5f, SINK = 21, SWING = 0.5f, HARE = 2.05f;

    private readonly Image beam = new("scenery/balance-beam");
    private readonly Figure judge = new("judge-hare") { Position = new Vector2(540, 552), Scale = new Vector2(HARE) };

    public Balance() : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, 1160);
        beam.Pivot = new Vector2(0.5f, 36 / 70f);
        Add(
            new Image("scenery/balance-post").At(480, 550),
            beam.At(210, 560),
            Left.At(16, 570),
            Right.At(548, 570),
            new Image("scenery/balance-seat").At(424, 532),
            judge);
        Play(IDLE);
    }

    public Dish Left { get; } = new();

    public Dish Right { get; } = new();

    /// <summary>Where the judge sits, on the screen: his lights come from there.</summary>
    public static Vector2 Moon => new(540, 330);

    public void Play(string inState) => judge.Play(inState);

    /// <summary>What he does once, and then he sits as before.</summary>
    public void PlayOnce(string inState) => PlayAndRest(inState).Forget("the hare judge");

    /// <summary>The judge turns to a side and strikes; that dish sinks into the light, the other one rises and fades.</summary>
    public void Judge(bool isLeft)
    {
        judge.Scale = new Vector2(isLeft ? HARE : -HARE, HARE);
        PlayOnce(isLeft ? "lobbyRecruit_king_o" : "lobbyRecruit_king_x");
        Tip(isLeft ? -1 : 1, SWING, Ease.OutElastic);
        var (winner, loser) = isLeft ? (Left, Right) : (Right, Left);
        winner.Shine(true, Motion.Instant);
        loser.Shine(false, Motion.Instant);
        loser.Fade();
    }

    /// <summary>For the next board the dishes hang level again.</summary>
    public void Empty()
    {
        Left.Empty();
        Right.Empty();
        judge.Scale = new Vector2(HARE);
        Left.Shine(false, Motion.Normal);
        Right.Shine(false, Motion.Normal);
        Tip(0, Motion.Slow, Ease.Back);
    }

    /// <summary>At once as if nothing had ever lain on it.</summary>
    public void Reset()
    {
        foreach (var part in (Node[])[beam, Left, Right]) part.StopTweens();
        foreach (var dish in (Dish[])[Left, Right])
        {
            dish.Empty();
            dish.Shine(0);
            dish.Y = 570;
        }
        beam.Rotation = 0;
        judge.Scale = new Vector2(HARE);
        Play(IDLE);
    }

    protected override void OnUpdate() => judge.LookAt(Input.Pointer);

    private async Task PlayAndRest(string inState)
    {
        await judge.PlayToEnd(inState);
        if (judge.Animator.State == inState) judge.Play(IDLE);
    }

    /// <summary>-1 to the left, 1 to the right.</summary>
    private void Tip(int inSide, float inSeconds, Ease inEase)
    {
        beam.TurnTo(inSide * TILT, inSeconds, inEase);
        Left.Over(inSeconds).MoveYTo(570 - inSide * SINK, inEase);
        Right.Over(inSeconds).MoveYTo(570 + inSide * SINK, inEase);
    }
}
