/*
 * Shows the best wave of the chosen battle mode on a swaying sign and counts a new record up
 * before the player's eyes. OnUpdate compares the shown number with the real one every frame and
 * calls Rise while it lags behind. Read remembers per mode the number last shown in full. Changing
 * shown is enough to bring the label up to date, because the label follows it through Write.
 */
namespace Fair.Game.Lobby;

/// <summary>A wooden sign that hangs from the sky: how far the player came in the chosen mode.</summary>
public sealed class BestWaveSign : Overlay
{
    private const double BREATH = 0.5, STEP = 0.06;

    private readonly Still still = new() { Overhang = 8 };
    private eBattleMode mode;
    private int shown;
    private double next;
    /// <summary>
    /// True between the first step of a count and its last. It lets a running count go on under a
    /// popup.
    /// </summary>
    private bool isRising;

    /// <summary>
    /// The pivot lies 0.4 × 210 = 84 above the top edge, so the sign swings from a point over its
    /// posts.
    /// </summary>
    public BestWaveSign() : base(align: eAlign.Start)
    {
        (Width, Height, Pivot) = (376, 210, new(0.5f, -0.4f));
        still.Add(new Overlay(align: eAlign.Start)
        {
            new Panel(static size => new BoxPaint(size, 2, Colors.Ink)).At(70, 0, 6, 144),
            new Panel(static size => new BoxPaint(size, 2, Colors.Ink)).At(300, 0, 6, 144),
            new Panel(static size => new BoxPaint(size, 34, Shade.Of(0xC98748, 0x8F5A30), Colors.Ink, 6)).At(0, 142, 376, 128),
            new Panel(static size => new BoxPaint(size, 24, Colors.Of(0xFFEFD0), Colors.Ink, 4)).At(14, 156, 348, 100),
            new Image(Icons.Trophy, 62).At(37, 177), new Image(Icons.Star, 56).At(278, 180),
            new Label(Texts.LobbyProfileWave, Lettering.Counter.In(Colors.Of(0x8A5A3A))).At(100, 162, 176, 36),
            new Label(Lettering.Name.In(Colors.Gold)).Follow(() => shown, Write).At(100, 196, 176, 58),
        }.Filling());
        Add(still.At(0, -60, 376, 270));
    }

    private static eBattleMode Mode => ContentsPartSystem.Instance.Battle.CurBattleData.CurrentBattleMode;

    private static int BestWave => ContentsPartSystem.Instance.Battle.Data.GetUserBattleData(Mode)?.BestWave ?? 0;

    /// <summary>What the player has read here, in each mode.</summary>
    private static Dictionary<eBattleMode, int> Read => Stage.Current.Get<Dictionary<eBattleMode, int>>();

    protected override void OnUpdate()
    {
        Rotation = 0.9f * MathF.Sin((float)Clock.RealTime * 0.8f); // it hangs in the wind
        // After a change of mode the count starts from what was last read there. A mode not read
        // yet starts at its best wave, so nothing is counted up.
        if (mode != Mode) (mode, shown) = (Mode, Read.GetValueOrDefault(Mode, BestWave));
        if (shown < BestWave) Rise();
        else (Read[mode], isRising) = (shown = BestWave, false);
    }

    /// <summary>
    /// The label lies inside still, so a new text has to be followed by Renew.
    /// </summary>
    private void Write(Label inLabel, int inWave)
    {
        inLabel.Text = $"{inWave}";
        still.Renew();
    }

    /// <summary>A new record is counted up as soon as the player can see it, and to its end whatever opens meanwhile.</summary>
    private void Rise()
    {
        var scene = ScenebaseSystem.CurrentScene;
        // While a popup is open the start is pushed ahead each frame, so the count begins half a
        // second after it closes.
        if (!isRising && scene?.PopupSystem.CurrentPopup != null) next = Clock.RealTime + BREATH;
        if (Clock.RealTime < next) return;
        next = Clock.RealTime + STEP;
        // A sixth of what is left, but at least 1: from 0 to 20 it goes 3, 5, 7, 9, 10 and then by
        // ones. It cannot overshoot, as the gap here is at least 1.
        shown += Math.Max(1, (BestWave - shown) / 6);
        isRising = shown < BestWave;
        if (isRising) return;
        shown = BestWave;
        scene?.SoundSystem.PlaySFX("outgame_quest_get_star");
        this.Over(Motion.Quick).ScaleTo(1.14f, Ease.Out).Then(Motion.Slow).ScaleTo(1, Ease.Back);
    }
}
