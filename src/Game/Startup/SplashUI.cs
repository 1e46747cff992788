namespace Fair.Game.Startup;

/// <summary>
/// The moon comes up. Behind the sky everything the title needs is drawn once already, one thing a frame:
/// pictures, letters and the machine's graphics take longest the first time.
/// </summary>
[Screen(eSceneType.SPLASH)]
public sealed class SplashUI : UIBase
{
    private const float RISE_SECONDS = 0.9f;

    private readonly MoonSky sky = new() { Rise = 0 };
    private readonly Queue<Node> hidden;

    public SplashUI()
    {
        var fair = new EveningFair();
        var sign = new ScreenBox { new Logo() };
        hidden = new Queue<Node>([.. fair.Children, sign]);
        foreach (var node in hidden) node.IsActive = false;
        Add(fair, sign, sky);
    }

    protected override void OnStart() => this.Count(0, 1, RISE_SECONDS, rise => sky.Rise = rise);

    protected override void OnUpdate()
    {
        if (hidden.TryDequeue(out var next)) next.IsActive = true;
    }
}
