namespace Fair.Game.Lobby;

/// <summary>Counts the things that the winning dish has brought against what a free board takes.</summary>
public sealed class WinnersPill : Overlay
{
    private readonly Widget full;
    private readonly Label pickupCountText = new(Lettering.Name);
    private readonly Image star = new(Icons.Star, 60);

    public WinnersPill() : base(align: eAlign.Start) => Add(
        new Panel(static size => new BoxPaint(size, 37, Colors.Ink)).Filling(),
        new Panel(static size => new BoxPaint(size, 31, Colors.Plum)).At(6, 6, 200, 62),
        full = new Panel(static size => new BoxPaint(size, 31, Shade.Mint)).At(6, 6, 200, 62),
        star.At(14, 6),
        pickupCountText.At(68, 6, 130, 62));

    /// <summary>Where the winners fly to, on the screen.</summary>
    public System.Numerics.Vector2 Goal => star.StageCenter;

    public void Show(int inCount, int inThreshold)
    {
        pickupCountText.Text = inThreshold == Recruitment.LAST_THRESHOLD ? $"{inCount} / -" : $"{inCount} / {inThreshold}";
        full.IsActive = inCount >= inThreshold && inThreshold != Recruitment.LAST_THRESHOLD;
    }

    /// <summary>Another one has arrived.</summary>
    public void Hop()
    {
        star.StopTweens(isCompleting: true);
        star.Over(Motion.Instant).ScaleTo(1.35f).Then(Motion.Quick).ScaleTo(1);
    }
}
