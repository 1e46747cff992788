using System.Reflection;

namespace Fair.Game.Shell;

/// <summary>Finds the tasks, screens and popups of a scene by the numbers they carry.</summary>
public static class SceneParts
{
    private static readonly Lock gate = new();
    private static readonly List<Assembly> assemblies = [typeof(SceneParts).Assembly];
    private static ILookup<Type, Found>? parts;

    private sealed record Found(Type Type, ScenePartAttribute Number);

    /// <summary>Looks for parts in another assembly too: the gallery and the tests bring their own.</summary>
    public static void Include(Assembly inAssembly)
    {
        lock (gate)
        {
            if (assemblies.Contains(inAssembly)) return;
            assemblies.Add(inAssembly);
            parts = null;
        }
    }

    /// <summary>All classes that carry this attribute, whatever scene they belong to.</summary>
    public static IEnumerable<(Type Type, T Number)> All<T>() where T : ScenePartAttribute =>
        Known()[typeof(T)].Select(static part => (part.Type, (T)part.Number));

    /// <summary>All classes that carry this attribute and belong to the scene, in the order of their numbers.</summary>
    public static IEnumerable<(Type Type, T Number)> Of<T>(eSceneType inScene) where T : ScenePartAttribute =>
        All<T>().Where(part => part.Number.IsIn(inScene));

    internal static T Make<T>(Type inType, ScenePartAttribute inNumber, ISceneBase inScene) where T : ScenePart
    {
        var part = (T)Activator.CreateInstance(inType)!;
        part.Join(inScene, inNumber);
        return part;
    }

    private static ILookup<Type, Found> Known()
    {
        lock (gate) return parts ??= Find();
    }

    private static ILookup<Type, Found> Find() => assemblies
        .SelectMany(static assembly => assembly.GetTypes())
        .Where(static type => type.IsSubclassOf(typeof(ScenePart)) && !type.IsAbstract)
        .Select(static type => (Type: type, Number: type.GetCustomAttribute<ScenePartAttribute>()))
        .Where(static part => part.Number != null)
        .Select(static part => new Found(part.Type, part.Number!))
        .OrderBy(static part => part.Number.Order).ThenBy(static part => part.Type.Name, StringComparer.Ordinal)
        .ToLookup(static part => part.Number.GetType());
}
