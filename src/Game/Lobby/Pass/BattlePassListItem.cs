/*
 * Draws one level of the battle pass: the free prize at the left, the premium one at the right and
 * the level's number on a track between them. UpdateView stores the step, refreshes both prizes
 * and replaces the two immutable paints, Ticket and Track; OnDraw paints the ticket first, so that
 * the track lies on top. Touches of both prizes end in OnTouchBattlePassItem, which reads
 * PassState afresh and claims only the prize that is next in order.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A ticket of the strip: a level with a prize for everybody at the left and one for the premium pass at the right.</summary>
public sealed class BattlePassListItem : Overlay
{
    public const float HEIGHT = 180, WIDTH = 960;

    private readonly PassPrize freeItemView = new() { Name = "Free" }, passItemView = new() { Name = "Premium" };
    private readonly Label levelText = new(Lettering.Button);
    private Ticket ticket = new(false, false);
    private Track track = new(0);
    /// <summary>
    /// Null until the first UpdateView. Show relies on it being set, while a touch before that does
    /// nothing.
    /// </summary>
    private CommonBattlePassInfo? battlePassInfo;

    public BattlePassListItem() : base(align: eAlign.Start)
    {
        (Width, Height) = (WIDTH, HEIGHT);
        Add(freeItemView.At(12, 0), passItemView.At(544, 0), levelText.At(430, 40, 100, 100));
        (freeItemView.OnClick, passItemView.OnClick) = (() => OnTouchBattlePassItem(isPremium: false), () => OnTouchBattlePassItem(isPremium: true));
    }

    public void UpdateView(CommonBattlePassInfo inStep)
    {
        battlePassInfo = inStep;
        Show(freeItemView, isPremium: false);
        Show(passItemView, isPremium: true);
        var now = PassState.Now;
        levelText.Text = $"{inStep.Level}";
        levelText.Style = inStep.Level == now.Level ? Lettering.Name : Lettering.Button;
        // Comparing the level with the number of steps presumes that levels count from 1 without
        // gaps.
        ticket = new Ticket(inStep.Level == 1, inStep.Level == PassState.Steps.Count);
        track = new Track(GoldOf(inStep.Level, now), inStep.Level <= now.Level, inStep.Level == now.Level);
    }

    protected override void OnDraw(Painter inPainter)
    {
        ticket.DrawWith(inPainter);
        track.DrawWith(inPainter);
    }

    private void Show(PassPrize inPrize, bool isPremium)
    {
        var now = PassState.Now;
        bool isWaiting = now.IsWaiting(battlePassInfo!, isPremium), isTaken = now.IsTaken(battlePassInfo!, isPremium);
        // GoodsValues holds the free amount at 0 and the premium one at 1. A prize neither waiting
        // nor taken counts as locked.
        inPrize.Show(battlePassInfo!.GoodsId, battlePassInfo.GoodsValues[isPremium ? 1 : 0], isWaiting, isTaken, isLocked: !isWaiting && !isTaken);
    }

    /// <summary>How far down the way is gold. Half of the way between two levels lies on each ticket.</summary>
    private static float GoldOf(int inLevel, PassState inNow)
    {
        // Progress is rounded to twentieths, 9 units of height each. Level 5 with a progress of
        // 0.33 gives 5.35: ticket 4 is gold all the way, ticket 5 for 0.85 * 180 = 153, and ticket
        // 6 not at all, because -0.15 is clamped to 0.
        float climbed = inNow.Level + MathF.Round(inNow.Progress * 20) / 20;
        return Math.Clamp(climbed - inLevel + 0.5f, 0, 1) * HEIGHT;
    }

    /// <summary>What cannot be taken yet is explained.</summary>
    private async Task OnTouchBattlePassItem(bool isPremium)
    {
        // The step is kept in wanted because the row may be given another one while the claim is
        // awaited; then the prize on show is not punched.
        if (battlePassInfo is not { } wanted || ScenebaseSystem.CurrentScene is not { } scene) return;
        var (prize, now) = (isPremium ? passItemView : freeItemView, PassState.Now);
        // The order of these cases matters: taken, then waiting behind an earlier prize, then not
        // yet reached, which explains the goods in a tooltip. Only what passes all three is
        // claimed.
        if (now.IsTaken(wanted, isPremium)) scene.ToastSystem.Say(Texts.AlreadyClaimed);
        else if (now.IsWaiting(wanted, isPremium) && !now.IsNext(wanted, isPremium)) scene.ToastSystem.Say(Texts.ClaimEarlierFirst);
        else if (!now.IsNext(wanted, isPremium)) scene.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.ASSET, (int)wanted.GoodsId, prize));
        else if (await ContentsPartSystem.Instance.BattlePass.ConfirmReward(wanted.Level, isPremium) && battlePassInfo == wanted) prize.Punch();
    }

    private sealed record Ticket(bool IsFirst, bool IsLast) : Paint(new Vector2(WIDTH, HEIGHT))
    {
        private const float NOTCH = 24, HEAD = 70, TAIL = 60;

        /// <summary>
        /// Has to cover what is drawn outside the ticket: the head of 70 and half of the outline's
        /// 6 make 73.
        /// </summary>
        protected override float Overhang => 80;

        protected override void Draw(SKCanvas inCanvas)
        {
            // Each ticket reaches a little under its neighbours, so that no gap shows between them.
            float top = IsFirst ? -HEAD : 0, bottom = IsLast ? HEIGHT + TAIL : HEIGHT;
            // The first ticket's edge starts at -70 and curves into the notch from above; the
            // others start inside the notch, at x 24.
            string side = IsFirst ? FormattableString.Invariant($"M0 {top}V-{NOTCH}A{NOTCH} {NOTCH} 0 0 1 {NOTCH} 0") : FormattableString.Invariant($"M{NOTCH} 0");
            // Quarter circles are bitten out of both corners, so two neighbours together show one
            // half-round notch.
            string left = FormattableString.Invariant($"{side}A{NOTCH} {NOTCH} 0 0 1 0 {NOTCH}V{HEIGHT - NOTCH}A{NOTCH} {NOTCH} 0 0 1 {NOTCH} {HEIGHT}");
            if (IsLast) left += FormattableString.Invariant($"A{NOTCH} {NOTCH} 0 0 1 0 {HEIGHT + NOTCH}V{bottom}");
            inCanvas.Save();
            inCanvas.Translate(WIDTH / 2, 0);
            foreach (int half in (ReadOnlySpan<int>)[-1, 1])
            {
                inCanvas.Save();
                // The right half is the left path mirrored about the middle, so a change of the
                // outline serves both sides.
                if (half > 0) inCanvas.Scale(-1, 1);
                inCanvas.Translate(-WIDTH / 2, 0);
                inCanvas.FillPath(FormattableString.Invariant($"{left}H{WIDTH / 2}V{top - 1}H{(IsFirst ? 0 : NOTCH)}Z"), half < 0 ? Shade.Of(0xFFF1D6, 0xFFEBC8) : Shade.Of(0xFFBB52, 0xFFB44C));
                // Strokes the side alone, not the closed shape, so no ink runs down the middle or
                // along the seams.
                inCanvas.StrokePath(left, Colors.Ink, 6);
                inCanvas.Restore();
            }
            inCanvas.Restore();
            using var dots = new SKPaint { Color = Colors.Ink.At(0.6f), Style = SKPaintStyle.Stroke, StrokeWidth = 5,
                StrokeCap = SKStrokeCap.Round, IsAntialias = true, PathEffect = SKPathEffect.CreateDash([3, 15], 0) };
            inCanvas.DrawLine(34, 0, WIDTH - 34, 0, dots);
            // Each ticket dots only its upper edge, so a seam is not dotted twice; the last one
            // adds its lower edge.
            if (IsLast) inCanvas.DrawLine(34, HEIGHT, WIDTH - 34, HEIGHT, dots);
        }
    }

    private sealed record Track(float Gold, bool IsReached = false, bool IsCurrent = false) : Paint(new Vector2(WIDTH, HEIGHT))
    {
        private static readonly Vector2 center = new(WIDTH / 2, HEIGHT / 2);

        protected override float Overhang => 30;

        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = IsCurrent ? 56 : 46;
            // One unit longer at each end, so that the tracks of neighbouring tickets join.
            inCanvas.FillBox(SKRect.Create(center.X - 12, -1, 24, HEIGHT + 2), 0, Colors.Ink);
            // It ends at y = Gold: at 90 it stops at the centre, behind the disc. Being 14 wide on
            // 24, it leaves 5 of ink on each side.
            if (Gold > 0) inCanvas.FillBox(SKRect.Create(center.X - 7, -1, 14, Gold + 1), 0, Colors.Of(0xFFD05C));
            // Around y 90 a radius of 104 reaches 14 beyond the ticket, which the overhang of 30
            // covers.
            if (IsCurrent) inCanvas.Glow(center, 104, Colors.GoldText);
            inCanvas.FillCircle(center + new Vector2(0, 5), radius, Colors.Night.At(0.4f));
            inCanvas.FillCircle(center, radius, IsReached ? Shade.Of(0xFFE98A, 0xF08A2A) : Shade.Of(0xA99BC6, 0x6B5C8F));
            inCanvas.StrokeCircle(center, radius, Colors.Ink, 6);
            inCanvas.StrokeCircle(center, radius - 12, Colors.White.At(0.5f), 3);
        }
    }
}
