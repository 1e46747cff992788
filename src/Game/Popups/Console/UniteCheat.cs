/*
 * Fetches the option set T from the current stage and puts it into ConsoleOptions or takes it out;
 * for the same instance, repeating either call changes nothing and raises no change.
 */
using System.ComponentModel;

namespace Fair.Game.Popups;

/// <summary>A set of options that the console can take in.</summary>
public abstract class UniteCheat<T> : INotifyPropertyChanged where T : UniteCheat<T>, new()
{
    public event PropertyChangedEventHandler? PropertyChanged;

    public static T Current => Stage.Current.Get<T>();

    public static void SetContainer(bool isEnable)
    {
        if (isEnable) ConsoleOptions.Current.Add(Current);
        else ConsoleOptions.Current.Remove(Current);
    }

    protected void OnPropertyChanged(string propertyName) => PropertyChanged?.Invoke(this, new PropertyChangedEventArgs(propertyName));
}
