/*
 * Makes the player choose one house rule from an offer, and returns the chosen rule as the popup's
 * result. Opening it pauses the battle and deals a BattleEffectItem for each rule; a tap on one
 * leads through OnTouchBattleEffect to Close. While the hold button is pressed, the planks give
 * way to a preview of the board. The planks draw themselves, pointing right and left in turn.
 */
using System.Numerics;
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Screens;
using SkiaSharp;

namespace Fair.Game.Battle.Popups;

/// <summary>Lets the player choose one of these house rules.</summary>
public sealed record PickBattleEffect(IReadOnlyList<BattleEffectInfo> Offer) : PopupWish<BattleEffectInfo>;

/// <summary>A signpost at the crossroads, with a plank for each rule. One of them must be taken.</summary>
[Popup(ePopupType.BATTLE_SELECT_BATTLE_EFFECT)]
public sealed class BattleEffectPopup : PopupBase<PickBattleEffect, BattleEffectInfo>
{
    /// <summary>
    /// Planks are 300 high, so a STEP of 353 leaves 53 between them. Three start at 490, 843 and
    /// 1196 and end at 1496; a fourth would reach 1849 and run into the hold button at 1652.
    /// </summary>
    private const float FIRST = 490, STEP = 353, DEAL = 0.06f;

    private readonly Overlay selectView, battleEffectItems = new(align: eAlign.Start);
    private readonly BattleFieldPreviewView previewView = new();
    /// <summary>
    /// Set by the first tap and cleared on opening, because the same popup can be opened again.
    /// </summary>
    private bool isChosen;

    public BattleEffectPopup() => Content = new Overlay(align: eAlign.Start)
    {
        (selectView = new Overlay(align: eAlign.Start)
        {
            new Rays(2000, Colors.Of(0xFF9C8A).At(0.12f)).At(-460, -800),
            new Panel(static size => new BoxPaint(size, 120, Shade.Of(0xFF9C7A, 0xE8485E))).At(420, 70, 240, 240),
            new Panel(static size => new BoxPaint(size, 8, Shade.Of(0xC9764A, 0x8A4A34), Colors.Ink, 6)).At(506, 280, 70, 1300),
            new Image(Icons.Grade(4), 92).At(494, 204),
            battleEffectItems.Sized(Stage.Width, Stage.Height),
            new Ribbon(Texts.BattleRuleChoose, eMood.Coral, 816, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 330),
        }).Sized(Stage.Width, Stage.Height),
        previewView,
        new HoldButton(eButtonKind.Lilac, ShowBoard, Texts.BattleCardsBoard, Icons.Eye, Lettering.Name, 96).At(162, 1652, 756, 156),
    }.Sized(Stage.Width, Stage.Height);

    protected override Task OnOpenPopup()
    {
        // The pause is handed to the popup and lasts as long as it is open.
        if (BattleManager.Current is { } battle) HoldWhileOpen(battle.Pause());
        PlaySFX("ingame_ui_crossroad_appear");
        (isChosen, selectView.IsActive) = (false, true);
        battleEffectItems.Clear();
        for (int i = 0; i < Wish.Offer.Count; i++)
        {
            var rule = Wish.Offer[i];
            var plank = new BattleEffectItem(rule, isLeft: i % 2 == 1);
            // Both plank and rule are declared inside the loop, so each handler keeps its own
            // pair.
            plank.OnClick = () => OnTouchBattleEffect(plank, rule);
            battleEffectItems.Add(plank.At(60, FIRST + STEP * i));
            plank.Scale = new Vector2(0, 1);
            plank.Over(0.26f).ScaleTo(1, Ease.Back).Delay(DEAL * i);
        }
        return Task.CompletedTask;
    }

    /// <summary>
    /// Left empty on purpose of the rule that one must be taken: a touch meant to close the popup
    /// does nothing here.
    /// </summary>
    protected override void OnTouchClosePopupAsync() { }

    /// <summary>
    /// The hold button lies outside selectView, so it stays in place while the planks are hidden
    /// and can still report its release.
    /// </summary>
    private void ShowBoard(bool isOn)
    {
        selectView.IsActive = !isOn;
        previewView.Show(isOn);
    }

    /// <summary>It flies to the other rules, the rest fall.</summary>
    private void OnTouchBattleEffect(BattleEffectItem inPlank, BattleEffectInfo inRule)
    {
        // Further taps while the planks are leaving must not choose a second rule or close the
        // popup twice.
        if (isChosen) return;
        isChosen = true;
        Scene.Vibrate(isHeavy: true);
        foreach (var other in battleEffectItems.Children)
            if (other != inPlank) other.Over(0.2f).MoveBy(new Vector2(0, 300), Ease.In).FadeTo(0);
        Scene.UISystem.GetSceneControl<BattleUICommon>()?.PlayAbsorbEvent(inRule.Icon, inPlank.IconCenter);
        Close(inRule);
    }
}

/// <summary>A plank of the signpost.</summary>
public sealed class BattleEffectItem : Button
{
    private readonly GradeCell cell;
    private readonly bool isLeft;

    public BattleEffectItem(BattleEffectInfo rule, bool isLeft)
    {
        this.isLeft = isLeft;
        (Width, Height, Name, Rotation) = (960, 300, rule.Name, isLeft ? 1 : -1);
        // The content keeps clear of the pointed end. Pointing right, the text ends at 34 + 256 +
        // 580 = 870, before the point begins at 876; pointing left, the icon starts at 92, behind
        // the point that ends at 84.
        float x = isLeft ? 92 : 34;
        Add(
            (cell = new GradeCell(1, 222, rule.Icon, hasMoon: false)).At(x, 39),
            new Column(gap: 6, align: eAlign.Start, pack: eAlign.Center)
            {
                new Label(rule.Name, Lettering.Name, eTextAlign.Left),
                new Label(rule.Description, Lettering.Sentence.At(40).In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap),
            }.Sized(580, 222).At(x + 256, 39));
        // The parts let touches through, so that the whole plank answers as one button.
        foreach (var part in Children.OfType<Widget>()) part.IsTouchable = false;
    }

    public Vector2 IconCenter => cell.StageCenter;

    protected override void OnDraw(Painter inPainter) => new Plank(Size, isLeft, State is eButtonState.Hovered or eButtonState.Pressed).DrawWith(inPainter);

    private sealed record Plank(Vector2 Size, bool IsLeft, bool IsLit) : Paint(Size)
    {
        private const string SHAPE = "M16 0H876L960 150 876 300H16Q0 300 0 284V16Q0 0 16 0Z";

        /// <summary>
        /// Drawing goes beyond the plank's own box: the shadow lies 14 lower, and the glow, 22
        /// wide, reaches 11 outwards.
        /// </summary>
        protected override float Overhang => 24;

        protected override void Draw(SKCanvas inCanvas)
        {
            // Mirrors about the middle, before anything is drawn, so that shadow, glow and wood
            // all turn together. The point at 960 comes to lie at 0.
            if (IsLeft) inCanvas.Scale(-1, 1, Size.X / 2, 0);
            inCanvas.Save();
            inCanvas.Translate(0, 14);
            inCanvas.FillPath(SHAPE, Colors.Night.At(0.45f));
            inCanvas.Restore();
            // Drawn before the wood, which covers the inner half of the glow.
            if (IsLit) inCanvas.StrokePath(SHAPE, Colors.Glow, 22);
            inCanvas.FillPath(SHAPE, Shade.Of(0xF3B36B, 0xB5623A), Colors.Ink, 7);
            inCanvas.StrokePath("M90 22H856M90 278H856", Colors.Of(0x8A4A34).At(0.5f), 5);
            foreach (float y in (float[])[22, 278]) inCanvas.FillCircle(new Vector2(480, y), 11, Colors.Of(0x5A3A5E));
        }
    }
}
