namespace Fair.Game.Common;

/// <summary>What the game keeps on this machine beyond <see cref="SPlayerPrefs"/>: a file for each type of <see cref="ISaveData"/>.</summary>
public static class LocalDataManager
{
    private const string EXTENSION = ".json";
    private const string OWN = "Fair."; // how all parts of the game are called
    private const string RemovableNameSpace = "Fair.Game.Player.";

    private static State Own => Stage.Current.Get<State>();

    /// <summary>Below the player's own folder.</summary>
    public static string FileDefaultPath => UserFiles.PathOf("LocalData");

    /// <summary>Makes the folder if it is missing.</summary>
    public static void SetDefaultPath() => Directory.CreateDirectory(FileDefaultPath);

    public static string GetFileName(Type fileType) => fileType.FullName!.Replace(RemovableNameSpace, "");

    public static DataStorage<T> CreateOrGetStorage<T>() where T : class, ISaveData, new()
    {
        string fileName = GetFileName(typeof(T));
        if (Own.storages.TryGetValue(fileName, out var known)) return (DataStorage<T>)known;
        var storage = new DataStorage<T>(PathOf(fileName));
        Own.storages.Add(fileName, storage);
        return storage;
    }

    /// <summary>A storage for every type the game keeps, unless there are some already.</summary>
    public static void CreateDefaultStorages()
    {
        if (Own.storages.Count > 0) return;
        var create = typeof(LocalDataManager).GetMethod(nameof(CreateOrGetStorage))!;
        var types = AppDomain.CurrentDomain.GetAssemblies().Where(static part => part.GetName().Name!.StartsWith(OWN, StringComparison.Ordinal)).SelectMany(static part => part.GetTypes());
        foreach (var type in types.Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(ISaveData))))
            create.MakeGenericMethod(type).Invoke(null, null);
    }

    /// <summary>Keeps the value; nothing happens for a type without a storage.</summary>
    public static async Task SaveLocalData(ISaveData? data)
    {
        if (data == null || !Own.storages.TryGetValue(GetFileName(data.GetType()), out var storage)) return;
        await Stage.Current.Waits.Frames(0);
        storage.SetData(data);
        storage.Save();
    }

    /// <summary>What was kept; the default, or a fresh value, if that is nothing or cannot be read.</summary>
    public static T LoadLocalData<T>(DataStorage<T> storage, T? defaultData = null) where T : class, ISaveData, new()
    {
        storage.Load(suppressErrors: true);
        return storage.Value ??= defaultData ?? new T();
    }

    /// <summary>Forgets everything about the player on this machine: every preference and every file.</summary>
    public static void ClearAllData()
    {
        SPlayerPrefs.DeleteAll();
        Own.storages.Clear();
        if (Directory.Exists(FileDefaultPath)) Directory.Delete(FileDefaultPath, recursive: true);
        SetDefaultPath();
    }

    public static bool HasFileData(string fileName) => File.Exists(PathOf(fileName));

    public static void DeleteData(string fileName)
    {
        if (Own.storages.Remove(fileName, out var storage)) storage.Delete();
    }

    private static string PathOf(string fileName) =>
        Path.Combine(FileDefaultPath, fileName.EndsWith(EXTENSION, StringComparison.Ordinal) ? fileName : fileName + EXTENSION);

    private sealed class State
    {
        public Dictionary<string, IDataStorage> storages = [];
    }
}
