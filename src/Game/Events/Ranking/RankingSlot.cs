using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>An entry of a board.</summary>
public sealed class RankingSlot : Overlay
{
    public const float HEIGHT = 90;

    private const string NOBODY = "--";

    private readonly Label rank = new(Lettering.Heading.In(Colors.Of(0xFFE9A8))), score = new("", Lettering.Heading, eTextAlign.Right);
    private readonly Label name = new("", Lettering.Heading.In(Colors.White), eTextAlign.Left) { IsPlain = true };
    private bool isOwn;

    public RankingSlot() : base(align: eAlign.Start)
    {
        (Width, Height) = (1032, HEIGHT);
        Add(
            new Panel(static size => new BoxPaint(size, 34, Colors.White.At(0.12f))) { rank }.At(44, 11, 68, 68),
            name.At(150, 15, 480, 60), new Image(Icons.Trophy, 50).At(748, 20), score.At(806, 15, 186, 60));
    }

    public void Initialize(RankData inEntry)
    {
        isOwn = inEntry.pId == CorluneManager.AccountId;
        rank.Text = inEntry.rank < 0 ? NOBODY : $"{inEntry.rank}";
        score.Text = inEntry.score < 1 ? NOBODY : $"{inEntry.score:N0}";
        name.Text = isOwn ? ContentsPartSystem.Instance.Account.Data.AccountData.UserNickname : inEntry.userName is { Length: > 0 } known ? known : NOBODY;
    }

    protected override void OnDraw(Painter inPainter) => (isOwn
        ? new BoxPaint(Size, 30, Colors.Of(0x1F6F52).At(0.85f), Colors.Of(0x8AF0A8), 4)
        : new BoxPaint(Size, 30, Colors.Of(0x2E1238).At(0.72f), Colors.Of(0xFFB3C4).At(0.28f), 3)).DrawWith(inPainter);
}
