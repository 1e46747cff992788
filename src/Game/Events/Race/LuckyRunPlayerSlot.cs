/*
 * Shows one runner of the race and lets him run to the wave he has reached. The constructor
 * settles from the race data which animal he is and whether he wears a crown or a medal, and puts
 * him at wave 0. Run then starts a count that calls Place with each value; Place moves the figure
 * and what hangs over it. OnDraw lights the lamps by the figure's position, and OnLateUpdate keeps
 * the crown on the moving body.
 */
using System.Numerics;

namespace Fair.Game.Events;

/// <summary>A runner on a lane of his own, with his name below.</summary>
public sealed class LuckyRunPlayerSlot : Node
{
    private const int FIRST_STEP = 10;
    private const int LAMPS = 12;
    private const float FIRST_LAMP = 96, LAMP_STEP = 78, OPENING = 0.9f;

    /// <summary>Up to here the name of the runner above hangs over his head, and after so many more nothing does.</summary>
    private const float BELOW_NAMES = 480, CLEAR = 60;

    /// <summary>Where a crown sits on them: on which part, and how far from its joint.</summary>
    private static readonly (string Figure, string Part, Vector2 Crown)[] runners =
    [
        ("runner-fox", "head", new(-3, -44)), ("runner-rabbit", "head", new(6, -47)), ("runner-pig", "head", new(-6, -48)),
        ("runner-duckling", "head", new(-3, -53)), ("runner-snail", "shell", new(-11, -42)),
    ];

    private readonly LuckyRunInfoData infoData;
    private readonly Figure figure;
    private readonly Node head = new();
    private readonly Arrow meCheck = new();
    private readonly Node crownObj = new();
    private readonly (string Figure, string Part, Vector2 Crown) runner;
    private readonly bool isMe, isHome;
    /// <summary>
    /// The wave shown at the moment, which climbs to infoData.Wave during the run.
    /// </summary>
    private float wave;

    /// <param name="ranking">By the waves; 1 is in front.</param>
    /// <param name="rival">Which of the others it is, as each is another animal.</param>
    public LuckyRunPlayerSlot(LuckyRunInfoData infoData, int ranking, int rival)
    {
        this.infoData = infoData;
        (isMe, isHome) = (infoData.AIType == eDummyAIType.PLAYER, infoData.Wave >= RaceLane.TARGET_WAVE);
        // Crown and medal exclude each other, as one needs a runner short of the target and the
        // other one who is home. With 300 waves, ranking 1 and ConfirmRank -1 he wears the crown;
        // with 500 waves and ConfirmRank 2 he has a medal.
        bool isLeader = !isHome && ranking == 1 && infoData.ConfirmRank < 0;
        bool hasMedal = isHome && infoData.ConfirmRank is >= 1 and <= 3;
        // The fox is kept for the player. The others go round the remaining four: rival 0 is the
        // rabbit, rival 5 gives 1 + 5 % 4 = 2, the pig.
        runner = isMe ? runners[0] : runners[1 + rival % (runners.Length - 1)];
        figure = new Figure(runner.Figure) { Scale = new Vector2(isMe ? 1.3f : 1.16f) };
        Add(new Image(Icons.Race, 80) { Position = RaceLane.At(990, -98) });
        Add(figure, crownObj, head, new NamePlate(infoData, isMe, hasMedal) { Position = new Vector2(24, 44) });
        if (isMe) head.Add(meCheck);
        if (isLeader) crownObj.Add(new Image(Icons.Crown, 62).Anchored(eAlign.Center, eAlign.End));
        if (hasMedal) head.Add(new Label(Places.Short(infoData.ConfirmRank), Lettering.Title.In(Places.ColorOf(infoData.ConfirmRank))).Anchored(eAlign.Center, eAlign.Center, -130, 90));
        // Must follow the adding of the crown, because Place looks at the children of crownObj to
        // find the height of the head.
        Place(0);
    }

    /// <summary>From the start to where he is by now.</summary>
    public void Run(float inDelay)
    {
        // Below 10 waves he stands idle while the count moves him the short way.
        figure.Play(Clip(isRunning: infoData.Wave >= FIRST_STEP));
        figure.Animator.Speed = 1.2f;
        Arrive(inDelay).Forget("a runner");
    }

    /// <summary>
    /// The place on the figure and the offset are both unscaled, so they are scaled together: for
    /// the player's fox, (-3, -44) becomes (-3.9, -57.2). It is reckoned again and again because
    /// the part moves with the animation.
    /// </summary>
    protected override void OnLateUpdate() => crownObj.Position = figure.Position + figure.Scale * (figure.PlaceOf(runner.Part) + runner.Crown);

    protected override void OnDraw(Painter inPainter)
    {
        if (isMe) new RaceLane.Golden().DrawWith(inPainter);
        // Once a runner who gets home has arrived, his lamps are no longer drawn.
        if (isHome && wave >= RaceLane.TARGET_WAVE) return;
        for (int i = 0; i < LAMPS; i++)
        {
            float x = FIRST_LAMP + LAMP_STEP * i;
            inPainter.Push(Matrix3x2.CreateTranslation(RaceLane.At(x, 0) - RaceLane.Lamp.Foot), 1);
            // Lit when the figure is past it. At wave 0 he stands at 128, so just the lamp at 96
            // burns; at wave 250 he is at 541 and six of the twelve do.
            new RaceLane.Lamp(x < figure.X).DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private async Task Arrive(float inDelay)
    {
        // Each count takes 0.9 seconds whatever its goal, so whoever has more waves moves faster.
        await this.Count(0, infoData.Wave, OPENING, Place).Delay(inDelay).Done;
        figure.Animator.Speed = 1;
        // Whoever is not home yet keeps the clip that Run has chosen.
        if (isHome) figure.Play(Clip(isRunning: false));
    }

    private void Place(float inWave)
    {
        wave = inWave;
        figure.Position = RaceLane.PlaceOf(inWave);
        head.Position = figure.Position - new Vector2(0, (isMe ? 150 : 132) + (crownObj.Children.Count > 0 ? 40 : 0));
        // 0 up to x 480, 0.5 at 510, and 1 from 540 on. With it the arrow fades in and the crown
        // grows from 0.75 to full size.
        float free = Math.Clamp((figure.X - BELOW_NAMES) / CLEAR, 0, 1);
        meCheck.Alpha = free;
        crownObj.Scale = new Vector2(0.75f + 0.25f * free);
    }

    private string Clip(bool isRunning) => (isMe, isRunning) switch
    {
        (true, true) => "Walk_Loop",
        (true, false) => "Idle",
        (false, true) => "Walk Other_Loop",
        (false, false) => "Idle Other",
    };

    /// <summary>Here you are.</summary>
    private sealed class Arrow : Node
    {
        /// <summary>
        /// Moves the arrow within head, whose own position Place sets, so that the bobbing and the
        /// run do not disturb each other.
        /// </summary>
        protected override void OnUpdate() => Y = -6 + 6 * MathF.Sin((float)Clock.RealTime * 5);

        protected override void OnDraw(Painter inPainter) => new Triangle().DrawWith(inPainter);
    }

    private sealed record Triangle() : Paint(new Vector2(1))
    {
        protected override float Overhang => 40;

        protected override void Draw(SkiaSharp.SKCanvas inCanvas) => inCanvas.FillPath("M-24-30h48l-24 30Z", Colors.Gold, Colors.Ink, 5);
    }

    /// <summary>Level or medal, name, and the waves so far.</summary>
    private sealed class NamePlate : Panel
    {
        public NamePlate(LuckyRunInfoData infoData, bool isMe, bool hasMedal)
            : base(size => isMe ? new BoxPaint(size, 34, Colors.Of(0xFFF0C0), Colors.Ink) : new BoxPaint(size, 34, Colors.Night.At(0.66f)), align: eAlign.Start)
        {
            var account = ContentsPartSystem.Instance.Account.Data.AccountData;
            (Width, Height) = (452, 68);
            // The medal takes the place of the level. Level and name of the player come from his
            // account, those of the others from the race data, where a missing name becomes an
            // empty one.
            Add(
                hasMedal
                    ? new Image($"icons/medal-{infoData.ConfirmRank}", 92).At(-8, -18)
                    : new Panel(static size => new BoxPaint(size, 27, Shade.Mint, Colors.Ink, 4)) { new Label($"Lv.{(isMe ? account.UserLevel : infoData.Level)}", Lettering.Small) }.At(7, 7, 86, 54),
                new Label(isMe ? account.UserNickname : infoData.NickName ?? "", Lettering.Counter.At(36).In(isMe ? Colors.Ink : Colors.White), eTextAlign.Left, eTextFit.Whole)
                    { IsPlain = true }.At(104, 8, 208, 52),
                new Image(Icons.Race, 42).At(319, 13),
                new Label($"{infoData.Wave}", Lettering.Heading.In(isMe ? Colors.Rust : Colors.GoldText), eTextAlign.Right).At(362, 8, 70, 52));
        }
    }
}
