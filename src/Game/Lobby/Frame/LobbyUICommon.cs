namespace Fair.Game.Lobby;

/// <summary>The bar over the home of the lobby: who the player is, what he has, and the menu.</summary>
[Screen(eSceneTaskType.LOBBY_INIT, eSceneTaskType.LOBBY_MAIN, Layer = 10)]
public sealed class LobbyUICommon : UIBase
{
    private readonly CounterPill stamina = new(Icons.Stamina, hasPlus: true) { Width = 216 },
        gold = new(Icons.Gold, hasPlus: true) { Width = 214 },
        cash = new(Icons.Diamond, hasPlus: true) { Width = 182 };

    public LobbyUICommon()
    {
        Add(Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            new ProfileView { OnClick = () => Open(ePopupType.LOBBY_COMMON_PROFILE) }.At(22, 26),
            stamina.At(312, 50).Follow(Assets.LiveStamina, static (pill, text) => pill.Text = text),
            gold.At(546, 50).Counting(eAssetType.GOLD),
            cash.At(778, 50).Counting(eAssetType.CASH),
            new SideMenu().Filling(),
        });
        stamina.OnClick = () => Open(ePopupType.LOBBY_COMMON_STAMINA_PLUS);
        gold.OnClick = cash.OnClick = () => Scene.UpdateActiveTask(eSceneTaskType.LOBBY_SHOP);
    }

    private static IContentsPartAssets Assets => ContentsPartSystem.Instance.Assets;

    protected override void OnRegistEvent()
    {
        stamina.CountsIn(Scene, eAssetType.STAMINA);
        gold.CountsIn(Scene, eAssetType.GOLD);
        cash.CountsIn(Scene, eAssetType.CASH);
    }

    private void Open(ePopupType inPopup) => Scene.PopupSystem.RegistPopup(new PopupRegistData(inPopup));
}
