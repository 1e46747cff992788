/*
 * Puts the reels, a level plate, a purse and a bonus plate together and plays their small effects.
 * The coins, the level number and the bonus follow the battle by themselves, but the frame of the
 * machine changes only through Refresh, ShowTier or LevelUpSpinEffect. That lets a level-up be
 * seen before the frame answers it. Rise makes the floating numbers for both coins and levels, and
 * gain with gained remembers the coin number now in the air. Rest ends the plates' movements and
 * closes the odds.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>The wishing machine with its level, the coins, and the friends that come as a bonus.</summary>
public sealed class BattleMachine : Overlay
{
    public static readonly string[] Strip = [Icons.ReelUnit, Icons.ReelCoin, Icons.ReelUpgrade];

    private readonly WishingMachine machine = new(Strip);
    private readonly Overlay levelPlate, purse;
    private readonly Label coinValueText = new(Lettering.Loud.In(Colors.Of(0xFFE98A)));
    private readonly OddsBox slotLevelPopup = new() { IsActive = false };
    /// <summary>
    /// The coin number now rising. It may already be destroyed, which is why GetCoinEffect asks for
    /// IsDestroyed and not only for null.
    /// </summary>
    private Label? gain;
    private int spinLevel, gained;

    public BattleMachine() : base(align: eAlign.Start)
    {
        (Width, Height) = (1036, 470);
        // Must be filled before the Refresh at the end of the constructor, which goes through it.
        BattleSlotList = [.. machine.Reels.Select(static (reel, i) => new BattleSlotItem(reel, i))];
        Add(machine);
        Add((levelPlate = new Overlay
        {
            new Button { Name = "Level", OnClick = OnTouchSlotLevel }.Filling().Holding(new Plate()),
            new Column(align: eAlign.Center)
            {
                new Label(Texts.BattleMachine, Lettering.Counter.At(26).In(Colors.Haze)) { Width = 150 },
                new Label(Lettering.Name).Follow(static () => Battle.Spin.CurrentSpinLevel, static (label, level) => label.Text = $"Lv.{level}"),
            }.Anchored(eAlign.Start, eAlign.Center, 18, 2),
            new Image(Icons.Info, 62).Anchored(eAlign.End, eAlign.Center, -20),
        }).At(36, 330, 254, 104));
        levelPlate.Name = "Level_ignore"; // its own touch closes the odds
        Add((purse = new Overlay
        {
            new Panel(static size => new BoxPaint(size, 52, Shade.Of(0x140A26, 0x33195C), Colors.Gold, 5)).Filling(),
            new Image(Icons.Coin, 96).Anchored(eAlign.Start, eAlign.Center, 6),
            coinValueText.Sized(260, 100).Anchored(eAlign.End, eAlign.Center, -28),
        }).At(316, 330, 404, 104));
        // Gone altogether while there is no bonus, so it never reads "+0".
        Add(new Overlay
        {
            new Plate().Filling(),
            new Image(Icons.Units, 76).Anchored(eAlign.Start, eAlign.Center, 14),
            new Column
            {
                new Label(Texts.Bonus, Lettering.Counter.At(26).In(Colors.Haze)) { Width = 150 },
                new Label(Lettering.Name.In(Colors.Of(0x9CF5B4))).Follow(BonusOf, static (label, bonus) => label.Text = $"+{bonus}"),
            }.Anchored(eAlign.End, eAlign.Center, -10, 2),
        }.At(746, 330, 254, 104).ShowWhile(static () => BonusOf() > 0));
        Add(slotLevelPopup.Anchored(eAlign.Start, eAlign.End, 0, -160));
        this.Follow(static () => Battle.Asset.CurrentCoin, count => coinValueText.Text = StringUtil.ParsingNumberToString(count));
        Refresh();
    }

    public IReadOnlyList<BattleSlotItem> BattleSlotList { get; }

    /// <summary>Where all the reels are on the screen.</summary>
    public Area ReelPlace
    {
        get
        {
            // Spans from the upper left corner of the first reel to the lower right corner of the
            // last, so the reels must be listed from left to right.
            var (first, last) = (BattleSlotList[0].Reel, BattleSlotList[^1].Reel);
            var corner = first.StageCenter - first.Size / 2;
            return new Area(corner, last.StageCenter + last.Size / 2 - corner);
        }
    }

    public Widget Purse => purse;

    public bool IsLively
    {
        set => machine.IsLively = value;
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>All reels are waiting, in the frame that the machine's level deserves.</summary>
    public void Refresh()
    {
        spinLevel = Battle.Spin.CurrentSpinLevel;
        machine.Tier = TierOf(spinLevel);
        foreach (var slot in BattleSlotList) slot.UpdateUI();
    }

    /// <summary>The last reel has stopped.</summary>
    public void Shake() => machine.Over(0.04f).MoveYTo(4).Then(0.05f).MoveYTo(-4).Then(0.05f).MoveYTo(2).Then(0.06f).MoveYTo(0);

    public void HideOdds() => slotLevelPopup.IsActive = false;

    /// <summary>What comes while the last gain still rises is added to it.</summary>
    public void GetCoinEffect(int inCoins)
    {
        // If "+10" is still rising when 5 more come, the new number reads "+15". Once the old one
        // is gone, the sum starts afresh.
        gained = gain is { IsDestroyed: false } ? gained + inCoins : inCoins;
        // The old number has to go before the new one rises, or both would be on the screen at
        // once.
        gain?.Destroy();
        gain = Rise($"+{gained}", Lettering.Name.At(60).In(Colors.GoldText), purse, 0.5f);
        // Brings a running pulse to its end first, so that quick gains do not start from a
        // half-swollen purse.
        purse.StopTweens(isCompleting: true);
        purse.Over(0.06f).ScaleTo(1.12f).Then(0.14f).ScaleTo(1);
    }

    /// <summary>The frame changes when the player has seen why.</summary>
    public void LevelUpSpinEffect(int inLevels)
    {
        HideOdds();
        Rise($"+{inLevels}", Lettering.Title.In(Colors.Of(0x9CF5B4)), levelPlate, 0.7f);
        levelPlate.StopTweens(isCompleting: true);
        // The frame changes 0.12 + 0.3 + 0.28 = 0.7 seconds in, as the number stops rising. The
        // level is read at that moment and not when the effect starts.
        levelPlate.Over(0.12f).ScaleTo(1.15f).Then(0.3f).ScaleTo(1, Ease.Back).Then(0.28f).Then(() => machine.Tier = TierOf(Battle.Spin.CurrentSpinLevel));
    }

    /// <summary>Nothing of the last board goes on.</summary>
    public void Rest()
    {
        HideOdds();
        // Completed and not just stopped, so that neither plate is left at a swollen size.
        foreach (var plate in (Widget[])[levelPlate, purse]) plate.StopTweens(isCompleting: true);
        IsLively = false;
    }

    /// <summary>A lower level needs no show.</summary>
    public void ShowTier()
    {
        HideOdds();
        machine.Tier = TierOf(Battle.Spin.CurrentSpinLevel);
    }

    /// <summary>
    /// Levels up to 2 share the first frame, 3 and 4 have one each, and from 5 on it stays the
    /// last.
    /// </summary>
    private static eMachineTier TierOf(int inSpinLevel) => (eMachineTier)Math.Clamp(inSpinLevel - 2, 0, 3);

    private static int BonusOf() => Battle.Unit.BonusSpawnCount;

    private void OnTouchSlotLevel()
    {
        // Filled only on the way to being opened, and before it is seen.
        if (!slotLevelPopup.IsActive) slotLevelPopup.ShowSlotLevelPopup();
        slotLevelPopup.IsActive = !slotLevelPopup.IsActive;
    }

    private Label Rise(string inText, TextStyle inStyle, Widget inFrom, float inSeconds)
    {
        var label = new Label(inText, inStyle) { DrawOrder = 3 };
        // A box of 120 by 80, centred over the widget and beginning 40 above its upper edge.
        Add(label.At(inFrom.Bounds.Center.X - 60, inFrom.Bounds.Corner.Y - 40, 120, 80));
        label.Over(Motion.Quick).ScaleFrom(0.6f, Ease.Back);
        // Runs beside the scaling above. The label removes itself at the end, so a caller need not
        // keep it.
        label.Over(inSeconds).MoveBy(new Vector2(0, -70)).Then(Motion.Quick).FadeTo(0).Then(label.Destroy);
        return label;
    }

    private sealed class Plate : Widget
    {
        public Plate() => this.Filling();

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 30, Colors.Of(0x2A1450), Colors.Ink, 4).DrawWith(inPainter);
    }
}
