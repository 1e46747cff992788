using System.Runtime.CompilerServices;

namespace Fair.Game.Tests;

/// <summary>The tests must not touch the files of whoever runs them.</summary>
internal static class PlayerFolder
{
    [ModuleInitializer]
    internal static void Choose()
    {
        UserFiles.Folder = Directory.CreateTempSubdirectory("moonlit-fair").FullName;
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => Directory.Delete(UserFiles.Folder, recursive: true);
    }
}
