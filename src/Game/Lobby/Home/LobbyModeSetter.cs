namespace Fair.Game.Lobby;

/// <summary>The fair as it waits for the next run, with friends on its meadow. Another mode fades in.</summary>
public sealed class LobbyModeSetter : Node
{
    private const float FADE = 0.4f;

    private readonly Fairground normal = new(), hard = new(isHard: true);

    public LobbyModeSetter()
    {
        Add(normal, hard, new HomeTroupe(), new Fireflies(), new Veil(1270, 460, (0, Colors.Dusk.WithAlpha(0)), (0.32f, Colors.Dusk.At(0.6f)), (1, Colors.Dusk)));
        hard.IsActive = IsHard;
        this.Follow(static () => IsHard, Show);
    }

    private static bool IsHard => ContentsPartSystem.Instance.Battle.CurBattleData.CurrentBattleMode == eBattleMode.HARD;

    /// <summary>The one below stays until the other covers it.</summary>
    private void Show(bool isHard)
    {
        if (hard.IsActive == isHard) return;
        hard.StopTweens();
        hard.IsActive = true;
        if (isHard) hard.FadeIn(FADE);
        else hard.Over(FADE).FadeTo(0).Then(() => (hard.IsActive, hard.Alpha) = (false, 1));
    }
}
