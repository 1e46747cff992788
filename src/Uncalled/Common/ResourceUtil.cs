namespace Fair.Game.Common;

/// <summary>Finds what is drawn by folder and name, once each. What a fight makes copies of has names of its own, kept by the fight.</summary>
public static class ResourceUtil
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>A figure to make copies of, by the name of its drawing or the number alone. It is the same one each time, so that a pool knows its copies.</summary>
    public static NodeTemplate<Figure>? GetPrefab(string inKey)
    {
        if (Own.figures.TryGetValue(inKey, out var known)) return known;
        if (!Pictures.Exists("figures/" + new Figure(inKey).Picture))
        {
            Log.Info($"[ResourceUtil] GetUnitPrefab({inKey}) Prefab is NULL.");
            return null;
        }
        return Own.figures[inKey] = new NodeTemplate<Figure>(inKey, () => new Figure(inKey));
    }

    /// <summary><c>GetSprite("2001", "icons", "equipment")</c>; null, with a line in the log, for what is not drawn.</summary>
    public static Picture? GetSprite(string inKey, params string[] inPath)
    {
        string name = string.Join('/', [.. inPath, inKey]);
        if (Pictures.Get(name) is { IsPlaceholder: false } picture) return picture;
        Log.Error($"[ResourceUtil] GetSprite({name}) Sprite is NULL.");
        return null;
    }

    private sealed class State
    {
        public Dictionary<string, NodeTemplate<Figure>> figures = [];
    }
}
