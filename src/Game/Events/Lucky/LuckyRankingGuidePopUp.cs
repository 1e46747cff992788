namespace Fair.Game.Events;

/// <summary>How lucky points are won.</summary>
public sealed record LuckyRules : PopupWish;

[Popup(ePopupType.LOBBY_LUCKY_RANKING_GUIDE)]
public sealed class LuckyRankingGuidePopUp : PopupBase<LuckyRules>
{
    public LuckyRankingGuidePopUp() => Content = new RulesFrame(Texts.LuckyTrack, Texts.LuckyHelp, new Column(gap: Space.M)
    {
        TableLoader.Table.LuckyRankingSlotPoint.Values.Select(static row => new Row(gap: Space.L)
        {
            new GradeCell(GradeOf(row.Grade), 92, Icons.ReelUnit),
            new Label(Texts.Grade(GradeOf(row.Grade)), Lettering.Heading.In(Colors.Ink), eTextAlign.Left) { Width = 320 },
            new Label($"+{row.Point:N0}", Lettering.Number.In(Colors.Rust), eTextAlign.Right) { Width = 180 },
        }),
    }) { OnClose = Close };

    /// <summary>The reels count the alike, of which it takes three for the lowest grade.</summary>
    private static int GradeOf(eSlotGrade inGrade) => (int)inGrade - (int)eSlotGrade.NORMAL + 1;
}
