/*
 * Presents one myth unit on a podium, and tells how many stones came of its copies if some were
 * exchanged. OnOpenPopup reads the exchange dictionary of the reward system, sets texts and layout
 * by it and starts Reveal without waiting for it. Reveal goes from dark shape through flash to
 * figure, and after an exchange lets stones fly into the panel. The dictionary must therefore
 * still hold its entry when this popup opens.
 */
namespace Fair.Game.Popups;

/// <summary>A myth has come. Copies of one who is here already have become stones.</summary>
public sealed record NewMyth(int UnitId, uint Count) : PopupWish;

[Popup(ePopupType.LOBBY_MYTH_UNIT_REWARD)]
public sealed class LobbyGiveNewLegendUnitPopup : PopupBase<NewMyth>
{
    private const float SHADE_SECONDS = 0.5f, FLASH_SECONDS = 0.12f, BURST_SECONDS = 0.6f;
    private const int STONES = 10;

    private readonly MythLight light = new();
    private readonly Overlay stage = new(align: eAlign.Start);
    private readonly Label name = new(Lettering.Loud.In(Colors.Of(0xFFF3E2))), exchangeMythCountText = new("", Lettering.Button.At(42).In(Colors.GoldText), fit: eTextFit.Wrap) { Width = 660 };
    private readonly Image stone = new(Icons.MythStone, 124);
    private readonly Panel stones;
    private readonly Ribbon ribbon = new(Texts.LobbyNewMyth, width: 900, style: Lettering.Title);
    private readonly FairButton ok;

    public LobbyGiveNewLegendUnitPopup()
    {
        Dim = 0;
        Add(new Veil(0, Stage.Height, (0, Colors.Of(0x1B1248)), (0.35f, Colors.Of(0x5A2488)), (0.62f, Colors.Of(0xC2406A)), (0.78f, Colors.Of(0x5A2470)), (1, Colors.Of(0x24143C))) { DrawOrder = -1 },
            new Confetti());
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2600).At(-760, -540),
            ribbon.Anchored(eAlign.Center, eAlign.Start, 0, 150),
            new MythPodium().At(180, 1050),
            light.At(70, 290),
            new Twinkle(150, 520, 88), new Twinkle(930, 470, 108), new Twinkle(210, 880, 56), new Twinkle(900, 860, 68), new Twinkle(330, 360, 52), new Twinkle(770, 340, 60),
            stage.Sized(Stage.Width, 1240),
            name.At(60, 1272, 960, 110),
            new Row(gap: 14) { new Image(Icons.Grade(5), 78), new Label(Texts.Grade(5), Lettering.Name.In(Colors.Of(0xFF9AA4))) }.At(290, 1372, 500, 80),
            (stones = new Panel(static size => new BoxPaint(size, 52, Shade.Panel, Colors.Ink)) { new Row(gap: 30) { stone, exchangeMythCountText } }).At(90, 1466, 900, 150),
            (ok = new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Loud) { OnClick = Close }).At(290, 1560, 500, 170),
        }.Sized(Stage.Width, Stage.Height);
    }

    protected override Task OnOpenPopup()
    {
        var (unitId, count) = Wish;
        // Without an entry copies is 0, so the myth counts as new and the stone panel stays
        // hidden.
        bool isExchanged = ContentsPartSystem.Instance.Reward.ExchangeUnitIdDictionary.TryGetValue(unitId, out int copies);
        stones.IsActive = isExchanged;
        // The stone panel ends at 1466 + 150 = 1616, so the button moves down to 1656 to stay
        // clear of it.
        ok.Position = ok.Position with { Y = isExchanged ? 1656 : 1560 };
        // The cast comes before the multiplication, so a large product does not overflow an int.
        long worth = (long)copies * GameControl.LocalSheet.Pickup.ExchangeMyth;
        // If three came and two were exchanged, one was kept and the myth is new. If all three
        // were exchanged, the player had it before.
        bool isNew = copies < count;
        ribbon.Title = isNew ? Texts.LobbyNewMyth : Texts.LobbyMythAgain;
        exchangeMythCountText.Text = isNew ? Texts.LobbyMythCopies(copies, worth) : Texts.LobbyMythExchanged(worth);
        name.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(unitId));
        stage.Clear();
        // For an unknown id the stage stays empty and no reveal runs, but the name and the button
        // are there and the popup can be closed.
        if (GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(unitId, out var unit))
        {
            // The negative horizontal scale mirrors the figure.
            var figure = new Figure(unit.ResId) { Position = new(540, 1150), Scale = new(-5, 5) };
            figure.Play("Idle");
            stage.Add(figure);
            // Not awaited, so the opening ends while the reveal still plays.
            Reveal(figure, isExchanged).Forget("the coming of a myth");
        }
        PlaySFX("outgame_guardian_myth");
        return Task.CompletedTask;
    }

    /// <summary>A dark shape against growing light, a flash, and there it is. One who is here already leaves stones.</summary>
    private async Task Reveal(Figure inFigure, bool isExchanged)
    {
        inFigure.Wash = Colors.Ink;
        light.Strength = 0;
        // The light grows from nothing to full size in half a second, and the figure stays dark
        // until that is done.
        await light.Count(0, 1, SHADE_SECONDS, strength => light.Strength = strength, Ease.Out).Done;
        inFigure.Wash = Colors.White;
        // The white wash loses its opacity within 0.12 s, so the figure's own colours come
        // through; null then takes the wash away altogether.
        await inFigure.Count(1, 0, FLASH_SECONDS, white => inFigure.Wash = Colors.White.At(white)).Done;
        inFigure.Wash = null;
        inFigure.Play("Skill_1");
        // Idle may start only after the skill has played out, or it would cut it short.
        await inFigure.Animator.WaitForEnd();
        inFigure.Play("Idle");
        if (!isExchanged) return;
        await Waits.Milliseconds(BURST_SECONDS * 1000, Ended);
        PlaySFX("outgame_reward_appear");
        // Ten stones fly however many were earned; the true number stands in the text.
        await RewardFlight.Fly(this, Icons.MythStone, STONES, light.StageCenter, stone, static () => Luck.Chance.Value);
        PlaySFX("outgame_reward_absorb");
    }
}
