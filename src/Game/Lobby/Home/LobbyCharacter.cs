/*
 * A touchable figure that stands with its feet at a given point and idles until told to practise
 * or jump. Both go through Play, which waits for the clip and then returns to Idle.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Somebody who waits on the meadow for the next run, and can be talked to.</summary>
public sealed class LobbyCharacter : TouchArea
{
    private const float WIDTH = 120, HEIGHT = 130;

    /// <summary>
    /// Attack_1 stands here twice, so it comes up half the time.
    /// </summary>
    private static readonly string[] exercises = ["Attack_1", "Skill_1", "Attack_1", "Spawn"];

    private readonly Figure figure;
    private readonly float scale;

    public LobbyCharacter(string unit, float x, float y, float scale, bool isLookingRight) : base(unit)
    {
        this.scale = scale;
        // x and y are the middle of the lower edge: 410, 1024 at scale 1 gives an area from 350,
        // 894.
        this.At(x - scale * WIDTH / 2, y - scale * HEIGHT, scale * WIDTH, scale * HEIGHT);
        Add(figure = new Figure(unit) { Position = new Vector2(WIDTH / 2, HEIGHT) * scale, Scale = new Vector2(isLookingRight ? -scale : scale, scale) });
        Rest();
    }

    public void Practise() => Play(exercises[(int)(Luck.Chance.Value * exercises.Length) % exercises.Length]).Forget("an exercise");

    public void Jump() => Play("Spawn").Forget("a jump");

    /// <summary>Where the words come from, on the screen.</summary>
    public Vector2 Mouth => StageCenter - new Vector2(0, scale * 66);

    private async Task Play(string inClip)
    {
        await figure.Animator.PlayToEnd(inClip);
        // If another clip has taken over during the wait, going to Idle here would cut it short.
        if (figure.Animator.State == inClip) Rest();
    }

    private void Rest() => figure.Play("Idle");
}
