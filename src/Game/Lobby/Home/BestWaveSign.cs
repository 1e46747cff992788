namespace Fair.Game.Lobby;

/// <summary>A wooden sign that hangs from the sky: how far the player came in the chosen mode.</summary>
public sealed class BestWaveSign : Overlay
{
    public BestWaveSign() : base(align: eAlign.Start)
    {
        (Width, Height, Pivot) = (376, 210, new(0.5f, -0.4f));
        Add(
            new Panel(static size => new BoxPaint(size, 2, Colors.Ink)).At(70, -60, 6, 144),
            new Panel(static size => new BoxPaint(size, 2, Colors.Ink)).At(300, -60, 6, 144),
            new Panel(static size => new BoxPaint(size, 34, Shade.Of(0xC98748, 0x8F5A30), Colors.Ink, 6)).At(0, 82, 376, 128),
            new Panel(static size => new BoxPaint(size, 24, Colors.Of(0xFFEFD0), Colors.Ink, 4)).At(14, 96, 348, 100),
            new Image(Icons.Trophy, 62).At(37, 117), new Image(Icons.Star, 56).At(278, 120),
            new Label(Texts.LobbyProfileWave, Lettering.Counter.In(Colors.Of(0x8A5A3A))).At(100, 102, 176, 36),
            new Label(Lettering.Name.In(Colors.Gold)).Follow(static () => BestWave, static (label, wave) => label.Text = $"{wave}").At(100, 136, 176, 58));
    }

    /// <summary>It hangs in the wind.</summary>
    protected override void OnUpdate() => Rotation = 0.9f * MathF.Sin((float)Clock.RealTime * 0.8f);

    private static int BestWave
    {
        get
        {
            var battle = ContentsPartSystem.Instance.Battle;
            return battle.Data.GetUserBattleData(battle.CurBattleData.CurrentBattleMode)?.BestWave ?? 0;
        }
    }
}
