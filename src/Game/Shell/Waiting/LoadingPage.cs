namespace Fair.Game.Shell;

/// <summary>Covers the screen while one scene gives way to the next: friends on their way across the night.</summary>
public sealed class LoadingPage : Node
{
    /// <summary>After this nothing of the scene below is seen any more.</summary>
    public const double COVERS_AFTER_MILLISECONDS = 160;

    private const float FADE = 0.15f, HILL = 1360;
    private static readonly string[] walkers = ["101005-bandit-raccoon", "102001-archer-fox", "101007-hedgehog"];

    private readonly Label label = new("", Lettering.Name, eTextAlign.Left);
    private bool isBuilt;

    public LoadingPage() => IsActive = false;

    public void ShowPage()
    {
        if (IsActive && Alpha >= 1) return;
        Build();
        this.StopTweens();
        IsActive = true;
        this.FadeIn(FADE);
    }

    public void HidePage()
    {
        this.StopTweens();
        this.Over(FADE).FadeTo(0).Then(() => IsActive = false);
    }

    /// <summary>Goes on where the page of the last scene stood, and gives the view free when the scene is ready.</summary>
    internal async Task Open(Task inReady)
    {
        Build();
        (IsActive, Alpha) = (true, 1);
        try
        {
            await inReady;
        }
        finally
        {
            HidePage();
        }
    }

    protected override void OnUpdate()
    {
        int dots = 1 + (int)(Clock.RealTime / 0.4) % 3;
        label.Text = LoadingName + new string('.', dots);
    }

    private static string LoadingName => Texts.Loading;

    private void Build()
    {
        if (isBuilt) return;
        isBuilt = true;
        var friends = new Row(gap: 44, align: eAlign.End);
        foreach (string walker in walkers)
        {
            var stand = new FigureStand(walker, scale: 2.3f);
            stand.Figure.Play("Walk");
            friends.Add(stand);
        }
        Add(new Dimming(1), Backdrop.Night(), new Hill(HILL));
        Add(new ScreenBox
        {
            friends.Anchored(eAlign.Center, eAlign.End, 0, HILL + 36 - Stage.Height),
            label.Sized(new TextBlock(LoadingName + "...", Lettering.Name).Size.X + 2, 70).Anchored(eAlign.Center, eAlign.Start, 0, HILL + 110),
        });
    }
}
