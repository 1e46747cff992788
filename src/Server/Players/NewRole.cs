using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>
/// What a player begins with. The game changes entries but never adds any of these kinds, so there is one for
/// everything that the player may find later. What a day brings comes with the first day.
/// </summary>
internal static class NewRole
{
    public static GDRole Make(long inId, string inWishedName, Game inGame, PlayerRows inRows)
    {
        var (tables, clock) = (inGame.Tables, inGame.Clock);
        return new GDRole
        {
            id = inId, uId = inId, sId = 1,
            account = { userNickname = NameFor(inId, inWishedName, inGame, inRows), createTime = clock.Milliseconds },
            asset = { stamina = 30, gold = 500, cash = 50, pickupToken = 10, staminaChargeTimeTicks = clock.Seconds },
            battle = { normalData = { isContentsOpen = true } },
            unit = { userUnitList = Entries(tables.UnitInfo, IsFirst, row => new GDUnitData { unitId = row.Id, level = 1 }) },
            artifact = { userArtifactList = Entries(tables.ArtifactInfo, row => row.isUse, row => new GDArtifactData { id = row.Id }) },
            achievement =
            {
                userAchievements = Entries(tables.AchievementInfo, row => row.isUse,
                    row => new GDAchievementUserData { achievementId = row.Id, isActive = true }),
            },
            triggerProduct =
            {
                triggerProducts = Entries(tables.ShopInfo, row => row.isUse && row.ShopType == eShopItemType.TRIGGER,
                    row => new GDUserTriggerData { tableStringId = row.StringId, ablePurchaseCount = 1 }),
            },
            monsterCollection = { monsterCollectionList = MonstersOf(tables) },
        };
    }

    private static bool IsFirst(UnitInfo inUnit) =>
        inUnit.isUse && (inUnit is { isSpawnable: true, Grade: <= 4 } || inUnit.Id == UnitIds.MAGPIE);

    private static List<TEntry> Entries<TRow, TEntry>(DataContainer<TRow> inSheet, Func<TRow, bool> inWhich, Func<TRow, TEntry> inMake)
        where TRow : class, ITableData => [.. inSheet.Values.Where(inWhich).Select(inMake)];

    private static List<GDMonsterCollectionData> MonstersOf(NollvikTableData inTables)
    {
        var normal = inTables.WaveInfo.Values.Select(wave => (int[][])[wave.Lane01Id, wave.Lane02Id, wave.Lane03Id, wave.Lane04Id]);
        var hard = inTables.HardWaveInfo.Values.Select(wave => (int[][])[wave.Lane01Id, wave.Lane02Id, wave.Lane03Id, wave.Lane04Id]);
        return [.. normal.Concat(hard).SelectMany(lanes => lanes).SelectMany(ids => ids).Where(id => id != 0).Distinct().Order()
            .Select(id => new GDMonsterCollectionData { id = id, discoverList = [false, false] })];
    }

    private static string NameFor(long inId, string inWishedName, Game inGame, PlayerRows inRows) =>
        Nicknames.Judge(inWishedName) == GameServerError.SUCCESS && inRows.TakeNickname(inId, inWishedName)
            ? inWishedName
            : MakeUpNickname(inId, inGame, inRows);

    /// <summary>A short name of the fair's folk and a number behind it; it keeps to the length that players may choose.</summary>
    private static string MakeUpNickname(long inId, Game inGame, PlayerRows inRows)
    {
        var names = inGame.Tables.AiFakeNickNames.Values.Select(row => row.NickName).Where(name => name.Length <= 6).ToList();
        for (int attempt = 0; attempt < 20; attempt++)
        {
            string name = names[(int)inGame.Luck.Next(0, names.Count)];
            name += inGame.Luck.Next(10, name.Length <= 5 ? 1000 : 100);
            if (inRows.TakeNickname(inId, name)) return name;
        }
        return inId.ToString(System.Globalization.CultureInfo.InvariantCulture); // The fair is full of Mossys; a number is always free
    }
}
