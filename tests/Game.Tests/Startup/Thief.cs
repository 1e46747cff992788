namespace Fair.Game.Tests.Startup;

/// <summary>Takes the player's state away between the log-in and its reading.</summary>
[Screen(eSceneTaskType.TITLE_GAMEASYNC)]
internal sealed class Thief : UIBase
{
    public static bool IsAbout { get; set; }

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        if (IsAbout && inCurrentViewType == eSceneTaskType.TITLE_GAMEASYNC) Store.Instance.role = null;
    }
}
