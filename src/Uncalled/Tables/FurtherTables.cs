/*
 * Adds members to existing table types through extension blocks, so callers use them as if the
 * types had them. Several hand the call on under another name or signature. The archive loaders do
 * more: GetLoader, GetLoaderAsync and CreateFromZipFile all end in CreateFromZipStream, which
 * reads the files of the archive into memory as text.
 */
using System.IO.Compression;
using System.Text;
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

        // Reads on a pool thread, so the caller must leave the stream alone until the task has
        // ended.
        public Task<InMemoryDataLoader> GetLoaderAsync(Stream stream) => Task.Run(() => DataLoaderFactory.CreateFromZipStream(stream));
    }

    extension(PickupLocalSheetData pickups)
    {
        public IReadOnlyList<int> GetPickupProbList(string inPickupKeyId) => pickups.GetProb(inPickupKeyId);

        public IReadOnlyList<int> GetPickupPickProbList(string inPickupKeyId) => pickups.GetPickProb(inPickupKeyId);

        public IReadOnlyList<int> GetPickupValueList(string inPickupKeyId) => pickups.GetValues(inPickupKeyId);
    }

    extension(LocalizationData)
    {
        public static void InitLanguage() => NLocalization.ChangeLanguage(Languages.ChineseSimplified);

        /// <summary>Reads all texts anew, as if none had been read.</summary>
        public static void ClearDataMap() => LocalizationManager.Load();
    }

    extension(Languages)
    {
        // The caller gets a dictionary of its own and may change it without touching the map
        // behind it.
        [Obsolete("GetCodeToNameMap makes no copy.")]
        public static Dictionary<string, string> GetLanguageCodeIDMap() => new(Languages.GetCodeToNameMap());
    }

    extension(NLocalization)
    {
        /// <summary>Older labels chose their letters by number. None is left to be changed.</summary>
        public static void MigrateIndexToString(Label component) { }
    }

    extension(DataLoaderFactory)
    {
        public static InMemoryDataLoader CreateFromZipFile(string inZipFilePath)
        {
            // The file can be closed on return, because the loader holds finished strings and
            // reads nothing later.
            using var stream = File.OpenRead(inZipFilePath);
            return CreateFromZipStream(stream);
        }

        // Disposing the archive closes inStream as well, so the caller cannot read from it
        // afterwards.
        public static InMemoryDataLoader CreateFromZipStream(Stream inStream)
        {
            using var archive = new ZipArchive(inStream);
            // Entries for folders have an empty Name and are passed over. Folder and extension are
            // dropped from the key, so "a/Unit.csv" and "b/Unit.txt" both become "Unit", and
            // ToDictionary throws on the second.
            return new InMemoryDataLoader(archive.Entries.Where(entry => entry.Name != "")
                .ToDictionary(entry => Path.GetFileNameWithoutExtension(entry.Name), entry =>
                {
                    using var reader = new StreamReader(entry.Open());
                    return reader.ReadToEnd();
                }));
        }

        // Names become keys as they are, extension included, and a name given twice throws.
        public static InMemoryDataLoader CreateDataLoaderFromDecryptedFiles(IEnumerable<(string Name, byte[] Bytes)> inFiles)
            => new(inFiles.ToDictionary(file => file.Name, file => Encoding.UTF8.GetString(file.Bytes)));
    }

    extension(TransHelper)
    {
        // The cast checks nothing; a number without a grade falls to the last arm of the switch
        // below.
        public static string GetGradeCN(int inGrade) => GetGradeCN((eGradeType)inGrade);

        public static string GetGradeCN(eGradeType inGrade) => inGrade switch
        {
            eGradeType.NORMAL => Texts.MachineCommon,
            eGradeType.RARE => Texts.MachineRare,
            eGradeType.EPIC => Texts.MachineEpic,
            eGradeType.LEGENDARY => Texts.MachineLegendary,
            eGradeType.MYTHIC => "神话品质",
            _ => "未定义",
        };
    }
}
