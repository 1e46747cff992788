/*
 * Fills a hanging name tag with the player's portrait, name, account id, badges, level and one
 * record card for each of two modes. The changing values are read through Follow and ShowWhile
 * callbacks from the shared ContentsPartSystem, so the popup keeps no copy of them. Level and
 * experience are both derived from the account's total experience through the local sheet. The
 * edit button opens the nickname popup over this one.
 */
namespace Fair.Game.Popups;

public sealed record ShowProfile : PopupWish;

/// <summary>The player's name tag: who he is and how far he came.</summary>
[Popup(ePopupType.LOBBY_COMMON_PROFILE)]
public sealed class LobbyCommonProfilePopup : PopupBase<ShowProfile>
{
    /// <summary>The cards whose owners wear a badge.</summary>
    private const int VVIP = 101, VIP = 201;

    /// <summary>
    /// The same object as Content, kept under its own type so that Appear can call Swing.
    /// </summary>
    private readonly NameTag tag;

    public LobbyCommonProfilePopup() => Content = tag = new NameTag(Close)
    {
        new PortraitFrame("102001-archer-fox", 264, Colors.Of(0x6FC7E8)) { IsTouchable = false }.At(104, 506),
        new Panel(static size => new BoxPaint(size, 52, Shade.Mint, Colors.Ink)) { new Label(Lettering.Name).Follow(static () => Level.Level, static (label, level) => label.Text = $"{level}") }
            .At(292, 694, 104, 104),
        new Label("", Lettering.Title.Plain().In(Colors.Ink), eTextAlign.Left) { IsPlain = true }
            .Follow(static () => Account.UserNickname, static (label, name) => label.Text = name.Length > 0 ? name : "user").At(410, 496, 450, 90),
        new FairButton(eButtonKind.Lilac, icon: Icons.Edit, iconSize: 68) { Name = "Edit", OnClick = OnTouchEditNickName }.At(876, 486, 104, 104),
        new Panel(static size => new BoxPaint(size, 38, Colors.Of(0xF3E0BF))).At(410, 628, 570, 76),
        new Label(CorluneManager.AccountId, Lettering.Heading.In(Colors.Ink), eTextAlign.Left) { IsPlain = true }.At(440, 640, 430, 52),
        new CopyButton(60).At(884, 616, 96, 100),
        new Row(gap: 16) { Badge(VVIP), Badge(VIP) }.At(412, 724),
        new Label("", Lettering.Number.In(Colors.Ink), eTextAlign.Left)
            .Follow(static () => Level.Level, static (label, level) => label.Text = $"{Texts.LobbyProfileLevel} {level}").At(108, 822, 250, 60),
        new Gauge(Shade.Experience, 52).Follow(static () => Level, static (gauge, level) => UpdateGauge(gauge, level.Level, level.Exp)).At(436, 826, 544, 52),
        new Image(Icons.Experience, 74).At(363, 815),
        new RecordCard(Texts.ModeNormalShort, Icons.Star, Shade.Of(0x5A6BD8, 0x3B2F86), static () => Records.NormalData).At(104, 916),
        new RecordCard(Texts.ModeHardShort, Icons.Boss, Shade.Of(0xC23A50, 0x5E2060), static () => Records.HardData).At(550, 916),
    };

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private static IAccountData Account => Hub.Account.Data.AccountData;

    private static IUserBattleData Records => Hub.Battle.Data.UserBattleData;

    /// <summary>
    /// Worked out from UserExp at each read; level and remaining experience come from one lookup
    /// and so belong together.
    /// </summary>
    private static (int Level, long Exp) Level => GameControl.LocalSheet.Account.GetAccountLevel(Account.UserExp);

    protected override void Appear()
    {
        tag.FadeIn(Motion.Quick);
        tag.Swing();
    }

    /// <summary>
    /// The badge shows only while a subscription record exists for this card number, which also
    /// names its picture.
    /// </summary>
    private static Panel Badge(int inCard) => new Panel(static size => new BoxPaint(size, 40, Shade.Brass, Colors.Ink)) { new Image($"icons/shop/{inCard}", 62) }
        .Sized(80, 80).ShowWhile(() => Hub.Subscribe.GetUserSubscribeData(inCard) != null);

    private static void UpdateGauge(Gauge inGauge, int inLevel, long inExp)
    {
        // A level without a row in the table gets 0, which UpdateGauge treats as having no next
        // step.
        int next = GameControl.LocalSheet.Account.AccountPerLevelDic.TryGetValue(inLevel, out var row) ? row.NextExp : 0;
        inGauge.Text = $"{inExp:N0} / {next:N0}";
        // With 250 of 1000 the bar is a quarter full; with next at 0 it is full, and the division
        // is avoided.
        inGauge.Reset(next > 0 ? inExp / (float)next : 1);
    }

    private void OnTouchEditNickName() => Scene.ShowOver(new ChangeName()).Forget("a new name");
}
