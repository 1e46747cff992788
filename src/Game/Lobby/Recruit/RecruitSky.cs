namespace Fair.Game.Lobby;

/// <summary>The night over the balance. It grows brighter with each free board, until there are fireworks.</summary>
public sealed class RecruitSky : Node
{
    private const float FADE = 1;

    /// <summary>From this threshold on.</summary>
    private const int FIREWORKS = 7;

    private readonly Backdrop[] skyImages =
        [Backdrop.Night(), new("recruit-warm", Shade.Of(0x3A1458, 0x3A1748)), new("recruit-bright", Shade.Of(0x5A1E5C, 0x5A1E48))];

    private readonly Fireworks fireworks = new() { IsActive = false };
    private int shown;

    public RecruitSky()
    {
        Add(skyImages);
        Add(fireworks);
        foreach (var sky in skyImages) sky.IsActive = sky == skyImages[0];
    }

    /// <summary>The sky that belongs to this threshold fades in over the others, or away from them.</summary>
    public void Show(int inThreshold)
    {
        fireworks.IsActive = inThreshold >= FIREWORKS;
        int next = Math.Clamp(inThreshold - Recruitment.FIRST_THRESHOLD, 0, skyImages.Length - 1);
        if (next == shown) return;
        var (from, to) = (skyImages[shown], skyImages[next]);
        from.StopTweens(isCompleting: true);
        to.StopTweens(isCompleting: true);
        to.IsActive = true;
        if (next > shown) to.FadeIn(FADE).Then(() => from.IsActive = false);
        else
        {
            to.Alpha = 1;
            from.FadeOut(FADE).Then(() => (from.IsActive, from.Alpha) = (false, 1));
        }
        shown = next;
    }
}
