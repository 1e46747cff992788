namespace Fair.Game.Events;

/// <summary>Places that bring the same.</summary>
public sealed record RankingBand(int First, int Last, eAssetType[] Rewards, int[] Amounts)
{
    /// <summary>The last band takes in everybody else.</summary>
    private const int EVERYBODY = 9_999_999;

    /// <summary>A band of two is told by its first place.</summary>
    public string Label => Last >= EVERYBODY ? Texts.RankingBandLast($"{First:N0}") : Last - First >= 2 ? Texts.RankingBand($"{First:N0}", $"{Last:N0}") : $"{First:N0}";
}

/// <summary>Lists what each place of a board brings at the end of the week.</summary>
public abstract class PrevRewardAbleGuidePopUp<TWish> : PopupBase<TWish> where TWish : PopupWish
{
    private const float ROW = 120;

    private readonly Column rows = new(gap: 12);

    private protected PrevRewardAbleGuidePopUp(string help) => Content = new RulesFrame(Texts.RankingRewards, help, rows) { OnClose = Close };

    protected abstract IEnumerable<RankingBand> Bands { get; }

    protected override Task OnOpenPopup()
    {
        rows.Clear();
        foreach (var band in Bands) rows.Add(Row(band));
        return Task.CompletedTask;
    }

    private static Panel Row(RankingBand inBand) => new Panel(static size => new BoxPaint(size, 28, Colors.PaperRow, Colors.PaperTab, 3), align: eAlign.Start)
    {
        inBand.First <= RankingLists.HONOURED && inBand.Last == inBand.First
            ? new Image($"icons/medal-{inBand.First}", 104).At(30, 8)
            : new Label(inBand.Label, Lettering.Name, eTextAlign.Left).At(44, 24, 380, 72),
        new Row(gap: 16, pack: eAlign.End) { inBand.Rewards.Zip(inBand.Amounts).Select(static prize => new RewardItem(prize.First, prize.Second, 100)) }.At(430, 10, 430, 100),
    }.Sized(880, ROW);
}
