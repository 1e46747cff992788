namespace Fair.Game.Startup;

/// <summary>The ways in, on a platform that leaves the choice to the player.</summary>
[Screen(eSceneTaskType.TITLE_M_LOGIN, Layer = 2)]
public sealed class TitleUILoginManual : UIBase
{
    public TitleUILoginManual() => Add(new ScreenBox
    {
        new FairButton(eButtonKind.Mint, Texts.OnlineLogInAgain, style: Lettering.Name)
        {
            OnClick = () => Scene.UpdateActiveTask(eSceneTaskType.TITLE_A_LOGIN),
        }.Sized(460, 140).Anchored(eAlign.Center, eAlign.End, 0, -130),
    });
}
