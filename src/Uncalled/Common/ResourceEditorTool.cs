namespace Fair.Game.Common;

/// <summary>Things of one kind that are found by their names. It outlives its scene, and a second one leaves again.</summary>
public abstract class ResourceEditorTool<TManager, TResource>(IReadOnlyList<TResource?> resources, Func<TResource, string> nameOf)
    : SingletonComponent<TManager>, IResourceEditorTool where TManager : ResourceEditorTool<TManager, TResource>, new() where TResource : class
{
    protected Dictionary<string, TResource> DictResources { get; } = [];

    public virtual bool UseTemplate => TemplateItself != null;

    public virtual NodeTemplate? TemplateItself { get; set; }

    protected override bool OptionDontDestroy => true;

    /// <summary>Of two with the same name the first one counts.</summary>
    public virtual void Initialize()
    {
        foreach (var resource in resources)
            if (resource != null) DictResources.TryAdd(nameOf(resource), resource);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        if (!IsDestroyed) Initialize();
    }
}
