/*
 * Shows the player's own rank, name and points at the foot of the boards. LobbyUIRanking hands
 * over the Own entry of the current board, which is null as long as he has none.
 */
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>The player's own entry, always in sight.</summary>
public sealed class OwnRankingSlot : Panel
{
    private static readonly TextStyle placed = Lettering.Number.In(Colors.Lantern), unplaced = Lettering.Counter.In(Colors.Lantern);

    private readonly Label rankText = new(placed);
    private readonly ScoreText scorePoint = new(Lettering.Name.In(Colors.GoldText), eTextAlign.Right, "--");
    private readonly Label nickName = new("", Lettering.Name, eTextAlign.Left) { IsPlain = true };

    public OwnRankingSlot() : base(static size => new ButtonPaint(eButtonKind.Mint, size, 34), align: eAlign.Start) => Add(
        new Panel(static size => new BoxPaint(size, 34, Colors.Ink.At(0.82f)), new Sides(12, 0)) { rankText }.At(18, 22, 168, 68),
        nickName.At(210, 20, 490, 72), new Image(Icons.Trophy, 66).At(716, 23), scorePoint.At(790, 20, 210, 72));

    /// <param name="inEntry">Nothing, or one without a rank, for whoever has done nothing yet.</param>
    public void Initialize(RankData? inEntry)
    {
        // Null and a rank of 0 or less both fail this pattern, so both read as unranked.
        rankText.Style = inEntry is { rank: > 0 } ? placed : unplaced;
        rankText.Text = inEntry is { rank: > 0 } ? $"{inEntry.rank:N0}" : Texts.RankingUnranked;
        // ScoreText shows its "--" for a score of 0.
        scorePoint.Score = inEntry?.score ?? 0;
        // Taken from the account, so that the name is there even without an entry.
        nickName.Text = ContentsPartSystem.Instance.Account.Data.AccountData.UserNickname;
    }
}
