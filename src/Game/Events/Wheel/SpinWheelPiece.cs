/*
 * Shows one pane's prize and tells how its landing is celebrated, both from its table row. The
 * constructor turns the node to its place and lays the labels above its origin. SetRatio rewrites
 * the number when the bet changes, while RewardValue stays the value before the bet, so whoever
 * counts the winnings multiplies it.
 */
using System.Numerics;

namespace Fair.Game.Events;

/// <summary>A pane of the wheel's glass, upright when it stands at the top.</summary>
public sealed class SpinWheelPiece : Node
{
    private const float VALUE = -240, SIGN = -172;

    private readonly Label rewardValue;
    private readonly SpinWheelRoulette rouletteTableData;
    private readonly Node underline;

    public SpinWheelPiece(SpinWheelRoulette rouletteTableData, float angle)
    {
        (this.rouletteTableData, Rotation) = (rouletteTableData, angle);
        // A pane for another turn has a text instead of a star, and its number and sign both sit
        // 14 higher, at -254 and -186.
        float high = rouletteTableData.IsOneMore ? VALUE - 14 : VALUE;
        Add(
            rewardValue = new Label(Lettering.Title.In(IsGreat ? Colors.Of(0xFFF3B8) : Colors.White)).Anchored(eAlign.Center, eAlign.Center, 0, high),
            underline = new Panel(static size => new BoxPaint(size, 6, Colors.White, Colors.Ink)).Sized(48, 13).Anchored(eAlign.Center, eAlign.Center, 0, high + 38),
            rouletteTableData.IsOneMore
                ? new Label(Texts.OneMore, Lettering.Small.In(Colors.Of(0x8AF0A8))) { Width = 158 }.Anchored(eAlign.Center, eAlign.Center, 0, SIGN - 14)
                : new Image(Icons.Star, 50).Anchored(eAlign.Center, eAlign.Center, 0, SIGN));
        SetRatio(1);
    }

    public int RewardValue => rouletteTableData.RewardValue;

    /// <summary>
    /// The order matters: a one-more pane counts as ONE_MORE whatever its Type, and only then does
    /// NONE or LEGENDARY decide.
    /// </summary>
    public eSpinWheelGrade GetSpinWheelGrade =>
        rouletteTableData.IsOneMore ? eSpinWheelGrade.ONE_MORE
        : rouletteTableData.Type == eGradeType.NONE ? eSpinWheelGrade.NONE
        : IsGreat ? eSpinWheelGrade.LEGENDARY
        : eSpinWheelGrade.NORMAL;

    private bool IsGreat => rouletteTableData.Type == eGradeType.LEGENDARY;

    /// <summary>What it wins at this bet.</summary>
    public void SetRatio(int inMultiplyValue)
    {
        rewardValue.Text = $"{rouletteTableData.RewardValue * inMultiplyValue}";
        // A value of 3 at ratio 2 shows 6 and gets the line; at ratio 12 it shows 36 and does not.
        underline.IsActive = rewardValue.Text.All(static digit => digit is '6' or '9'); // upside down they would be others
    }

    /// <summary>The pointer stands on it.</summary>
    public void Swell() => this.Over(Motion.Instant).ScaleTo(new Vector2(1.08f)).Then(Motion.Normal).ScaleTo(Vector2.One, Ease.Back);
}
