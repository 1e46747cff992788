namespace Fair.Game.Popups;

/// <summary>Takes the player's account id along, for letters to the fair.</summary>
public sealed class CopyButton : FairButton
{
    public CopyButton(float iconSize = 70) : base(eButtonKind.Sky, icon: Icons.Copy, iconSize: iconSize)
    {
        Name = "Copy";
        OnClick = static () =>
        {
            Stage.Current.Window.Clipboard = CorluneManager.AccountId;
            ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.Copied);
        };
    }
}
