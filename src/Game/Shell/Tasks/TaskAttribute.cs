namespace Fair.Game.Shell;

/// <summary>The one task that stands for this state of a scene.</summary>
public sealed class TaskAttribute(eSceneTaskType inType) : ScenePartAttribute
{
    public eSceneTaskType Type => inType;

    public override int Order => (int)inType;

    public override bool IsIn(eSceneType inScene) => inType.SceneType() == inScene;
}
