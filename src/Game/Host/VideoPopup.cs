/*
 * Plays a parade of six seconds and closes with true when it was seen to the end, or false when
 * the player left early. OnUpdate adds up the time and passes it on to the parade, the gauge and
 * the texts. Leaving asks first, and isAsking stops the time until the answer is there. Once
 * IsOver holds, the exit button gives way to the claim button.
 */
namespace Fair.Game.Host;

/// <summary>Shows a video. It was seen to its end, or left before.</summary>
public sealed record WatchVideo : PopupWish<bool>;

/// <summary>A little show in place of an advertisement.</summary>
[Popup(ePopupType.PLATFORM_VIDEO)]
public sealed class VideoPopup : PopupBase<WatchVideo, bool>
{
    private const float LENGTH = 6;

    private readonly Parade parade;
    private readonly Label timeText;
    private readonly Gauge progress;
    private readonly FairButton exitButton, claimButton;
    private float time;
    private bool isAsking;

    public VideoPopup()
    {
        Dim = 0.9f;
        Content = new Column(gap: 32)
        {
            new Label(Texts.DesktopVideoTitle, Lettering.Title),
            (parade = new Parade()),
            (progress = new Gauge(Shade.Sun, fill: 0) { Width = Parade.BREADTH }),
            (timeText = new Label(Lettering.Button)),
            new Overlay
            {
                (exitButton = new FairButton(eButtonKind.Cream, Texts.DesktopVideoExit, style: Lettering.Name)
                    { OnClick = Leave }.Sized(400, 128)),
                (claimButton = new FairButton(eButtonKind.Mint, Texts.CommonClaim, style: Lettering.Name)
                    { OnClick = () => Close(true) }.Sized(400, 128)),
            },
        };
    }

    private bool IsOver => time >= LENGTH;

    protected override Task OnOpenPopup()
    {
        // The time goes back first, because Show reads it to choose the text and the button.
        time = 0;
        progress.Reset(0);
        parade.Begin();
        Show();
        return Task.CompletedTask;
    }

    protected internal override void OnTouchAndroidBackKey()
    {
        // After the end the back key claims like the button does. Before it, the key asks, unless
        // the question is already open.
        if (IsOver) Close(true);
        else if (!isAsking) Leave().Forget("leaving a video");
    }

    protected override void OnUpdate()
    {
        // The return after the end also makes the celebration and its sound happen once per
        // showing: the frame that crosses LENGTH is the last to get past here.
        if (isAsking || IsOver) return;
        time += Clock.UnscaledDelta;
        // The last frame mostly oversteps, such as 6.01 of 6 seconds, so the part is capped at 1.
        parade.Place = progress.Fill = Math.Min(1, time / LENGTH);
        Show();
        if (!IsOver) return;
        parade.Celebrate();
        PlaySFX("outgame_reward_pop");
    }

    /// <summary>The show waits for the answer.</summary>
    private async Task Leave()
    {
        isAsking = true;
        // Whether the player stays or the dialog fails, the flag must fall, or the show would
        // stand still for good.
        try
        {
            if (await Scene.ShowOver(new DialogContext(Texts.DesktopVideoLeave) { YesText = Texts.DesktopVideoExit, NoText = Texts.DesktopVideoStay })) Close(false);
        }
        finally
        {
            isAsking = false;
        }
    }

    private void Show()
    {
        // Rounded up, so the count starts at 6 and 0.2 seconds left still read as 1, not 0.
        timeText.Text = IsOver ? Texts.DesktopVideoDone : Texts.DesktopVideoLeft((int)MathF.Ceiling(LENGTH - time));
        (exitButton.IsActive, claimButton.IsActive) = (!IsOver, IsOver);
    }
}
