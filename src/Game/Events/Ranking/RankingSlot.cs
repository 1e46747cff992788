/*
 * Draws one row of the long list below the podium. The list in LobbyUIRanking makes the slots and
 * calls Initialize with an entry, and OnDraw then colours the row by isOwn.
 */
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>An entry of a board.</summary>
public sealed class RankingSlot : Overlay
{
    /// <summary>
    /// The list is given this height for its rows, so both change together.
    /// </summary>
    public const float HEIGHT = 90;

    private const string EMPTY_STRING = "--";

    private readonly Label rankText = new(Lettering.Heading.In(Colors.Lantern));
    private readonly ScoreText scorePoint = new(Lettering.Heading, eTextAlign.Right, EMPTY_STRING);
    private readonly Label nickName = new("", Lettering.Heading.In(Colors.White), eTextAlign.Left) { IsPlain = true };
    private bool isOwn;

    public RankingSlot() : base(align: eAlign.Start)
    {
        (Width, Height) = (1032, HEIGHT);
        Add(
            new Panel(static size => new BoxPaint(size, 34, Colors.White.At(0.12f))) { rankText }.At(44, 11, 68, 68),
            nickName.At(150, 15, 480, 60), new Image(Icons.Trophy, 50).At(748, 20), scorePoint.At(806, 15, 186, 60));
    }

    /// <summary>
    /// Sets everything that differs between entries, so a slot can take one after another.
    /// </summary>
    public void Initialize(RankData inEntry)
    {
        isOwn = inEntry.pId == CorluneManager.AccountId;
        // Only a negative rank reads "--"; 0 is printed as it is.
        rankText.Text = inEntry.rank < 0 ? EMPTY_STRING : $"{inEntry.rank}";
        scorePoint.Score = inEntry.score;
        // The same source as in OwnRankingSlot, so both show the player under one name.
        nickName.Text = isOwn ? ContentsPartSystem.Instance.Account.Data.AccountData.UserNickname : inEntry.userName is { Length: > 0 } known ? known : EMPTY_STRING;
    }

    protected override void OnDraw(Painter inPainter) => (isOwn
        ? new BoxPaint(Size, 30, Colors.Of(0x1F6F52).At(0.85f), Colors.Of(0x8AF0A8), 4)
        : new BoxPaint(Size, 30, Colors.Of(0x2E1238).At(0.72f), Colors.Of(0xFFB3C4).At(0.28f), 3)).DrawWith(inPainter);
}
