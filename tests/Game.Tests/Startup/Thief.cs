namespace Fair.Game.Tests.Startup;

/// <summary>Takes the player's state away between the log-in and its reading.</summary>
[Screen(eSceneTaskType.TITLE_GAMEASYNC)]
internal sealed class Thief : UIBase
{
    private static readonly Preset<bool> isAbout = new(false);

    /// <summary>On this stage alone.</summary>
    public static bool IsAbout { get => isAbout.Value; set => isAbout.Value = value; }

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        if (IsAbout && inCurrentViewType == eSceneTaskType.TITLE_GAMEASYNC) Store.Instance.role = null;
    }
}
