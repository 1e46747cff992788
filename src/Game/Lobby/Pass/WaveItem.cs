/*
 * Shows one wave of the pass road and lets the player claim its first-clear presents. UpdateUI
 * takes a wave and a mode, reads a fresh WavePassState and rebuilds two layers: sky for the pass
 * present on its balloon, ground for the free one on the stone. Touches on the stone or on a
 * claimable present end in OnTouchWaveItem, which checks the state again before Claim asks for the
 * reward. Claim does not redraw anything itself; it reports success through TouchWaveCallback.
 * Wave 0 is the start of the road, with a signpost and nothing to claim.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A stone of the road: the first present of a wave lies on it, that of the pass hangs on a balloon above.</summary>
public sealed class WaveItem : Button
{
    public const float WIDTH = 216, TOP = 490, HEIGHT = 970;

    private const float MIDDLE = WIDTH / 2, PRESENT = 144, PREMIUM = 132, RISING = 0.7f;

    /// <summary>The balloons hang at different heights.</summary>
    private static readonly float[] heights = [58, 8, 8, 72, 18];

    private readonly Overlay sky = new(align: eAlign.Start), ground = new(align: eAlign.Start);
    private readonly Label waveText = new(Lettering.Name);
    private readonly Image done = new(Icons.Check, 56), boss = new(Icons.Boss);
    private readonly BestWaveTag curWaveGO = new();
    /// <summary>
    /// Wave and state as of the last UpdateUI. Drawing, bobbing and touches read them, and the next
    /// UpdateUI compares against them to notice a premium present that has just been taken.
    /// </summary>
    private int curWaveKey;
    private WavePassState state;
    private Vector2 anchor;
    /// <summary>
    /// True while a claim is under way, and further touches are dropped until it ends.
    /// </summary>
    private bool isSeverTasking;

    public WaveItem()
    {
        (Width, Height) = (WIDTH, HEIGHT);
        OnClick = OnTouchWaveItem;
        Add(sky.Filling(), ground.Filling(), waveText.At(MIDDLE - 70, 780, 140, 66), done.At(MIDDLE - 28, 782), boss, curWaveGO.At(MIDDLE - 140, 486));
    }

    /// <summary>The player took what there was to take.</summary>
    public Action<int>? TouchWaveCallback { get; init; }

    public void UpdateUI(int inWave, eBattleMode inMode)
    {
        var now = WavePassState.Of(inMode);
        // Must be worked out before the next line overwrites the old wave and state. The balloon
        // flies only if this same wave and mode was on show and its premium present was taken
        // since; an item that is given another wave just swaps its contents.
        bool isLetGo = curWaveKey == inWave && state.Mode == inMode && now.PremiumCount > state.PremiumCount && sky.Children.Count > 0 && now.IsPremiumTaken(inWave);
        (curWaveKey, state) = (inWave, now);
        // With CurrentIndex 8, wave 8 shows the tick instead of its number and wave 9 its number.
        // Wave 0 never gets a tick.
        bool isReached = inWave <= now.BestWave;
        (waveText.Text, waveText.IsActive, done.IsActive) = ($"{inWave}", inWave > now.CurrentIndex, inWave > 0 && inWave <= now.CurrentIndex);
        // Size of the boss sign, 0 for none: wave 5 gives 60, wave 10 gives 78, waves 7 and 0 give
        // nothing.
        float mask = inWave == 0 || inWave % 5 != 0 ? 0 : inWave % 10 == 0 ? 78 : 60;
        boss.IsActive = mask > 0;
        // Half the size is taken off, so both sizes are centred on the same point beside the
        // stone.
        boss.At(MIDDLE + 70 - mask / 2, 772 - mask / 2, mask, mask);
        curWaveGO.Show(now.BestWave, inWave > 0 && inWave == now.BestWave);
        ground.Clear();
        // A departing balloon must stay in sky for its flight, so sky is not cleared then. Nothing
        // new is hung beside it, since the premium present already counts as taken.
        if (isLetGo) LetGo();
        else sky.Clear();
        // Returns before the lookup below, as the start has no wave data to show.
        if (inWave == 0)
        {
            ground.Add(new Signpost().At(0, 560), new Image(Icons.Star, 70).At(MIDDLE - 56, 579));
            return;
        }
        var data = ContentsPartSystem.Instance.Battle.WaveLocalData.GetWaveData(inMode)![inWave];
        if (inWave == ContentsPartSystem.Instance.Battle.WaveLocalData.NormalWaveData.Count) ground.Add(new Image("scenery/tent-red", 330).At(MIDDLE + 90, 480));
        if (!now.IsPremiumTaken(inWave) && Present(data.FirstPremiumReward, PREMIUM) is { } premium) Hang(premium);
        if (Present(data.FirstReward, PRESENT) is { } present) Lay(present, isReached);
    }

    protected override void OnUpdate()
    {
        // Sways 4 up and down with a period of 3, each wave 0.7 radians behind the one before, so
        // a ripple runs along the road.
        anchor.Y = 4 * MathF.Sin((float)(Clock.RealTime * MathF.Tau / 3) - curWaveKey * 0.7f);
        // Moves the layer and not the balloon, so the sway does not disturb the flight that LetGo
        // gives the balloon itself.
        if (sky.Children.Count > 0) sky.Position = anchor;
    }

    protected override void OnDraw(Painter inPainter)
    {
        if (curWaveKey > 0) new Stone(curWaveKey <= state.BestWave).DrawWith(inPainter);
    }

    /// <summary>The present of the pass, below its balloon.</summary>
    private void Hang(RewardItem inPresent)
    {
        // Wave 8 takes entry 8 % 5 = 3, which is 72: balloon at 72, present at 294, thread from
        // 412. The thread begins 14 above the present's lower edge and is added first, so the
        // present hides its end.
        float top = heights[curWaveKey % heights.Length];
        sky.Add(
            new Thread(top + 340, 620).Filling(),
            new Balloon(curWaveKey, 92).At(MIDDLE - 92, top),
            inPresent.At(MIDDLE - PREMIUM / 2, top + 222));
        // Without the pass there is a lock, whatever wave was reached. With it, a reached wave
        // gets the mark, but the present is selected only if it can be claimed now.
        if (!state.HasPass) sky.Add(new Image(Icons.Lock, 60).At(MIDDLE + 28, top + 198));
        else if (curWaveKey <= state.BestWave)
        {
            inPresent.IsSelected = state.CanClaim(curWaveKey);
            sky.Add(new Mark().At(MIDDLE + PREMIUM / 2 - 22, top + 210));
        }
        Explain(inPresent);
    }

    private void Lay(RewardItem inPresent, bool isReached)
    {
        // Claims go in order, so a present may be reached and still not be next. Such a one gets
        // the mark below, but neither the glow nor the selection.
        bool isTaken = state.IsTaken(curWaveKey), isNext = !isTaken && state.CanClaim(curWaveKey);
        inPresent.IsSelected = isNext;
        inPresent.IsLocked = !isReached;
        // Added before the present so that the light lies behind it.
        if (isNext) ground.Add(new Glow().At(MIDDLE - 170, 500));
        ground.Add(inPresent.At(MIDDLE - PRESENT / 2, 590));
        if (isTaken) ground.Add(new Panel(static size => new BoxPaint(size, 29, Colors.Night.At(0.6f))) { new Image(Icons.Check, 90) }.At(MIDDLE - PRESENT / 2, 590, PRESENT, PRESENT));
        if (isReached && !isTaken) ground.Add(new Mark().At(MIDDLE + PRESENT / 2 - 22, 578));
        Explain(inPresent);
    }

    /// <summary>A present that can be taken is taken by a touch, another one tells what it is.</summary>
    private void Explain(RewardItem inPresent)
    {
        // The present gets the handler of the stone, so both ways of touching run the same checks.
        if (state.CanClaim(curWaveKey)) inPresent.OnClick = OnTouchWaveItem;
    }

    /// <summary>The balloon has given its present away and flies off.</summary>
    private void LetGo()
    {
        if (sky.Children.OfType<Balloon>().FirstOrDefault() is not { } balloon) return;
        // The copy lets Destroy change the children while the loop runs.
        foreach (var other in sky.Children.Where(child => child != balloon).ToArray()) other.Destroy();
        // The rise of 1000 is more than HEIGHT, so the balloon leaves the item at the top.
        balloon.Over(RISING).MoveBy(new Vector2(30, -1000), Ease.In);
    }

    private async Task OnTouchWaveItem()
    {
        if (curWaveKey == 0) Log.Info("cur Wave is 0");
        if (curWaveKey == 0 || isSeverTasking || ScenebaseSystem.CurrentScene is not { } scene) return;
        // Copied because the item may be given another wave while the claim is awaited.
        var (claimed, mode) = (curWaveKey, state.Mode);
        // Read anew, since the state kept from the last UpdateUI may be out of date by the time of
        // the touch.
        var now = WavePassState.Of(mode);
        // The order decides the message: first a wave not reached, then one with nothing left to
        // take, then one that has to wait for an earlier wave.
        if (claimed > now.BestWave) scene.ToastSystem.Say(Texts.WaveNotReached);
        else if (!now.IsWaiting(claimed)) scene.ToastSystem.Say(Texts.AlreadyClaimed);
        else if (!now.CanClaim(claimed)) scene.ToastSystem.Say(Texts.ClaimEarlierFirst);
        else await Claim(claimed, mode);
    }

    /// <summary>The stone and its presents are one thing to claim, wherever it is touched.</summary>
    private async Task Claim(int inWave, eBattleMode inMode)
    {
        // Set before the first await, so a second touch cannot start another claim. The finally
        // clears it after a refusal or an exception too, or the item would stay dead to touches.
        isSeverTasking = true;
        try
        {
            if (await ContentsPartSystem.Instance.Battle.ConfirmFirstReward(inWave, inMode)) TouchWaveCallback?.Invoke(inWave);
        }
        finally
        {
            isSeverTasking = false;
        }
    }

    /// <summary>None for a kind of reward that gives nothing.</summary>
    internal static RewardItem? Present((int, int) inReward, float inSize)
    {
        // The pattern also fails on null. Callers take a null result as no present: UpdateUI lays
        // nothing down and PassOffer.Show leaves that half out.
        if (FirstClearReward.Read(inReward) is not var (goods, id, amount)) return null;
        return goods switch
        {
            eGoodsType.ASSET => new RewardItem((eAssetType)id, amount, inSize),
            eGoodsType.UNIT => RewardItem.OfUnit(id, amount, inSize),
            eGoodsType.ARTIFACT => RewardItem.OfArtifact(id, amount, inSize),
            _ => null,
        };
    }

    /// <summary>Holds a present down to the ground.</summary>
    private sealed class Thread(float from, float to) : Widget
    {
        protected override void OnDraw(Painter inPainter) => new Line(from, to).DrawWith(inPainter);

        private sealed record Line(float From, float To) : Paint(new Vector2(WIDTH, HEIGHT))
        {
            /// <summary>
            /// A slack S-curve: for a top of 8 it runs from 108, 348 past 134, 458 and 84, 560 to
            /// 108, 620. The invariant format keeps decimal points in the path whatever the
            /// player's language.
            /// </summary>
            protected override void Draw(SKCanvas inCanvas) => inCanvas.StrokePath(
                FormattableString.Invariant($"M{MIDDLE} {From}C{MIDDLE + 26} {From + 110} {MIDDLE - 24} {To - 60} {MIDDLE} {To}"), Colors.Ink.At(0.75f), 4);
        }
    }

    /// <summary>Here the road begins.</summary>
    private sealed class Signpost : Widget
    {
        public Signpost() => (Width, Height) = (WIDTH, 280);

        protected override void OnDraw(Painter inPainter) => new Wood(Size).DrawWith(inPainter);

        private sealed record Wood(Vector2 Size) : Paint(Size)
        {
            protected override void Draw(SKCanvas inCanvas)
            {
                inCanvas.FillPath("M52 262q56-22 112 0-56 20-112 0Z", Colors.Night.At(0.25f));
                inCanvas.FillPath("M96 4q12-10 24 0V260H96Z", Shade.Wood, Colors.Ink, 5);
                inCanvas.FillPath("M30 20H156l42 34-42 34H30Z", Shade.Of(0xE8B06A, 0xB06F3E), Colors.Ink, 5);
                inCanvas.StrokePath("M42 32H150", Colors.White.At(0.4f), 5);
            }
        }
    }

    private sealed class Glow : Widget
    {
        public Glow() => (Width, Height) = (340, 340);

        protected override void OnDraw(Painter inPainter) => new Light().DrawWith(inPainter);

        private sealed record Light() : Paint(new Vector2(340))
        {
            protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, 170, Colors.Glow);
        }
    }

    private sealed record Stone(bool IsReached) : Paint(new Vector2(WIDTH, HEIGHT))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Shadow, stone and inner rim, from back to front; the shadow lies 14 lower than the
            // stone. A default colour is fully transparent, so the rim has no fill.
            Oval(826, 86, 44, Colors.Night.At(0.25f), default, 0);
            Oval(812, 86, 44, IsReached ? Colors.Lantern : Colors.Of(0xB9C4E6), Colors.Ink, 6);
            Oval(807, 70, 32, default, Colors.White.At(0.6f), 4);

            void Oval(float inY, float inWidth, float inHeight, SKColor inFill, SKColor inLine, float inThick)
            {
                using var paint = new SKPaint { IsAntialias = true, Color = inFill };
                inCanvas.DrawOval(MIDDLE, inY, inWidth, inHeight, paint);
                // Thickness 0 means no outline. Skia would otherwise draw a stroke of width 0 as a
                // hairline.
                if (inThick == 0) return;
                (paint.Color, paint.Style, paint.StrokeWidth) = (inLine, SKPaintStyle.Stroke, inThick);
                inCanvas.DrawOval(MIDDLE, inY, inWidth, inHeight, paint);
            }
        }
    }
}
