/*
 * Builds the title's sky, fair, sign and version line once, then lets the tasks of the title bring
 * them to life. UpdateView fades the fair in at TITLE_INIT, hangs the logo on the sign at
 * TITLE_A_LOGIN and fills in the version at TITLE_GAMEASYNC. OnUpdate keeps the sign swaying all
 * the while, even when it is still empty.
 */
using System.Numerics;
using Fair.Game.Common;
using Fair.Game.Look;

namespace Fair.Game.Shell;

/// <summary>The fair in the evening, its sign, and the version. It stays from the first moment of the title to the last.</summary>
[Screen(eSceneType.TITLE)]
public sealed class TitleUICommon : UIBase
{
    private const float DAWN_SECONDS = 0.5f;

    /// <summary>
    /// Listed from back to front: Y goes from 1012 to 1330 and the scale from 1 to 2, neither ever
    /// falling. Put a new friend where its Y belongs.
    /// </summary>
    private static readonly (string Figure, int X, int Y, float Scale, bool IsLookingRight)[] troupe =
    [
        ("103001-mage-owl", 408, 1012, 1, true), ("104007-gunner-duck", 690, 1012, 1, false), ("105208-healer-sheep", 214, 1080, 1.2f, true),
        ("105201-mecha-hamster", 880, 1080, 1.25f, false), ("105209-poison-toad-king", 176, 1300, 1.5f, true), ("105007-ninja-cat", 908, 1300, 1.55f, false),
        ("105106-dragon-rider-mouse", 552, 1330, 2, false),
    ];

    private static readonly SkiaSharp.SKColor ground = Colors.Of(0x2A1748);

    private readonly Node fair;
    private readonly Overlay sign = new();
    private readonly Label versionText = new(Lettering.Caption.In(Colors.White));

    public TitleUICommon()
    {
        Add(new MoonSky());
        // The sky stays outside this node, so the fade at TITLE_INIT brings the fair up before a
        // sky that is already there.
        Add(fair = new Node("Fair")
        {
            Backdrop.Fair(),
            new Fireflies(),
            troupe.Select(Stand),
            new Veil(1290, 320, (0, ground.WithAlpha(0)), (0.3f, ground.At(0.5f)), (0.64f, ground.At(0.97f)), (1, ground)),
        });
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
        // Swings 1.1 to either side, once in about 7 seconds (2π / 0.9).
        sign.Rotation = 1.1f * MathF.Sin(time * 0.9f);
        // Bobs between 103 and 117 in about 4.8 seconds, out of step with the swing. The 110
        // repeats the sign's offset in the constructor, so change both together.
        sign.Position = sign.Position with { Y = 110 + 7 * MathF.Sin(time * 1.3f) };
    }

    /// <summary>Once; a second log-in finds it there.</summary>
    private void ShowLogo()
    {
        // The sign's child serves as the mark that the logo hangs, which also keeps the title's
        // voice from being heard twice.
        if (sign.Children.Count > 0) return;
        string name = LocalizationManager.GetLocalizationString("title_name");
        var logo = new Logo(name == RuntimeEnv.APP_NAME ? "" : name); // the sign itself says it in English
        sign.Add(logo);
        logo.Appear();
        PlaySFX(SoundLocalization.velkarun_title);
    }

    private static Figure Stand((string Figure, int X, int Y, float Scale, bool IsLookingRight) inFriend)
    {
        var (picture, x, y, scale, isLookingRight) = inFriend;
        // The pictures look left, so a negative X scale mirrors those who look right: the owl gets
        // (-1, 1), the mouse (2, 2).
        var figure = new Figure(picture) { Position = new Vector2(x, y), Scale = new Vector2(isLookingRight ? -scale : scale, scale) };
        figure.Play("Idle");
        return figure;
    }
}
