/*
 * Stacks the layers of the recruit scene and moves them through one round. Rest clears everything,
 * LayOut empties the dishes, Begin darkens the scene, Judge brings the light back and names the
 * side, and End puts away what the round has lit. The stage keeps no record of the phase it is in,
 * so the caller has to keep to this order.
 */
namespace Fair.Game.Lobby;

/// <summary>Everything of the recruit that is there to be looked at: the night, the balance, those who watch, and what was won.</summary>
public sealed class RecruitStage : Node
{
    private const float DUSK = 0.45f, MOON = 901;

    private readonly RecruitSky sky = new();
    private readonly Dimming dusk = new(DUSK) { IsActive = false };
    private readonly Image moon = new("scenery/moon", MOON) { IsActive = false };
    private readonly Audience audience = new();
    private readonly Ribbon news = new("", eMood.Victory, 700) { IsActive = false };
    private readonly Confetti confetti = new() { IsActive = false };

    /// <summary>
    /// The moon is placed by its centre: 540 - 450.5 = 89.5 and 330 - 450.5 = -120.5 set its corner
    /// so that its middle lies at (540, 330).
    /// </summary>
    public RecruitStage() => Add(
        sky,
        dusk,
        new ScreenBox(align: eAlign.Start)
        {
            moon.At(540 - MOON / 2, 330 - MOON / 2),
            audience,
            Balance,
            Winners.At(434, 1152, 212, 74),
            Spoils.At(28, 1262, 1024, 204),
            news.Anchored(eAlign.Center, eAlign.Start, 0, 1508),
        },
        confetti);

    public Balance Balance { get; } = new();

    public WinnersPill Winners { get; } = new();

    public Spoils Spoils { get; } = new();

    /// <summary>The stage is pressed while it is dark.</summary>
    public Action? OnPress
    {
        set => dusk.OnPress = value;
    }

    /// <summary>Nobody plays.</summary>
    public void Rest()
    {
        Balance.Reset();
        Winners.Show(0, Recruitment.FIRST_THRESHOLD);
        sky.Show(Recruitment.FIRST_THRESHOLD);
        Spoils.IsActive = confetti.IsActive = news.IsActive = dusk.IsActive = moon.IsActive = false;
        audience.Leave();
    }

    /// <summary>The next board waits to be filled.</summary>
    public void LayOut(Recruitment inRecruitment)
    {
        Balance.Empty();
        Balance.Play("lobbyRecruit_king_summon");
        Winners.Show(0, inRecruitment.FreePickupCount);
        Spoils.Show(inRecruitment);
        Spoils.IsActive = true;
        confetti.IsActive = false;
    }

    /// <summary>The lamps go down, all but the moon, and everybody looks at the balance.</summary>
    public void Begin()
    {
        foreach (var light in (Node[])[dusk, moon])
        {
            // Judge's fade ends by switching the moon off, so it is stopped before the moon is lit
            // anew.
            light.StopTweens();
            light.IsActive = true;
            light.FadeIn(Motion.Slow);
        }
        audience.Come();
    }

    public void Judge(RecruitBoard inBoard)
    {
        Balance.Judge(inBoard.IsLeftWinning);
        dusk.FadeOut(Motion.Normal);
        // The dusk is only faded, and it carries OnPress; it stays active until End or Rest.
        moon.FadeOut(Motion.Normal).Then(() => moon.IsActive = false);
        news.Title = inBoard.IsLeftWinning ? Texts.LobbyRecruitLeft : Texts.LobbyRecruitRight;
        news.IsActive = true;
        news.ScaleFrom(0.6f, Motion.Normal, Ease.Back);
        confetti.IsActive = inBoard.Winners.Any(static one => one.IsOverLegend);
        audience.Cheer(inBoard.HasMyth ? 4 : 2);
    }

    /// <summary>The board is done.</summary>
    public void End(bool isFree, int inThreshold)
    {
        if (isFree) Balance.Play("lobbyRecruit_king_free");
        else Balance.PlayOnce("lobbyRecruit_king_end");
        // A threshold of 5 brings the first sky, 6 the second, 7 and more the third with
        // fireworks.
        sky.Show(inThreshold);
        dusk.IsActive = moon.IsActive = news.IsActive = false;
        audience.Leave();
    }
}
