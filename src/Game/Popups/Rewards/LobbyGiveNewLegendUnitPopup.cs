namespace Fair.Game.Popups;

/// <summary>A myth has come. Copies of one who is here already have become stones.</summary>
public sealed record NewMyth(int UnitId, uint Count) : PopupWish;

[Popup(ePopupType.LOBBY_MYTH_UNIT_REWARD)]
public sealed class LobbyGiveNewLegendUnitPopup : PopupBase<NewMyth>
{
    private readonly Backdrop sky = Backdrop.Night();
    private readonly Overlay stage = new(align: eAlign.Start);
    private readonly Label name = new(Lettering.Loud.In(Colors.Of(0xFFF3E2))), exchanged = new(Lettering.Name.In(Colors.GoldText));
    private readonly Panel stones;
    private readonly FairButton ok;

    public LobbyGiveNewLegendUnitPopup()
    {
        (Dim, sky.DrawOrder) = (0, -1);
        Add(sky, new Confetti());
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2600).At(-760, -540),
            new Ribbon(Texts.LobbyNewMyth, width: 820, style: Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 150),
            new Twinkle(150, 520, 88), new Twinkle(930, 470, 108), new Twinkle(210, 880, 56), new Twinkle(900, 860, 68), new Twinkle(330, 360, 52), new Twinkle(770, 340, 60),
            new MythPodium().At(180, 1050),
            stage.Sized(Stage.Width, 1240),
            name.At(60, 1272, 960, 110),
            new Row(gap: 14) { new Image(Icons.Grade(5), 78), new Label(Texts.Grade(5), Lettering.Name.In(Colors.Of(0xFF9AA4))) }.At(290, 1372, 500, 80),
            (stones = new Panel(static size => new BoxPaint(size, 52, Shade.Panel, Colors.Ink)) { new Row(gap: 30) { new Image(Icons.MythStone, 124), exchanged } }).At(90, 1466, 900, 150),
            (ok = new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Loud) { OnClick = Close }).At(290, 1560, 500, 170),
        }.Sized(Stage.Width, Stage.Height);
    }

    protected override Task OnOpenPopup()
    {
        var (unitId, _) = Wish;
        bool isExchanged = ContentsPartSystem.Instance.Reward.ExchangeUnitIdDictionary.TryGetValue(unitId, out int copies);
        stones.IsActive = isExchanged;
        ok.Position = ok.Position with { Y = isExchanged ? 1656 : 1560 };
        exchanged.Text = Texts.LobbyMythExchanged((long)copies * GameControl.LocalSheet.Pickup.ExchangeMyth);
        name.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(unitId));
        stage.Clear();
        if (GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(unitId, out var unit))
        {
            var figure = new Figure(unit.ResId) { Position = new(540, 1150), Scale = new(-5, 5) };
            figure.Play("Idle");
            stage.Add(figure);
        }
        return Task.CompletedTask;
    }

    protected override void PlayPopUpSound() => PlaySFX("outgame_guardian_myth");
}
