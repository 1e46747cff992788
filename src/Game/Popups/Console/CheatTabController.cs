namespace Fair.Game.Popups;

/// <summary>Shows the game's own options on the pages where they belong.</summary>
public static class CheatTabController
{
    public static void StartUp(DeveloperConsole inConsole)
    {
        OpenContainerTab(eConsoleTab.Options);
        inConsole.OnActiveTabChanged = OpenContainerTab;
    }

    public static void OpenContainerTab(eConsoleTab tab) => InGameCheat.SetContainer(tab is eConsoleTab.Options or eConsoleTab.Cheats1);
}
