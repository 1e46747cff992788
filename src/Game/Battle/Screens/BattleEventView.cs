/*
 * Shows a round button with a golem while a challenge can be taken, and drops it into place with a
 * sound when it appears. A touch opens the choice of golems, and only a golem that was chosen
 * changes the music and becomes the challenge wave. That wave then makes IsWaiting false, which
 * hides the view again.
 */
using System.Numerics;
using Fair.Game.Battle.Popups;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>A golem waits at the roadside. The small plate tells what it guards.</summary>
public sealed class BattleEventView : Overlay
{
    /// <summary>
    /// In the order of the challenge types, which count from 1.
    /// </summary>
    private static readonly string[] treasures = [Icons.Coin, Icons.Backpack, Icons.ReelUpgrade];

    private readonly Image treasure = new(Icons.Coin, 40);

    public BattleEventView() : base(align: eAlign.Start)
    {
        (Width, Height) = (108, 108);
        Add(new Window { Name = "Golem", OnClick = ChooseGolem }.Sized(108, 108));
        Add(new Panel(static size => new BoxPaint(size, size.X / 2, Colors.Cream, Colors.Ink, 4)) { treasure }.At(-10, 64, 54, 54));
        Add(new Mark("!").Anchored(eAlign.End, eAlign.Start, 14, -14));
        this.ShowWhile(static () => IsWaiting);
        // Type 1 shows the coin and type 3 the reel upgrade. Types outside 1 to 3 get the nearest
        // end instead of an index error.
        this.Follow(static () => Battle.Challenge.CurChallengeTypeId, type => treasure.Source = treasures[Math.Clamp(type - 1, 0, treasures.Length - 1)]);
    }

    private static BattleManager Battle => BattleManager.Instance;

    private static bool IsWaiting => Battle.Scene.IsReadyPhase && !Battle.Player.IsTutorialRunning
        && Battle.Challenge is { CurChallengeLevel: >= 1, ChallengeWaveCooltime: <= 0, CurrentChallengeWave: null };

    protected override void OnShow()
    {
        Battle.Scene.PlaySFX("ingame_ui_suddenattack_appear");
        // Starts 150 above its resting height of 234, so it falls in from 84.
        Y = 234 - 150;
        this.Over(0.4f).MoveYTo(234, Ease.Back);
    }

    private static async Task ChooseGolem()
    {
        if (ScenebaseSystem.CurrentScene is not { } scene) return;
        scene.SoundSystem.ExpectBGM(BattleMusic.GOLEM);
        // Null means that nothing was picked, and the battle stays as it was.
        if (await scene.Show(new PickChallenge()) is not { } golem) return;
        scene.SoundSystem.PlayBGM(BattleMusic.GOLEM);
        Battle.Challenge.SetChallengeWave(golem);
    }

    private sealed class Window : Button
    {
        private readonly Picture golem = Figure.AtRest("203003");

        protected override void OnDraw(Painter inPainter)
        {
            new Disc(State is eButtonState.Hovered or eButtonState.Pressed).DrawWith(inPainter);
            new MonsterPortrait(golem, Size, Size.X / 2).DrawWith(inPainter);
        }
    }

    private sealed record Disc(bool IsLit) : Paint(new Vector2(108))
    {
        /// <summary>
        /// The glow has a radius of 100 around the middle of a 108 wide box, so it reaches 100 - 54
        /// = 46 beyond each edge.
        /// </summary>
        protected override float Overhang => 46;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Glow(Size / 2, 100, Colors.Of(0xFF9C93).At(0.6f));
            inCanvas.FillCircle(Size / 2 + new Vector2(0, 7), 58, Colors.Night.At(0.4f));
            // Five wider than the coral disc painted over it, which leaves a ring that lights up
            // under a finger.
            inCanvas.FillCircle(Size / 2, 58, IsLit ? Colors.Glow : Colors.Ink);
            inCanvas.FillCircle(Size / 2, 53, Shade.Coral);
        }
    }
}
