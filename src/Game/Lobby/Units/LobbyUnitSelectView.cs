/*
 * Shows the figure, name, level and progress of the unit chosen in the list. The frame is built
 * once; UpdateSelectView then replaces the figure and the values, and the button hands the touch
 * to the action given by the owner.
 */
namespace Fair.Game.Lobby;

/// <summary>The chosen unit, standing on the meadow over the list.</summary>
public sealed class LobbyUnitSelectView : Overlay
{
    private readonly Overlay stage = new(align: eAlign.Start);
    private readonly Image moon = new(Icons.Grade(1), 82);
    private readonly Label name = new("", Lettering.Name, eTextAlign.Left), level = new(Lettering.Name.In(Colors.GoldText));
    private readonly UnitExpGaugeView gauge = new();

    public LobbyUnitSelectView(Action onTouchInfo) : base(align: eAlign.Start) => Add(
        stage.Filling(),
        Panel.Plum().At(24, 588, 1032, 150),
        moon.At(47, 621),
        name.At(142, 606, 440, 62),
        gauge.At(142, 676, 420, 38),
        level.At(574, 626, 150, 74),
        new FairButton(eButtonKind.Mint, Texts.CommonDetails, Icons.Info) { OnClick = onTouchInfo }.At(736, 608, 296, 108));

    public void UpdateSelectView(UnitInfo inUnit)
    {
        // The former figure must go first, since Place puts the new one into the same stage.
        stage.Clear();
        var figure = UnitStage.Place(stage, inUnit, y: 568, scale: 2.35f);
        figure.ScaleFrom(Motion.NearlyGrown, Motion.Normal, Ease.Back);
        moon.Source = Icons.Grade(inUnit.Grade);
        name.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(inUnit.Id));
        // Read at this moment only, so the owner has to call again after a level changes.
        level.Text = $"Lv.{UnitProgress.Of(inUnit).Level}";
        gauge.Unit = inUnit;
    }
}
