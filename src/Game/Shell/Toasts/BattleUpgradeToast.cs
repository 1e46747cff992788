using System.Numerics;

namespace Fair.Game.Shell;

/// <summary>The card that was just won, with what it does. In the first battle it stays while the player is told about cards.</summary>
public sealed class BattleUpgradeToast : Overlay
{
    private const float STAYS = 1.4f, FLIGHT = 0.3f;

    /// <summary>Where the last card lies that the player has won.</summary>
    private static readonly Vector2 heldCards = new(1027, 174);

    private readonly ISceneBase scene;
    private readonly Widget box;

    public BattleUpgradeToast(BattleUpgradeInfo card, ISceneBase scene)
    {
        this.scene = scene;
        bool isRare = card.Grade >= 2;
        string text = UpgradeTexts.DescriptionInRun(card, BattleManager.Current?.Upgrade.CurrentActiveUpgradeDic, GameControl.LocalSheet.Upgrade);
        if (isRare) Add(new Rays(760) { Speed = 30 }.Sized(760, 760).Anchored(eAlign.Center, eAlign.Center));
        Height = 220;
        Add(box = Panel.Plum(new Sides(28, 24, 40, 24)));
        box.Add(new Row(gap: Space.L)
        {
            CardPicture.CellOf(card, 172),
            new Column(gap: Space.S, align: eAlign.Start)
            {
                new Label(UpgradeTexts.Name(card), Lettering.Heading, eTextAlign.Left),
                new Label(text, Lettering.Sentence, eTextAlign.Left, eTextFit.Wrap) { Width = 520 },
            },
        });
    }

    /// <summary>The player is being told about it: nothing takes its place.</summary>
    public bool IsExplained { get; private set; }

    private static bool IsToBeExplained => ContentsPartSystem.Instance.Tutorial is { } lessons && LessonScript.At(lessons.CheckActiveStep(LessonScript.ID)).End == eLessonEnd.Card;

    public async Task OnOpenToast()
    {
        scene.SoundSystem.PlaySFX("ingame_ui_upgrade_item");
        this.FadeIn(Motion.Quick);
        await box.ScaleFrom(0.6f, Motion.Normal, Ease.Back).Done;
        if (IsToBeExplained) await StartTutorial();
        else await Waits.Milliseconds(STAYS * 1000, Ended);
        this.FadeTo(0, FLIGHT, Ease.In);
        await box.Over(FLIGHT).MoveBy(heldCards - box.StageCenter, Ease.In).ScaleTo(0.1f, Ease.In).Done;
    }

    /// <summary>Two pages over the card. The game stands still while one is read, and goes on for a moment between them.</summary>
    private async Task StartTutorial()
    {
        IsExplained = true;
        await TellPage();
        await Waits.Milliseconds(200, Ended);
        await TellPage();
        if (IsToBeExplained) ContentsPartSystem.Instance.Tutorial.ConfirmStep(); // the lesson may have gone on without it
        IsExplained = false;
    }

    private async Task TellPage()
    {
        float speed = Clock.Scale;
        Clock.Scale = 0;
        try
        {
            var touched = new TaskCompletionSource();
            scene.TutorialSystem.ShowTutorialPage(
                new TutorialPageData(eTutorialType.DIALOGUE_MASKING, touched.SetResult, eMSGPosType.BOTTOM) { Target = box });
            await touched.Task.OrUntil(Ended);
        }
        finally
        {
            Clock.Scale = speed;
        }
    }
}
