/*
 * Places a white ring at a given position, plays it for 0.2 seconds and returns it through
 * DespawnObject in GoBack.
 */
using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>Something on the screen vanishes.</summary>
public sealed class DespawnUIEffect() : WideningRing(Colors.White, new Vector2(110))
{
    private const float SECONDS = 0.2f;

    public void PlayEffect(Vector2 inPos, Action? inCallback = null)
    {
        WorldPosition = inPos;
        Play(SECONDS, inCallback);
    }

    protected override void GoBack() => this.DespawnObject();
}
