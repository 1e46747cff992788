/*
 * Stacks a titled tape above a three-column grid with one item view per monster; a clicked item
 * hands itself to the caller's onTouch.
 */
namespace Fair.Game.Lobby;

/// <summary>The monsters of some waves under their strip of tape.</summary>
public sealed class MonsterCollectionGroup : Column
{
    private const int IN_ROW = 3;

    private static readonly float[] turns = [-1.1f, 0.7f, -0.5f, 0.9f, -0.8f, 1.1f];

    public MonsterCollectionGroup(string title, IEnumerable<MonsterInfo> monsters, Func<MonsterItemView, Task> onTouch) : base(gap: 10) => Add(
        new MonsterTape(title),
        new Grid(IN_ROW, 20)
        {
            monsters.Select((monster, index) =>
            {
                // The tilts repeat after six items: index 7 takes turns[1], 0.7 degrees.
                var item = new MonsterItemView(monster, turns[index % turns.Length]);
                item.OnClick = () => onTouch(item);
                return item;
            }),
        });
}
