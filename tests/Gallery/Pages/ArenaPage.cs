/*
 * Runs a Fight in fixed steps, fed by the real time that passes, and starts it anew after a rest
 * once it is over. The controls in the HUD call back into this page to pick a match, change the
 * speed, hold or go on by one step. Every new match goes through Repeat, which replaces the fight
 * and resets the clocks.
 */
using Fair.Gallery.Fights;

namespace Fair.Gallery.Pages;

/// <summary>Lets anybody fight anybody, with everything that a run could bring.</summary>
public sealed class ArenaPage : GalleryPage
{
    private const double REST_SECONDS = 3;

    private static readonly int[] speeds = [1, 2, 4, 8];

    private static Veil Ground() => new(1400, 520, (0, Colors.Lilac), (0.008f, Colors.Lilac), (0.0081f, Colors.Of(0x2A1748)), (1, Colors.Night));

    private readonly FightHud hud;
    private readonly Node field = new("Field");
    private Match match = Matches.All[0];
    private Fight fight = null!;
    private LineUp? lineUp;
    private SoundControl? sounds;
    private double owed, sinceEnd;
    private int at, speedAt;
    private bool isHeld;

    public ArenaPage()
    {
        GalleryScene.LoadTexts();
        hud = new FightHud(new ArenaControls(Choose, Turn, Hurry, Repeat, Hold, StepOnce));
        Add(Backdrop.Fight(), new Gloom(), field, Ground(), hud);
        Repeat();
    }

    public override IReadOnlyList<float> PicturesAt => [1, 4, 11.2f, 19];

    protected override void OnUpdate()
    {
        if (isHeld || lineUp != null) return;
        // A slow frame counts as 0.1 seconds at most, so even at speed 8 no more than 0.8 seconds
        // of fight are added at once.
        owed += Math.Min(Clock.UnscaledDelta, 0.1) * speeds[speedAt];
        // Rounds to the nearest step, so owed may drop to minus half a step: 1.6 steps owed make
        // two moves and leave -0.4.
        for (; owed >= Fight.STEP / 2; owed -= Fight.STEP) fight.Go();
        sinceEnd = fight.IsOver ? sinceEnd + Clock.UnscaledDelta : 0;
        if (sinceEnd > REST_SECONDS) Repeat();
    }

    private void Start(Match inMatch)
    {
        (match, lineUp) = (inMatch, Closed());
        Repeat();
    }

    /// <summary>
    /// Returns null so that Start can clear the field in the same assignment, which lets OnUpdate
    /// run again.
    /// </summary>
    private LineUp? Closed()
    {
        lineUp?.Destroy();
        return null;
    }

    private void Repeat()
    {
        field.Clear();
        fight = new Fight(match);
        // Listening begins before Begin, so sounds from the very first moment are heard too.
        fight.Arena.Scene.SoundPlayed += Play;
        hud.Watch(fight, match.Name);
        field.Add(fight);
        fight.Begin();
        (owed, sinceEnd) = (0, 0);
    }

    private void Play(string inSound) => (sounds ??= new SoundControl(Stage!.Sounds)).PlaySFX(inSound);

    /// <summary>
    /// While the line-up is open, OnUpdate returns early and the fight stands still until Start
    /// closes it.
    /// </summary>
    private void Choose() => Add(lineUp = new LineUp(fight.Battle, match, Start));

    private void Turn(int inWay)
    {
        at = (at + inWay + Matches.All.Length) % Matches.All.Length;
        Start(Matches.All[at]);
    }

    private void Hurry()
    {
        speedAt = (speedAt + 1) % speeds.Length;
        ShowState();
    }

    private void Hold()
    {
        isHeld = !isHeld;
        ShowState();
    }

    private void StepOnce()
    {
        isHeld = true;
        fight.Go();
        ShowState();
    }

    private void ShowState() => hud.Show(isHeld, speeds[speedAt]);
}
