/*
 * Puts particle bursts, streaks, floating numbers and recoloured figures on one meadow. The
 * constructor places the nodes that stay, OnStart ties a streak to each rider and sends the riders
 * to and fro, and OnUpdate starts a new round of bursts and numbers whenever the time in next is
 * reached. The riders are plain nodes, so it is the streaks that make their paths visible.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Gallery.Pages;

/// <summary>Particles of every shape, trails, floating numbers, and what can be done to a figure's colours.</summary>
public sealed class EffectsPage : GalleryPage
{
    private const double ROUND = 0.8;

    private readonly Particles particles = new();
    private readonly Streaks streaks = new();
    private readonly FloatingTexts texts = new();
    private readonly List<Node> riders = [];
    private double next;

    public EffectsPage()
    {
        Add(Backdrop.Meadow());
        for (int i = 0; i < 3; i++)
        {
            riders.Add(new Node { Position = new(140, 760 + 90 * i) });
            Add(riders[i]);
        }
        Figure[] figures =
        [
            new("101005"), new("101005") { Glow = SKColor.Parse("#FFF6CF") }, new("101005") { Wash = SKColor.Parse("#2A1638") },
            new("101005") { Alpha = 0.5f }, new("101005") { IsShadowShown = false, Scale = new(-1, 1) },
        ];
        for (int i = 0; i < figures.Length; i++)
        {
            figures[i].Position = new(130 + 165 * i, 1320);
            Add(figures[i]);
        }
        Add(streaks, particles, texts);
    }

    public override float PictureAt => 1.05f;

    protected override void OnStart()
    {
        StreakStyle[] styles = [new(16, SKColors.White), new(26, SKColor.Parse("#FF8A3C"), SKColor.Parse("#FFE27A"), 0.4f), new(40, SKColor.Parse("#5FC8FF").WithAlpha(150), SKColors.White, 0.6f)];
        for (int i = 0; i < riders.Count; i++)
        {
            // Styles are matched to riders by index, so a fourth rider needs a fourth style or
            // this throws.
            streaks.Follow(riders[i], styles[i]);
            riders[i].MoveAlong([new(400, 690 + 90 * i), new(700, 830 + 90 * i), new(960, 760 + 90 * i)], 1.2f, Ease.InOutSine).Yoyo();
        }
    }

    protected override void OnUpdate()
    {
        // next starts at 0, so the first update already plays a round. It is then set from the
        // present time, not from its old value, so a long frame delays later rounds and does not
        // make them pile up.
        if (Clock.RealTime < next) return;
        next = Clock.RealTime + ROUND;
        var shapes = Enum.GetValues<eParticleShape>();
        foreach (var shape in shapes)
        {
            var style = new ParticleStyle
            {
                Shape = shape, Colors = [SKColor.Parse("#FFE27A"), SKColor.Parse("#FF8A3C"), SKColors.White], Size = (34, 10),
                Life = (0.5f, 0.8f), Speed = (80, 220), Spin = 180, Gravity = 200,
            };
            // The column comes from the number behind the shape, not from its turn in the loop:
            // value 0 bursts at x 100, value 2 at 350.
            particles.Burst(style, new Vector2(100 + 125 * (int)shape, 520), 14);
        }
        texts.Show("96", new(140, 1560), Number("#FFFFFF"));
        texts.Show("1.2K", new(350, 1560), Number("#FFF09A") with { Pop = 1.8f, Text = Lettering.Name.In(SKColor.Parse("#FFF09A")) });
        texts.Show("-64", new(560, 1560), Number("#FF9C8A"));
        texts.Show("+120", new(760, 1560), Number("#8CFFA0"));
        texts.Show("+3", new(940, 1560), Number("#FFE27A"));
    }

    private static FloatingStyle Number(string inColor) => new(Lettering.Button.In(SKColor.Parse(inColor)));
}
