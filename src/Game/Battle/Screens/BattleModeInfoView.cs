/*
 * Draws a round button with the number of active rules on it and a panel that the button opens and
 * closes. The number follows the battle all the time, while the list is built from the same rules
 * each time the panel opens. HideInfoView lets others close it, and Goal and Ring serve the
 * arrival of a new rule.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>The round sign of a hard run, and the list of its house rules, which opens below it.</summary>
public sealed class BattleModeInfoView : Widget
{
    private readonly FairButton sign;
    private readonly Column list = new(gap: 20, align: eAlign.Fill);
    private readonly Widget panel;

    public BattleModeInfoView()
    {
        Name = "Rules_ignore"; // a touch of the sign closes the list by itself
        Add((sign = new FairButton(eButtonKind.Coral, icon: Icons.HouseRules, iconSize: 68) { Name = "Rules", OnClick = OnTouchInfoButton, Radius = 48 }).At(0, 0, 96, 96));
        Add(new Panel(static size => new BoxPaint(size, size.X / 2, Shade.Alert, Colors.White, 4))
            { new Label(Lettering.Counter.At(26)).Follow(static () => Rules.Count, static (label, count) => label.Text = $"{count}") }
            .At(68, -8, 42, 42));
        // It has a width but no height of its own here, and its pivot lies near the upper left, so
        // it unfolds from below the sign.
        Add(panel = new Panel(static size => BoxPaint.Plum(size), new Sides(28, 30))
        {
            new Column(gap: 24, align: eAlign.Fill)
            {
                new Label(Texts.BattleRules, Lettering.Name.In(Colors.GoldText), eTextAlign.Left),
                list,
            }.Filling(),
        }.At(-4, 130));
        (panel.Width, panel.Pivot, panel.IsTouchable, panel.IsActive) = (1032, new Vector2(0.05f, 0), true, false);
    }

    private static IReadOnlyList<ActiveBattleEffectData> Rules => BattleManager.Instance.BattleEffect.ActiveTotalBattleEffect;

    /// <summary>Where a new rule flies to.</summary>
    public Vector2 Goal => sign.StageCenter;

    public void HideInfoView() => panel.IsActive = false;

    /// <summary>A new rule has arrived.</summary>
    public void Ring()
    {
        // Ends a ring still under way, so that two rules in quick succession each start from the
        // sign's normal size.
        sign.StopTweens(isCompleting: true);
        sign.Over(0.12f).ScaleTo(1.2f).Then(0.2f).ScaleTo(1, Ease.Back);
    }

    private void OnTouchInfoButton()
    {
        if (panel.IsActive) HideInfoView();
        else ShowInfoView();
    }

    private void ShowInfoView()
    {
        // Without this the rules of the last opening would be listed again.
        list.Clear();
        foreach (var rule in Rules) list.Add(new BattleModeInfoItem(rule.TableData));
        panel.IsActive = true;
        panel.ScaleFrom(0.7f, 0.18f, Ease.Back);
    }
}
