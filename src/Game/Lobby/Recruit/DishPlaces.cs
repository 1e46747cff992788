using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Where the feet of each thing stand on a dish, from its middle, so that any number of them looks laid out on purpose.</summary>
internal static class DishPlaces
{
    private static readonly int[][] rows = [[], [1], [2], [1, 2], [2, 2], [2, 3], [3, 3], [2, 3, 2], [3, 3, 2], [3, 3, 3], [3, 4, 3]];

    public static (Vector2 Feet, float Scale) Of(int inPlace, int inOf)
    {
        int[] lines = rows[Math.Clamp(inOf, 1, rows.Length - 1)];
        int line = 0, place = inPlace;
        while (line < lines.Length - 1 && place >= lines[line]) place -= lines[line++];
        var (top, step, across, scale) = lines.Length switch { 1 => (62, 0, 170, 1.3f), 2 => (-36, 157, 124, 1.08f), _ => (-72, 120, 108, 0.86f) };
        return (new Vector2((place - (lines[line] - 1) / 2f) * across, top + line * step), scale);
    }
}
