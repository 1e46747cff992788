using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>
/// One board as the player sees it: ten things come one after another, the hare weighs them and judges, and what has won is counted.
/// It ends with this node; what it shows is the player's in any case.
/// </summary>
public sealed class BoardShow(Recruitment recruitment, Balance balance, Spoils spoils, WinnersPill winners, ISceneBase scene) : Node
{
    public const string MUSIC = "bgm_velkarun_recruit_1", DRUMS = "bgm_velkarun_recruit_2";

    private const float SUMMON_STEP = 0.14f, BREATH = 1, COLLECT_STEP = 0.15f, LAST_BREATH = 0.25f;

    /// <summary>A light on its way.</summary>
    private const float FLIGHT = 0.36f;

    /// <summary>The hare's verdict falls on the last beat of the drums, and stands for a while.</summary>
    private const float VERDICT = 3, AFTER_VERDICT = 1.7f, VOICE_AFTER = 0.4f;

    private static readonly float[] steady = [0.5f, 1, 1.5f, 2, 2.5f], torn = [0.4f, 0.8f, 1.1f, 1.35f, 1.6f, 1.85f, 2.6f];

    private readonly Streaks streaks = new();
    private readonly List<PickUpItem> winning = [];

    /// <summary>The verdict has fallen.</summary>
    public event Action? Judged;

    private RecruitBoard Board => recruitment.Board;

    private Dish Winner => Board.IsLeftWinning ? balance.Left : balance.Right;

    private Dish Loser => Board.IsLeftWinning ? balance.Right : balance.Left;

    public async Task Play()
    {
        Add(streaks);
        await Summon();
        await Delay(BREATH);
        await Weigh();
        Judge();
        await Delay(AFTER_VERDICT);
        await Collect();
        await Delay(LAST_BREATH);
    }

    private async Task Summon()
    {
        foreach (var data in Board.InOrderOfComing)
        {
            Summon(data);
            await Delay(SUMMON_STEP);
        }
    }

    private void Summon(PickUpData inData)
    {
        bool isWinner = inData.id < Board.Winners.Count;
        var item = new PickUpItem(inData, isTurned: Luck.Well512.Next(0, 2) == 1);
        if (isWinner) winning.Add(item);
        var shift = new Vector2(Luck.Chance.Range(-10f, 10f), Luck.Chance.Range(-10f, 10f));
        (isWinner ? Winner : Loser).Lay(item, isWinner ? inData.id : inData.id - Board.Winners.Count, (isWinner ? Board.Winners : Board.Losers).Count, shift);
        Sound("outgame_recruit_summon");
        Fly(inData.selectIdx, Balance.Moon, item.Heart, () =>
        {
            if (inData.selectTypeId == ePickUpKind.UNIT) Sound($"outgame_recruit_summon_vox{Luck.Well512.Next(1, 5)}");
            item.Appear();
        }).Forget("a light of the recruit");
    }

    /// <summary>The hare's lamp goes from dish to dish and stays with the one that wins.</summary>
    private async Task Weigh()
    {
        scene.SoundSystem.PlaySFX(DRUMS, isControllable: true);
        scene.SoundSystem.SetMuteControllableSFX(MUSIC, true);
        balance.Play("lobbyRecruit_king_waiting");
        float[] beats = Luck.Well512.Next(0, 2) == 1 ? torn : steady;
        float time = 0;
        for (int i = 0; i < beats.Length; i++)
        {
            await Delay(beats[i] - time);
            time = beats[i];
            bool isWinner = (beats.Length - i) % 2 == 1;
            Winner.Glow(isWinner ? 0.55f : 0, Motion.Quick);
            Loser.Glow(isWinner ? 0 : 0.55f, Motion.Quick);
            Sound("outgame_recruit_spot");
        }
        await Delay(VERDICT - time);
    }

    private void Judge()
    {
        Sound("outgame_recruit_select");
        Sound("outgame_recruit_king_judgment");
        scene.Vibrate(isHeavy: true);
        balance.Judge(Board.IsLeftWinning);
        Winner.Hop();
        recruitment.CountWinners();
        spoils.Gain(recruitment);
        Judged?.Invoke();
        SpeakVerdict().Forget("the hare's verdict");
    }

    private async Task SpeakVerdict()
    {
        await Delay(VOICE_AFTER);
        Sound(Board.Winners.Any(static one => one.IsOverLegend) ? SoundLocalization.outgame_recruit_king_vox_bigwin : SoundLocalization.outgame_recruit_king_vox_win);
        scene.SoundSystem.SetMuteControllableSFX(MUSIC, false);
    }

    /// <summary>What has won flies to the counter, one after another; the rest goes up in smoke.</summary>
    private async Task Collect()
    {
        foreach (var lost in Loser.Things) Vanish(lost);
        int count = 0;
        var flights = new List<Task>();
        foreach (var item in winning)
        {
            item.IsActive = false;
            flights.Add(Fly(item.Data.selectIdx, item.Heart, winners.Goal, () =>
            {
                winners.Show(++count, recruitment.FreePickupCount);
                winners.Hop();
                Sound("outgame_recruit_result_get");
            }));
            await Delay(COLLECT_STEP);
        }
        await Task.WhenAll(flights);
    }

    private static void Vanish(PickUpItem inItem) => inItem.Over(Motion.Normal).ScaleTo(0.3f, Ease.In).FadeOut(Ease.In).Then(inItem.Destroy);

    /// <summary>A light in the colour of how rare a thing is, in an arc from here to there.</summary>
    private async Task Fly(int inTier, Vector2 inFrom, Vector2 inTo, Action inArrive)
    {
        var light = new TierLight(inTier) { Position = inFrom };
        Add(light);
        streaks.Follow(light, light.Trail);
        var bend = Vector2.Lerp(inFrom, inTo, 0.5f) + new Vector2(inTo.X < inFrom.X ? -90 : 90, -60);
        await light.MoveAlong([bend, inTo], FLIGHT, Ease.InQuad).Done;
        light.Destroy();
        inArrive();
    }

    private void Sound(string inName) => scene.SoundSystem.PlaySFX(inName);
}
