namespace Fair.Game.Shell;

/// <summary>Says where a part belongs.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public abstract class ScenePartAttribute : Attribute
{
    /// <summary>Its place among the parts of its kind: the first task begins the scene, the last screen lies in front.</summary>
    public abstract int Order { get; }

    public abstract bool IsIn(eSceneType inScene);
}
