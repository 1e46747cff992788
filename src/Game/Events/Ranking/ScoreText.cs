namespace Fair.Game.Events;

/// <summary>The points of a run. On the boards of speed a touch tells what they stand for.</summary>
public sealed class ScoreText : TouchArea
{
    private readonly Label label;
    private readonly string empty;
    private long score;

    public ScoreText(TextStyle style, eTextAlign align, string empty)
    {
        this.empty = empty;
        Add((label = new Label(empty, style, align)).Filling());
        OnClick = Explain;
    }

    public long Score
    {
        set
        {
            score = value;
            label.Text = value < 1 ? empty : $"{value:N0}";
            IsTouchable = SpeedScore.WaveOf(value) > 0; // conquerors count their victories
        }
    }

    private void Explain()
    {
        string time = StringUtil.ParsingLocalizedRemainTimeToHMS(TimeSpan.FromSeconds(SpeedScore.SecondsOf(score)).Ticks);
        ScenebaseSystem.CurrentScene?.TooltipSystem.ShowText(this, $"{Texts.LobbyBestWave(SpeedScore.WaveOf(score))}\n{Texts.RankingTime}: {time}");
    }
}
