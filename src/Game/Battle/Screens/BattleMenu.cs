/*
 * Builds a column of buttons, each of which closes the menu and then does its work. The missions
 * are offered in hard mode only, with a count of those done. Entry makes all the buttons alike and
 * accepts both plain actions and asynchronous flows.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>What unfolds from the menu button. The battle goes on as before.</summary>
public sealed class BattleMenu : Column
{
    private readonly Action close;

    public BattleMenu(Action close, Action inStatistics, Action inMissions, Action inSettings, Delegate inGiveUp) : base(gap: 22, padding: new Sides(26, 28, 26, 34))
    {
        this.close = close;
        (Width, IsTouchable, Pivot) = (500, true, new Vector2(0.08f, 0));
        bool isHard = BattleManager.Instance.CurBattleMode == eBattleMode.HARD;
        Add(Entry(eButtonKind.Lilac, Icons.Statistics, Texts.BattleStatistics, inStatistics));
        // The narrower room keeps the text clear of the count: from 96 it ends at 284, while the
        // usual 300 would run on to 396, under the pill at the right.
        if (isHard) Add(Entry(eButtonKind.Lilac, Icons.Quest, Texts.BattleMissions, inMissions, inRoom: 188).Holding(new Label(Lettering.Small)
            .Follow(static () => Done, static (label, done) => label.Text = $"{done}/{BattleManager.Instance.Mission.BattleMissionDatas.Count}")
            .OnPill().Sized(100, 48).Anchored(eAlign.End, eAlign.Center, -8)));
        Add(Entry(eButtonKind.Lilac, Icons.Settings, Texts.SettingsTitle, inSettings));
        Add(Entry(eButtonKind.Coral, Icons.WhiteFlag, Texts.BattleGiveUp, inGiveUp));
    }

    private static int Done => BattleManager.Instance.Mission.BattleMissionDatas.Count(static mission => mission.isComplete);

    protected override void OnShow() => this.ScaleFrom(0.5f, 0.18f, Ease.Back);

    protected override void OnDraw(Painter inPainter) => BoxPaint.Plum(Size, 40).DrawWith(inPainter);

    /// <summary>
    /// inDo must be an Action or a Func of Task. Any other delegate fails at the cast, and only
    /// when the button is pressed.
    /// </summary>
    private FairButton Entry(eButtonKind inKind, string inIcon, string inText, Delegate inDo, float inRoom = 300) => new FairButton(inKind)
    {
        Name = inText,
        OnClick = () =>
        {
            // First, so that the menu is already closed when the action opens something of its
            // own.
            close();
            // The flow is started and not awaited, so the touch returns at once.
            if (inDo is Func<Task> flow) flow().Forget(inText);
            else ((Action)inDo)();
        },
    }.Sized(448, 108).Holding(
        new Image(inIcon, 72).Anchored(eAlign.Start, eAlign.Center, 8),
        new Label(inText, Lettering.Name.At(44), eTextAlign.Left) { Width = inRoom }.Anchored(eAlign.Start, eAlign.Center, 96));
}
