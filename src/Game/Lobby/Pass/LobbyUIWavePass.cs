using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>The balloon road: a present for the first clear of every wave, and one more with the wave pass.</summary>
[Screen(eSceneTaskType.LOBBY_WAVE_PASS)]
public sealed class LobbyUIWavePass : UIBase
{
    private const float SIDE = 40, AHEAD = 102, WALKING = 1.5f, HURRYING = 0.4f, THRESHOLD = 0.001f;

    private readonly LongList<int, WaveItem> waveItemList;
    private readonly Figure mushGO = new("101006-newt") { Scale = new Vector2(-1.34f, 1.34f), DrawOrder = 1 };
    private readonly FairButton returnBestWaveButton1, returnBestWaveButton2;
    private readonly Reactive<eBattleMode> curBattleMode = new(eBattleMode.NORMAL);
    private float place;
    private bool isCrowMove;

    public LobbyUIWavePass()
    {
        Add(
            new Backdrop("wave-road", Shade.Of(0x151C5C, 0x4FAE97)).ShowWhile(() => curBattleMode.Value != eBattleMode.HARD),
            new Backdrop("wave-road-hard", Shade.Of(0x1B0F33, 0x387073)).ShowWhile(() => curBattleMode.Value == eBattleMode.HARD));
        Add(new ScreenBox(align: eAlign.Start)
        {
            (waveItemList = new(WaveItem.WIDTH, () => new WaveItem { TouchWaveCallback = OnTouchWaveReward }, (item, wave) => item.UpdateUI(wave, curBattleMode.Value), isAcross: true)
            {
                Padding = new Sides(SIDE, 0, 460, 0),
                IsClipping = false,
            }).At(0, WaveItem.TOP, 1080, WaveItem.HEIGHT),
            new TitleBar(Texts.LobbyWaves),
            new AssetItemView(Icons.Trophy, height: 64).Follow(() => WavePassState.Of(curBattleMode.Value).BestWave, (pill, best) => pill.Text = $"{best} / {Waves.Count}").At(800, 44, 256, 64),
            Tab(eBattleMode.NORMAL, Texts.ModeNormalShort).At(24, 156, 508, 96),
            Tab(eBattleMode.HARD, Texts.ModeHardShort).At(548, 156, 508, 96),
            (returnBestWaveButton1 = new FairButton(eButtonKind.Sky, icon: Icons.Arrow) { Name = "Back to me", OnClick = OnTouchMyWave }).At(24, 1488, 96, 96),
            (returnBestWaveButton2 = new FairButton(eButtonKind.Sky, icon: Icons.Arrow) { Name = "On to me", OnClick = OnTouchMyWave }).At(960, 1488, 96, 96),
            new WavePassSign(curBattleMode, BuyWavePass).At(24, 1504),
        });
        returnBestWaveButton1.Find<Image>()!.Scale = new Vector2(-1, 1);
        waveItemList.Add(mushGO); // he ends where the road does
        mushGO.Play("Idle");
        waveItemList.Follow(() => WavePassState.Of(curBattleMode.Value), (_, _) => waveItemList.Refresh());
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private IReadOnlyDictionary<int, WaveInfoData> Waves => Battle.WaveLocalData.GetWaveData(curBattleMode.Value)!;

    /// <summary>Of the last first present that was taken.</summary>
    private float MyPlace => PlaceOf(WavePassState.Of(curBattleMode.Value).Taken);

    /// <summary>From here the first present that waits lies under the finger, or the newt stands there.</summary>
    private float PlaceToClaim => waveItemList.Items.FirstOrDefault(WavePassState.Of(curBattleMode.Value).CanClaim) is > 0 and var next ? PlaceOf(next) - 1 : place;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (IsActive) SetUI(Battle.CurBattleData.CurrentBattleMode);
    }

    protected override void OnUpdate()
    {
        mushGO.Position = new Vector2(SIDE + (place + 0.5f) * WaveItem.WIDTH + AHEAD - waveItemList.Offset, 1436 - WaveItem.TOP);
        float end = waveItemList.Longest, stone = SIDE + (MyPlace + 0.5f) * WaveItem.WIDTH; // as far as the road can follow it to an edge
        returnBestWaveButton1.IsActive = !isCrowMove && waveItemList.Offset > Math.Clamp(stone, 0, end) + THRESHOLD * end;
        returnBestWaveButton2.IsActive = !isCrowMove && waveItemList.Offset < Math.Clamp(stone - Stage.Width, 0, end) - THRESHOLD * end;
    }

    private void SetUI(eBattleMode inMode)
    {
        curBattleMode.Value = inMode == eBattleMode.HARD ? eBattleMode.HARD : eBattleMode.NORMAL;
        waveItemList.Items = [0, .. Waves.Where(static wave => wave.Value.FirstReward.Item1 >= 0).Select(static wave => wave.Key)];
        place = PlaceOf(WavePassState.Of(curBattleMode.Value).CurrentIndex);
        waveItemList.Offset = OffsetOf(PlaceToClaim);
    }

    private Overlay Tab(eBattleMode inMode, string inText) =>
        new WaveTabButton(inText, () => curBattleMode.Value == inMode,
            () => inMode == eBattleMode.HARD && Battle.Data.GetUserBattleData(inMode)?.IsContentsOpen != true) { OnClick = () => ChangeMode(inMode) }
            .Marked(() => ContentsPartSystem.Instance.RedDots.WavePassOf(inMode));

    private void ChangeMode(eBattleMode inMode)
    {
        if (inMode == curBattleMode.Value) return;
        if (inMode == eBattleMode.HARD && Battle.Data.GetUserBattleData(inMode)?.IsContentsOpen != true) Scene.ToastSystem.Say(Texts.HardModeOpensAt);
        else SetUI(inMode);
    }

    /// <summary>The newt goes on to the present just taken. For an old one that was left behind it does not turn back, only the road goes on to the next.</summary>
    private void OnTouchWaveReward(int inWave)
    {
        if (!IsLive) return; // the player is somewhere else by now
        if (PlaceOf(inWave) > place) MoveMushAsync(PlaceOf(inWave)).Forget("the newt on its way");
        else waveItemList.GoTo(OffsetOf(PlaceToClaim), isGliding: true);
    }

    private async Task MoveMushAsync(float inTo)
    {
        using var blocked = Input.Block();
        isCrowMove = true;
        try
        {
            PlaySFX("outgame_wavereward_jump");
            mushGO.Play("Walk");
            float from = place, offset = waveItemList.Offset, end = OffsetOf(inTo);
            bool isNextWaiting = waveItemList.Items.Skip((int)inTo + 1).Take(1).Any(WavePassState.Of(curBattleMode.Value).CanClaim); // it comes under the finger
            await waveItemList.Count(0, 1, isNextWaiting ? HURRYING : WALKING, part =>
            {
                place = from + (inTo - from) * part;
                waveItemList.Offset = offset + (end - offset) * part;
            }).Done;
        }
        finally
        {
            (place, isCrowMove) = (inTo, false);
            mushGO.Play("Idle");
        }
    }

    private void OnTouchMyWave() => waveItemList.GoTo(OffsetOf(MyPlace), isGliding: true);

    private async Task BuyWavePass()
    {
        if (await Scene.Show(new OfferWavePass(curBattleMode.Value)) && IsLive) waveItemList.GoTo(OffsetOf(PlaceToClaim), isGliding: true);
    }

    /// <summary>The stone of a wave, counted along the road; the last one before it if it has none.</summary>
    private float PlaceOf(int inWave)
    {
        int stone = 0;
        for (int i = 0; i < waveItemList.Items.Count && waveItemList.Items[i] <= inWave; i++) stone = i;
        return stone;
    }

    /// <summary>With this the newt stands a little left of the middle.</summary>
    private static float OffsetOf(float inPlace) => SIDE + (inPlace + 0.5f) * WaveItem.WIDTH - 216;
}
