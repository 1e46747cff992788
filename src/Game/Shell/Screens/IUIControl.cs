namespace Fair.Game.Shell;

/// <summary>The screens of a scene. Nobody opens them: each shows itself for its own tasks.</summary>
public interface IUIControl
{
    /// <summary>The screen of this class, shown or not.</summary>
    T? GetSceneControl<T>() where T : UIBase;

    /// <summary>The task that the screens heard of last.</summary>
    eSceneTaskType GetCurrentSceneTask { get; }
}
