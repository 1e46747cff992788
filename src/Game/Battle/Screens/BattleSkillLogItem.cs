/*
 * Shows a skill's name beside a round portrait, on the left for our units and on the right for the
 * enemy. OnUpdate drives it from a single clock: it slides in, stays, fades and then calls the
 * given action. It does not remove itself; whoever made it has to do that in the action.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>A skill that somebody just used. It goes by itself.</summary>
public sealed class BattleSkillLogItem : Widget
{
    private const float SECONDS = 1, FADING = 0.25f, ROUND = 54;

    private readonly Action<BattleSkillLogItem> end;
    private readonly Portrait portrait;
    private readonly bool isOurs;
    private float time;

    public BattleSkillLogItem(int inUnitId, string inSkill, bool isOurs, Action<BattleSkillLogItem> inEnd)
    {
        (UnitId, this.isOurs, end) = (inUnitId, isOurs, inEnd);
        var side = isOurs ? eAlign.Start : eAlign.End;
        portrait = new Portrait(Pictures.Get("figures/" + BattleManager.Instance.Templates.FigureOf(inUnitId)), isOurs);
        this.Anchored(side, eAlign.End).Sized(324, 50);
        Add(new Label(inSkill + "!!", Lettering.Small, isOurs ? eTextAlign.Left : eTextAlign.Right) { Width = 240 }.Anchored(side, eAlign.Center, isOurs ? 70 : -70));
    }

    public int UnitId { get; }

    protected override void OnUpdate()
    {
        time += Clock.Delta;
        // Full until 0.75 seconds, then down to nothing at 1: at 0.875 it is half.
        Alpha = Math.Clamp((SECONDS - time) / FADING, 0, 1);
        // Slides in from 120 outside its place within 0.12 seconds, fast at first. Halfway, 0.5
        // cubed leaves 15 to go.
        X = (isOurs ? -1 : 1) * 120 * MathF.Pow(1 - MathF.Min(1, time / 0.12f), 3);
        // Called at each update from then on, for as long as the item is still being updated.
        if (time >= SECONDS) end(this);
    }

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, 28, isOurs ? Colors.Of(0x14503E).At(0.62f) : Colors.Of(0x8A2040).At(0.62f)).DrawWith(inPainter);
        // Lets the portrait stand out by 2 at the top and at the outer side. On the right it
        // begins at 324 - 54 + 2 = 272 and ends at 326.
        inPainter.Push(Matrix3x2.CreateTranslation(isOurs ? -2 : Size.X - ROUND + 2, -2), 1);
        portrait.DrawWith(inPainter);
        inPainter.Pop();
    }

    private sealed record Portrait(Picture Figure, bool IsOurs) : Paint(new Vector2(ROUND))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillCircle(Size / 2, ROUND / 2, IsOurs ? Colors.Of(0xCFF7D9) : Colors.Of(0xFFD2C4));
            // The clip, the shift and the scale end with this block, so that the ring below is
            // drawn whole and unscaled.
            using (new SKAutoCanvasRestore(inCanvas))
            {
                using var cut = new SKRoundRect(Box.Inset(2), ROUND / 2);
                inCanvas.ClipRoundRect(cut, antialias: true);
                // Tall figures shrink to a height of 48, so one of 200 gets 0.24. Those below
                // about 112 keep 0.43 and are not blown up.
                float scale = MathF.Min(0.43f, 48 / Figure.Drawing.Bounds.Height);
                inCanvas.Translate(ROUND / 2, ROUND * 1.05f);
                // A negative width mirrors our figures, around the middle set by the shift before
                // it.
                inCanvas.Scale(IsOurs ? -scale : scale, scale);
                Figure.Drawing.Draw(inCanvas);
            }
            inCanvas.StrokeCircle(Size / 2, ROUND / 2 - 1, Colors.Ink, 4);
        }
    }
}
