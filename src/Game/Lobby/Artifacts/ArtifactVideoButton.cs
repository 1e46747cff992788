/*
 * Offers the video draw and, while the wait lasts, covers itself with a dark panel and a
 * countdown. Follow passes SecondsLeft to Show, which switches between the two looks.
 */
namespace Fair.Game.Lobby;

/// <summary>Opens the chest for a video, every few hours.</summary>
public sealed class ArtifactVideoButton : FairButton
{
    private readonly Label time = new(Lettering.Button), ready = new(Texts.Watch, Lettering.Name);
    private readonly Overlay blocker;

    public ArtifactVideoButton() : base(eButtonKind.Lilac)
    {
        Name = "Video";
        Add(
            new Image(Icons.Ad, 112).Anchored(eAlign.Center, eAlign.Start, 0, -2),
            ready.Anchored(eAlign.Center, eAlign.End, 0, -8),
            (blocker = new Panel(static size => new BoxPaint(size, 54, Colors.Night.At(0.62f)))
            {
                new Row(gap: 14) { new Image(Icons.Clock, 50), time }.Anchored(eAlign.Center, eAlign.End, 0, -18),
            }).Sized(332, 184).Anchored(eAlign.Center, eAlign.Center, 0, 0));
        this.Follow(static () => SecondsLeft, Show);
    }

    /// <summary>
    /// Rounded up, so the button is not ready early: 0.2 seconds left count as 1. The division
    /// needs the double, as whole ticks would drop the fraction. A time already past gives 0.
    /// </summary>
    internal static long SecondsLeft =>
        Math.Max(0, (long)Math.Ceiling((ContentsPartSystem.Instance.Artifact.GetNextFreeAdTime() - TimeStandard.Utc.Ticks) / (double)TimeSpan.TicksPerSecond));

    private void Show(long inSeconds)
    {
        (blocker.IsActive, ready.IsActive) = (inSeconds > 0, inSeconds == 0);
        if (inSeconds > 0) time.Text = GameControl.CloudTime.GetLeftTimeString(inSeconds, false);
    }
}
