namespace Fair.Game.Startup;

/// <summary>The fair in the evening, its sign, and the version. It stays from the first moment of the title to the last.</summary>
[Screen(eSceneType.TITLE)]
public sealed class TitleUICommon : UIBase
{
    private const float DAWN_SECONDS = 0.5f;

    private readonly EveningFair fair = new();
    private readonly Overlay sign = new();
    private readonly Label versionText = new(Lettering.Caption.In(Colors.White));

    public TitleUICommon()
    {
        Add(new MoonSky(), fair);
        Add(new ScreenBox
        {
            sign.Anchored(eAlign.Center, eAlign.Start, 0, 110),
            versionText.Anchored(eAlign.End, eAlign.End, -28, -24),
        });
    }

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        switch (inCurrentViewType)
        {
            case eSceneTaskType.TITLE_INIT:
                fair.FadeIn(DAWN_SECONDS);
                break;
            case eSceneTaskType.TITLE_A_LOGIN:
                ShowLogo();
                break;
            case eSceneTaskType.TITLE_GAMEASYNC:
                versionText.Text = "ver." + Device.AppVersion;
                break;
        }
    }

    protected override void OnUpdate()
    {
        float time = (float)Clock.RealTime;
        sign.Rotation = 1.1f * MathF.Sin(time * 0.9f);
        sign.Position = sign.Position with { Y = 110 + 7 * MathF.Sin(time * 1.3f) };
    }

    /// <summary>Once; a second log-in finds it there.</summary>
    private void ShowLogo()
    {
        if (sign.Children.Count > 0) return;
        string name = Texts.TitleName;
        var logo = new Logo(name == RuntimeEnv.APP_NAME ? "" : name); // the sign itself says it in English
        sign.Add(logo);
        logo.Appear();
        PlaySFX(SoundLocalization.velkarun_title);
    }
}
