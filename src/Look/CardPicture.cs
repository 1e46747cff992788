namespace Fair.Game.Look;

/// <summary>What an upgrade card shows: its sign, or the unit that it calls.</summary>
public static class CardPicture
{
    private const int CALL = 3;

    public static Widget Of(BattleUpgradeInfo inCard, float inSize) => inCard is { UpgradeType: CALL, UpgradeValues: [var unitId, ..] }
        ? new FigureImage($"{unitId}", scale: inSize / 130)
        : new Image(AssetIcons.OfCard(inCard.ResId), inSize);

    /// <summary>The same in a cell of the card's grade.</summary>
    public static GradeCell CellOf(BattleUpgradeInfo inCard, float inSize) => new GradeCell(inCard.Grade, inSize).Holding(Of(inCard, inSize * (inSize < 100 ? 0.72f : 0.62f)));
}
