using System.Runtime.CompilerServices;

namespace Fair.Game.Tests;

/// <summary>The tests must not touch the files of whoever runs them, nor each other's.</summary>
internal static class PlayerFolder
{
    private static readonly DirectoryInfo all = Directory.CreateTempSubdirectory("moonlit-fair");

    [ModuleInitializer]
    internal static void Choose()
    {
        UserFiles.Folder = all.FullName;
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => all.Delete(recursive: true);
    }

    /// <summary>A stage on a machine of its own, on which nobody has played, or on one that is known.</summary>
    public static Stage NewStage(string? inFolder = null)
    {
        var stage = new Stage();
        UserFiles.Folder = inFolder ?? all.CreateSubdirectory(Guid.NewGuid().ToString("N")).FullName;
        return stage;
    }
}
