/*
 * Shows what a draw from the artifact chest costs beside the keys the player holds, and follows
 * both numbers. It sets no OnClick itself; what a press does is up to its owner.
 */
namespace Fair.Game.Lobby;

/// <summary>Opens the chest for some keys.</summary>
public sealed class ArtifactDrawButton : FairButton
{
    public ArtifactDrawButton() : base(eButtonKind.Sun)
    {
        Name = "Draw";
        Add(new Overlay(align: eAlign.Start)
        {
            new Image(Icons.Chest, 176).At(-2, -6),
            new Label(Texts.LobbyArtifactDraw, Lettering.Loud.At(76)).At(180, 0, 412, 96),
            new Row(gap: 12, padding: new Sides(18, 0, 26, 0))
            {
                new Image(Icons.ArtifactKey, 60),
                new Label(Lettering.Number).Follow(static () => (Held: ContentsPartSystem.Instance.Assets.Data.AssetData.ArtifactToken, Price), static (label, keys) =>
                    label.Text = keys.Held < keys.Price ? $"{Colors.InTooLittle(keys.Held)}/{keys.Price}" : StringUtil.ParsingShare(keys.Held, keys.Price)),
            }.OnPill(0.85f).Sized(250, 64).At(261, 98),
        }.Sized(600, 176));
    }

    /// <summary>
    /// Read from the sheet at each call, so the label follows a changed price as well.
    /// </summary>
    internal static int Price => GameControl.LocalSheet.Pickup.ArtifactTokenCost;
}
