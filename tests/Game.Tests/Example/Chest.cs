/*
 * Plays the chest's opening to its end, then starts each reward's entrance 0.15 apart without
 * awaiting the animations themselves.
 */
namespace Fair.Game.Tests.Example;

internal sealed class Chest(Figure chest) : Node
{
    public async Task Reveal(IReadOnlyList<Widget> inRewards)
    {
        await chest.PlayToEnd("Open");
        foreach (var reward in inRewards)
        {
            reward.FadeIn(Motion.Quick);
            reward.ScaleFrom(0.6f, Motion.Normal, Ease.Back);
            await Delay(0.15f);
        }
    }
}
