namespace Fair.Game.Lobby;

/// <summary>The place in the middle of the meadow where a unit shows itself.</summary>
internal static class UnitStage
{
    private const float FOOT_X = 55, FOOT_Y = 122;

    /// <param name="y">Where its feet stand.</param>
    public static FigureStand Place(Widget inStage, UnitInfo inUnit, float y, float scale)
    {
        var figure = new FigureStand(inUnit.ResId, inUnit.Grade, scale).At(Stage.Width / 2f - FOOT_X * scale, y - FOOT_Y * scale);
        inStage.Add(figure);
        return figure;
    }
}
