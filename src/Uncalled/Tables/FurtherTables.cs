using Fair.Game.Common;
using Fair.Tables.Csv;

namespace Fair.Tables;

/// <summary>What the sheets and texts offer and the game does without.</summary>
public static class FurtherTables
{
    extension(CsvSerializerSettings)
    {
        public static CsvSerializerSettings Create() => new();
    }

    extension(DataServiceLoader loader)
    {
        /// <summary>Sheets from an archive in place of the folder.</summary>
        public InMemoryDataLoader GetLoader(Stream stream) => DataLoaderFactory.CreateFromZipStream(stream);

        public Task<InMemoryDataLoader> GetLoaderAsync(Stream stream) => Task.Run(() => DataLoaderFactory.CreateFromZipStream(stream));
    }

    extension(LocalizationData)
    {
        public static void InitLanguage() => NLocalization.ChangeLanguage(Languages.ChineseSimplified);

        /// <summary>Reads all texts anew, as if none had been read.</summary>
        public static void ClearDataMap() => LocalizationManager.Load();
    }

    extension(Languages)
    {
        [Obsolete("GetCodeToNameMap makes no copy.")]
        public static Dictionary<string, string> GetLanguageCodeIDMap() => new(Languages.GetCodeToNameMap());
    }

    extension(NLocalization)
    {
        /// <summary>Older labels chose their letters by number. None is left to be changed.</summary>
        public static void MigrateIndexToString(Label component) { }
    }
}
