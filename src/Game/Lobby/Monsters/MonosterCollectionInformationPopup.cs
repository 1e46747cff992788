/*
 * Explains the album with a row of pictures, a help text and a button to close. The wish carries
 * no data, so the content is built once in the constructor and needs nothing on opening.
 */
namespace Fair.Game.Lobby;

/// <summary>Tells how the album of the monsters is filled.</summary>
public sealed record ShowMonsterRules : PopupWish;

[Popup(ePopupType.LOBBY_MONSTER_COLLECTION_INFO)]
public sealed class MonosterCollectionInformationPopup : PopupBase<ShowMonsterRules>
{
    public MonosterCollectionInformationPopup()
    {
        PopupFrame frame;
        Content = frame = new PopupFrame(Texts.LobbyMonsters, eMood.Neutral)
        {
            new Row(gap: 40) { new Image(Icons.MonsterBook, 150), new Image(Icons.Arrow, 64), new Image(Icons.Star, 130), new Image(Icons.Arrow, 64), new Image(Icons.Gift, 140) },
            new Label(Texts.LobbyMonstersHelp, Lettering.Sentence.At(32).In(Colors.Ink), fit: eTextFit.Wrap) { Width = 740 },
            new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Name) { OnClick = Close }.Sized(420, 128),
        };
        // The frame has its own way to close, which must lead to the same Close as the button
        // below.
        frame.OnClose = Close;
    }
}
