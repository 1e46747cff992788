/*
 * Follows a small save type, Diary, through LocalDataManager: saved, read again, cleared and
 * damaged. Storages and files belong to the static manager and not to a test, so Dispose clears
 * them before the next test starts.
 */
namespace Fair.Game.Tests;

public sealed class LocalDataTests : IDisposable
{
    private readonly Stage stage = new();

    public void Dispose() => LocalDataManager.ClearAllData();

    [Fact]
    public void WhatIsSavedIsReadAgainUntilEverythingIsForgotten()
    {
        var storage = LocalDataManager.CreateOrGetStorage<Diary>();
        Assert.Same(storage, LocalDataManager.CreateOrGetStorage<Diary>());
        // Nothing has been saved yet, so the default passed in comes back.
        Assert.Equal("blank", LocalDataManager.LoadLocalData(storage, new Diary { Page = "blank" }).Page);

        stage.Run(() => LocalDataManager.SaveLocalData(new Diary { Page = "달이 떴다" }));
        // Empties the copy in memory, so that the next load has to read the file.
        storage.Value = null;
        Assert.Equal("달이 떴다", LocalDataManager.LoadLocalData(storage).Page);

        SPlayerPrefs.SetInt("candles", 3);
        string file = LocalDataManager.GetFileName(typeof(Diary));
        Assert.True(LocalDataManager.HasFileData(file));
        LocalDataManager.ClearAllData();
        Assert.False(LocalDataManager.HasFileData(file) || SPlayerPrefs.HasKey("candles"));

        LocalDataManager.CreateDefaultStorages(); // for the diary too, wherever in the game it stands
        stage.Run(static () => LocalDataManager.SaveLocalData(new Diary()));
        Assert.True(LocalDataManager.HasFileData(file));
        // Clearing also dropped the storage object, so one held from before is no longer the one
        // in use.
        Assert.NotSame(storage, LocalDataManager.CreateOrGetStorage<Diary>());
    }

    [Fact]
    public void ADamagedFileGivesTheDefault()
    {
        var storage = LocalDataManager.CreateOrGetStorage<Diary>();
        // Sets the folder before its path is read in the next line.
        LocalDataManager.SetDefaultPath();
        File.WriteAllText(Path.Combine(LocalDataManager.FileDefaultPath, LocalDataManager.GetFileName(typeof(Diary)) + ".json"), "{ torn");
        // Load itself reports the failure, while LoadLocalData answers the same torn file with the
        // default.
        Assert.Equal(LocalDataErrorCode.Failed, storage.Load(suppressErrors: true));
        Assert.Equal("blank", LocalDataManager.LoadLocalData(storage, new Diary { Page = "blank" }).Page);
    }

    public sealed class Diary : ISaveData
    {
        public string Page { get; set; } = "";
    }
}
