using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>
/// One board as the player sees it: ten things come one after another, the hare weighs them and judges, and what has won is counted.
/// It ends with this node; what it shows is the player's in any case. Who has seen enough can hurry it.
/// </summary>
public sealed class BoardShow(Recruitment recruitment, RecruitStage stage, ISceneBase scene) : Node
{
    public const string DRUMS = "bgm_velkarun_recruit_2";

    private const float SUMMON_STEP = 0.14f, BREATH = 1, COLLECT_STEP = 0.15f, LAST_BREATH = 0.25f;

    /// <summary>A light on its way.</summary>
    private const float FLIGHT = 0.36f;

    /// <summary>The hare's verdict falls on the last beat of the drums, and stands for a while.</summary>
    private const float VERDICT = 3, AFTER_VERDICT = 1.7f, VOICE_AFTER = 0.4f;

    private const float HURRY = 3;

    private static readonly ParticleStyle sparks = new()
    {
        Shape = eParticleShape.Star,
        Colors = [Colors.GoldText, Colors.Gold, Colors.White],
        Speed = (260, 760),
        Life = (0.6f, 1.2f),
        Size = (40, 8),
        Gravity = 700,
        Spin = 240,
    };

    private static readonly float[] steady = [0.5f, 1, 1.5f, 2, 2.5f], torn = [0.4f, 0.8f, 1.1f, 1.35f, 1.6f, 1.85f, 2.6f];

    private readonly Streaks streaks = new();
    private readonly Particles particles = new(128);
    private readonly List<PickUpItem> winning = [];
    private float time, speed = 1;

    private RecruitBoard Board => recruitment.Board;

    private Dish Winner => Board.IsLeftWinning ? stage.Balance.Left : stage.Balance.Right;

    private Dish Loser => Board.IsLeftWinning ? stage.Balance.Right : stage.Balance.Left;

    public async Task Play()
    {
        Add(streaks, particles);
        stage.Begin();
        await Summon();
        await Wait(BREATH);
        await EnterWaiting();
        ResultAnimation();
        await Wait(AFTER_VERDICT);
        await ClearBoard();
        await Wait(LAST_BREATH);
    }

    public void Hurry() => speed = HURRY;

    protected override void OnUpdate() => time += speed * Clock.UnscaledDelta;

    private Task Wait(float inSeconds)
    {
        float end = time + inSeconds;
        return Waits.Until(() => time >= end, Ended);
    }

    private async Task Summon()
    {
        foreach (var data in Board.InOrderOfComing)
        {
            ExecuteSummon(data);
            await Wait(SUMMON_STEP);
        }
    }

    private void ExecuteSummon(PickUpData inData)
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
    private async Task EnterWaiting()
    {
        scene.SoundSystem.PlaySFX(DRUMS, isControllable: true);
        scene.SoundSystem.SetMuteControllableSFX(LobbyUIPickup.BGMSound, true);
        stage.Balance.Play("lobbyRecruit_king_waiting");
        float[] beats = Luck.Well512.Next(0, 2) == 1 ? torn : steady;
        float past = 0;
        for (int i = 0; i < beats.Length; i++)
        {
            await Wait(beats[i] - past);
            past = beats[i];
            bool isWinner = (beats.Length - i) % 2 == 1;
            Winner.Shine(isWinner, Motion.Instant);
            Loser.Shine(!isWinner, Motion.Instant);
            Sound("outgame_recruit_spot");
        }
        await Wait(VERDICT - past);
    }

    private void ResultAnimation()
    {
        scene.SoundSystem.StopControllableSFX(DRUMS);
        Sound("outgame_recruit_select");
        Sound("outgame_recruit_king_judgment");
        scene.Vibrate(isHeavy: true);
        stage.Judge(Board);
        Winner.Hop();
        particles.Burst(sparks, Winner.StageCenter, Board.HasMyth ? 90 : 12 + 5 * Board.Winners.Count);
        recruitment.CountWinners();
        stage.Spoils.Gain(recruitment);
        SpeakVerdict().Forget("the hare's verdict");
    }

    private async Task SpeakVerdict()
    {
        await Wait(VOICE_AFTER);
        Sound(Board.Winners.Any(static one => one.IsOverLegend) ? SoundLocalization.outgame_recruit_king_vox_bigwin : SoundLocalization.outgame_recruit_king_vox_win);
        scene.SoundSystem.SetMuteControllableSFX(LobbyUIPickup.BGMSound, false);
    }

    /// <summary>What has won flies to the counter, one after another; the rest goes up in smoke.</summary>
    private async Task ClearBoard()
    {
        foreach (var lost in Loser.Things) Vanish(lost);
        int count = 0;
        var flights = new List<Task>();
        foreach (var item in winning)
        {
            item.IsActive = false;
            flights.Add(Fly(item.Data.selectIdx, item.Heart, stage.Winners.Goal, () =>
            {
                stage.Winners.Show(++count, recruitment.FreePickupCount);
                stage.Winners.Hop();
                Sound("outgame_recruit_result_get");
            }));
            await Wait(COLLECT_STEP);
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

    /// <summary>Each light and each winner is heard, however fast they come.</summary>
    private void Sound(string inName) => scene.SoundSystem.PlaySFX(inName, isForce: true);
}
