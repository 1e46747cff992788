/*
 * Sets seven characters on the home screen and gives them one speech bubble between them. While
 * the node is shown, a routine picks a random one every few seconds and lets it exercise, provided
 * the current mode still has waves to win. A touch on a friend moves the shared line counter on,
 * measures the new text, puts the bubble over that friend's mouth and starts its animation afresh.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>The friends on the meadow. As long as there are waves left to win they practise; touched, they have something to say.</summary>
public sealed class HomeTroupe : Node
{
    private const int SAYINGS = 3;
    private const float READING_SECONDS = 2.6f, MARGIN = 24;

    private readonly LobbyCharacter[] friends =
    [
        new("103001", 410, 1024, 1, true), new("104007", 690, 1024, 1, false), new("105208", 222, 1066, 1.12f, true), new("105201", 872, 1066, 1.18f, false),
        new("105209", 156, 1246, 1.3f, true), new("105007", 916, 1246, 1.4f, false), new("105106", 552, 1262, 1.72f, false),
    ];

    private readonly Speech bubble = new("");
    private int saying;

    public HomeTroupe()
    {
        Add(friends);
        Add(bubble);
        foreach (var friend in friends) friend.OnClick = () => ChangeClearText(friend);
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private static eBattleMode Mode => Battle.CurBattleData.CurrentBattleMode;

    /// <summary>
    /// Without battle data for the mode the left side is null, the comparison is false and nobody
    /// practises.
    /// </summary>
    private static bool HasWavesLeft =>
        Battle.Data.GetUserBattleData(Mode)?.BestWave < (Mode == eBattleMode.HARD ? TableLoader.Table.HardWaveInfo.Count : TableLoader.Table.WaveInfo.Count);

    protected override void OnShow()
    {
        bubble.IsActive = false;
        StartRoutine(Practise());
    }

    private IEnumerable<Step> Practise()
    {
        while (true)
        {
            yield return Step.RealSeconds(1.5 + 3 * Luck.Chance.Value);
            if (HasWavesLeft) friends.GetRandomValue()!.Practise();
        }
    }

    /// <summary>Each has the next thing to say.</summary>
    private void ChangeClearText(LobbyCharacter inFriend)
    {
        saying = saying % SAYINGS + 1;
        bubble.Text = Texts.Of($"lobby_bubble_{(Mode == eBattleMode.HARD ? "hard" : "normal")}_{saying}");
        float width = bubble.Measure(new Vector2(float.PositiveInfinity)).X;
        var mouth = inFriend.Mouth;
        // Near an edge the bubble stops at the margin while its beak still points at the mouth.
        // Clamp throws if the text is wider than the stage less both margins.
        float left = Math.Clamp(mouth.X - width / 2, MARGIN, Stage.Width - MARGIN - width);
        bubble.At(left, mouth.Y - 110);
        bubble.BeakAt = mouth.X - left;
        // The chain of an earlier touch ends by hiding the bubble, so it must stop before the
        // bubble is shown again.
        bubble.StopTweens();
        (bubble.IsActive, bubble.Alpha, bubble.Scale) = (true, 1, Vector2.One);
        bubble.ScaleFrom(0.6f, Motion.Quick, Ease.Back).Then(READING_SECONDS).Then(Motion.Quick).FadeTo(0).Then(() => bubble.IsActive = false);
        inFriend.Jump();
        ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX($"outgame_recruit_summon_vox{saying}");
    }
}
