/*
 * Leads from home to the lucky ranking; the mark and the button itself each follow a condition of
 * their own from Hub.
 */
namespace Fair.Game.Events;

[HomePlace(eHomeSide.Right, 30)]
public sealed class LobbyLuckyRankingButton : HomeButton
{
    public LobbyLuckyRankingButton() : base(Icons.ReelLucky, Texts.LuckyShort)
    {
        OnClick = static () => GoTo(eSceneTaskType.LOBBY_LUCKY_RANKING);
        Mark.ShowWhile(static () => Hub.RedDots.LuckyTrack);
        this.ShowWhile(static () => Hub.Ranking.IsRankingContentsOpen(eOutGameOpenWaveType.LUCKY_RANKING));
    }
}
