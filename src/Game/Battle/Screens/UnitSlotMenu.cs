/*
 * Offers selling and merging for the units on one stone and draws their attack range as a dashed
 * oval. ShowUnitSlotMenu stores the slot, sets up the buttons and marks the stone; HideMenu undoes
 * the mark and forgets the slot. A sale takes two presses, and OnUpdate lets the question lapse.
 * The callback given on opening hears of a merge or a successful sale.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>What can be done with the units of a stone, and how far they reach.</summary>
public sealed class UnitSlotMenu : Widget
{
    private const float BELOW = 96, ABOVE = -190, MARGIN = 12, SURE_SECONDS = 3;

    /// <summary>
    /// Height of the oval against its width: a reach of 100 is drawn 62 high from the middle.
    /// </summary>
    private const float SLANT = 0.62f;

    private static readonly SKRect meadow = new(-200, 348, 1280, 980);
    private static readonly SKPaint dashes = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 7, StrokeCap = SKStrokeCap.Round, PathEffect = SKPathEffect.CreateDash([24, 22], 0) };

    private readonly FairButton sellButton, mergeButton;
    private readonly Label coinSellPriceText = new(Lettering.Name.At(40)), sure = new(Texts.BattleSellAgain, Lettering.Button);
    private readonly Image sellIcon = new(Icons.Sell, 66);
    private readonly Row buttons = new(gap: 14);
    private Action<bool>? actionCallback;
    /// <summary>
    /// The stone the menu belongs to, or -1 for none. It also serves as an index into
    /// PlayerSpawnSlotList.
    /// </summary>
    private int slotId = -1;
    private float sureTime, reach;
    private Vector2 middle;

    public UnitSlotMenu()
    {
        Name = "UnitMenu_ignore";
        buttons.Add(
            (sellButton = new FairButton(eButtonKind.Cream) { Name = "Sell", OnClick = OnTouchSellUnit, IsSilent = true })
                .Sized(226, 100).Holding(new Row(gap: 16) { sellIcon, coinSellPriceText, sure }),
            (mergeButton = new FairButton(eButtonKind.Mint, Texts.BattleMerge, Icons.Merge, Lettering.Button, 66) { Name = "Merge", OnClick = OnTouchMergeUnit, IsSilent = true }).Sized(226, 100));
        Add(buttons);
    }

    /// <summary>As far as the units reach, seen from the side as everything on the meadow.</summary>
    protected override void OnDraw(Painter inPainter)
    {
        if (reach <= 0) return;
        // Saved and restored round the clip, which would otherwise cut off whatever is drawn next
        // on this canvas.
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(meadow);
        dashes.Color = Colors.White.At(inPainter.Alpha);
        var size = new Vector2(reach, reach * SLANT);
        inPainter.Canvas.DrawOval(middle.X, middle.Y, size.X, size.Y, dashes);
        inPainter.Canvas.Restore();
    }

    public Widget MergeButton => mergeButton;

    /// <summary>It comes beside the finger, and whoever merges much knows where.</summary>
    protected override float Unread => 0.12f;

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>The first press only asks.</summary>
    private bool IsSure
    {
        get => sureTime > 0;
        set
        {
            // The time left is the whole state, and the look of the button is set along with it.
            // Change it through this property, or colour, text and icon fall out of step.
            sureTime = value ? SURE_SECONDS : 0;
            sellButton.Kind = value ? eButtonKind.Coral : eButtonKind.Cream;
            (coinSellPriceText.IsActive, sure.IsActive, sellIcon.Source) = (!value, value, value ? Icons.Check : Icons.Sell);
            if (value) sellButton.Renew();
        }
    }

    /// <summary>Told true after a merge and false after a sale.</summary>
    public void ShowUnitSlotMenu(int inSlotId, Action<bool> inActionCallback)
    {
        (slotId, actionCallback, IsActive) = (inSlotId, inActionCallback, true);
        // Needs slotId to be set already, because SetBtn ends in Place, which looks up the stone
        // by it.
        SetBtn(Battle.Slot.GetPlayerSlotData(inSlotId)!);
        buttons.ScaleFrom(0.7f, 0.16f, Ease.Back);
        Choose(inSlotId);
    }

    public void SetBtn(ISlotData inSlot)
    {
        // New contents of the stone cancel a question still open, so a second press can't sell at
        // a price not yet seen.
        IsSure = false;
        sellButton.IsActive = inSlot.UnitGrade < UnitBase.MYTH_GRADE;
        // Three units are needed, and the grade must be at least two below myth. Units just below
        // myth can be sold but not merged.
        mergeButton.IsActive = inSlot.UnitGrade < UnitBase.MYTH_GRADE - 1 && inSlot.InUnitSpawnIdList.Count > 2;
        int change = PriceOf(inSlot);
        // Always with its sign: 30 is written +30, -15 stays -15, and zero has none.
        coinSellPriceText.Text = $"{change:+0;-0;0}";
        coinSellPriceText.Color = change < 0 ? Colors.TooLittle : Colors.GoldText;
        Place();
    }

    public void HideMenu()
    {
        Choose(-1);
        (IsActive, slotId) = (false, -1);
    }

    public void OnTouchMergeUnit()
    {
        if (slotId < 0) return;
        Battle.Scene.Vibrate(isHeavy: false);
        Battle.Unit.MergeUnit(slotId);
        actionCallback?.Invoke(true);
    }

    protected override void OnUpdate()
    {
        // Counts in unscaled time, so the question lapses after three seconds whatever the speed
        // of the game.
        if (IsSure && (sureTime -= Clock.UnscaledDelta) <= 0) IsSure = false;
    }

    /// <summary>Coins that a sale brings, or costs while a house rule says so.</summary>
    private static int PriceOf(ISlotData inSlot)
    {
        // The penalty is looked up first and replaces the whole price, so a sale bonus has no
        // effect while it holds.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.SELL_PENALTY, out var penalty)) return -penalty.TableData.UpgradeValues[1];
        int cost = inSlot.UnitSellCost;
        return Battle.BattleEffect.GetBattleEffect(eBattleEffectType.SELL_SPIN_INCREASE, out var increase) ? cost + Ratio.Of(cost, increase.TableData.UpgradeValues[0]) : cost;
    }

    private void OnTouchSellUnit()
    {
        if (!IsSure)
        {
            IsSure = true;
            return;
        }
        // Cleared before the sale is tried, so a refused sale has to be asked for again.
        IsSure = false;
        // The last unit on the field can't be sold. The callback is told only when SellUnit
        // returns true.
        if (Battle.Unit.SpawnedPlayerUnits.Count < 2) Battle.Scene.Say(Texts.LastUnitStays);
        else if (Battle.SellUnit(slotId)) actionCallback?.Invoke(false);
    }

    private void Choose(int inSlotId)
    {
        foreach (var stone in Battle.PlayerSpawnSlotList) stone.IsChosen = stone.SlotId == inSlotId;
        // Hides the old oval at once; it stays hidden if no stone is chosen or its unit can't be
        // found.
        reach = 0;
        // A chosen stone must hold at least one unit, since the first id is read without a check.
        if (inSlotId < 0 || Battle.Unit.GetSpawnedPlayerUnit(Battle.Slot.GetPlayerSlotData(inSlotId)!.InUnitSpawnIdList[0]) is not { } unit) return;
        middle = Battle.Field.WorldToScreen(Battle.PlayerSpawnSlotList[inSlotId].WorldPosition);
        // The oval grows from nothing to the range in pixels within 0.2 seconds.
        this.Count(0, unit.statData.AttackRange * Battle.Field.UnitPixels, 0.2f, value => reach = value);
    }

    /// <summary>Below the stone, or above it in the last row, always within the screen.</summary>
    private void Place()
    {
        var stone = Battle.PlayerSpawnSlotList[slotId];
        var at = Battle.Field.WorldToScreen(stone.WorldPosition);
        // Reads which buttons are active, so SetBtn has to decide that before it calls this.
        int shown = (sellButton.IsActive ? 1 : 0) + (mergeButton.IsActive ? 1 : 0);
        float width = 226 * shown + 14 * Math.Max(0, shown - 1);
        (buttons.AlignX, buttons.AlignY) = (eAlign.Start, eAlign.Start);
        // Centred on the stone, then held 12 from either edge: two buttons are 466 wide, so a
        // stone at 100 would give -133 and gets 12.
        buttons.Position = new Vector2(Math.Clamp(at.X - width / 2, MARGIN, Stage.Width - MARGIN - width), at.Y + (stone.BottomSlot == null ? ABOVE : BELOW));
    }
}
