namespace Fair.Game.Popups;

/// <summary>The pages of the developers' console by their numbers.</summary>
public enum eConsoleTab
{
    SystemInformation = 0,
    Options = 1,
    Console = 2,
    Profiler = 3,
    FeedbackReporter = 4,
    Cheats1 = 5,
    Cheats2 = 6,
    Cheats3 = 7,
    Cheats4 = 8,
}
