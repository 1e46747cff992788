/*
 * Shows the celebration for a won wave, or a longer one for a whole run. Play builds the rays,
 * friends, ribbon and coins anew, starts their tweens and then waits until the clock reaches the
 * shared field end. Skip sets that field to 0, which lets a waiting Play go on, and fades the
 * banner out. Play itself finishes through Skip, so both ways out share one fade.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>A wave is won: friends pop up behind the ribbon, and coins burst out and are counted. For all waves there are fireworks. A touch skips the rest.</summary>
public sealed class VictoryBanner : Node
{
    private const float SECONDS = 1.45f, FEAST = 2.6f, RIBBON_Y = 720, COUNT = 0.5f;

    /// <summary>The first coin of so many is counted when the number appears.</summary>
    private const int FIRST = 8;

    /// <summary>
    /// The middle of the coin pill, which is 336 by 104 and placed 168 left of and 52 above this
    /// point. The coins burst from here too.
    /// </summary>
    private static readonly Vector2 purse = new(540, 930);

    /// <summary>
    /// The moment on Clock.RealTime at which Play stops waiting.
    /// </summary>
    private double end;

    public VictoryBanner() => IsActive = false;

    public async Task Play(int inCoins, IReadOnlyList<string> inFriends, bool isWholeRun = false)
    {
        // A fade begun by Skip may still be running, and its last step would switch the new show
        // off.
        this.StopTweens();
        Clear();
        (IsActive, Alpha) = (true, 1);
        var rays = new Rays(2400, isWholeRun ? Colors.Triumph : Colors.Lantern.At(0.18f)) { Speed = 14 };
        var ribbon = new Ribbon(isWholeRun ? Texts.BattleResultWhole : Texts.BattleWaveWon, eMood.Victory, 780, Lettering.Loud);
        var friends = new Node();
        Add(new ScreenBox(align: eAlign.Start) { rays.At(540 - 1200, 780 - 1200) }, new Confetti());
        if (isWholeRun) Add(new Fireworks());
        Add(friends);
        Add(new ScreenBox(align: eAlign.Start) { ribbon.Anchored(eAlign.Center, eAlign.Start, 0, RIBBON_Y) });
        rays.FadeIn(0.2f);
        ribbon.FadeIn(0.1f);
        ribbon.Over(0.24f).MoveFrom(new Vector2(0, RIBBON_Y - 80), Ease.Back);
        for (int i = 0; i < inFriends.Count; i++) friends.Add(Friend(inFriends[i], i, inFriends.Count));
        if (inCoins > 0) CountCoins(inCoins);
        // Neighbours hop in turn: even places start at 0.6 s, odd ones at 0.71 s. Of five friends
        // the last has landed by 0.58 s.
        for (int i = 0; isWholeRun && i < inFriends.Count; i++)
            friends.Children[i].Over(0.22f).MoveBy(new Vector2(0, -70), Ease.Out).Yoyo(8).Delay(0.6f + 0.11f * (i % 2));
        end = Clock.RealTime + (isWholeRun ? FEAST : SECONDS);
        await Waits.Until(() => Clock.RealTime >= end, BattleManager.Instance.RunEnded);
        Skip();
    }

    public void Skip()
    {
        end = 0;
        if (!IsActive) return;
        this.StopTweens();
        this.Over(0.16f).FadeTo(0, Ease.In).Then(() => IsActive = false);
    }

    private static Figure Friend(string inFigure, int inPlace, int inCount)
    {
        // The row is centred on 540: three friends stand at 364, 540 and 716. Those up to 640 are
        // mirrored by the negative scale.
        float x = 540 + (inPlace - (inCount - 1) / 2f) * 176, size = 1.7f;
        var friend = new Figure(inFigure) { Position = new Vector2(x, RIBBON_Y + 16), Scale = new Vector2(x > 640 ? size : -size, size), IsShadowShown = false };
        friend.Play("Idle");
        friend.FadeIn(0.04f).Delay(0.16f + 0.05f * inPlace);
        friend.Over(0.22f).MoveFrom(friend.Position + new Vector2(0, 130), Ease.Back).Delay(0.16f + 0.05f * inPlace);
        return friend;
    }

    private void CountCoins(int inCoins)
    {
        var pill = new Panel(static size => new BoxPaint(size, 58, Shade.Of(0x140A26, 0x33195C), Colors.Gold, 5));
        // Rounded up, so a positive sum never starts at +0: 20 coins start at +3.
        var number = new Label($"+{(inCoins + FIRST - 1) / FIRST}", Lettering.Title.In(Colors.Of(0xFFE98A)));
        pill.Add(new Image(Icons.Coin, 96).Anchored(eAlign.Start, eAlign.Center, 8), number.Sized(210, 90).Anchored(eAlign.End, eAlign.Center, -14));
        Add(new ScreenBox(align: eAlign.Start) { pill.At(purse.X - 168, purse.Y - 52, 336, 104) });
        pill.FadeIn(0.1f).Delay(0.2f);
        number.Over(COUNT).Count((inCoins + FIRST - 1) / FIRST, inCoins, value => number.Text = $"+{value:0}", Ease.Linear).Delay(0.3f);
        // 20 coins let 8 fly, 60 let 10, and 100 are capped at 14.
        int count = Math.Clamp(inCoins / 6, 8, 14);
        for (int i = 0; i < count; i++) Add(new ScreenBox(align: eAlign.Start) { Fly(i, count) });
    }

    /// <summary>It hangs in the air for a blink.</summary>
    private static Image Fly(int inCoin, int inCount)
    {
        // The fraction spreads the sizes between 40 and 62 without chance: coin 1 measures about
        // 53.6, coin 2 about 45.2.
        var coin = new Image(Icons.Coin, 40 + 22 * (inCoin * 0.618f % 1));
        (float sin, float cos) = MathF.SinCos(inCoin * MathF.Tau / inCount + 0.3f);
        var middle = purse - new Vector2(coin.Width!.Value / 2);
        coin.At(middle.X, middle.Y);
        coin.FadeIn(0.05f).Delay(0.26f);
        // The coins spread on a flat ellipse and leave one after another. The last of 14 is gone
        // at 1.22 s, within the 1.45 s of the shorter show.
        coin.Over(0.16f).MoveTo(middle + new Vector2(cos * 300, sin * 130)).Then(0.08f + 0.04f * inCoin).Then(0.2f).MoveTo(middle - new Vector2(110, 0), Ease.In).Then(coin.Destroy).Delay(0.26f);
        return coin;
    }
}
