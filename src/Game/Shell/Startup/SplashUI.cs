/*
 * Shows a sky whose Rise is counted from 0 to 1 once the screen starts.
 */
namespace Fair.Game.Shell;

/// <summary>The moon comes up.</summary>
[Screen(eSceneType.SPLASH)]
public sealed class SplashUI : UIBase
{
    private const float RISE_SECONDS = 0.9f;

    /// <summary>
    /// Begins at 0, so the moon is not already up before OnStart runs.
    /// </summary>
    private readonly MoonSky sky = new() { Rise = 0 };

    public SplashUI() => Add(sky);

    protected override void OnStart() => this.Count(0, 1, RISE_SECONDS, rise => sky.Rise = rise);
}
