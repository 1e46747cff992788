using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Mischief;

/// <summary>Does all it is asked for. But one answer in twenty gets lost on its way, with all that come after it, for longer than the game waits.</summary>
internal sealed class ForgetfulServer
{
    private const int ONE_IN = 20;
    private const double SILENCE = 90;

    private readonly PlayerDays days;
    private readonly Random chance;
    private double end;
    private volatile bool isOn, isSilent;

    public ForgetfulServer(PlayerDays inDays, int inSeed)
    {
        (days, chance) = (inDays, new Random(inSeed));
        days.CommandComing = Hear;
        days.Player.Stage.FrameStarted += Look;
    }

    /// <summary>Otherwise it can be relied on.</summary>
    public bool IsOn { get => isOn; set => isOn = value; }

    public bool IsSilent => isSilent;

    public int Silences { get; private set; }

    private double Now => days.Player.Stage.Clock.RealTime;

    private void Hear()
    {
        if (!isOn || isSilent || chance.Next(ONE_IN) > 0) return;
        days.Door.HoldAnswers();
        isSilent = true;
    }

    private void Look()
    {
        if (!isSilent) return;
        if (end == 0)
        {
            Silences++;
            (end, days.IsNothingExpected) = (Now + SILENCE, true);
        }
        if (Now < end) return;
        (end, days.IsNothingExpected) = (0, false);
        days.Door.GoOn();
        isSilent = false;
    }
}
