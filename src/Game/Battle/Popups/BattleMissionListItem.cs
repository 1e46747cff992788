/*
 * Draws one row of the mission list: title, progress, pay and a tick when done. The constructor
 * reads the mission once and picks the layout from two flags, whether it is hidden and whether it
 * is done; Ground and Rim take their colours from the same flags. Progress appears as a row of
 * heads for missions that ask for a set of units, and as a bar for the others. A row does not
 * follow later progress, so a new one has to be built for that.
 */
using SkiaSharp;

namespace Fair.Game.Battle.Popups;

/// <summary>A mission with its pay and how far it is. A hidden one tells nothing of itself until it is done.</summary>
public sealed class BattleMissionListItem : Overlay
{
    /// <summary>
    /// These belong to different columns: HIDDEN is compared with MissionType, SET_OF_UNITS with
    /// MissionFunc.
    /// </summary>
    private const int HIDDEN = 10, SET_OF_UNITS = 2;

    private readonly bool isDone, isHidden;

    public BattleMissionListItem(IBattleMissionData mission) : base(align: eAlign.Start)
    {
        var row = mission.InfoData;
        (Height, isDone, isHidden) = (148, mission.isComplete, row.MissionType == HIDDEN);
        // A hidden mission that is still open gives away neither title nor progress, though its
        // pay is added below as for any other.
        if (isHidden && !isDone)
        {
            Add(new Panel(static size => new BoxPaint(size, size.X / 2, Shade.Lilac, Colors.Ink)) { new Label("?", Lettering.Name) }.At(36, 37, 74, 74),
                new Label(Texts.BattleMissionHidden, Lettering.Name, eTextAlign.Left).At(142, 22), new Label("? ? ?", Lettering.Counter.In(Colors.Haze), eTextAlign.Left).At(142, 88));
        }
        else
        {
            Add(new Label(TitleOf(row), Lettering.Sentence.At(38).In(Colors.Ink), eTextAlign.Left) { Width = 684 }.At(28, isHidden ? 22 : 18));
            Add(row.MissionFunc == SET_OF_UNITS ? UnitsOf(mission).At(28, 74) : BarOf(mission).At(28, 84, 564, 38));
        }
        Add(new Chip(StringUtil.ParsingNumberToString(row.RewardCoinValue), Icons.Coin, Colors.Ink.At(isDone ? 0.5f : 1), Lettering.Counter.At(34).In(Colors.Of(0xFFE98A)), 64)
            .Sized(168, 64).Anchored(eAlign.End, eAlign.Center, -30));
        if (isHidden && isDone)
            Add(new Panel(static size => new BoxPaint(size, 20, Shade.Lilac, Colors.Ink), new Sides(20, 0)) { new Label(Texts.BattleMissionHidden, Lettering.Tiny) }
                .Anchored(eAlign.Start, eAlign.Start, 26, -24));
        if (isDone) Add(new Tick(60).Anchored(eAlign.End, eAlign.Start, 12, -16));
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 36, Ground, Rim, 4).DrawWith(inPainter);

    /// <summary>
    /// The first flag is hidden, the second done. What is left for the last case is an ordinary
    /// mission still open, which also has no rim colour.
    /// </summary>
    private Shade Ground => (isHidden, isDone) switch
    {
        (true, false) => Shade.Panel,
        (true, true) => Colors.Of(0xE4D4FF),
        (false, true) => Colors.Of(0xD0F3D6),
        _ => Colors.PaperRow,
    };

    private SKColor? Rim => (isHidden, isDone) switch
    {
        (true, false) => Colors.Ink,
        (true, true) => Colors.PlumRim,
        (false, true) => Colors.Of(0x36B877),
        _ => null,
    };

    private static string TitleOf(BattleMissionInfo inRow)
    {
        string id = GameUtil.GetLocalizationKeyBattleMission(inRow.ResId);
        return inRow.LocalizingValues is [] ? Texts.Of(id) : Texts.Of(id, [.. inRow.LocalizingValues]);
    }

    /// <summary>
    /// The cast keeps the fraction: 3 of 4 gives 0.75, not 0. A maximum of zero gives an empty bar
    /// instead of a division by zero. The clamp holds for the bar alone, so 12 of 10 fills it and
    /// still reads 12/10.
    /// </summary>
    private static Gauge BarOf(IBattleMissionData inMission) =>
        new(inMission.isComplete ? Shade.Mint : Shade.Sun, 38, inMission.MaxValue > 0 ? Math.Clamp(inMission.ProgressValue / (float)inMission.MaxValue, 0, 1) : 0)
        {
            Text = $"{inMission.ProgressValue:N0}/{inMission.MaxValue:N0}",
        };

    /// <summary>Those who are missing are pale.</summary>
    private static Row UnitsOf(IBattleMissionData inMission)
    {
        var heads = new Row(gap: 20, pack: eAlign.Start);
        for (int i = 0; i < inMission.InfoData.UpgradeValues.Length; i++)
        {
            // Progress is looked up by the position in UpgradeValues, not by the unit's id, so a
            // unit asked for twice has two heads with a progress of their own. An unknown id is
            // skipped without shifting the positions after it.
            int id = inMission.InfoData.UpgradeValues[i];
            if (!GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(id, out var unit)) continue;
            bool isHere = inMission.ProgressData.GetValueOrDefault(i) > 0;
            var head = new FigureCell(unit.ResId, unit.Grade, 66) { Alpha = isHere ? 1 : 0.45f };
            if (isHere) head.Add(new Tick(30).Anchored(eAlign.End, eAlign.End, 8, 4));
            heads.Add(head);
        }
        return heads;
    }
}
