/*
 * Puts up a golem button that hands its press to the action given to the constructor. ShowWhile
 * ties its visibility to IsWaiting and Follow ties the treasure picture to the current challenge
 * type. OnShow then plays a sound and drops the sign 150 units into place.
 */
namespace Fair.Game.Battle.Screens;

/// <summary>A golem waits at the roadside. The small plate tells what it guards.</summary>
public sealed class GolemSign : Overlay
{
    private static readonly string[] treasures = [Icons.Coin, Icons.Backpack, Icons.ReelUpgrade];

    private readonly Image treasure = new(Icons.Coin, 40);

    public GolemSign(Action inChoose) : base(align: eAlign.Start)
    {
        (Width, Height) = (108, 108);
        Add(new RoundSlot("", 108) { Name = "Golem", OnClick = inChoose, Figure = "203003-golem-copper" });
        Add(new Panel(static size => new BoxPaint(size, size.X / 2, Colors.Cream, Colors.Ink, 4)) { treasure }.At(-10, 64, 54, 54));
        Add(new Mark("!").Anchored(eAlign.End, eAlign.Start, 14, -14));
        this.ShowWhile(static () => IsWaiting);
        // Types count from 1, so type 2 takes index 1, the backpack. The clamp keeps type 0 at the
        // coin and type 7 at the reel upgrade instead of running off the array.
        this.Follow(static () => Battle.Challenge.CurChallengeTypeId, type => treasure.Source = treasures[Math.Clamp(type - 1, 0, treasures.Length - 1)]);
    }

    private static BattleManager Battle => BattleManager.Instance;

    private static bool IsWaiting => Battle.Scene.IsReadyPhase && !Battle.Player.IsTutorialRunning
        && Battle.Challenge is { CurChallengeLevel: >= 1, ChallengeWaveCooltime: <= 0, CurrentChallengeWave: null };

    protected override void OnShow()
    {
        Battle.Scene.PlaySFX("ingame_ui_suddenattack_appear");
        Y = 234 - 150;
        this.Over(0.4f).MoveYTo(234, Ease.Back);
    }
}
