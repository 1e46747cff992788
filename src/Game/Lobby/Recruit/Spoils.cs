/*
 * Shows one counter for each kind of winning, fed from a Recruitment. Show sets the totals at rest
 * before a board, and Gain adds what that board brought.
 */
namespace Fair.Game.Lobby;

/// <summary>What the recruit has brought so far, kind by kind.</summary>
public sealed class Spoils : Panel
{
    /// <summary>
    /// The order counts: a counter is built from the entry at its own index and later reads its
    /// kind from there.
    /// </summary>
    private static readonly (ePickUpKind Kind, string Icon)[] kinds =
        [(ePickUpKind.UNIT, Icons.Units), (ePickUpKind.GOLD, Icons.Gold), (ePickUpKind.CASH, Icons.Diamond), (ePickUpKind.MYTH_STONE, Icons.MythStone)];

    private readonly LobbyUIPickupReward[] lobbyUIPickupRewardList = [.. kinds.Select(static kind => new LobbyUIPickupReward(kind.Icon).Sized(241, 168))];

    public Spoils() : base(static size => BoxPaint.Plum(size, 40)) =>
        Add(new Row(gap: 8) { lobbyUIPickupRewardList });

    /// <summary>The next board lies there.</summary>
    public void Show(Recruitment inRecruitment)
    {
        for (int i = 0; i < lobbyUIPickupRewardList.Length; i++)
        {
            lobbyUIPickupRewardList[i].SetValue(inRecruitment.Won(kinds[i].Kind));
            lobbyUIPickupRewardList[i].Rest();
        }
    }

    /// <summary>What its board has won is counted.</summary>
    public void Gain(Recruitment inRecruitment)
    {
        // Won holds this board only after CountWinners: 200 before and 50 now pass 50 and 250.
        for (int i = 0; i < lobbyUIPickupRewardList.Length; i++) lobbyUIPickupRewardList[i].Gain(inRecruitment.Board.Sum(kinds[i].Kind), inRecruitment.Won(kinds[i].Kind));
    }
}
