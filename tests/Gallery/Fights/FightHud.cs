/*
 * Lays out the buttons, gauges, clock, skill feed and reckoning round a fight. Presses go out
 * through ArenaControls; the state comes back through the public Show, which only rewrites two
 * captions. Watch ties the screen to one fight: from then on its health actions fill the gauges,
 * its scene feeds the skill lines, and OnUpdate reads its time.
 */
namespace Fair.Gallery.Fights;

/// <summary>What stands round a fight: the health of both sides, skills, the reckoning, and the ways to hold, step, hurry and repeat it.</summary>
public sealed class FightHud : ScreenBox
{
    private readonly Gauge ours = new(Shade.Health, 56) { Text = "0" };
    private readonly Gauge theirs = new(Shade.EnemyHealth, 56) { Text = "0" };
    private readonly Label name = new(Lettering.Button), time = new(Lettering.Button);
    private readonly SkillFeed feed = new();
    private readonly Reckoning reckoning = new();
    /// <summary>
    /// Kept because Show changes their captions; their Name stays the same whatever the caption or
    /// language.
    /// </summary>
    private readonly FairButton pause, speed;
    private Fight? fight;

    public FightHud(ArenaControls inControls) : base(align: eAlign.Start)
    {
        Add(new FairButton(eButtonKind.Lilac, icon: Icons.Menu) { Name = "Line-up", OnClick = inControls.Choose }.At(24, 26, 96, 96));
        Add(new FairButton(eButtonKind.Cream, "<") { Name = "Match before", OnClick = () => inControls.Turn(-1) }.At(180, 30, 88, 80));
        Add(new Panel(static size => new BoxPaint(size, size.Y / 2, Colors.Night.At(0.72f))) { name }.At(282, 34, 516, 72));
        Add(new FairButton(eButtonKind.Cream, ">") { Name = "Next match", OnClick = () => inControls.Turn(1) }.At(812, 30, 88, 80));
        Add(speed = new FairButton(eButtonKind.Sun, "x1") { Name = "Speed", OnClick = inControls.Hurry }.At(960, 26, 96, 96));
        Add(ours.At(50, 156, 420, 56), theirs.At(610, 156, 420, 56));
        Add(new Panel(static size => new BoxPaint(size, 34, Shade.Panel, Colors.Ink, 5)) { time }.At(444, 146, 192, 76));
        Add(new Image(Icons.Heart, 92).At(8, 138), new Image(Icons.Boss, 92).At(980, 138));
        Add(feed.At(16, 1150, 1048, 236));
        Add(reckoning.At(24, 1416, 1032, 360));
        Add(new Row(gap: Space.M)
        {
            new FairButton(eButtonKind.Mint, Words.Say("Again", "다시", "もう一度", "再来", "再來")) { Name = "Again", OnClick = inControls.Repeat }.Growing(),
            (pause = new FairButton(eButtonKind.Sky, Words.Say("Hold", "정지", "止める", "暂停", "暫停")) { Name = "Hold", OnClick = inControls.Hold }.Growing()),
            new FairButton(eButtonKind.Sky, Words.Say("One step", "한 걸음", "一歩", "一步", "一步")) { Name = "One step", OnClick = inControls.StepOnce }.Growing(),
        }.At(24, 1778, 1032, 92));
    }

    public void Watch(Fight inFight, string inName)
    {
        (fight, reckoning.Fight, name.Text) = (inFight, inFight, inName);
        // The fight was built before its actions are set below, so both gauges begin full until
        // the first report.
        ours.Reset(1);
        theirs.Reset(1);
        inFight.Battle.Unit.UpdatePlayerHpAction = (most, left) => Show(ours, most, left);
        inFight.Battle.Unit.UpdateEnemyHpAction = (most, left) => Show(theirs, most, left);
        // Added, not assigned as the health actions are: a second Watch of the same fight would
        // tell each skill twice.
        inFight.Arena.Scene.SkillShown += (id, skill) =>
        {
            // Of several units with one id the first found lends its picture and side; if none is
            // there, nothing is told.
            if (inFight.Battle.Unit.SpawnedAllUnits.FirstOrDefault(unit => unit.UnitId == id) is { } unit)
                feed.Tell(unit.unitGO.Picture, skill, unit.UnitSide == Game.Battle.Units.eUnitSide.PLAYER);
        };
    }

    public void Show(bool isHeld, int inSpeed)
    {
        pause.Text = isHeld ? Words.Say("Go on", "계속", "続ける", "继续", "繼續") : Words.Say("Hold", "정지", "止める", "暂停", "暫停");
        speed.Text = $"x{inSpeed}";
    }

    protected override void OnUpdate()
    {
        if (fight != null) time.Text = $"{fight.Seconds:0.0} s";
    }

    private static void Show(Gauge inGauge, long inMost, long inLeft)
    {
        // The floor of 1 keeps a side without any health from dividing by zero; 150 left of 600
        // fills 0.25.
        inGauge.Fill = inLeft / (float)Math.Max(1, inMost);
        inGauge.Text = StringUtil.ParsingNumberToString(inLeft);
    }
}
