/*
 * Shows one battle effect as an icon with its words, on a dark plate.
 */
using Fair.Game.Battle.Popups;

namespace Fair.Game.Battle.Screens;

/// <summary>A house rule of the run: the one it began with has a golden name.</summary>
public sealed class BattleModeInfoItem : Row
{
    private const int OF_THE_START = 1, CHOSEN = 2;

    public BattleModeInfoItem(BattleEffectInfo inBattleEffect) : base(gap: 28, padding: new Sides(18, 16, 24, 16))
    {
        // Decides both the golden name and the higher grade of the icon's frame, 4 instead of 3.
        bool isFirst = inBattleEffect.EffectType == OF_THE_START;
        Add(new GradeCell(isFirst ? 4 : 3, 112, inBattleEffect.Icon, hasMoon: false));
        var words = new Column(gap: 4, align: eAlign.Start);
        // Effects of any other type show their description alone, without a name.
        if (inBattleEffect.EffectType is OF_THE_START or CHOSEN)
            words.Add(new Label(inBattleEffect.Name, Lettering.Name.At(42).In(isFirst ? Colors.GoldText : Colors.White), eTextAlign.Left));
        words.Add(new Label(inBattleEffect.Description, Lettering.Sentence.In(Colors.Mist), eTextAlign.Left, eTextFit.Wrap));
        Add(words.Growing());
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 34, Colors.Night.At(0.45f)).DrawWith(inPainter);
}
