/*
 * Shows profile, stamina, gold and diamonds at the top of the lobby, together with the menu
 * button. The numbers follow the live account and assets, and a touch on each leads to its popup
 * or shop section. During the first visit a shield takes the touches while TutorialAction, heard
 * through StartTutorial, sets off the guided round. The shield goes when that round ends in any
 * way, or when tutorial id 0 is reported.
 */
namespace Fair.Game.Lobby;

/// <summary>The bar over the home of the lobby: who the player is, what he has, and the menu. It also leads the first visit.</summary>
[Screen(eSceneTaskType.LOBBY_INIT, eSceneTaskType.LOBBY_MAIN, Layer = 10)]
public sealed class LobbyUICommon : UIBase
{
    private readonly ProfileView profileView = new();
    private readonly AssetItemView staminaView = new(Icons.Stamina, hasPlus: true) { Width = 210 },
        goldView = new(Icons.Gold, hasPlus: true) { Width = 210 },
        cashView = new(Icons.Diamond, hasPlus: true) { Width = 210 };

    private readonly LobbyMenuButton lobbyMenuButton = new();

    /// <summary>Lies over everything until the player has been shown round.</summary>
    private readonly ScreenBox shield = new(eScreenPart.Whole) { IsTouchable = true, IsActive = HomeLesson.IsDue };

    /// <summary>
    /// Stamina follows a ready text, with the time to the next point in a chip below it, which
    /// hides when the text is empty. Gold and cash go through Counting, which rolls the number up.
    /// </summary>
    public LobbyUICommon()
    {
        Add(Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            profileView.At(22, 26),
            staminaView.At(312, 50).Follow(Assets.LiveStamina, static (pill, text) => pill.Text = text),
            new Overlay
            {
                new Chip("", fill: Colors.Night.At(0.7f), style: Lettering.Counter.At(26).In(Colors.GoldText), height: 34)
                    .Follow(static () => RestOfStamina, static (chip, rest) => (chip.Text, chip.IsActive) = (rest, rest.Length > 0)),
            }.At(312, 112, 216, 34),
            goldView.At(530, 50).Counting(eAssetType.GOLD),
            cashView.At(748, 50).Counting(eAssetType.CASH),
        });
        // The shield is added last so that it also covers the menu button.
        Add(lobbyMenuButton, shield);
        profileView.OnClick = OnTouchProfile;
        staminaView.OnClick = OnTouchStaminaPlus;
        goldView.OnClick = () => OnTouchGoodsPlus(eShopSection.GOLD);
        cashView.OnClick = () => OnTouchGoodsPlus(eShopSection.DIAMONDS);
    }

    private static IContentsPartAssets Assets => ContentsPartSystem.Instance.Assets;

    /// <summary>Until the next one comes by itself; empty when it is full.</summary>
    private static string RestOfStamina =>
        Assets.UntilNextStamina is { Ticks: > 0 } rest ? StringUtil.ParsingLocalizedRemainTimeToMS(rest.Ticks / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond) : "";

    /// <summary>False if it was closed already.</summary>
    public bool CloseMenu() => lobbyMenuButton.Close();

    /// <summary>
    /// Subscribes to the tutorial here and lets go in OnReleaseEvent. The two must stay paired, or
    /// one tutorial step could start the round twice.
    /// </summary>
    protected override void OnRegistEvent()
    {
        profileView.Face.CountsIn(Scene, eAssetType.USER_EXP);
        staminaView.CountsIn(Scene, eAssetType.STAMINA);
        goldView.CountsIn(Scene, eAssetType.GOLD);
        cashView.CountsIn(Scene, eAssetType.CASH);
        Handler.TutorialAction += StartTutorial;
    }

    protected override void OnReleaseEvent() => Handler.TutorialAction -= StartTutorial;

    private void StartTutorial(int inTutorialId, int inTutorialStep)
    {
        // Id 0 only lifts the shield. Step 1 of the home lesson starts the round, and every other
        // pair is ignored.
        if (inTutorialId == 0) shield.IsActive = false;
        else if ((inTutorialId, inTutorialStep) == (HomeLesson.ID, 1)) ShowRound().Forget("the first visit");
    }

    private async Task ShowRound()
    {
        // The finally block matters: if the lesson throws, the shield would otherwise stay and the
        // player could touch nothing in the lobby.
        try
        {
            await new HomeLesson(Scene).Play();
        }
        finally
        {
            shield.IsActive = false;
            ContentsPartSystem.Instance.Tutorial.BreakOff(HomeLesson.ID); // nothing, unless the player was called away
        }
    }

    private void OnTouchProfile() => Scene.Open(new ShowProfile());

    private Task OnTouchStaminaPlus() => Scene.Show(new MoreStamina());

    private void OnTouchGoodsPlus(eShopSection inSection) => Scene.GoToShop(inSection);
}
