namespace Fair.Game.Common;

/// <summary>Something that exists once in the game; whoever asks first brings it in.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    public static T Instance => Stage.Current.Get<T>();

    /// <summary>For its user to call, when all it needs is there.</summary>
    public virtual void Initialize() { }
}
