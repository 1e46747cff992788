namespace Fair.Game.Common;

/// <summary>Something that exists once in the process; whoever asks first brings it in.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance => instance ??= new T();

    /// <summary>For its user to call, when all it needs is there.</summary>
    public virtual void Initialize() { }
}
