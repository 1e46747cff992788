namespace Fair.Game.Look;

public static class Arrivals
{
    private const float STEP = 0.016f;

    /// <summary>
    /// Has the cells of a list appear one after another, a frame apart. A list that opens has so much to paint for the first time
    /// that it would be felt, if all came at once.
    /// </summary>
    /// <param name="inSeen">So many are seen; the others wait where they are.</param>
    public static void AppearInTurn(this IEnumerable<Widget> inCells, int inSeen)
    {
        float wait = 0;
        foreach (var cell in inCells.Take(inSeen))
        {
            cell.Over(Motion.Quick).FadeIn().ScaleFrom(Motion.NearlyGrown, Ease.Back).Delay(wait);
            wait += STEP;
        }
    }
}
